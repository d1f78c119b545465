import { Alert } from "react-native";

import type { ShowAlert } from "./alerts.types";

export type { AlertButton, AlertOptions } from "./alerts.types";

export const showAlert: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, { cancelable: true, ...options });

/** The phone draws its own alerts. */
export function AlertHost() {
  return null;
}
