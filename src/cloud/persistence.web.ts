import { browserLocalPersistence } from "firebase/auth";

import { alsoOnFullDevice } from "./alsoOnFullDevice";

export const persistence = alsoOnFullDevice(browserLocalPersistence);
