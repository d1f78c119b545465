import { readField } from "./fields";
import type { StoredDocument } from "./store";
import { comparePaths, compareValues } from "./values";

export const documentName = "__name__";

/** By which fields documents are sorted. With the name among them, no two share a place. */
export type Order = readonly { fieldPath: string; direction: 1 | -1 }[];

function compareDocuments(a: StoredDocument, b: StoredDocument, order: Order): number {
  for (const { fieldPath, direction } of order) {
    const result =
      fieldPath === documentName
        ? comparePaths(a.path, b.path)
        : compareValues(readField(a.fields, fieldPath)!, readField(b.fields, fieldPath)!);
    if (result) return result * direction;
  }
  return 0;
}

/** A document without one of the fields has no place. */
const hasPlace = ({ fields }: StoredDocument, order: Order) =>
  order.every(({ fieldPath }) => fieldPath === documentName || readField(fields, fieldPath) !== undefined);

export const inOrder = (documents: Iterable<StoredDocument>, order: Order): StoredDocument[] =>
  [...documents].filter((document) => hasPlace(document, order)).sort((a, b) => compareDocuments(a, b, order));

/** How many come first of which `isBefore` holds; it must hold of none behind them. */
export function countWhile(row: StoredDocument[], isBefore: (document: StoredDocument) => boolean): number {
  let [low, high] = [0, row.length];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (isBefore(row[middle])) low = middle + 1;
    else high = middle;
  }
  return low;
}

/** More than the app asks for of any collection. Whoever asks for others must not fill the memory with them. */
const mostRows = 20;

/** A collection, also in the orders that queries have asked for: so the next one finds its documents side by side. */
export class Collection extends Map<string, StoredDocument> {
  private readonly rows = new Map<string, { order: Order; row: StoredDocument[] }>();

  inOrder(order: Order): StoredDocument[] {
    const name = JSON.stringify(order);
    const known = this.rows.get(name) ?? { order, row: inOrder(this.values(), order) };
    // The one that nobody has asked for longest stands first.
    this.rows.delete(name);
    this.rows.set(name, known);
    if (this.rows.size > mostRows) this.rows.delete(this.rows.keys().next().value!);
    return known.row;
  }

  /** Puts a document in the place of the one before, or takes it away. */
  replace(path: string, document: StoredDocument | undefined) {
    const before = this.get(path);
    for (const { order, row } of this.rows.values()) {
      const placeOf = (one: StoredDocument) => countWhile(row, (other) => compareDocuments(other, one, order) < 0);
      if (before && hasPlace(before, order)) row.splice(placeOf(before), 1);
      if (document && hasPlace(document, order)) row.splice(placeOf(document), 0, document);
    }
    if (document) this.set(path, document);
    else this.delete(path);
  }
}
