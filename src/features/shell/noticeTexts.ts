import type { AppNotification } from "@/engines/community/types";

export type Notice = Partial<AppNotification>;

export const titleOf = ({ type, title, fromUserName }: Notice) =>
  type === "new_message" ? `Tienes un nuevo mensaje de ${fromUserName || "Alguien"}` : title || "Nueva notificación";

/** The other messages say by themselves what they are about. */
const lineOf = (notice: Notice) =>
  notice.message && notice.type !== "new_message" && notice.type !== "admin_broadcast"
    ? notice.message
    : `${titleOf(notice)}: ${notice.message || ""}`;

const isPost = ({ type }: Notice) => type === "forum_post";

const MOST_LINES = 6;

/** A line for each. The forum's come last: what was written to her or by the school must not drown in them. */
export function summaryOf(news: Notice[], older: number): string {
  const lines = [...news]
    .sort((one, other) => Number(isPost(one)) - Number(isPost(other)))
    .map((notice) => `• ${lineOf(notice)}`);
  const more = lines.splice(MOST_LINES).length + older;
  if (more) {
    lines.push(`Y ${more} más en «Notificaciones».`, `و${more} أخرى في صفحة «إشعارات».`);
  }
  return lines.join("\n");
}
