import { Bytes, Dict, Path, Time } from "../rules/values";
import type { RuleValue } from "../rules/values";
import type { StoredDocument } from "./storedDocument";
import { comparableTime, isNumber, numberOf } from "./values";
import type { Fields, Value } from "./values";

export function toRuleValue(value: Value): RuleValue {
  if (isNumber(value)) return numberOf(value);
  if (value.booleanValue !== undefined) return value.booleanValue;
  if (value.stringValue !== undefined) return value.stringValue;
  if (value.timestampValue !== undefined) return new Time(comparableTime(value.timestampValue));
  if (value.bytesValue !== undefined) return new Bytes(value.bytesValue);
  if (value.referenceValue !== undefined) return new Path(value.referenceValue);
  if (value.arrayValue) return (value.arrayValue.values ?? []).map(toRuleValue);
  if (value.mapValue) return dictOf(value.mapValue.fields);
  if (value.geoPointValue) return new Dict(Object.entries(value.geoPointValue));
  return null;
}

const dictOf = (fields: Fields = {}) =>
  new Dict(Object.entries(fields).map(([name, value]) => [name, toRuleValue(value)]));

export const resourceOf = (document: Pick<StoredDocument, "path" | "fields">) =>
  new Dict([
    ["data", dictOf(document.fields)],
    ["id", document.path.slice(document.path.lastIndexOf("/") + 1)],
  ]);
