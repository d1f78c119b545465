import { findAdLibrary } from "./adLibrary";
import type { FullScreenAd } from "./adLibrary.types";
import { AD_UNIT_IDS, ADS_ENABLED } from "./settings";

export type RewardedAdResult = "rewarded" | "dismissed" | "unavailable";

const ANY_AD = { requestNonPersonalizedAdsOnly: false };
const INTERSTITIAL_PATIENCE_MS = 20000;
const REWARDED_PATIENCE_MS = 45000;

let initialized = false;
const inFlight = { interstitial: false, rewarded: false };

export async function initializeMobileAds(): Promise<void> {
  if (!ADS_ENABLED || initialized) return;
  try {
    const library = findAdLibrary();
    if (!library) return;
    await library.default().initialize();
    initialized = true;
  } catch (error) {
    console.warn("AdMob init failed:", error);
  }
}

type Request<Result> = {
  ad: FullScreenAd;
  loadedEvent: string;
  patienceMs: number;
  /** The result when no ad was shown in time. */
  missed: Result;
  /** Events that end the wait, each with the result at that moment. */
  endings: Record<string, () => Result>;
};

/**
 * Loads and shows one ad, and resolves at its first ending. The listeners outlive the patience:
 * an ad that comes late is still shown, but earns nothing.
 */
function present<Result>({ ad, loadedEvent, patienceMs, missed, endings }: Request<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => resolve(missed), patienceMs);
    const removals: (() => void)[] = [];
    const end = (result: Result) => {
      clearTimeout(timer);
      removals.forEach((remove) => remove());
      resolve(result);
    };
    try {
      removals.push(ad.addAdEventListener(loadedEvent, () => void ad.show().catch(() => resolve(missed))));
      for (const [event, result] of Object.entries(endings)) {
        removals.push(ad.addAdEventListener(event, () => end(result())));
      }
      ad.load();
    } catch (error) {
      clearTimeout(timer);
      reject(error);
    }
  });
}

export async function showInterstitialAd(): Promise<void> {
  const library = ADS_ENABLED ? findAdLibrary() : null;
  if (!library || inFlight.interstitial) return;
  inFlight.interstitial = true;
  try {
    await initializeMobileAds();
    await present({
      ad: library.InterstitialAd.createForAdRequest(AD_UNIT_IDS.interstitial.android, ANY_AD),
      loadedEvent: "loaded",
      patienceMs: INTERSTITIAL_PATIENCE_MS,
      missed: undefined,
      endings: { closed: () => undefined },
    });
  } catch (error) {
    console.warn("Interstitial ad error:", error);
  } finally {
    inFlight.interstitial = false;
  }
}

/** No advertising after the very first unit. */
export async function showInterstitialAfterUnitComplete(unitIndex: number): Promise<void> {
  if (unitIndex > 0) await showInterstitialAd();
}

export async function showRewardedAd(): Promise<RewardedAdResult> {
  const library = ADS_ENABLED ? findAdLibrary() : null;
  if (!library || inFlight.rewarded) return "unavailable";
  inFlight.rewarded = true;
  try {
    await initializeMobileAds();
    return await present<RewardedAdResult>({
      ad: library.RewardedAd.createForAdRequest(AD_UNIT_IDS.rewarded.android, ANY_AD),
      loadedEvent: "rewarded_loaded",
      patienceMs: REWARDED_PATIENCE_MS,
      missed: "unavailable",
      endings: { rewarded_earned_reward: () => "rewarded", closed: () => "dismissed" },
    });
  } catch (error) {
    console.warn("Rewarded ad error:", error);
    return "unavailable";
  } finally {
    inFlight.rewarded = false;
  }
}
