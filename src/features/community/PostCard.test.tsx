import { act, render, screen } from "@testing-library/react-native";
import { useIsFocused } from "expo-router";

import { reconnect } from "@/cloud/firestore";
import { allComments, countComments } from "@/engines/community/forum";
import type { ForumPost } from "@/engines/community/types";
import { invalidateLoaded } from "@/ui/useLoaded";

import { PostCard } from "./PostCard";

jest.mock("expo-router", () => ({ useIsFocused: jest.fn(() => true), useRouter: () => ({}) }));
jest.mock("@/cloud/firestore", () => ({ reconnect: jest.fn(async () => {}) }));
const mockSilentList = { listen: () => () => {} };
jest.mock("@/engines/community/forum", () => ({
  allComments: jest.fn(() => mockSilentList),
  countComments: jest.fn(async () => 1),
}));

const cardOf = (post: Partial<ForumPost>, expanded = false) => (
  <PostCard
    post={{ title: "Café", content: "¿Quién viene?", author: "Amina", ...post } as ForumPost}
    expanded={expanded}
    onToggle={() => {}}
    onComment={() => {}}
  />
);

beforeEach(() => {
  jest.useFakeTimers();
});

const settle = () => act(() => jest.advanceTimersByTimeAsync(0));

test("comments whose question was lost on the way are asked for anew", async () => {
  render(cardOf({ id: "cafe" }, true));
  await settle();
  expect(screen.getByText("1 comentario")).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(65_000));
  expect(reconnect).toHaveBeenCalledTimes(1);
});

test("a comment that was counted only after she had left the forum is there when she comes back", async () => {
  const count = jest.mocked(countComments).mockClear().mockResolvedValueOnce(0);
  const { rerender } = render(cardOf({ id: "tea", commentsCount: 0 }));
  await settle();
  expect(screen.queryByText(/comentario/)).toBeNull();

  // She has written one. The post's own number comes late, and with older posts not at all.
  let answer = (_: number) => {};
  count.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  invalidateLoaded("comments", "tea");
  const look = (inFront: boolean) => {
    jest.mocked(useIsFocused).mockReturnValue(inFront);
    rerender(cardOf({ id: "tea", commentsCount: 0 }));
    return settle();
  };
  await look(false);
  answer(1);
  await look(true);
  expect(screen.getByText("1 comentario")).toBeTruthy();
  expect(count).toHaveBeenCalledTimes(2);
});

test("an older post, which tells of no news itself, keeps the number that she has seen when she closes it", async () => {
  const comment = (id: string) => ({ id, content: "Yo voy", author: "Karim" });
  const comments = { latest: [comment("first")], listen: () => () => {} };
  jest.mocked(allComments).mockReturnValue(comments as never);
  const count = jest.mocked(countComments).mockResolvedValue(1);
  const look = (expanded: boolean) => cardOf({ id: "milk", commentsCount: 1 }, expanded);
  const { rerender } = render(look(false));
  await settle();
  rerender(look(true));
  await settle();

  // Somebody else has answered.
  comments.latest = [comment("second"), ...comments.latest];
  count.mockResolvedValue(2);
  rerender(cardOf({ id: "milk", commentsCount: 1 }, true));
  await settle();
  expect(screen.getByText("2 comentarios")).toBeTruthy();
  rerender(look(false));
  await settle();
  expect(screen.getByText("2 comentarios")).toBeTruthy();
});
