import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { reconnect } from "@/cloud/firestore";

import { MembersPane } from "./MembersPane";

jest.mock("expo-router", () => ({ useIsFocused: () => true, useRouter: () => ({}) }));
jest.mock("@/cloud/firestore", () => ({ reconnect: jest.fn(async () => {}) }));
const mockMembers = Array.from({ length: 50 }, (_, n) => ({ id: `m${n}`, name: `Estudiante ${n}` }));
const mockList = { latest: mockMembers, listen: () => () => {} };
jest.mock("@/engines/community/groupChat", () => ({
  MEMBERS_AT_ONCE: 50,
  allMembers: () => mockList,
  findMembers: () => new Promise(() => {}),
}));

test("a search whose question was lost on the way says that the connection is slow, and is asked anew", async () => {
  jest.useFakeTimers();
  render(<MembersPane uid="ana" onChat={async () => {}} />);
  fireEvent.changeText(screen.getByPlaceholderText("Buscar · بحث"), "Fatima");
  for (const wait of [500, 10_000]) await act(() => jest.advanceTimersByTimeAsync(wait));
  expect(screen.getByText(/La conexión va lenta/)).toBeTruthy();
  await act(() => jest.advanceTimersByTimeAsync(55_000));
  expect(reconnect).toHaveBeenCalledTimes(1);
});
