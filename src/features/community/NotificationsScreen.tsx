import { useIsFocused } from "expo-router";
import BellOff from "icons/bell-off";
import { memo, useEffect, useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { allNotices, markNoticesRead } from "@/engines/community/noticeStore";
import type { AppNotification } from "@/engines/community/types";
import { useUser } from "@/session/UserProvider";
import { Card } from "@/ui/Card";
import { GREY, INK, PALE_GREEN } from "@/ui/colors";
import { STEP, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";

import { EmptyList } from "./EmptyList";
import { ListPage } from "./ListPage";
import { LiveView } from "./LiveView";
import { PagedList } from "./PagedList";
import { dateAndTime } from "./times";
import { useAppIsOpen } from "./useAppIsOpen";
import { useLongList } from "./useLongList";
import { Written } from "./Written";

/** All news for the learner, newest first. What the list shows counts as read. */
export function NotificationsScreen() {
  const { firebaseUser, loading } = useUser();
  const uid = firebaseUser?.uid;
  const inFront = useIsFocused();
  const appIsOpen = useAppIsOpen();
  const [marked] = useState(() => new Set<string>());

  useEffect(() => {
    if (!uid) console.warn("Firestore not available");
  }, [uid]);

  const { more, ...notices } = useLongList(uid, allNotices, "Error loading notifications:");

  // Behind another page or app nobody sees the list.
  useEffect(() => {
    const unread = notices.data?.filter(({ id, read }) => read === false && !marked.has(id)).map(({ id }) => id);
    if (!inFront || !appIsOpen || !unread?.length) return;
    unread.forEach((id) => marked.add(id));
    markNoticesRead(unread).catch((error) => {
      console.warn("Failed to mark notification as read:", error);
      unread.forEach((id) => marked.delete(id));
    });
  }, [inFront, appIsOpen, notices.data, marked]);

  return (
    <ListPage header={<ScreenHeader title="Notificaciones" />} background={PALE_GREEN}>
      <LiveView of={uid || loading ? notices : { ...notices, data: [] }} loadingText="Cargando notificaciones...">
        {(list) => (
          <PagedList
            data={list}
            more={more}
            style={styles.list}
            empty={<EmptyList icon={BellOff} title="No hay notificaciones" text="Las notificaciones aparecerán aquí" />}
            renderItem={(notice) => <NoticeCard notice={notice} />}
          />
        )}
      </LiveView>
    </ListPage>
  );
}

const NoticeCard = memo(function NoticeCard({ notice }: { notice: AppNotification }) {
  const { title, message, sentBy, fromUserName, createdAt } = notice;
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.small}>{dateAndTime(createdAt)}</Text>
      </View>
      <Written style={styles.message}>{message}</Written>
      <Text style={styles.small}>{`Enviado por: ${sentBy ?? fromUserName ?? ""}`}</Text>
    </Card>
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 1, gap: 3 * STEP, padding: 4 * STEP },
  card: { gap: 2 * STEP },
  head: { flexDirection: "row", alignItems: "flex-start", justifyContent: "space-between", gap: 3 * STEP },
  title: { ...TEXT.body, flex: 1, fontWeight: "700", color: INK },
  message: { ...TEXT.body, color: INK },
  small: { ...TEXT.small, color: GREY },
});
