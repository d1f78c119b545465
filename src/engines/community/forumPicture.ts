import { getDownloadURL, ref, uploadBytes } from "firebase/storage";

import { storage } from "@/cloud/storage";
import { WAIT_MS, withTimeLimit } from "@/waiting";

/** The ending of the picked file's name; "jpg" where it has none. */
export function extensionOf(address: string): string {
  const name = address.split("?")[0].split("/").pop() ?? "";
  const ending = name.includes(".") ? name.split(".").pop()! : "";
  return /^[A-Za-z0-9]+$/.test(ending) ? ending : "jpg";
}

async function getBlobFromUri(address: string): Promise<Blob> {
  try {
    return await (await fetch(address)).blob();
  } catch {
    throw new Error("Network request failed");
  }
}

const typeOf = (extension: string) =>
  /^(png|webp|gif|heic|heif)$/i.test(extension) ? extension.toLowerCase() : "jpeg";

/** Stores a picture from the device for everybody's eyes, and gives its address. */
export async function storeForumPicture(uid: string, address: string): Promise<string> {
  const picture = await getBlobFromUri(address);
  try {
    const extension = extensionOf(address);
    const file = ref(storage, `forum_posts/${uid}_${Date.now()}.${extension}`);
    const contentType = picture.type.startsWith("image/") ? picture.type : `image/${typeOf(extension)}`;
    await withTimeLimit(uploadBytes(file, picture, { contentType }), WAIT_MS.picture);
    return await withTimeLimit(getDownloadURL(file));
  } finally {
    // The phone keeps the bytes until they are given back; a browser has no such method.
    (picture as Blob & { close?: () => void }).close?.();
  }
}
