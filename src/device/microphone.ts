import { PermissionsAndroid } from "react-native";

import type { RequestMicrophonePermission } from "./microphone.types";

export const requestMicrophonePermission: RequestMicrophonePermission = async () => {
  const permission = PermissionsAndroid.PERMISSIONS.RECORD_AUDIO;
  if (await PermissionsAndroid.check(permission)) return true;
  return (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;
};
