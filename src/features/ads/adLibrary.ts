export type FullScreenAd = {
  /** Returns the removal of the listener. */
  addAdEventListener: (event: string, listener: () => void) => () => void;
  load: () => void;
  show: () => Promise<void>;
};

type AdKind = {
  createForAdRequest: (unitId: string, options: { requestNonPersonalizedAdsOnly: boolean }) => FullScreenAd;
};

export type AdLibrary = {
  default: () => { initialize: () => Promise<unknown> };
  InterstitialAd: AdKind;
  RewardedAd: AdKind;
};

let library: AdLibrary | null | undefined;

/** The ad network's client, looked up once; null in a build without it. */
export function findAdLibrary(): AdLibrary | null {
  if (library === undefined) {
    try {
      library = require("react-native-google-mobile-ads") as AdLibrary;
    } catch {
      library = null;
    }
  }
  return library;
}
