import AsyncStorage from "@react-native-async-storage/async-storage";
import { useIsFocused } from "expo-router";
import { useEffect, useState } from "react";

import { allPosts } from "@/engines/community/forum";
import { timeOf } from "@/engines/community/store";

import { useLongList } from "./useLongList";

const LAST_VIEWED_KEY = "@forum_last_viewed";

async function readLastVisit(): Promise<number> {
  const stored = await AsyncStorage.getItem(LAST_VIEWED_KEY).catch(() => null);
  return stored === null ? 0 : parseInt(stored, 10);
}

const recordVisit = () => AsyncStorage.setItem(LAST_VIEWED_KEY, String(Date.now())).catch(() => {});

/** The forum's posts as they change, and whether there are some that came since the last visit. */
export function useForum(uid?: string) {
  const { more, ...posts } = useLongList(uid, allPosts, "Error loading posts:");
  const [seenUntil, setSeenUntil] = useState<number>();

  const isVisiting = useIsFocused() && uid !== undefined;

  useEffect(() => {
    if (!isVisiting) return;
    // The last visit is read before this one is written.
    void readLastVisit().then((time) => {
      setSeenUntil(time);
      return recordVisit();
    });
    return () => {
      setSeenUntil(undefined);
      void recordVisit();
    };
  }, [isVisiting]);

  // What she wrote herself is no news.
  const others = posts.data?.filter(({ authorId }) => authorId !== uid) ?? [];
  const newest = Math.max(0, ...others.map(({ createdAt }) => timeOf(createdAt)));
  return {
    posts,
    more,
    hasNews: seenUntil !== undefined && newest > seenUntil,
    hideNews: () => setSeenUntil(newest),
  };
}
