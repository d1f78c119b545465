import type { TellAccessRefused } from "./accessRefused.types";
import { showAlert } from "./alerts";

/** A page can't open the browser's settings. */
export const tellAccessRefused: TellAccessRefused = (message, title = "Permiso requerido") => showAlert(title, message);
