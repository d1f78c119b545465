/** Master switch: while it is off every gate is open, and the ad library is never loaded. */
export const ADS_ENABLED: boolean = false;

/** The ad network's public sample units. */
export const AD_UNIT_IDS = {
  rewarded: {
    android: "ca-app-pub-3940256099942544/5224354917",
    ios: "ca-app-pub-3940256099942544/1712485313",
  },
  interstitial: {
    android: "ca-app-pub-3940256099942544/1033173712",
    ios: "ca-app-pub-3940256099942544/4411468910",
  },
};
