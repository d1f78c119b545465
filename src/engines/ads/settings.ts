/** Master switch: while it is off every gate is open, and the ad library is never loaded. */
export const ADS_ENABLED: boolean = false;

/** The ad network's public sample units. */
export const AD_UNIT_IDS = {
  rewarded: "ca-app-pub-3940256099942544/5224354917",
  interstitial: "ca-app-pub-3940256099942544/1033173712",
};
