import { orderBy, query, where, type Query } from "firebase/firestore";

import { keptLists } from "./keptLists";
import { LongList } from "./longList";
import { inCollection, markRead } from "./store";
import type { AppNotification } from "./types";

/** How many of a learner's notices are fetched at once. */
export const MOST_NOTICES = 50;

const noticesOf = (uid: string) => query(inCollection("notifications"), where("toUserId", "==", uid));

export const unreadNoticesOf = (uid: string) => query(noticesOf(uid), where("read", "==", false));

export const newestFirst = (notices: Query) => query(notices, orderBy("createdAt", "desc"));

/** Every notice of a learner, newest first, however many. */
export const allNotices = keptLists(
  (uid) =>
    new LongList<AppNotification>({
      of: noticesOf(uid),
      by: "createdAt",
      size: MOST_NOTICES,
      someLackTime: true,
      mayChange: ({ read }) => !read,
    }),
);

export const markNoticesRead = (ids: string[]) => markRead("notifications", ids);
