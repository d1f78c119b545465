import type { AdLibrary } from "./adLibrary";

export type { FullScreenAd } from "./adLibrary";

/** The ad network serves phones only. */
export function findAdLibrary(): AdLibrary | null {
  return null;
}
