import { readFile } from "node:fs/promises";
import { promisify } from "node:util";
import zlib from "node:zlib";

const brotli = promisify(zlib.brotliCompress);
const gzip = promisify(zlib.gzip);

const compressBrotli = (body: Buffer, quality: number) =>
  brotli(body, {
    params: { [zlib.constants.BROTLI_PARAM_QUALITY]: quality, [zlib.constants.BROTLI_PARAM_SIZE_HINT]: body.length },
  });

interface Compressed {
  version: string;
  body: Promise<Buffer>;
}

/**
 * Compresses every file once. The best compression of a large script takes seconds, so who asks
 * first gets a quick one, while the best is made behind it, one file at a time.
 */
export class Compressor {
  private readonly done = new Map<string, Compressed>();
  private queue: Promise<unknown> = Promise.resolve();

  async read(file: string, version: string, accepted = ""): Promise<{ encoding?: "br" | "gzip"; body: Buffer }> {
    const encoding = /\bbr\b/.test(accepted) ? "br" : /\bgzip\b/.test(accepted) ? "gzip" : undefined;
    if (!encoding) return { body: await readFile(file) };
    const key = `${encoding} ${file}`;
    let compressed = this.done.get(key);
    if (compressed?.version !== version) {
      const source = readFile(file);
      compressed = { version, body: source.then((body) => (encoding === "br" ? compressBrotli(body, 5) : gzip(body))) };
      this.done.set(key, compressed);
      if (encoding === "br") this.improve(compressed, source);
    }
    return { encoding, body: await compressed.body };
  }

  private improve(compressed: Compressed, source: Promise<Buffer>) {
    this.queue = this.queue
      .then(() => compressed.body)
      .then(async () => {
        const best = await compressBrotli(await source, 11);
        compressed.body = Promise.resolve(best);
      })
      .catch(() => undefined);
  }
}
