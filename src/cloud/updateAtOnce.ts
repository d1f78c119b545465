import { connectFirestoreEmulator, doc, getFirestore, writeBatch } from "firebase/firestore/lite";

import { withTimeLimit } from "@/waiting";

import { app, embeddedCloud } from "./firebase";
import { updateTogether } from "./updateTogether";

const direct = getFirestore(app);

if (embeddedCloud) connectFirestoreEmulator(direct, embeddedCloud.host, embeddedCloud.port);

/**
 * Changes documents that exist, by their paths, while the app is being left. Android stops an app's timers then, and
 * the usual way to the cloud waits for one. Without a connection that way brings the change later, as it does when the
 * answer was lost: a phone would wait for it without end.
 */
export async function updateAtOnce(changes: Record<string, object>): Promise<void> {
  const batch = writeBatch(direct);
  for (const [path, change] of Object.entries(changes)) batch.update(doc(direct, path), change);
  await withTimeLimit(batch.commit()).catch(() => updateTogether(changes));
}
