import { spawnSync } from "node:child_process";
import fs from "node:fs";
import path from "node:path";

/** What macOS and Windows know and Node has no name for: opening a file fails while another process holds it. */
const exclusively: Partial<Record<NodeJS.Platform, number>> = { darwin: 0x20, win32: 0x10000000 };

/** An open file that nobody else can open in this way, or nothing while another process has it. */
function hold(file: string): number | undefined {
  const { O_CREAT, O_NONBLOCK = 0, O_RDWR } = fs.constants;
  const flag = exclusively[process.platform];
  if (flag !== undefined) {
    try {
      return fs.openSync(file, O_RDWR | O_CREAT | O_NONBLOCK | flag, 0o600);
    } catch (error) {
      if (["EAGAIN", "EBUSY"].includes((error as NodeJS.ErrnoException).code ?? "")) return undefined;
      throw error;
    }
  }
  const descriptor = fs.openSync(file, O_RDWR | O_CREAT, 0o600);
  // The lock belongs to the open file, which is ours, and outlives the command that sets it.
  const { status, error } = spawnSync("flock", ["-n", "3"], { stdio: ["ignore", "ignore", "ignore", descriptor] });
  if (status === 0) return descriptor;
  fs.closeSync(descriptor);
  if (status === 1) return undefined;
  throw error ?? new Error(`${file} can't be locked (flock: ${status})`);
}

/**
 * Two servers on one data folder would each write down only half of what happens. So a running one holds a file in it,
 * before it opens any other; the system lets go of it when the process ends, however that comes, and not while it is
 * only suspended. Gives the way to release it.
 */
export function holdFolder(folder: string, port: number): () => void {
  fs.mkdirSync(folder, { recursive: true });
  const note = path.join(folder, "running.json");
  const held = hold(path.join(folder, "lock"));
  if (held !== undefined) {
    fs.writeFileSync(note, JSON.stringify({ process: process.pid, port }));
    return () => fs.closeSync(held);
  }
  let holder = "";
  try {
    const { process: id, port: itsPort } = JSON.parse(fs.readFileSync(note, "utf8"));
    holder = ` (process ${id}, port ${itsPort})`;
  } catch {
    // It has only just started.
  }
  throw new Error(`Another Solvaria server${holder} already works with the data folder ${folder}`);
}
