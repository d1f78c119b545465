import { doc, getDocs, Timestamp } from "firebase/firestore";

import { publicNotice, pushMessage } from "@/engines/community/news";
import { readField } from "@/engines/community/shapes";
import { inCollection, storeForEach } from "@/engines/community/store";
import { isRelayPushToken, type PushMessage } from "@/engines/push/pushRelay";
import type { UserProfile } from "@/session/types";

/** Stores a notice for every learner, and gives the push messages that are still to be sent; null without learners. */
export async function storeNotices(title: string, message: string, sender: UserProfile): Promise<PushMessage[] | null> {
  const learners = (await getDocs(inCollection("users"))).docs;
  if (!learners.length) return null;

  const { id, email } = sender;
  const notice = publicNotice("admin_broadcast", title, message, { id, name: sender.name || email });
  await storeForEach(
    learners.map(({ id }) => id),
    { ...notice, sentByEmail: email, createdAt: Timestamp.now() },
    doc(inCollection("notifications")).id,
  );

  // Older versions left a device with each learner who had signed in on it.
  const tokens = [...new Set(learners.map((learner) => readField(learner, "pushToken")))].filter(Boolean);
  const accepted = tokens.filter(isRelayPushToken);
  console.log(
    `Aviso para ${learners.length} usuarios: ${accepted.length} tokens push, ${tokens.length - accepted.length} no válidos`,
  );
  return accepted.map((to) => pushMessage(to, title, message, { type: "admin_notification" }));
}
