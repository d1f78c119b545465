import { startCloud } from "./cloud";
import type { Cloud } from "./cloud";

let cloud: Cloud;
beforeAll(async () => {
  cloud = await startCloud();
});
afterAll(() => cloud.close());

const database = "/v1/projects/solvaria-local/databases/(default)/documents";

async function ask(method: string, sitePath: string, fields?: object, word = "owner") {
  const body = fields && JSON.stringify({ fields });
  const answer = await fetch(cloud.address + sitePath, { method, body, headers: { Authorization: `Bearer ${word}` } });
  return { status: answer.status, body: await answer.json() };
}

test("with the owner's word a tool changes one field of a document, lists a collection and empties the school", async () => {
  const [name, city, other] = ["Ana", "Lugo", "Vigo"].map((stringValue) => ({ stringValue }));
  await ask("PATCH", `${database}/users/ana`, { name, city });
  await ask("PATCH", `${database}/users/ana?updateMask.fieldPaths=city`, { city: other });
  const listed = async () => (await ask("GET", `${database}/users`)).body.documents.map((one: any) => one.fields);
  expect(await listed()).toEqual([{ name, city: other }]);

  const learner = { email: "ana@example.org", password: "secreta" };
  const { idToken } = (await cloud.account("signUp", learner)).body;
  const all = ["databases/(default)/documents", "accounts"].map(
    (what) => `/emulator/v1/projects/solvaria-local/${what}`,
  );
  for (const what of all) expect((await ask("DELETE", what, undefined, idToken)).status).toBe(403);
  expect(await listed()).toHaveLength(1);
  for (const what of all) expect((await ask("DELETE", what)).status).toBe(200);
  expect(await listed()).toEqual([]);
  expect((await cloud.account("signInWithPassword", learner)).status).toBe(400);
});
