import { embeddedCloud } from "@/cloud/firebase";
import { showAlert } from "@/device/alerts";
import { isInAnotherApp } from "@/device/inAnotherApp";

import type { GoogleSignIn } from "./googleSignIn.types";

/** Asks for the tap without which a browser opens no window; false when she thinks better of it. */
const askForTap = () =>
  new Promise<boolean>((answer) =>
    showAlert(
      "Google",
      undefined,
      [
        { text: "متابعة · Continuer · Continue", onPress: () => answer(true) },
        { text: "إلغاء · Annuler · Cancel", style: "cancel", onPress: () => answer(false) },
      ],
      { cancelable: false },
    ),
  );

async function signInWithWindow() {
  // Google lets nobody in there: a white page would take the place of the app.
  if (isInAnotherApp()) throw { code: "inAnotherApp" };
  const { signInWithGooglePopup } = await import("@/cloud/googlePopup");
  return signInWithGooglePopup().catch(async (error) => {
    // What the window needs came too long after her tap: on an iPhone always, elsewhere on a slow connection.
    if (error.code !== "auth/popup-blocked") throw error;
    return (await askForTap()) ? signInWithGooglePopup() : null;
  });
}

/** Google's own window for a school's project; for the embedded cloud, which Google does not know, a trial account. */
export const googleSignIn: GoogleSignIn = {
  async signIn() {
    if (!embeddedCloud) return signInWithWindow();
    const account = await (await import("./trialGoogleAccount")).askTrialAccount();
    return account && { idToken: JSON.stringify(account) };
  },

  async signOut() {},

  reasons: {
    "auth/popup-closed-by-user": "cancelled",
    "auth/cancelled-popup-request": "inProgress",
  },
};
