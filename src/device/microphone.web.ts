import type { RequestMicrophonePermission } from "./microphone.types";

export const requestMicrophonePermission: RequestMicrophonePermission = async () => {
  if (await isGranted()) return true;
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    // Refused, no microphone, or a page without a secure address.
    return false;
  }
};

/** Not every browser can tell without asking. */
async function isGranted() {
  try {
    return (await navigator.permissions.query({ name: "microphone" as PermissionName })).state === "granted";
  } catch {
    return false;
  }
}
