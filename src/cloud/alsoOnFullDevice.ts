import type { Persistence } from "firebase/auth";

type Store = new () => { _set(key: string, value: unknown): Promise<void> };

/** A full device must not keep a learner out: her sign-in then lasts until the app closes. */
export const alsoOnFullDevice = (persistence: Persistence) =>
  class extends (persistence as unknown as Store) {
    async _set(key: string, value: unknown) {
      await super._set(key, value).catch((error) => console.warn("The sign-in is not kept on the device:", error));
    }
  } as unknown as Persistence;
