import type { Fields, Value } from "../documents/values";
import { people, serverTime, stored } from "./questions";
import type { Person, changes, queries } from "./questions";

export const root = "projects/solvaria-local/databases/(default)/documents";

export type Post = (sitePath: string, body: unknown, token?: string) => Promise<{ status: number; body: any }>;

export interface Account {
  id: string;
  token?: string;
}

/** Opens the accounts of the people in the questions. */
export async function openAccounts(post: Post): Promise<Record<Person, Account>> {
  const accounts: Partial<Record<Person, Account>> = {};
  const service = "/identitytoolkit.googleapis.com/v1/accounts";
  await Promise.all(
    people.map(async (name) => {
      const { body } = await post(`${service}:signUp`, { email: `${name}@example.org`, password: "secreta" });
      accounts[name] = { id: body.localId, token: body.idToken };
    }),
  );
  const { token } = accounts.impostor!;
  const { body } = await post(`${service}:update`, { idToken: token, email: "escuela@example.org" });
  accounts.impostor!.token = body.idToken;
  return { ...(accounts as Record<Person, Account>), guest: { id: "guest" } };
}

/** Puts questions to a document store: the embedded cloud's, or the official emulator. */
export class Judge {
  constructor(
    private readonly accounts: Record<Person, Account>,
    private readonly post: Post,
  ) {}

  private readonly pair = () => [this.accounts.ana.id, this.accounts.ben.id].sort();

  private readonly fill = (text: string) =>
    text
      .replace("@pair", () => this.pair().join("_"))
      .replace(/@([a-z]+)/g, (all, name) => this.accounts[name as Person]?.id ?? all);

  private toValue(plain: unknown): Value {
    if (plain === null) return { nullValue: null };
    if (plain === "@pair") return this.toValue(this.pair());
    if (typeof plain === "string") return { stringValue: /@\w+$/.test(plain) ? this.fill(plain) : plain };
    if (typeof plain === "number") return { integerValue: String(plain) };
    if (typeof plain === "boolean") return { booleanValue: plain };
    if (plain instanceof Date) return { timestampValue: plain.toISOString() };
    if (Array.isArray(plain)) return { arrayValue: { values: plain.map((item) => this.toValue(item)) } };
    return { mapValue: { fields: this.toFields(plain as object) } };
  }

  private toFields(plain: object): Fields {
    return Object.fromEntries(Object.entries(plain).map(([name, value]) => [this.fill(name), this.toValue(value)]));
  }

  private async ask(method: string, body: object, token?: string): Promise<boolean> {
    const { status, body: answer } = await this.post(method, body, token);
    if (status === 200) return true;
    if (status === 403) return false;
    throw new Error(`${method} gives ${status}: ${JSON.stringify(answer)}`);
  }

  /** Brings the documents back that every question finds. */
  async reset(path?: string) {
    const writes = Object.entries(stored).map(([name, data]) => ({
      update: { name: `${root}/${this.fill(name)}`, fields: this.toFields(data) },
    }));
    const others = path && !Object.hasOwn(stored, path) ? [{ delete: `${root}/${this.fill(path)}` }] : [];
    await this.ask(`/v1/${root}:commit`, { writes: [...others, ...writes] }, "owner");
  }

  async mayChange(who: Person, [, , path, data]: (typeof changes)[number]): Promise<boolean> {
    await this.reset(path);
    const name = `${root}/${this.fill(path)}`;
    const [timed, plain] = [true, false].map((isTimed) =>
      Object.entries(data ?? {}).filter(([, value]) => (value === serverTime) === isTimed),
    );
    const write = data
      ? {
          update: { name, fields: this.toFields(Object.fromEntries(plain)) },
          updateMask: { fieldPaths: plain.map(([fieldPath]) => fieldPath) },
          updateTransforms: timed.map(([fieldPath]) => ({ fieldPath, setToServerValue: "REQUEST_TIME" })),
        }
      : { delete: name };
    const allowed = await this.ask(`/v1/${root}:commit`, { writes: [write] }, this.accounts[who].token);
    if (allowed) await this.reset(path);
    return allowed;
  }

  mayRead(who: Person, path: string): Promise<boolean> {
    const documents = [`${root}/${this.fill(path)}`];
    return this.ask(`/v1/${root}:batchGet`, { documents }, this.accounts[who].token);
  }

  /** Whether the documents may be listed, and whether they may be counted. */
  async mayQuery(who: Person, [, , collection, tests, order]: (typeof queries)[number]): Promise<boolean[]> {
    const slash = collection.lastIndexOf("/");
    const parent = slash < 0 ? root : `${root}/${this.fill(collection.slice(0, slash))}`;
    const filters = tests.map(([fieldPath, op, value]) => ({
      fieldFilter: { field: { fieldPath }, op, value: this.toValue(value) },
    }));
    const [fieldPath, direction = "ASCENDING"] = order?.split(" ") ?? [];
    const structuredQuery = {
      from: [{ collectionId: collection.slice(slash + 1) }],
      where: filters.length ? { compositeFilter: { op: "AND", filters } } : undefined,
      orderBy: order ? [{ field: { fieldPath }, direction }] : undefined,
    };
    const count = { structuredQuery, aggregations: [{ alias: "all", count: {} }] };
    const { token } = this.accounts[who];
    return [
      await this.ask(`/v1/${parent}:runQuery`, { structuredQuery }, token),
      await this.ask(`/v1/${parent}:runAggregationQuery`, { structuredAggregationQuery: count }, token),
    ];
  }
}
