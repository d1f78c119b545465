import type { User } from "firebase/auth";

/** Loads the sign-in service, which is heavy and which guests do without. */
export async function signedInAccount(): Promise<User | null> {
  const { auth, isFirebaseInitialized } = await import("@/cloud/firebase");
  return isFirebaseInitialized() ? auth.currentUser : null;
}
