import { randomUUID } from "node:crypto";
import type { IncomingMessage } from "node:http";
import type { Callers } from "../accounts/callers";
import { fileChanges, newFile } from "../door/messages";
import { Refusal, largeBody, memory, parseJson, readBytes, readJson, route } from "../http";
import type { Call } from "../http";
import type { Place } from "../limits/room";
import type { Ruleset } from "../rules/ruleset";
import { Dict } from "../rules/values";
import { addressedTo, callerAddress } from "../thisMachine";
import { sendBytes } from "../web/ranges";
import type { FileDescription, FileStore, StoredFile } from "./store";

/** An upload that arrives in several requests. */
interface Upload {
  description: FileDescription;
  size: number;
  chunks: Buffer[];
  received: number;
  place: Place;
}

/** What an upload takes of the memory before anything has arrived; roughly, in bytes. */
const emptyUpload = 1000;
const uploadPatience = 10 * 60_000;

/** The file store as Firebase's client library speaks to it. */
export function fileRoutes(store: FileStore, rules: Ruleset, callers: Callers) {
  const uploads = new Map<string, Upload>();

  function forget(id: string) {
    uploads.get(id)?.place.leave();
    uploads.delete(id);
  }

  function check(request: IncomingMessage, operation: string, bucket: string, name: string, incoming?: Dict) {
    const { claims, isOwner } = callers.identify(request);
    const file = store.get(name);
    const resource = file && resourceOf(file, file.size);
    if (isOwner || rules.allows(operation, `b/${bucket}/o/${name}`, { claims, resource, incoming })) return;
    throw new Refusal("PERMISSION_DENIED", "Permission denied.");
  }

  function checkUpload(request: IncomingMessage, description: FileDescription, size: number) {
    const { bucket, name } = description;
    if (!name || name.endsWith("/")) throw new Refusal("INVALID_ARGUMENT", "The file has no name");
    check(request, store.get(name) ? "update" : "create", bucket, name, resourceOf(description, size));
  }

  function existing(name: string): StoredFile {
    const file = store.get(name);
    if (!file) throw new Refusal("NOT_FOUND", "Not Found.");
    return file;
  }

  async function uploadWhole({ request }: Call, bucket: string, name: string) {
    const upload = splitUpload(await readBytes(request, largeBody));
    const description = { bucket, name, ...upload.description };
    checkUpload(request, description, upload.bytes.length);
    return toWire(store.put(description, upload.bytes));
  }

  async function startUpload({ request, response, url }: Call, bucket: string, name: string) {
    const size = Number(request.headers["x-goog-upload-header-content-length"]);
    if (!(size <= largeBody)) throw new Refusal("PAYLOAD_TOO_LARGE", `More than ${largeBody} bytes`);
    const description = { bucket, name, ...(await readJson(request, newFile)) };
    checkUpload(request, description, size);
    const id = randomUUID();
    const place = memory.enter(callerAddress(request), () => uploads.delete(id));
    uploads.set(id, { description, size, chunks: [], received: 0, place });
    place.take(emptyUpload);
    setTimeout(() => forget(id), uploadPatience).unref();
    response.setHeader("X-Goog-Upload-Status", "active");
    response.setHeader("X-Goog-Upload-URL", `${addressedTo(request)}${url.pathname}?upload_id=${id}`);
    return {};
  }

  async function continueUpload({ request, response }: Call, id: string) {
    const upload = uploads.get(id);
    if (!upload) throw new Refusal("NOT_FOUND", "Unknown upload");
    const command = String(request.headers["x-goog-upload-command"]);
    if (command.includes("upload")) {
      if (Number(request.headers["x-goog-upload-offset"]) !== upload.received)
        throw new Refusal("INVALID_ARGUMENT", "The part does not follow the one before");
      const chunk = await readBytes(request, upload.size - upload.received);
      upload.chunks.push(chunk);
      upload.received += chunk.length;
      upload.place.take(chunk.length);
    }
    response.setHeader("X-Goog-Upload-Size-Received", upload.received);
    response.setHeader("X-Goog-Upload-Status", command.includes("finalize") ? "final" : "active");
    if (!command.includes("finalize")) return {};
    checkUpload(request, upload.description, upload.received);
    forget(id);
    return toWire(store.put(upload.description, Buffer.concat(upload.chunks)));
  }

  const all = /^\/v0\/b\/([^/]+)\/o\/?$/;
  const one = /^\/v0\/b\/([^/]+)\/o\/(.+)$/;

  return [
    route("POST", all, (call) => {
      const { url, request, params } = call;
      const upload = url.searchParams.get("upload_id");
      if (upload) return continueUpload(call, upload);
      const name = url.searchParams.get("name") ?? "";
      const isStart = request.headers["x-goog-upload-command"] === "start";
      return isStart ? startUpload(call, params[0], name) : uploadWhole(call, params[0], name);
    }),
    route("GET", one, ({ request, response, url, params: [bucket, name] }) => {
      const isDownload = url.searchParams.get("alt") === "media";
      if (!isDownload || url.searchParams.get("token") !== store.get(name)?.token) check(request, "get", bucket, name);
      const file = existing(name);
      if (!isDownload) return toWire(file);
      response.setHeader("Content-Type", file.contentType);
      // A file comes from a learner and shares its origin with the app: it must never run as a page of it.
      response.setHeader("Content-Security-Policy", "sandbox; default-src 'none'");
      response.setHeader("X-Content-Type-Options", "nosniff");
      response.setHeader("Cache-Control", "private, max-age=3600");
      return sendBytes(request, response, store.location(file), file.size);
    }),
    route("PATCH", one, async ({ request, params: [bucket, name] }) => {
      const changes = await readJson(request, fileChanges);
      const file = existing(name);
      const { contentType = file.contentType, metadata: custom = file.custom } = changes;
      check(request, "update", bucket, name, resourceOf({ ...file, contentType }, file.size));
      return toWire(store.describe(file, { contentType, custom }));
    }),
    route("DELETE", one, ({ request, response, params: [bucket, name] }) => {
      check(request, "delete", bucket, name);
      store.delete(existing(name));
      response.writeHead(204).end();
    }),
  ];
}

const resourceOf = ({ name, bucket, contentType }: FileDescription, size: number) =>
  new Dict(Object.entries({ name, bucket, contentType, size }));

const toWire = (file: StoredFile) => ({
  name: file.name,
  bucket: file.bucket,
  contentType: file.contentType,
  size: String(file.size),
  md5Hash: file.md5Hash,
  timeCreated: file.createdAt,
  updated: file.updatedAt,
  metadata: file.custom,
  downloadTokens: file.token,
});

/** The client sends a JSON description and the bytes, between lines that begin with the same mark. */
const description = /^--(.+)\r\n(?:.+\r\n){0,9}\r\n([^]{2,16384}?)\r\n--\1\r\n(?:.+\r\n){0,9}\r\n/;

function splitUpload(body: Buffer) {
  const [before, mark, json] = description.exec(body.toString("latin1", 0, 20_000)) ?? [""];
  const end = body.lastIndexOf(`\r\n--${mark}--`);
  if (!before || end < before.length) throw new Refusal("INVALID_ARGUMENT", "Not two parts");
  const given = parseJson(Buffer.from(json, "latin1").toString());
  return { description: newFile(given), bytes: body.subarray(before.length, end) };
}
