import AsyncStorage from "@react-native-async-storage/async-storage";

import { WAIT_MS, withTimeLimit } from "@/waiting";

import { codeOf } from "./errors";
import { updateUserProfile } from "./userDocument";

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

async function storePicture(uid: string, localAddress: string): Promise<string> {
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
  const publish = async () => {
    const photoURL = await getDownloadURL(file);
    await updateUserProfile(uid, { photoURL, updatedAt: new Date() });
    return photoURL;
  };
  // After a weak spell it is the second try that gets through. She may have chosen another picture meanwhile.
  const photoURL = await publish().catch(publish);
  await forgetNewPicture(uid);
  return photoURL;
}

/** She may have closed the app as soon as she saw her new picture. */
export async function publishForgottenPicture(uid: string) {
  if (!(await newPictureKeys(uid)).length) return;
  await publishPicture(uid).catch((error) => {
    // Her first one, which never arrived.
    if (codeOf(error) !== "storage/object-not-found") throw error;
    return forgetNewPicture(uid);
  });
}

/**
 * Gives the picture's address in the cloud. Limited as a whole: a picture that gets through later ends the address of the
 * one before, so the profile must hear of it.
 */
export const uploadProfileImage = (uid: string, localAddress: string): Promise<string> =>
  withTimeLimit(storePicture(uid, localAddress), WAIT_MS.picture);
