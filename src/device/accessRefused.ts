import { Linking } from "react-native";

import type { TellAccessRefused } from "./accessRefused.types";
import { offerWay, OPEN_SETTINGS } from "./offerWay";

/** Refused twice, Android asks no more: only its settings give microphone or camera then. */
export const tellAccessRefused: TellAccessRefused = (message, title = "Permiso requerido") =>
  offerWay(title, message, OPEN_SETTINGS, Linking.openSettings);
