import { connectStorageEmulator, getStorage } from "firebase/storage";

import { WAIT_MS } from "@/waiting";

import { app, embeddedCloud } from "./firebase";

export const storage = getStorage(app);

/** Without these it tries for ten minutes, and a learner waits for her picture as long. */
storage.maxUploadRetryTime = WAIT_MS.upload;
storage.maxOperationRetryTime = WAIT_MS.download;

if (embeddedCloud) connectStorageEmulator(storage, embeddedCloud.host, embeddedCloud.port);
