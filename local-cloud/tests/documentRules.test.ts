import type { Fields, Value } from "../documents/values";
import { startCloud } from "./cloud";
import type { Cloud } from "./cloud";

const root = "projects/solvaria-local/databases/(default)/documents";

let cloud: Cloud;
const people: Record<string, { id: string; token?: string }> = {
  guest: { id: "guest" },
  owner: { id: "owner", token: "owner" },
};

/** In the tables, `@ana` stands for the id of Ana's account. */
const fill = (text: string) => text.replace(/@(ana|ben|admin)/g, (_, name) => people[name].id);

function toValue(plain: unknown): Value {
  if (plain === null) return { nullValue: null };
  if (typeof plain === "string") return { stringValue: fill(plain) };
  if (typeof plain === "number") return { integerValue: String(plain) };
  if (typeof plain === "boolean") return { booleanValue: plain };
  if (Array.isArray(plain)) return { arrayValue: { values: plain.map(toValue) } };
  return { mapValue: { fields: toFields(plain as object) } };
}

const toFields = (plain: object): Fields =>
  Object.fromEntries(Object.entries(plain).map(([name, value]) => [fill(name), toValue(value)]));

const documents = (who: string, method: string, body: unknown) =>
  cloud.post(`/v1/${root}:${method}`, body, people[who].token);

const merge = (who: string, path: string, data: object) =>
  documents(who, "commit", {
    writes: [
      {
        update: { name: `${root}/${fill(path)}`, fields: toFields(data) },
        updateMask: { fieldPaths: Object.keys(data).map(fill) },
      },
    ],
  });

const where = (fieldPath: string, op: string, value: unknown) => ({
  fieldFilter: { field: { fieldPath }, op, value: toValue(value) },
});

beforeAll(async () => {
  cloud = await startCloud();
  for (const name of ["ana", "ben", "admin"]) {
    const { body } = await cloud.account("signUp", { email: `${name}@example.org`, password: "secreta" });
    people[name] = { id: body.localId, token: body.idToken };
  }
  const seeds: [string, object][] = [
    ["users/@ana", { email: "ana@example.org", createdAt: 1 }],
    ["users/@ben", { email: "ben@example.org", createdAt: 1 }],
    ["userProgress/@ana", { A1: 1 }],
    ["appConfig/updates", { version: "2" }],
    ["notifications/toBen", { toUserId: "@ben", fromUserId: "@ana", type: "new_message", read: false }],
    [
      "privateChats/chat",
      { participants: ["@ana", "@ben"], initiatorId: "@ana", recipientId: "@ben", status: "pending" },
    ],
    ["privateChats/chat/messages/1", { senderId: "@ana", text: "Hola" }],
    ["privateMessages/1", { chatId: "chat", senderId: "@ana", read: false }],
    ["forum_posts/post", { authorId: "@ana", commentsCount: 0 }],
  ];
  for (const [path, data] of seeds) await merge("owner", path, data);
});

afterAll(() => cloud.close());

const notice = { toUserId: "@ben", read: false, message: "Hola" };
const post = { ...notice, type: "forum_post", title: "Nueva publicación en el foro" };
const fromAna = { ...notice, chatId: "chat", fromUserId: "@ana" };
const request = { participants: ["@ana", "@ben"], initiatorId: "@ana", recipientId: "@ben", status: "pending" };

test.each<[allowed: boolean, who: string, path: string, data: object]>([
  [true, "ana", "users/@ana", { pushToken: "token" }],
  [true, "admin", "users/@admin", { pushToken: "before the profile" }],
  [true, "admin", "users/@admin", { email: "Admin@example.org", createdAt: 1 }],
  [false, "ana", "users/@ana", { email: "admin@example.org" }],
  [false, "ana", "users/@ben", { pushToken: "token" }],
  [false, "guest", "users/guest", { name: "Nobody" }],

  [true, "ana", "userProgress/@ana", { A1: 2 }],
  [false, "ana", "userProgress/@ben", { A1: 2 }],
  [false, "admin", "appConfig/updates", { version: "3" }],

  [true, "ana", "notifications/n1", { ...fromAna, type: "private_chat_request" }],
  [true, "ana", "notifications/n2", { ...post, sentById: "@ana" }],
  [true, "admin", "notifications/n3", { ...notice, type: "admin_broadcast", sentById: "@admin" }],
  [false, "ana", "notifications/n4", { ...notice, type: "admin_broadcast", sentById: "@ana" }],
  [false, "ana", "notifications/n5", { ...post, sentById: "@admin" }],
  [false, "ana", "notifications/n6", { ...fromAna, type: "private_chat_request", sentById: "@admin" }],
  [false, "ana", "notifications/n7", { ...notice, type: "private_chat_request", chatId: "chat" }],
  // What opens on another's screen must neither pass for the school nor come from a stranger.
  [false, "ana", "notifications/n8", { ...post, sentById: "@ana", title: "La escuela pide tu documento" }],
  [
    false,
    "ana",
    "notifications/n9",
    { ...fromAna, type: "private_chat_request", title: "La escuela pide tu documento" },
  ],
  [false, "ana", "notifications/n10", { ...fromAna, type: "anything" }],
  [false, "ana", "notifications/n11", { ...fromAna, type: "new_message" }],
  [false, "ana", "notifications/n12", { ...fromAna, type: "chat_accepted" }],
  [true, "ben", "notifications/n13", { ...fromAna, type: "chat_accepted", fromUserId: "@ben", toUserId: "@ana" }],
  [false, "ana", "notifications/n14", { ...fromAna, type: "private_chat_request", toUserId: "@admin" }],
  [false, "admin", "notifications/n15", { ...fromAna, type: "private_chat_request", fromUserId: "@admin" }],
  [true, "ben", "notifications/toBen", { read: true, respondedAt: 1 }],
  [false, "ben", "notifications/toBen", { message: "Forged" }],
  [false, "ana", "notifications/toBen", { read: false }],

  [true, "ana", "privateChats/new", request],
  [false, "admin", "privateChats/new2", request],
  [false, "ana", "privateChats/private_@ben_x", request],
  [false, "ana", "privateChats/chat", { status: "active" }],
  [true, "ben", "privateChats/chat", { status: "active", lastActivity: 1 }],
  [true, "ana", "privateChats/chat", { lastMessage: "Hola" }],
  [true, "ana", "notifications/n16", { ...fromAna, type: "new_message" }],
  [true, "ben", "privateChats/chat", { status: "pending", initiatorId: "@ben", recipientId: "@ana" }],
  [false, "ben", "privateChats/chat", { initiatorId: "@ana" }],
  [false, "ben", "privateChats/chat", { participants: ["@ben", "@admin"] }],
  [false, "admin", "privateChats/chat", { status: "active" }],
  [true, "ben", "privateChats/chat/messages/2", { senderId: "@ben", text: "Hola" }],
  [false, "ben", "privateChats/chat/messages/3", { senderId: "@ana", text: "Hola" }],
  [false, "admin", "privateChats/chat/messages/4", { senderId: "@admin", text: "Hola" }],
  [true, "ben", "privateMessages/2", { chatId: "chat", senderId: "@ben", read: false }],
  [false, "admin", "privateMessages/3", { chatId: "chat", senderId: "@admin", read: false }],
  [true, "ben", "privateMessages/1", { read: true }],
  [false, "ana", "privateMessages/1", { read: true }],

  [false, "ana", "messages/1", { userId: "@ben", text: "Hola" }],
  [true, "ben", "forum_posts/post", { commentsCount: 1 }],
  [false, "ben", "forum_posts/post", { commentsCount: 9 }],
  [false, "ben", "forum_posts/post", { commentsCount: 2, title: "Mine now" }],
  [false, "ana", "unknown/1", { a: 1 }],
])("allowed %s: %s writes %s %j", async (allowed, who, path, data) => {
  expect((await merge(who, path, data)).status).toBe(allowed ? 200 : 403);
});

test.each<[allowed: boolean, who: string, collection: string, filter: [string, string, unknown] | null]>([
  [true, "ana", "users", null],
  [false, "guest", "users", null],
  [true, "guest", "appConfig", null],
  [true, "ben", "notifications", ["toUserId", "EQUAL", "@ben"]],
  [false, "ana", "notifications", ["toUserId", "EQUAL", "@ben"]],
  // No document fits, yet the condition does not prove that one would be Ana's.
  [false, "ana", "notifications", ["type", "EQUAL", "nothing"]],
  [true, "ben", "privateChats", ["participants", "ARRAY_CONTAINS", "@ben"]],
  [false, "admin", "privateChats", ["participants", "ARRAY_CONTAINS", "@ben"]],
  [true, "ana", "privateMessages", ["chatId", "EQUAL", "chat"]],
  [false, "admin", "privateMessages", ["chatId", "EQUAL", "chat"]],
])("allowed %s: %s lists and counts %s %j", async (allowed, who, collectionId, filter) => {
  const structuredQuery = { from: [{ collectionId }], where: filter ? where(...filter) : undefined };
  const list = await documents(who, "runQuery", { structuredQuery });
  const count = await documents(who, "runAggregationQuery", {
    structuredAggregationQuery: { structuredQuery, aggregations: [{ alias: "all", count: {} }] },
  });
  expect([list.status, count.status]).toEqual(allowed ? [200, 200] : [403, 403]);
});

test("a forged or foreign token is refused", async () => {
  const [header, payload, signature] = people.ana.token!.split(".");
  const claims = JSON.parse(Buffer.from(payload, "base64url").toString());
  const forged = Buffer.from(JSON.stringify({ ...claims, sub: people.ben.id })).toString("base64url");
  for (const token of [`${header}.${forged}.${signature}`, `${header}.${forged}.`, "x"])
    expect(
      (await cloud.post(`/v1/${root}:runQuery`, { structuredQuery: { from: [{ collectionId: "users" }] } }, token))
        .status,
    ).toBe(401);
});
