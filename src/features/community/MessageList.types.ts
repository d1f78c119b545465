import type { ReactElement } from "react";

import type { More } from "./useLongList";

export type MessageListProps<Message> = {
  /** Newest first. */
  list: Message[];
  /** Brings older ones. */
  more: More;
  isOwn: (message: Message) => boolean;
  /** A `Bubble`. */
  renderMessage: (message: Message) => ReactElement;
};
