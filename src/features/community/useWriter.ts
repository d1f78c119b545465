import { useState } from "react";

import { useUser } from "@/session/UserProvider";

/**
 * For fields that keep an unsent text: changes when somebody else has taken over the device. What a guest has typed goes
 * with her into her account.
 */
export function useWriter(): number {
  const { learnerId } = useUser();
  const [writer, setWriter] = useState({ learnerId, turn: 0 });
  if (writer.learnerId !== learnerId) {
    setWriter({ learnerId, turn: writer.learnerId ? writer.turn + 1 : writer.turn });
  }
  return writer.turn;
}
