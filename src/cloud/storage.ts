import { connectStorageEmulator, getStorage } from "firebase/storage";

import { app, embeddedCloud } from "./firebase";

export const storage = getStorage(app);

if (embeddedCloud) connectStorageEmulator(storage, embeddedCloud.host, embeddedCloud.port);
