import { connectFirestoreEmulator, getFirestore } from "firebase/firestore";

import { app, embeddedCloud } from "./firebase";

export const firestore = getFirestore(app);

if (embeddedCloud) connectFirestoreEmulator(firestore, embeddedCloud.host, embeddedCloud.port);
