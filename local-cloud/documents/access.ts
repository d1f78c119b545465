import { Refusal } from "../http";
import type { Caller } from "../accounts/callers";
import type { Ruleset } from "../rules/ruleset";
import type { Dict } from "../rules/values";
import { KnownPart, ListWith, Time } from "../rules/values";
import { waitForShare, withPatience } from "../limits/patience";
import type { IndexCheck } from "./indexes";
import type { Query } from "./query";
import { resourceOf, toRuleValue } from "./ruleValues";
import type { DocumentStore, Guard } from "./store";
import type { StoredDocument } from "./storedDocument";
import { comparableTime } from "./values";

const refused = () => new Refusal("PERMISSION_DENIED", "Missing or insufficient permissions.");

/** What one caller may do with the documents. */
export class Access {
  constructor(
    private readonly rules: Ruleset,
    private readonly checkIndex: IndexCheck,
    private readonly store: DocumentStore,
    private readonly caller: Caller,
  ) {}

  mayGet(path: string, document: StoredDocument | undefined): boolean {
    return this.allows("get", path, document && resourceOf(document));
  }

  checkGet(path: string, document: StoredDocument | undefined) {
    if (!this.mayGet(path, document)) throw refused();
  }

  /**
   * A real project reads no documents to decide about a query: its conditions must prove that the
   * rule holds. So the rule is asked about a document of which only these conditions are known.
   */
  checkQuery(query: Query) {
    const { allDescendants, collectionId, where } = query.question;
    const unknownDocument = `${allDescendants ? `?/?/${collectionId}` : query.collectionPath}/?`;
    const proven = where.every((tests) => {
      const known = new KnownPart();
      for (const { field, op, value } of tests) {
        if (op === "EQUAL") known.set(field, toRuleValue(value!));
        if (op === "ARRAY_CONTAINS") known.set(field, new ListWith(toRuleValue(value!)));
      }
      return this.allows("list", unknownDocument, new KnownPart([["data", known]]));
    });
    if (!proven) throw refused();
    this.checkIndex(query.question);
  }

  readonly guardWrite: Guard = (kind, { path, before, after }, date) => {
    const time = new Time(comparableTime(date));
    const allowed = this.allows(kind, path, before && resourceOf(before), after && resourceOf(after), time);
    if (!allowed) throw refused();
  };

  /** To be awaited before anything is asked. */
  async waitForShare() {
    if (!this.caller.isOwner) await waitForShare(this.caller.address);
  }

  /** Does work in the caller's share of time: queries, long writes, and what a commit changes in live queries. */
  ask<Result>(work: () => Result): Result {
    return this.caller.isOwner ? work() : withPatience(this.caller.address, work);
  }

  private allows(kind: string, path: string, resource?: Dict, incoming?: Dict, time?: Time): boolean {
    if (this.caller.isOwner) return true;
    return this.rules.allows(kind, `databases/(default)/documents/${path}`, {
      claims: this.caller.claims,
      resource,
      incoming,
      time,
      read: (documentPath) => {
        const document = this.store.get(documentPath.replace(/^\/?databases\/[^/]+\/documents\//, ""));
        return document && resourceOf(document);
      },
    });
  }
}
