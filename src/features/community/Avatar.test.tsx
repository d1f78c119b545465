import { router } from "expo-router";
import { act, fireEvent, renderRouter, screen } from "expo-router/testing-library";

import { readMember } from "@/engines/community/groupChat";
import type { Member } from "@/engines/community/types";

import { Avatar } from "./Avatar";
import { PublicProfileScreen } from "./PublicProfileScreen";

jest.mock("@/cloud/pictureAddress", () => ({ pictureAddress: (address: string) => address }));
jest.mock("@/cloud/firestore", () => ({}));
jest.mock("@/engines/community/groupChat", () => ({ readMember: jest.fn() }));

const settle = () => act(() => jest.advanceTimersByTimeAsync(0));
const picture = () => screen.UNSAFE_getByType(jest.requireActual("react-native").Image);

test("an old message shows the picture that she has now, also to who saw her profile before she changed it", async () => {
  const card = (photoURL: string) => jest.mocked(readMember).mockResolvedValue({ id: "amina", photoURL } as Member);
  const Message = () => <Avatar photo="before" userId="amina" name="Amina" />;
  card("before");
  renderRouter({ profile: PublicProfileScreen, room: Message }, { initialUrl: "/profile?userId=amina" });
  await settle();
  expect(picture().props.source.uri).toBe("before");

  card("now");
  act(() => router.replace("/room"));
  fireEvent(picture(), "error");
  await settle();
  expect(picture().props.source.uri).toBe("now");
});
