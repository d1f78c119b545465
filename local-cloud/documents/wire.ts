import { Refusal } from "../http";
import type { StoredDocument } from "./store";

/** Of a document, a collection or a field; in bytes, as in a real project. */
const longestName = 1500;
const longestPath = 6 * 1024;

/** Names in double underscores are the cloud's own. */
export const isName = (text: string) =>
  text !== "" && Buffer.byteLength(text) <= longestName && !/^__[^]*__$/.test(text);

const namePattern = /^(projects\/[^/]+\/databases\/[^/]+\/documents)(?:\/(.+))?$/;

/** Takes apart `projects/p/databases/d/documents/users/ana` into its root, slash included, and `users/ana`. */
export function splitName(name: unknown): { root: string; path: string } {
  const [, root, path = ""] = namePattern.exec(String(name)) ?? [];
  if (!root) throw new Refusal("INVALID_ARGUMENT", "Not a document name");
  if (Buffer.byteLength(path) > longestPath || (path && !path.split("/").every(isName)))
    throw new Refusal("INVALID_ARGUMENT", "A name is too long, reserved or missing");
  return { root: `${root}/`, path };
}

export function documentPath(name: unknown): string {
  const { path } = splitName(name);
  const segments = path.split("/");
  if (segments.length % 2 || segments.some((segment) => segment === "." || segment === ".."))
    throw new Refusal("INVALID_ARGUMENT", `Not the path of a document: ${path}`);
  return path;
}

/** The client library asks for one at a time. */
const mostNames = 10;

export function checkCount(names: unknown[]) {
  if (names.length > mostNames) throw new Refusal("INVALID_ARGUMENT", `More than ${mostNames} documents at once`);
}

export const toWire = (root: string, { path, fields, createTime, updateTime }: StoredDocument) => ({
  name: root + path,
  fields,
  createTime,
  updateTime,
});
