/** The values that expressions of the rules language work with. */
export type RuleValue = null | boolean | number | string | Time | Bytes | Path | Diff | Dict | ListWith | RuleValue[];

export class Dict extends Map<string, RuleValue> {}

/** A map of which only some entries are known: about the others it says neither yes nor no. */
export class KnownPart extends Dict {
  has(key: string): boolean {
    return super.has(key) || undecided();
  }

  keys() {
    return undecided();
  }

  get size() {
    return undecided();
  }
}

/** A list of which one item is known. */
export class ListWith {
  constructor(readonly item: RuleValue) {}
}

/** Holds a form of the time that sorts as text. */
export class Time {
  constructor(readonly text: string) {}
}

export class Bytes {
  constructor(readonly base64: string) {}
}

export class Path {
  constructor(readonly text: string) {}
}

class Diff {
  constructor(
    readonly now: Dict,
    readonly before: Dict,
  ) {}
}

/** An expression that has no value. The rule it stands in does not allow anything. */
export class Undecided extends Error {}

export function undecided(): never {
  throw new Undecided();
}

export function equal(a: RuleValue, b: RuleValue): boolean {
  if (a instanceof ListWith || b instanceof ListWith) return undecided();
  if (Array.isArray(a) && Array.isArray(b)) return a.length === b.length && a.every((item, i) => equal(item, b[i]));
  if (a instanceof Dict && b instanceof Dict)
    return a.size === b.size && [...a].every(([key, value]) => b.has(key) && equal(value, b.get(key)!));
  if (a instanceof Time && b instanceof Time) return a.text === b.text;
  if (a instanceof Path && b instanceof Path) return a.text === b.text;
  if (a instanceof Bytes && b instanceof Bytes) return a.base64 === b.base64;
  return a === b;
}

export function compare(a: RuleValue, b: RuleValue): number {
  if (a instanceof Time && b instanceof Time) return compare(a.text, b.text);
  const comparable =
    (typeof a === "number" && typeof b === "number") || (typeof a === "string" && typeof b === "string");
  if (!comparable) return undecided();
  return a! < b! ? -1 : a! > b! ? 1 : 0;
}

export function isIn(item: RuleValue, container: RuleValue): boolean {
  if (container instanceof Dict) return typeof item === "string" && container.has(item);
  if (container instanceof ListWith) return equal(item, container.item) || undecided();
  if (Array.isArray(container)) return container.some((other) => equal(item, other));
  return undecided();
}

export const typeTests: Record<string, (value: RuleValue) => boolean> = {
  bool: (value) => typeof value === "boolean",
  string: (value) => typeof value === "string",
  int: (value) => Number.isInteger(value),
  timestamp: (value) => value instanceof Time,
};

type Method = { arguments: number; call: (target: RuleValue, args: RuleValue[]) => RuleValue };

function method<T extends RuleValue>(
  accepts: (value: RuleValue) => value is T,
  count: number,
  call: (target: T, args: RuleValue[]) => RuleValue,
): Method {
  return {
    arguments: count,
    call(target, args) {
      if (!accepts(target)) return undecided();
      return call(target, args);
    },
  };
}

const isText = (value: RuleValue): value is string => typeof value === "string";
const isList = (value: RuleValue): value is RuleValue[] => Array.isArray(value);
const isDict = (value: RuleValue): value is Dict => value instanceof Dict;
const isDiff = (value: RuleValue): value is Diff => value instanceof Diff;
const isTime = (value: RuleValue): value is Time => value instanceof Time;
const isSized = (value: RuleValue): value is string | RuleValue[] | Dict =>
  isText(value) || isList(value) || isDict(value);

export const methods: Record<string, Method> = {
  size: method(isSized, 0, (value) => (value instanceof Dict ? value.size : value.length)),
  lower: method(isText, 0, (text) => text.toLowerCase()),
  matches: method(isText, 1, (text, [pattern]) => new RegExp(`^(?:${String(pattern)})$`, "u").test(text)),
  toMillis: method(isTime, 0, ({ text }) => Date.parse(`${text.slice(0, 23)}Z`)),
  keys: method(isDict, 0, (dict) => [...dict.keys()]),
  get: method(isDict, 2, (dict, [key, otherwise]) => (dict.has(String(key)) ? dict.get(String(key))! : otherwise)),
  diff: method(isDict, 1, (now, [before]) => {
    if (!isDict(before)) return undecided();
    return new Diff(now, before);
  }),
  affectedKeys: method(isDiff, 0, ({ now, before }) =>
    [...new Set([...now.keys(), ...before.keys()])].filter(
      (key) => !now.has(key) || !before.has(key) || !equal(now.get(key)!, before.get(key)!),
    ),
  ),
  hasOnly: method(isList, 1, (list, [allowed]) => list.every((item) => isIn(item, allowed))),
};
