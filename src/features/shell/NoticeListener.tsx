import { useIsFocused, useRouter } from "expo-router";
import { useEffect } from "react";

import { useUser } from "@/session/UserProvider";

/**
 * Shows the signed-in learner's notices. Moves between screens can mount the school's layout more than once;
 * only the one in front listens, so each notice is shown once.
 */
export function NoticeListener() {
  const uid = useUser().firebaseUser?.uid;
  const inFront = useIsFocused();
  const router = useRouter();

  useEffect(() => {
    if (!uid) return;
    import("@/engines/community/telling")
      .then(({ goOnTelling }) => goOnTelling(uid))
      .catch((error) => console.error("Error telling everybody:", error));
  }, [uid]);

  useEffect(() => {
    if (!uid || !inFront) return;
    let stopped = false;
    let stop = () => {};
    const openChat = (chatId: string) => router.push({ pathname: "/(tabs)/PrivateChatsScreen", params: { chatId } });
    // The document store is heavy, and the home menu must not wait for it.
    import("./notices")
      .then(({ listenForNotices }) => {
        if (!stopped) stop = listenForNotices(uid, openChat);
      })
      .catch((error) => console.error("Error listening to notifications:", error));
    return () => {
      stopped = true;
      stop();
    };
  }, [uid, inFront, router]);

  return null;
}
