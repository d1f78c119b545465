import fs from "node:fs";
import path from "node:path";

const worthCompacting = 1024 * 1024;

/**
 * One JSON entry per line, only ever appended. A process killed in the middle of a line loses that
 * line and nothing else. Whoever keeps a journal replays it at start, and tells in `snapshot` the
 * same in fewer lines.
 */
export class Journal<Entry> {
  private descriptor: number;
  private size: number;

  constructor(
    private readonly file: string,
    replay: (entry: Entry) => void,
    private readonly snapshot: () => Iterable<Entry>,
  ) {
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

    this.descriptor = fs.openSync(file, "a", 0o600);
    this.size = whole;
    if (whole > worthCompacting) this.forgetPast();
  }

  append(entry: Entry) {
    try {
      this.size += writeLine(this.descriptor, entry);
    } catch (error) {
      // A full disk may have taken half the line, which would spoil the next one.
      fs.ftruncateSync(this.descriptor, this.size);
      throw error;
    }
  }

  /** Leaves only what still holds: what was replaced or deleted is gone from the file too. */
  forgetPast() {
    const shorter = `${this.file}.new`;
    fs.rmSync(shorter, { force: true });
    const descriptor = fs.openSync(shorter, "a", 0o600);
    try {
      let size = 0;
      for (const entry of this.snapshot()) size += writeLine(descriptor, entry);
      fs.fsyncSync(descriptor);
      fs.renameSync(shorter, this.file);
      fs.closeSync(this.descriptor);
      this.descriptor = descriptor;
      this.size = size;
    } catch (error) {
      console.warn(`[cloud] ${path.basename(this.file)} stays as it is:`, error);
      fs.closeSync(descriptor);
      fs.rmSync(shorter, { force: true });
    }
  }

  close() {
    fs.closeSync(this.descriptor);
  }
}

/** Writes all of the line or throws; `writeSync` alone may write a part and say nothing. */
function writeLine(descriptor: number, entry: unknown): number {
  const line = Buffer.from(`${JSON.stringify(entry)}\n`);
  fs.writeFileSync(descriptor, line);
  return line.length;
}
