import fs from "node:fs";
import path from "node:path";

const worthCompacting = 1024 * 1024;

/**
 * One JSON entry per line, only ever appended. A process killed in the middle of a line loses that
 * line and nothing else. Whoever keeps a journal replays it at start and may then replace it by a
 * shorter one that tells the same.
 */
export class Journal<Entry> {
  private readonly descriptor: number;

  constructor(file: string, replay: (entry: Entry) => void, snapshot: () => Iterable<Entry>) {
    fs.mkdirSync(path.dirname(file), { recursive: true });
    const bytes = fs.existsSync(file) ? fs.readFileSync(file) : Buffer.alloc(0);
    const whole = bytes.lastIndexOf("\n") + 1;
    if (whole < bytes.length) fs.truncateSync(file, whole);

    for (let start = 0, end; start < whole; start = end + 1) {
      end = bytes.indexOf("\n", start);
      let entry: Entry;
      try {
        entry = JSON.parse(bytes.toString("utf8", start, end));
      } catch {
        console.warn(`[cloud] ${path.basename(file)}: skipped an unreadable line at byte ${start}`);
        continue;
      }
      replay(entry);
    }

    if (whole > worthCompacting) compact(file, whole, snapshot());
    this.descriptor = fs.openSync(file, "a", 0o600);
  }

  append(entry: Entry) {
    fs.writeSync(this.descriptor, `${JSON.stringify(entry)}\n`);
  }

  close() {
    fs.closeSync(this.descriptor);
  }
}

function compact<Entry>(file: string, size: number, entries: Iterable<Entry>) {
  const shorter = `${file}.new`;
  const descriptor = fs.openSync(shorter, "w", 0o600);
  let written = 0;
  for (const entry of entries) written += fs.writeSync(descriptor, `${JSON.stringify(entry)}\n`);
  fs.fsyncSync(descriptor);
  fs.closeSync(descriptor);
  if (written < size / 2) fs.renameSync(shorter, file);
  else fs.rmSync(shorter);
}
