import { useLocalSearchParams } from "expo-router";
import MessageCircle from "icons/message-circle";
import { StyleSheet, Text, View } from "react-native";

import { chatMessages, listenToChat, writeToChat } from "@/engines/community/singleChat";
import type { PrivateChat, SingleChatMessage } from "@/engines/community/types";
import { useUser } from "@/session/UserProvider";
import { GREEN, INK } from "@/ui/colors";
import { LoadingView } from "@/ui/LoadingView";
import { STEP, TEXT } from "@/ui/scale";

import { Bubble } from "./Bubble";
import { EmptyList } from "./EmptyList";
import { ListPage } from "./ListPage";
import { LiveView } from "./LiveView";
import { MessageList } from "./MessageList";
import { SendField } from "./SendField";
import { formatClock } from "./times";
import { useLive } from "./useLive";
import { useLongList } from "./useLongList";
import { useSending } from "./useSending";

const REFUSED = "Solicitud rechazada";

const STATUS_LINES: Partial<Record<PrivateChat["status"], string>> = {
  pending: "Esperando confirmación",
  rejected: REFUSED,
  declined: REFUSED,
};

function titleOf(chat: PrivateChat | null | undefined, senderId?: string): string {
  const other = chat && senderId ? chat.participants.find((one) => one !== senderId) : undefined;
  return other ? chat?.participantNames?.[other] || "Participante" : "Chat privado";
}

/** One chat, named by the address. */
export function PrivateChatScreen() {
  const { chatId } = useLocalSearchParams<{ chatId?: string }>();
  const { user, firebaseUser } = useUser();
  const senderId = user?.id || firebaseUser?.uid;
  return <SingleChat key={`${senderId} ${chatId}`} chatId={chatId} senderId={senderId} />;
}

function SingleChat({ chatId, senderId }: { chatId?: string; senderId?: string }) {
  const { user, firebaseUser } = useUser();
  const chat = useLive(chatId, listenToChat);
  const messages = useLongList(chatId, chatMessages);

  const { text, setText, sending, late, submit } = useSending({
    place: `${senderId} own ${chatId}`,
    send: async (typed) => {
      const name = user?.name || user?.email || firebaseUser?.displayName || "Usuario";
      if (chatId && senderId) await writeToChat(chatId, senderId, name, typed.trim());
    },
    onFailed: (error) => console.warn("Error sending private message:", error),
  });

  if (chatId && chat.data === undefined && !chat.isError) return <LoadingView text="Cargando chat privado..." />;
  if (!chat.data) return <EmptyList icon={MessageCircle} title="No se encontró el chat privado." />;

  const isOwn = (message: SingleChatMessage) => message.senderId === senderId;
  const status = STATUS_LINES[chat.data.status];
  const isRefused = status === REFUSED;
  return (
    <ListPage
      header={
        <View style={styles.header}>
          <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
            {titleOf(chat.data, senderId)}
          </Text>
          {status ? <Text style={styles.status}>{status}</Text> : null}
        </View>
      }
    >
      <LiveView of={messages}>
        {(list) =>
          isRefused && !list.length ? (
            <EmptyList icon={MessageCircle} title="No hay mensajes" />
          ) : (
            <MessageList
              list={list}
              more={messages.more}
              isOwn={isOwn}
              renderMessage={(item) => {
                const own = isOwn(item);
                return (
                  <Bubble text={item.text} time={formatClock(item.createdAt, "es-ES")} own={own}>
                    {own ? null : <Text style={styles.sender}>{item.senderName}</Text>}
                  </Bubble>
                );
              }}
            />
          )
        }
      </LiveView>
      {/* The cloud takes nothing into a chat that was refused. */}
      {isRefused ? null : (
        <SendField
          value={text}
          onChangeText={setText}
          placeholder="Escribe tu mensaje..."
          onSend={submit}
          disabled={sending}
          spinning={sending}
          late={late}
        />
      )}
    </ListPage>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 64, justifyContent: "center", paddingHorizontal: 4 * STEP, backgroundColor: GREEN },
  title: { ...TEXT.heading, fontWeight: "700", color: "#fff" },
  status: { ...TEXT.small, color: "#fff" },
  sender: { ...TEXT.small, fontWeight: "700", color: INK },
});
