import { updateAtOnce } from "./updateAtOnce";
import { updateTogether } from "./updateTogether";

jest.mock("./firebase", () => ({ app: {}, embeddedCloud: null }));
jest.mock("./updateTogether", () => ({ updateTogether: jest.fn(async () => {}) }));
jest.mock("firebase/firestore/lite", () => ({
  getFirestore: () => ({}),
  doc: () => ({}),
  writeBatch: () => ({ update() {}, commit: () => new Promise(() => {}) }),
}));

test("a change whose answer is lost goes the usual way, and holds back none after it", async () => {
  jest.useFakeTimers();
  const change = { "members/amina": { online: false } };
  const end = updateAtOnce(change);
  await jest.advanceTimersByTimeAsync(60_000);
  await end;
  expect(updateTogether).toHaveBeenCalledWith(change);
});
