import { Refusal } from "../http";
import type { Fields, Value } from "./values";

/** `a.b` names the field b inside the map a; a name with other characters stands in back quotes. */
function splitFieldPath(path: string): string[] {
  const names: string[] = [];
  let end = 0;
  for (const { 0: text, 1: quoted, 2: plain, index } of path.matchAll(/(?:`((?:[^`\\]|\\.)*)`|([^.`]+))(?:\.|$)/gy)) {
    names.push(quoted === undefined ? plain : quoted.replace(/\\(.)/g, "$1"));
    end = index + text.length;
  }
  if (!names.length || end < path.length) throw new Refusal("INVALID_ARGUMENT", "Not the path of a field");
  return names;
}

const own = (fields: Fields | undefined, name: string) =>
  fields && Object.hasOwn(fields, name) ? fields[name] : undefined;

export function readField(fields: Fields, path: string): Value | undefined {
  const [first, ...rest] = splitFieldPath(path);
  return rest.reduce<Value | undefined>((value, name) => own(value?.mapValue?.fields, name), own(fields, first));
}

/** Gives new fields in which the one at `path` is replaced, or removed when there is no value. */
export function withField(fields: Fields, path: string, value: Value | undefined): Fields {
  return replace(fields, splitFieldPath(path), value);
}

function replace(fields: Fields, [name, ...rest]: string[], value: Value | undefined): Fields {
  const { [name]: old, ...others } = fields;
  if (rest.length === 0) return value === undefined ? others : withOwn(others, name, value);
  if (value === undefined && !old?.mapValue) return fields;
  return withOwn(others, name, { mapValue: { fields: replace(old?.mapValue?.fields ?? {}, rest, value) } });
}

/** A field may be called `__proto__`; plain assignment would lose it. */
function withOwn(fields: Fields, name: string, value: Value): Fields {
  return Object.defineProperty(fields, name, { value, enumerable: true, configurable: true, writable: true });
}
