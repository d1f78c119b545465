import { browserPopupRedirectResolver, GoogleAuthProvider, signInWithPopup } from "firebase/auth";

import { auth } from "./firebase";

export async function signInWithGooglePopup() {
  const answer = await signInWithPopup(auth, new GoogleAuthProvider(), browserPopupRedirectResolver);
  const credential = GoogleAuthProvider.credentialFromResult(answer);
  return { idToken: credential?.idToken ?? null, accessToken: credential?.accessToken };
}
