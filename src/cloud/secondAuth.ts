import type { Auth } from "firebase/auth";

import { openCloud } from "./firebase";

/** The older screens' own client of the sign-in service: signing in here leaves the app's learner alone. */
export const secondAuth = openCloud("second")?.auth as Auth;
