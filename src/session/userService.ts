import AsyncStorage from "@react-native-async-storage/async-storage";

import { auth, isFirebaseInitialized } from "@/cloud/firebase";

import { CURRENT_USER_KEY } from "./localAuthStorage";
import { uploadProfileImage } from "./profilePicture";
import { loginUser, logout, registerUser, resetPassword, signInWithGoogle } from "./signIn";
import type { UserProfile } from "./types";
import { getUserProfile, updateUserProfile } from "./userDocument";

const signedIn = () => (isFirebaseInitialized() ? auth.currentUser : null);

const otherwise =
  <Result>(operation: string, result: Result) =>
  (error: unknown) => {
    console.warn(`${operation} error:`, error);
    return result;
  };

async function readCurrentUser(): Promise<UserProfile | null> {
  const account = signedIn();
  if (!account) return JSON.parse((await AsyncStorage.getItem(CURRENT_USER_KEY)) ?? "null");
  const profile = await getUserProfile(account);
  const name = profile?.name || account.displayName || "";
  return { ...profile, id: account.uid, email: account.email ?? "", name };
}

/** All that can be done with an account. Nothing here throws. The app's start takes the single files, which are lighter. */
export const UserService = {
  loginUser,
  resetPassword,
  signInWithGoogle,
  registerUser,
  /** Gives the local address when the cloud didn't take the picture. */
  uploadProfileImage: (uid: string, localAddress: string) =>
    uploadProfileImage(uid, localAddress).catch(otherwise("Upload profile image", localAddress)),
  /** Nobody may read another learner's. */
  async getUserProfile(uid: string) {
    const account = signedIn();
    return account?.uid === uid ? getUserProfile(account).catch(otherwise("Get user profile", null)) : null;
  },
  /** The learner who is signed in, or was when the device last knew one. */
  getCurrentUser: () => readCurrentUser().catch(otherwise("Get current user", null)),
  logout,
  isLoggedIn: () => signedIn() !== null,
  async updateUserProfile(fields: Partial<UserProfile>): Promise<{ success: boolean; error?: string }> {
    const account = signedIn();
    if (!account) return { success: false, error: "Usuario no autenticado." };
    return updateUserProfile(account.uid, fields).then(
      () => ({ success: true }),
      otherwise("Update profile", { success: false, error: "Error actualizando perfil." }),
    );
  },
};
