import type { Persistence } from "firebase/auth";

type Account = { uid?: string };

type Store = new () => {
  _get(key: string): Promise<Account | null>;
  _set(key: string, value: Account): Promise<void>;
  _remove(key: string): Promise<void>;
};

/** A full device must not keep a learner out: her sign-in then lasts until the app closes. */
export const alsoOnFullDevice = (persistence: Persistence) =>
  class extends (persistence as unknown as Store) {
    async _set(key: string, value: Account) {
      try {
        await super._set(key, value);
      } catch (error) {
        console.warn("The sign-in is not kept on the device:", error);
        // Else the next start would open the account of whoever was signed in before her.
        const kept = await super._get(key);
        if (kept?.uid !== value.uid) await super._remove(key);
      }
    }
  } as unknown as Persistence;
