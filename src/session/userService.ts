import AsyncStorage from "@react-native-async-storage/async-storage";

import { auth, isFirebaseInitialized } from "@/cloud/firebase";

import { CURRENT_USER_KEY } from "./localAuthStorage";
import { uploadProfileImage } from "./profilePicture";
import { loginUser, logout, registerUser, resetPassword, signInWithGoogle } from "./signIn";
import type { UserProfile } from "./types";
import { getUserProfile, updateUserProfile } from "./userDocument";

/** The learner who is signed in, or was when the device last knew one. */
async function getCurrentUser(): Promise<UserProfile | null> {
  if (isFirebaseInitialized() && auth.currentUser) return getUserProfile(auth.currentUser);
  return JSON.parse((await AsyncStorage.getItem(CURRENT_USER_KEY)) ?? "null");
}

/** All that can be done with an account. The app's start takes the single files, which are lighter. */
export const UserService = {
  loginUser,
  resetPassword,
  signInWithGoogle,
  registerUser,
  uploadProfileImage,
  getUserProfile,
  getCurrentUser,
  logout,
  isLoggedIn: () => isFirebaseInitialized() && auth.currentUser !== null,
  updateUserProfile,
};
