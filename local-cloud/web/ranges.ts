import fs from "node:fs";
import type { IncomingMessage, ServerResponse } from "node:http";
import { pipeline } from "node:stream";

/** Sends a file, or the part of it that a player asks for. */
export function sendBytes(request: IncomingMessage, response: ServerResponse, file: string, size: number) {
  response.setHeader("Accept-Ranges", "bytes");
  const range = readRange(request.headers.range, size);
  if (range === "impossible") {
    response.writeHead(416, { "Content-Range": `bytes */${size}` }).end();
    return;
  }
  const { start, end } = range ?? { start: 0, end: size - 1 };
  response.setHeader("Content-Length", end - start + 1);
  if (range) response.setHeader("Content-Range", `bytes ${start}-${end}/${size}`);
  response.writeHead(range ? 206 : 200);
  if (request.method === "HEAD" || size === 0) response.end();
  else pipeline(fs.createReadStream(file, { start, end }), response, () => undefined);
}

function readRange(
  header: string | undefined,
  size: number,
): { start: number; end: number } | "impossible" | undefined {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(header ?? "") ?? [];
  if (!from && !to) return undefined;
  const start = from ? Number(from) : Math.max(size - Number(to), 0);
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return start <= end ? { start, end } : "impossible";
}
