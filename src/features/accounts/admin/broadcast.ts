import { Timestamp } from "firebase/firestore";

import { publicNotice } from "@/engines/community/news";
import { tellEverybody } from "@/engines/community/telling";
import type { UserProfile } from "@/session/types";

/** The school's word to every learner. Gives how many have it; fails with `PartlyTold`. */
export function broadcast(title: string, message: string, { id, name, email }: UserProfile): Promise<number> {
  const notice = publicNotice("admin_broadcast", title, message, { id, name: name || email });
  return tellEverybody(
    { notice: { ...notice, sentByEmail: email }, data: { type: "admin_notification" } },
    Timestamp.now(),
  );
}
