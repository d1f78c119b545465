import { alsoOnFullDevice } from "./alsoOnFullDevice";

type Account = { uid: string; token?: string };

/** Signs in on a device that has no room for anything new. */
async function signInOnFullDevice(kept: Account, next: Account) {
  const device = new Map([["user", kept]]);
  class FullDevice {
    async _get(key: string) {
      return device.get(key) ?? null;
    }
    async _set() {
      throw new Error("QuotaExceededError");
    }
    async _remove(key: string) {
      device.delete(key);
    }
  }
  const Persistence = alsoOnFullDevice(FullDevice as never) as unknown as new () => {
    _set(key: string, value: Account): Promise<void>;
  };
  await new Persistence()._set("user", next);
  return device.get("user");
}

beforeEach(() => jest.spyOn(console, "warn").mockImplementation(() => {}));

test("on a full device the next start opens nobody else's account, and still her own", async () => {
  const salma = { uid: "salma" };
  expect(await signInOnFullDevice(salma, { uid: "bilal" })).toBeUndefined();
  expect(await signInOnFullDevice(salma, { uid: "salma", token: "new" })).toBe(salma);
});
