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
