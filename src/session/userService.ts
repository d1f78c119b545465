import AsyncStorage from "@react-native-async-storage/async-storage";
import {
  createUserWithEmailAndPassword,
  getAdditionalUserInfo,
  GoogleAuthProvider,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithEmailAndPassword,
  signOut,
  updateProfile,
  type User,
} from "firebase/auth";
import type { DocumentData } from "firebase/firestore";

import { auth, isFirebaseInitialized } from "@/cloud/firebase";
import { latinDigits } from "@/engines/latinDigits";
import { GOOGLE_WEB_CLIENT_ID } from "@/settings";
import { WAIT_MS, withTimeLimit } from "@/waiting";

import { syncDiplomaParticipantFromUser } from "./diplomaParticipant";
import { codeOf, ERRORS, messageFor } from "./errors";
import { NAMELESS } from "./fullName";
import { googleSignIn } from "./googleSignIn";
import { clearLocalAuthStorage, CURRENT_USER_KEY, readRememberedUser } from "./localAuthStorage";
import { tellNewAccount } from "./newAccounts";
import type { AuthResult, ResetResult, UpdateResult, UserProfile, UserRegistration } from "./types";

export { clearLocalAuthStorage, CURRENT_USER_KEY };

/** Brings the document store. It is heavy, and the sign-in forms do not wait for it: it comes while they are filled in. */
const loadDocuments = () => import("./userDocument");
loadDocuments().catch(() => {});

const words = (text?: string | null) => text?.split(/\s+/).filter(Boolean) ?? [];

/**
 * The learner's document, or nothing. A push registration may come before the sign-up and leave
 * a document that holds only a token; what has no `createdAt` is therefore no learner's document yet.
 */
async function readProfileDocument(uid: string, options?: { fresh: boolean }): Promise<DocumentData | undefined> {
  const data = await (await loadDocuments()).readUserDocument(uid, options);
  return data?.createdAt ? data : undefined;
}

/**
 * Gives an account its document: a first sign-in with Google has none, nor has a sign-up that never reached the cloud,
 * whose answers this device remembers. What is stored already stays.
 */
async function createMissingDocument(account: User) {
  const authProvider = account.providerData.some(({ providerId }) => providerId === "google.com")
    ? "google"
    : "password";
  const [firstName = NAMELESS[authProvider], ...lastNames] = words(account.displayName);
  const { readUserDocument, mergeUserDocument } = await loadDocuments();
  // Only the cloud itself can say that something is missing.
  const stored = (await readUserDocument(account.uid, { fresh: true })) ?? {};
  // Nobody has been in this account yet: the answer to its learner's first try may have been lost on the way.
  if (!stored.createdAt) tellNewAccount(account.uid);
  const remembered = await readRememberedUser(account.uid).catch(() => null);
  const fresh = {
    email: account.email?.toLowerCase() ?? "",
    name: account.displayName || firstName,
    firstName,
    lastName: lastNames.join(" "),
    photoURL: account.photoURL,
    createdAt: new Date(),
    authProvider,
    ...pick(remembered ?? undefined, ["name", ...PERSONAL_FIELDS, "nivelEspanol", "nivelEstudios"]),
  };
  const missing = Object.entries(fresh).filter(([field]) => stored[field] == null);
  await mergeUserDocument(account.uid, Object.fromEntries(missing));
}

async function openProfileDocument(account: User) {
  const stored = await readProfileDocument(account.uid);
  if (stored) return stored;
  await createMissingDocument(account);
  return readProfileDocument(account.uid);
}

/** The account is signed in whatever the document store says; a silent one only leaves the rest of the profile unknown. */
async function profileAfterSignIn(account: User): Promise<UserProfile> {
  try {
    return mapFirestoreUser(account.uid, account, await withTimeLimit(openProfileDocument(account)));
  } catch (error) {
    console.warn("Sign-in without a profile document:", codeOf(error));
    return knownUser(account);
  }
}

/** What is known of the learner without asking the cloud. */
async function knownUser(account: User): Promise<UserProfile> {
  const remembered = await readRememberedUser(account.uid).catch(() => null);
  return remembered ?? mapFirestoreUser(account.uid, account);
}

const PERSONAL_FIELDS = [
  "firstName",
  "lastName",
  "photoURL",
  "telefono",
  "provincia",
  "localidad",
  "documento",
  "tipoDocumento",
  "fechaNacimiento",
] as const;

function pick(data: DocumentData | undefined, fields: readonly string[]): Partial<UserProfile> {
  return Object.fromEntries(fields.filter((field) => data && field in data).map((field) => [field, data![field]]));
}

export function mapFirestoreUser(uid: string, account: User, data?: DocumentData): UserProfile {
  return {
    ...pick(data, [...PERSONAL_FIELDS, "nivelEspanol", "nivelEstudios", "pushToken", "createdAt"]),
    id: uid,
    email: data?.email || account.email || "",
    name: data?.name || account.displayName || "",
    photoURL: data?.photoURL ?? account.photoURL ?? null,
  };
}

/**
 * Keeps a signed-in learner's data on the device. The sign-in itself has succeeded, so a full store only costs a line in
 * the log. Who has signed out while the cloud was slow stays forgotten: else the device would still take itself for hers.
 */
async function remember(user: UserProfile, { forDiplomas = true } = {}) {
  if (auth.currentUser?.uid !== user.id) return;
  try {
    await AsyncStorage.setItem(CURRENT_USER_KEY, JSON.stringify(user));
    if (forDiplomas) await syncDiplomaParticipantFromUser(user);
  } catch (error) {
    console.warn("No se pudo guardar el usuario en el dispositivo:", error);
  }
}

/** Other learners see the account's name in the chats, and its address where it has none. */
async function nameAccount(account: User, name?: string) {
  if (!name || account.displayName === name) return;
  await withTimeLimit(updateProfile(account, { displayName: name })).catch((error) =>
    console.warn("The account keeps its name:", codeOf(error)),
  );
}

let googleConfigured = false;

export function configureGoogleSignIn() {
  if (googleConfigured) return;
  googleSignIn.configure(GOOGLE_WEB_CLIENT_ID);
  googleConfigured = true;
}

async function enter(account: User): Promise<UserProfile> {
  const user = await profileAfterSignIn(account);
  await remember(user);
  return user;
}

/** On an Arabic keyboard 90 may be ٩٠, and what is copied from an Arabic page brings marks along that nobody sees. */
const mailAddress = (typed: string) =>
  latinDigits(typed)
    .replace(/\p{Cf}/gu, "")
    .trim();

const isUnanswered = (error: unknown) => codeOf(error) === "auth/network-request-failed";

/**
 * Behind the dots nobody sees that an Arabic keyboard writes digits of its own, and many a password is a date. She may
 * have registered on either keyboard.
 */
async function signInByPassword(email: string, password: string) {
  const latin = latinDigits(password);
  const other = latin === password ? password.replace(/\d/g, (digit) => "٠١٢٣٤٥٦٧٨٩"[Number(digit)]) : latin;
  try {
    return await signInWithEmailAndPassword(auth, email, password);
  } catch (error) {
    if (other === password || isUnanswered(error)) throw error;
    return signInWithEmailAndPassword(auth, email, other);
  }
}

async function loginUser(email: string, password: string): Promise<AuthResult> {
  if (!isFirebaseInitialized()) return { error: "Firebase no está inicializado correctamente." };
  const typed = email.trim().toLowerCase();
  const address = mailAddress(typed);
  try {
    const { user: account } = await signInByPassword(address, password).catch((error) => {
      if (address === typed || isUnanswered(error)) throw error;
      // Earlier versions registered it as it was typed, unless the service took that for no address.
      return signInByPassword(typed, password).catch(() => {
        throw error;
      });
    });
    return { user: await enter(account) };
  } catch (error) {
    console.warn("Login error:", error);
    return { error: messageFor(codeOf(error), ERRORS.login) };
  }
}

async function resetPassword(email: string): Promise<ResetResult> {
  if (!isFirebaseInitialized()) return { error: "Servicio de autenticación no disponible." };
  try {
    await sendPasswordResetEmail(auth, mailAddress(email));
    return { success: true };
  } catch (error) {
    // Nobody learns here which addresses have an account.
    if (codeOf(error) === "auth/user-not-found") return { success: true };
    console.warn("Reset password error:", error);
    return { error: messageFor(codeOf(error), ERRORS.reset) };
  }
}

async function signInWithGoogle(): Promise<AuthResult> {
  if (!isFirebaseInitialized()) return { error: "Servicios de Firebase no disponibles." };
  try {
    configureGoogleSignIn();
    const tokens = await googleSignIn.signIn();
    if (!tokens) return { error: ERRORS.google.cancelled };
    if (!tokens.idToken) {
      return { error: "No se pudo obtener credencial de Google. Comprueba que Google esté activado en Firebase." };
    }
    const credential = GoogleAuthProvider.credential(tokens.idToken, tokens.accessToken);
    const entry = await signInWithCredential(auth, credential);
    const account = entry.user;
    if (getAdditionalUserInfo(entry)?.isNewUser) tellNewAccount(account.uid);
    const user = await profileAfterSignIn(account);
    await remember(user, { forDiplomas: false });
    return { user };
  } catch (error) {
    // The error itself may carry the address and Google's token.
    console.warn("Google sign-in error:", codeOf(error));
    return { error: messageFor(googleSignIn.reasons[codeOf(error)] ?? codeOf(error), ERRORS.google) };
  }
}

/** The session hears of a new account before that has its document. */
let registering: Promise<unknown> = Promise.resolve();

function registerUser(registration: UserRegistration): Promise<AuthResult> {
  const result = openAccount(registration);
  registering = result;
  return result;
}

/**
 * The answer to a first try may have been lost on the way, though the account was made. Whoever knows its password then
 * enters at the second.
 */
async function createOrEnter(email: string, password: string): Promise<{ account: User; isNew: boolean }> {
  try {
    return { account: (await createUserWithEmailAndPassword(auth, email, password)).user, isNew: true };
  } catch (error) {
    if (codeOf(error) !== "auth/email-already-in-use") throw error;
    try {
      return { account: (await signInByPassword(email, password)).user, isNew: false };
    } catch {
      throw error;
    }
  }
}

async function openAccount(registration: UserRegistration): Promise<AuthResult> {
  if (!isFirebaseInitialized()) return { error: "Servicios de Firebase no disponibles." };
  const { password, telefono, provincia, fechaNacimiento, localidad, documento, tipoDocumento, nivelEstudios } =
    registration;
  const email = mailAddress(registration.email);
  const firstName = registration.firstName.trim() || NAMELESS.password;
  const lastName = registration.lastName?.trim() ?? "";
  const name = `${firstName} ${lastName}`.trim();
  const nivelEspanol = Number.isFinite(registration.nivelEspanol) ? registration.nivelEspanol! : null;
  try {
    const { mergeUserDocument } = await loadDocuments();
    const { account, isNew } = await createOrEnter(email, password);
    if (isNew) tellNewAccount(account.uid);
    const user: UserProfile = {
      id: account.uid,
      email: account.email ?? "",
      name,
      firstName,
      lastName,
      photoURL: null,
      telefono: telefono ?? "",
      provincia,
      localidad,
      documento,
      tipoDocumento,
      fechaNacimiento,
      nivelEstudios,
      nivelEspanol,
    };
    if (!isNew) {
      // If the account has no document yet, it gets one from what is remembered.
      await remember(user, { forDiplomas: false });
      return { user: await enter(account), wasThere: true };
    }
    void nameAccount(account, name);
    const document = {
      email: email.toLowerCase(),
      name,
      firstName,
      lastName,
      photoURL: null,
      telefono: telefono?.trim() || null,
      provincia: provincia || null,
      fechaNacimiento: fechaNacimiento || null,
      localidad: localidad || null,
      documento: documento || null,
      tipoDocumento: tipoDocumento || null,
      nivelEspanol,
      nivelEstudios: nivelEstudios || null,
      createdAt: new Date(),
      emailVerified: false,
      authProvider: "password",
    };
    await remember(user);
    try {
      // The push registration may have been here first: its token stays.
      await mergeUserDocument(account.uid, document);
    } catch (error) {
      // The account is there, and gets its document from what was just remembered.
      console.warn("Register without a profile document:", codeOf(error));
    }
    return { user };
  } catch (error) {
    console.warn("Register error:", error);
    return { error: messageFor(codeOf(error), ERRORS.register) };
  }
}

/** Her new picture is on its way to the cloud or there, while her profile may not have its address yet. */
const newPictureKey = (uid: string) => `new_picture_${uid}`;

/** Earlier versions kept one for the device. Each holds whose it is. */
async function newPictureKeys(uid: string) {
  const kept = await AsyncStorage.multiGet([newPictureKey(uid), "new_picture"]);
  return kept.flatMap(([key, owner]) => (owner === uid ? [key] : []));
}

const forgetNewPicture = (uid: string) =>
  newPictureKeys(uid)
    .then((keys) => AsyncStorage.multiRemove(keys))
    .catch(() => {});

async function pictureFile(uid: string) {
  const [{ getDownloadURL, ref, uploadBytes }, { storage }] = await Promise.all([
    import("firebase/storage"),
    import("@/cloud/storage"),
  ]);
  return { getDownloadURL, uploadBytes, file: ref(storage, `profile_images/${uid}/profile.jpg`) };
}

async function storeProfileImage(uid: string, localAddress: string): Promise<string> {
  const { uploadBytes, file } = await pictureFile(uid);
  const picture = await (await fetch(localAddress)).blob();
  // Before the cloud's answer, which a closed app never hears.
  await AsyncStorage.setItem(newPictureKey(uid), uid).catch(() => {});
  await uploadBytes(file, picture, { contentType: picture.type || "image/jpeg" });
  return publishPicture(uid);
}

/** The address before has ended: until the profile has the new one, nobody sees a picture. */
async function publishPicture(uid: string): Promise<string> {
  const { getDownloadURL, file } = await pictureFile(uid);
  const { mergeUserDocument } = await loadDocuments();
  const publish = async () => {
    const photoURL = await getDownloadURL(file);
    await mergeUserDocument(uid, { photoURL, updatedAt: new Date() });
    return photoURL;
  };
  // After a weak spell it is the second try that gets through. She may have chosen another picture meanwhile.
  const photoURL = await publish().catch(publish);
  // A start without the cloud's answer would show no picture.
  const remembered = await readRememberedUser(uid).catch(() => null);
  if (remembered) await remember({ ...remembered, photoURL }, { forDiplomas: false });
  await forgetNewPicture(uid);
  return photoURL;
}

/** She may have closed the app as soon as she saw her new picture. */
async function publishForgottenPicture(uid: string) {
  if (!(await newPictureKeys(uid)).length) return;
  await publishPicture(uid).catch(async (error) => {
    // Her first one, which never arrived.
    if (codeOf(error) !== "storage/object-not-found") throw error;
    await forgetNewPicture(uid);
  });
}

/** Gives the picture's address in the cloud, or the local one when it could not be stored there. */
async function uploadProfileImage(uid: string, localAddress: string): Promise<string> {
  if (!isFirebaseInitialized()) {
    console.warn("Firebase Storage not available");
    return localAddress;
  }
  try {
    // As a whole: a picture that gets through later ends the address of the one before, so the profile must hear of it.
    return await withTimeLimit(storeProfileImage(uid, localAddress), WAIT_MS.picture);
  } catch (error) {
    console.warn("Upload profile image error:", error);
    return localAddress;
  }
}

/** What the cloud says now. The device keeps it for a start without a connection. */
async function profileOf(uid: string, data?: DocumentData): Promise<UserProfile | null> {
  if (!data) return null;
  const profile = {
    ...pick(data, [...PERSONAL_FIELDS, "createdAt"]),
    id: uid,
    email: data.email || "",
    name: data.name || "",
  };
  await remember(profile, { forDiplomas: false });
  // A new name is in the document first, and a weak connection may bring it no further.
  if (auth.currentUser?.uid === uid) await nameAccount(auth.currentUser, profile.name);
  return profile;
}

/** The profile of whoever is signed in, who gets a document if there is none. Nothing when the cloud does not answer. */
async function openUserProfile(account: User): Promise<UserProfile | null> {
  try {
    await registering;
    await publishForgottenPicture(account.uid).catch((error) => console.warn("The new picture waits:", codeOf(error)));
    return await profileOf(account.uid, await openProfileDocument(account));
  } catch (error) {
    console.warn("Open user profile error:", error);
    return null;
  }
}

/** `fresh`: from the cloud or not at all, never what the device remembers. */
async function getUserProfile(uid: string, { fresh = false } = {}): Promise<UserProfile | null> {
  if (!isFirebaseInitialized()) return null;
  try {
    return await profileOf(uid, await readProfileDocument(uid, { fresh }));
  } catch (error) {
    console.warn("Get user profile error:", error);
    return null;
  }
}

async function getCurrentUser(): Promise<UserProfile | null> {
  if (!isFirebaseInitialized()) return null;
  try {
    const account = auth.currentUser;
    if (!account) return JSON.parse((await AsyncStorage.getItem(CURRENT_USER_KEY)) ?? "null");
    const data = await readProfileDocument(account.uid);
    return {
      ...pick(data, PERSONAL_FIELDS),
      id: account.uid,
      email: account.email ?? "",
      name: data?.name || account.displayName || "",
    };
  } catch (error) {
    console.warn("Get current user error:", error);
    return null;
  }
}

async function logout(): Promise<void> {
  try {
    configureGoogleSignIn();
    await googleSignIn.signOut();
  } catch {
    // Whoever came with a password has no Google session to end.
  }
  // Just before the sign-in ends: an answer of the cloud may have brought her back while Google took its time, and who
  // is remembered then counts as signed out by another device.
  await AsyncStorage.removeItem(CURRENT_USER_KEY).catch(() => {});
  try {
    if (isFirebaseInitialized()) await signOut(auth);
  } catch (error) {
    console.warn("Logout error:", error);
  }
  await clearLocalAuthStorage();
}

const isLoggedIn = () => isFirebaseInitialized() && auth.currentUser !== null;

async function updateUserProfile(fields: Partial<UserProfile>): Promise<UpdateResult> {
  if (!isFirebaseInitialized()) return { success: false, error: "Servicios no disponibles." };
  const account = auth.currentUser;
  if (!account) return { success: false, error: "Usuario no autenticado." };
  try {
    await (await loadDocuments()).mergeUserDocument(account.uid, fields);
    await remember({ ...(await knownUser(account)), ...fields });
    return { success: true };
  } catch (error) {
    console.warn("Update profile error:", error);
    return { success: false, error: "Error actualizando perfil." };
  }
}

/** The learner's account and document. Nothing here throws: a failure is a result that can be shown. */
export const UserService = {
  loginUser,
  resetPassword,
  signInWithGoogle,
  registerUser,
  uploadProfileImage,
  openUserProfile,
  getUserProfile,
  getCurrentUser,
  logout,
  isLoggedIn,
  updateUserProfile,
};
