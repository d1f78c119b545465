import { collection, doc, onSnapshot, query, Timestamp, updateDoc, where } from "firebase/firestore";

import { firestore } from "@/cloud/firestore";
import { showAlert } from "@/device/alerts";

type Notice = {
  read?: boolean;
  type?: string;
  title?: string;
  message?: string;
  fromUserName?: string;
  chatId?: string;
};

type OpenChat = (chatId: string) => void;

/** Chat requests whose alert still waits for an answer. */
const asked = new Set<string>();

/** Shows every unread notice of the learner once, also those that were there before. Returns the way to stop. */
export function listenForNotices(uid: string, openChat: OpenChat): () => void {
  return onSnapshot(
    query(collection(firestore, "notifications"), where("toUserId", "==", uid)),
    (snapshot) => {
      for (const change of snapshot.docChanges()) {
        const notice = change.doc.data() as Notice;
        if (change.type === "added" && !notice.read) showNotice(change.doc.id, notice, openChat);
      }
    },
    (error) => console.error("Error listening to notifications:", error),
  );
}

function showNotice(id: string, notice: Notice, openChat: OpenChat) {
  if (notice.type === "private_chat_request" && notice.chatId) {
    askForChat(id, notice.chatId, notice.message, openChat);
    return;
  }
  const title =
    notice.type === "new_message"
      ? `Tienes un nuevo mensaje de ${notice.fromUserName || "Alguien"}`
      : notice.title || "Nueva notificación";
  showAlert(title, notice.message || "");
  // One that stays unread is shown again at the next start.
  updateDoc(doc(firestore, "notifications", id), { read: true }).catch(() => {});
}

function askForChat(id: string, chatId: string, message: string | undefined, openChat: OpenChat) {
  if (asked.has(id)) return;
  asked.add(id);
  const answer = (accepted: boolean) => () => {
    asked.delete(id);
    answerChatRequest(id, chatId, accepted)
      .then(() => accepted && openChat(chatId))
      .catch((error) => console.error("Error handling private chat response:", error));
  };
  showAlert(
    "Solicitud de chat privado",
    message,
    [
      { text: "Rechazar", style: "cancel", onPress: answer(false) },
      { text: "Aceptar", onPress: answer(true) },
    ],
    { cancelable: false },
  );
}

/** The chat first: a request whose answer was lost on the way is asked again. */
async function answerChatRequest(id: string, chatId: string, accepted: boolean) {
  await updateDoc(doc(firestore, "privateChats", chatId), {
    status: accepted ? "active" : "declined",
    lastActivity: Timestamp.now(),
    [accepted ? "activatedAt" : "declinedAt"]: Timestamp.now(),
  });
  await updateDoc(doc(firestore, "notifications", id), { read: true, respondedAt: Timestamp.now() });
}
