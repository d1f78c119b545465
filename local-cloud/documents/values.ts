import { remember } from "../remember";

/** A document's value as the wire protocol writes it; exactly one key is set. */
export interface Value {
  nullValue?: null | "NULL_VALUE";
  booleanValue?: boolean;
  integerValue?: string | number;
  doubleValue?: number | string;
  timestampValue?: string;
  stringValue?: string;
  bytesValue?: string;
  referenceValue?: string;
  geoPointValue?: { latitude?: number; longitude?: number };
  arrayValue?: { values?: Value[] };
  mapValue?: { fields?: Fields };
}

export type Fields = Record<string, Value>;

/** What the full name of every document begins with. */
export const root = "projects/solvaria-local/databases/(default)/documents";
export const nameOf = (path: string) => `${root}/${path}`;

/** The order of types among each other; numbers of both kinds share one place. */
const typeOrder: Record<keyof Value, number> = {
  nullValue: 0,
  booleanValue: 1,
  integerValue: 2,
  doubleValue: 2,
  timestampValue: 3,
  stringValue: 4,
  bytesValue: 5,
  referenceValue: 6,
  geoPointValue: 7,
  arrayValue: 8,
  mapValue: 9,
};

export function typeOf(value: Value): number {
  for (const key in value) if (key in typeOrder) return typeOrder[key as keyof Value];
  return 0;
}

export const isNull = (value: Value) => "nullValue" in value;
export const isNumber = (value: Value) => "integerValue" in value || "doubleValue" in value;
export const numberOf = (value: Value) => Number(value.integerValue ?? value.doubleValue);
export const isNaNValue = (value: Value) => isNumber(value) && Number.isNaN(numberOf(value));

export function numberValue(number: number, whole: boolean): Value {
  if (whole) return { integerValue: String(number) };
  return { doubleValue: Number.isFinite(number) ? number : String(number) };
}

/** Times come with three, six or nine decimals; this form of them sorts as text. */
export function comparableTime(time: string): string {
  const [, seconds, fraction = ""] = /^([^.Z]+)(?:\.(\d+))?Z?$/.exec(time) ?? [, time];
  return `${seconds}.${fraction.padEnd(9, "0")}`;
}

const order = <T>(a: T, b: T) => (a < b ? -1 : a > b ? 1 : 0);

/** Texts sort by code point; JavaScript's own `<` puts emoji before some rarer letters. */
function compareText(a: string, b: string, isPath = false): number {
  const length = Math.min(a.length, b.length);
  for (let i = 0; i < length; i++) {
    const x = a.charCodeAt(i);
    const y = b.charCodeAt(i);
    if (x === y) continue;
    if (isPath && (x === slash || y === slash)) return x === slash ? -1 : 1;
    const surrogates = Number(isSurrogate(x)) - Number(isSurrogate(y));
    return surrogates || order(x, y);
  }
  return order(a.length, b.length);
}

const slash = "/".charCodeAt(0);
const isSurrogate = (unit: number) => unit >= 0xd800 && unit <= 0xdfff;

function compareLists<T>(a: T[], b: T[], compare: (x: T, y: T) => number): number {
  for (let i = 0; i < a.length && i < b.length; i++) {
    const result = compare(a[i], b[i]);
    if (result) return result;
  }
  return order(a.length, b.length);
}

function compareNumbers(a: number, b: number) {
  if (Number.isNaN(a) || Number.isNaN(b)) return Number(Number.isNaN(b)) - Number(Number.isNaN(a));
  return order(a, b);
}

/** Part by part. */
export const comparePaths = (a: string, b: string) => compareText(a, b, true);

/** Most have the same number of decimals. */
const compareTimes = (a: string, b: string) =>
  a.length === b.length ? order(a, b) : order(comparableTime(a), comparableTime(b));

const comparers: Record<number, (a: Value, b: Value) => number> = {
  [typeOrder.nullValue]: () => 0,
  [typeOrder.booleanValue]: (a, b) => order(a.booleanValue!, b.booleanValue!),
  [typeOrder.integerValue]: (a, b) => compareNumbers(numberOf(a), numberOf(b)),
  [typeOrder.timestampValue]: (a, b) => compareTimes(a.timestampValue!, b.timestampValue!),
  [typeOrder.stringValue]: (a, b) => compareText(a.stringValue!, b.stringValue!),
  [typeOrder.bytesValue]: (a, b) => Buffer.compare(bytesOf(a), bytesOf(b)),
  [typeOrder.referenceValue]: (a, b) => comparePaths(a.referenceValue!, b.referenceValue!),
  [typeOrder.geoPointValue]: (a, b) => compareLists(placeOf(a), placeOf(b), order),
  [typeOrder.arrayValue]: (a, b) => compareLists(a.arrayValue!.values ?? [], b.arrayValue!.values ?? [], compareValues),
  [typeOrder.mapValue]: (a, b) =>
    compareLists(
      sortedEntries(a.mapValue!.fields ?? {}),
      sortedEntries(b.mapValue!.fields ?? {}),
      ([keyA, valueA], [keyB, valueB]) => compareText(keyA, keyB) || compareValues(valueA, valueB),
    ),
};

const bytesOf = ({ bytesValue }: Value) => Buffer.from(bytesValue!, "base64");
const placeOf = ({ geoPointValue }: Value) => [geoPointValue!.latitude ?? 0, geoPointValue!.longitude ?? 0];

export function compareValues(a: Value, b: Value): number {
  const type = typeOf(a);
  return order(type, typeOf(b)) || comparers[type](a, b);
}

/** One value is compared with many. */
const sortedEntries = remember((fields: Fields) => Object.entries(fields).sort(([a], [b]) => compareText(a, b)));

const isNested = (value: Value) => Boolean(value.arrayValue || value.mapValue);

const nestedKey = remember(({ arrayValue, mapValue }: Value): string =>
  arrayValue
    ? `[${(arrayValue.values ?? []).map(keyOf).join()}]`
    : `{${sortedEntries(mapValue!.fields ?? {})
        .map(([name, value]) => JSON.stringify(name) + keyOf(value))
        .join()}}`,
);

/** A text that two values share when they are equal. */
export const keyOf = (value: Value): string =>
  isNested(value) ? nestedKey(value) : `${typeOf(value)}:${plainKey(value)}`;

function plainKey(value: Value): string {
  if (isNumber(value)) return String(numberOf(value));
  if (value.timestampValue !== undefined) return comparableTime(value.timestampValue);
  if (value.bytesValue !== undefined) return bytesOf(value).toString("hex");
  if (value.geoPointValue) return placeOf(value).join(" ");
  return JSON.stringify(value.stringValue ?? value.referenceValue ?? value.booleanValue ?? null);
}

export const sameValue = (a: Value, b: Value) =>
  isNested(a) && isNested(b) ? keyOf(a) === keyOf(b) : compareValues(a, b) === 0;

export const contains = (list: Value | undefined, value: Value) =>
  (list?.arrayValue?.values ?? []).some((item) => sameValue(item, value));
