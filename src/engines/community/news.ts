import type { PushMessage } from "@/engines/push/pushRelay";

import type { AppNotification, ChatNoticeType } from "./types";

/** Who causes a notice. */
export type Sender = { uid: string; name: string; photo?: string | null };

export type ForumAuthor = { id: string; name: string; email: string };

type Notice = Omit<AppNotification, "id" | "createdAt">;

const LONGEST_NAME = 80;

/** A name as it may stand on a stranger's screen: one short line. */
export const nameLine = (name: string) => [...name.replace(/\s+/g, " ").trim()].slice(0, LONGEST_NAME).join("");

/** Addresses on the sender's own device say nothing to others. */
export const sharedPicture = (address?: string | null) =>
  address && /^https?:/.test(address) && address.length <= 2000 ? address : null;

export const pushMessage = (to: string, title: string, body: string, data: PushMessage["data"]): PushMessage => ({
  to,
  title,
  body,
  data,
  sound: "default",
  channelId: "default",
  priority: "high",
});

const ANSWERS = {
  private_chat_request: {
    title: "Solicitud de chat",
    message: "quiere chatear contigo",
    body: "quiere chatear contigo",
  },
  chat_accepted: { title: "Chat aceptado", message: "aceptó tu solicitud de chat", body: "aceptó tu solicitud" },
  chat_rejected: { title: "Chat rechazado", message: "rechazó tu solicitud de chat", body: "rechazó tu solicitud" },
};

const LONGEST_PREVIEW = 50;

/** A notice about a chat, and the push message that goes with it. `text` is the message of a "new_message". */
export function chatNews(type: ChatNoticeType, to: string, sender: Sender, chatId: string, text = "") {
  const name = nameLine(sender.name);
  const withPhoto = type === "new_message" || type === "private_chat_request";
  const notice = (message: string): Notice => ({
    toUserId: to,
    fromUserId: sender.uid,
    fromUserName: name,
    ...(withPhoto && { fromUserPhoto: sharedPicture(sender.photo) ?? "" }),
    type,
    chatId,
    message,
    read: false,
  });
  const data = { type, chatId, fromUserId: sender.uid };
  if (type === "new_message") {
    // Half an emoji is no valid text.
    const start = text.slice(0, LONGEST_PREVIEW).replace(/[\uD800-\uDBFF]$/, "");
    const preview = text.length > LONGEST_PREVIEW ? `${start}...` : text;
    return { notice: notice(preview), push: pushMessage(to, `Tienes un nuevo mensaje de ${name}`, text, data) };
  }
  const { title, message, body } = ANSWERS[type];
  return { notice: notice(`${name} ${message}`), push: pushMessage(to, title, `${name} ${body}`, data) };
}

/** The notice of a request out of the group chat, which brings no push message. */
export function liveRequestNotice(to: string, sender: Sender, chatId: string): Notice {
  const name = nameLine(sender.name);
  return {
    toUserId: to,
    fromUserId: sender.uid,
    fromUserName: name,
    type: "private_chat_request",
    chatId,
    message: `Solicitud de chat privado de ${name}`,
    read: false,
  };
}

/** What everybody is told: a post in the forum, or a word from the school. */
export const publicNotice = (
  type: "forum_post" | "admin_broadcast",
  title: string,
  message: string,
  sender: { id: string; name: string },
): Omit<Notice, "toUserId"> & { title: string; sentById: string } => ({
  title,
  message,
  sentBy: sender.name,
  sentById: sender.id,
  read: false,
  type,
});
