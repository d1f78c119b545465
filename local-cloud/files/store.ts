import { createHash, randomUUID } from "node:crypto";
import fs from "node:fs";
import path from "node:path";
import { countGrowth, countKept } from "../limits/allowance";
import { Journal } from "../journal";

export interface StoredFile {
  name: string;
  bucket: string;
  contentType: string;
  size: number;
  md5Hash: string;
  /** Whoever knows it may download the file; it is part of the download address. */
  token: string;
  /** The name of the file that holds the bytes. */
  blob: string;
  createdAt: string;
  updatedAt: string;
  custom?: Record<string, string>;
}

export type FileDescription = Pick<StoredFile, "name" | "bucket" | "contentType" | "custom">;

type Entry = StoredFile | { name: string; deleted: true };

export class FileStore {
  private readonly files = new Map<string, StoredFile>();
  private readonly folder: string;
  readonly journal: Journal<Entry>;

  constructor(dataDir: string) {
    this.folder = path.join(dataDir, "files");
    fs.mkdirSync(this.folder, { recursive: true });
    this.journal = new Journal<Entry>(
      path.join(dataDir, "files.jsonl"),
      (entry) => ("deleted" in entry ? this.files.delete(entry.name) : this.files.set(entry.name, entry)),
      () => this.files.values(),
    );
  }

  get(name: string): StoredFile | undefined {
    return this.files.get(name);
  }

  withPrefix(prefix: string): StoredFile[] {
    return [...this.files.values()].filter(({ name }) => name.startsWith(prefix));
  }

  location({ blob }: StoredFile): string {
    return path.join(this.folder, blob);
  }

  put(description: FileDescription, bytes: Buffer): StoredFile {
    countKept("files", bytes.length);
    const now = new Date().toISOString();
    const old = this.files.get(description.name);
    const file: StoredFile = {
      ...description,
      size: bytes.length,
      md5Hash: createHash("md5").update(bytes).digest("base64"),
      token: randomUUID(),
      blob: randomUUID(),
      createdAt: now,
      updatedAt: now,
    };
    fs.writeFileSync(this.location(file), bytes, { mode: 0o600 });
    this.keep(file);
    if (old) fs.rmSync(this.location(old), { force: true });
    return file;
  }

  describe(file: StoredFile, changes: Partial<Pick<StoredFile, "contentType" | "custom">>): StoredFile {
    return this.keep({ ...file, ...changes, updatedAt: new Date().toISOString() });
  }

  delete(file: StoredFile) {
    this.journal.append({ name: file.name, deleted: true });
    this.files.delete(file.name);
    fs.rmSync(this.location(file), { force: true });
  }

  private keep(file: StoredFile): StoredFile {
    countGrowth(this.files.get(file.name), file);
    this.journal.append(file);
    this.files.set(file.name, file);
    return file;
  }
}
