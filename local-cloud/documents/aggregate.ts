import { readField } from "./fields";
import type { StoredDocument } from "./store";
import { isNumber, numberOf, numberValue } from "./values";
import type { Value } from "./values";

interface Aggregation {
  alias: string;
  count?: { upTo?: string | number };
  sum?: { field: { fieldPath: string } };
  avg?: { field: { fieldPath: string } };
}

export function aggregate(documents: StoredDocument[], aggregations: Aggregation[]): Record<string, Value> {
  return Object.fromEntries(aggregations.map((aggregation) => [aggregation.alias, compute(documents, aggregation)]));
}

function compute(documents: StoredDocument[], { count, sum, avg }: Aggregation): Value {
  if (count) return numberValue(Math.min(documents.length, Number(count.upTo ?? Infinity)), true);
  const fieldPath = (sum ?? avg)!.field.fieldPath;
  const values = documents
    .map((document) => readField(document.fields, fieldPath))
    .filter((value): value is Value => value !== undefined && isNumber(value));
  const total = values.reduce((all, value) => all + numberOf(value), 0);
  if (sum)
    return numberValue(
      total,
      values.every((value) => "integerValue" in value),
    );
  return values.length ? numberValue(total / values.length, false) : { nullValue: null };
}
