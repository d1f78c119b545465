import { resourceOf } from "../documents/ruleValues";
import type { DocumentStore } from "../documents/store";
import type { Ruleset } from "../rules/ruleset";

/** What learners may know of each other; the app writes the same. */
const shared = ["name", "firstName", "lastName", "photoURL", "photo", "online"];

/** Learners from before there were cards in `members` get theirs, with what the rules allow. Later ones come from the app. */
export function addMissingMembers(documents: DocumentStore, rules: Ruleset) {
  for (const { path: own, fields } of [...documents.collection("users")]) {
    const path = own.replace("users", "members");
    if (documents.get(path) || !fields.createdAt) continue;
    const claims = { sub: own.slice(own.indexOf("/") + 1) };
    const allowed = Object.entries(fields).filter(([name, value]) => {
      if (!shared.includes(name)) return false;
      const incoming = resourceOf({ path, fields: { [name]: value } });
      return rules.allows("create", `databases/(default)/documents/${path}`, { claims, incoming });
    });
    documents.commit([{ update: { name: path, fields: Object.fromEntries(allowed) } }]);
  }
}
