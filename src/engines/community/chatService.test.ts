import { runTransaction, setDoc, Timestamp } from "firebase/firestore";

import { chatService } from "./chatService";

jest.mock("@/cloud/firestore", () => ({ firestore: {} }));
jest.mock("@/engines/push/pushRelay", () => ({ sendToLearners: jest.fn(async () => {}) }));
jest.mock("firebase/firestore", () => ({
  ...jest.requireActual("firebase/firestore"),
  collection: jest.fn(),
  doc: (_: unknown, ...path: string[]) => path.join("/"),
  runTransaction: jest.fn(),
  setDoc: jest.fn(async () => {}),
}));

test("who asked for a chat is told that it was accepted, also when the cloud's answer to that was lost", async () => {
  const chat: Record<string, unknown> = { status: "pending", initiatorId: "ben", createdAt: Timestamp.fromMillis(7) };
  const transaction = {
    get: async () => ({ id: "c1", data: () => ({ ...chat }), get: (field: string) => chat[field] }),
    update: (_: unknown, change: object) => Object.assign(chat, change),
  };
  jest.mocked(runTransaction).mockImplementation(async (_, change) => {
    const isSentTwice = chat.status === "pending";
    const result = await change(transaction as never);
    if (isSentTwice) throw { code: "permission-denied" };
    return result;
  });
  await chatService.acceptChatRequest("c1", "ana", "Ana");
  expect(setDoc).toHaveBeenCalledWith("notifications/ben_c1_7", expect.objectContaining({ type: "chat_accepted" }));
});
