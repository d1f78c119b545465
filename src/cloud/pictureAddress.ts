import { BACKEND_URL, FIREBASE_PROJECT } from "@/settings";

/**
 * Where this device finds a stored picture. The embedded cloud's are stored with the address that it had for their
 * sender, and "localhost" is another machine elsewhere.
 */
export const pictureAddress = (stored: string) =>
  FIREBASE_PROJECT ? stored : stored.replace(/^https?:\/\/[^/]+(?=\/v0\/b\/)/, BACKEND_URL);
