/** Settings fixed when the app is built. `EXPO_PUBLIC_…` values come from the environment or an `.env` file. */

/** Where the embedded cloud listens: in a browser the page's own server, on an Android emulator its host. */
const localCloud = globalThis.location?.origin ?? "http://10.0.2.2:8081";

/** The school's backend, without a "/" at the end: every request is this address and a path. */
export const BACKEND_URL = (process.env.EXPO_PUBLIC_BACKEND_URL || localCloud).replace(/\/$/, "");
