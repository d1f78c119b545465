import { BACKEND_URL, FIREBASE_PROJECT } from "@/settings";

/** The embedded cloud's have the address that it had for their sender: "localhost" is another machine here. */
export const pictureAddress = (stored: string) =>
  FIREBASE_PROJECT ? stored : stored.replace(/^https?:\/\/[^/]+(?=\/v0\/b\/)/, BACKEND_URL);
