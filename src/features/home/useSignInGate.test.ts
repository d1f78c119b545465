import { renderHook } from "@testing-library/react-native";

import { showAlert } from "@/device/alerts";
import { useUser } from "@/session/UserProvider";

import { useSignInGate } from "./useSignInGate";

jest.mock("expo-router", () => ({ useRouter: () => ({ push: mockPush }) }));
jest.mock("@/session/UserProvider", () => ({ useUser: jest.fn() }));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));

const mockPush = jest.fn();
const account = { uid: "ana" };

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, "debug").mockImplementation();
});

test.each([
  { session: { firebaseUser: account, isAuthenticated: true, loading: false }, outcome: "opens" },
  { session: { firebaseUser: account, isAuthenticated: true, loading: true }, outcome: "opens" },
  { session: { firebaseUser: null, isAuthenticated: false, learnerId: "ana", loading: true }, outcome: "opens" },
  {
    session: { firebaseUser: null, isAuthenticated: false, learnerId: "ana", loading: true },
    needsAccount: true,
    outcome: "⏳",
  },
  { session: { firebaseUser: null, isAuthenticated: false, learnerId: "ana", loading: false }, outcome: "🔐" },
  { session: { firebaseUser: null, isAuthenticated: true, loading: false }, outcome: "🔐" },
  { session: { firebaseUser: null, isAuthenticated: true, loading: true }, outcome: "⏳" },
  { session: { firebaseUser: null, isAuthenticated: false, loading: false }, outcome: "🔐" },
])("$session → $outcome", ({ session, needsAccount, outcome }) => {
  jest.mocked(useUser).mockReturnValue(session as never);
  const action = jest.fn();
  renderHook(() => useSignInGate()).result.current(action, needsAccount);
  const title = jest.mocked(showAlert).mock.calls[0]?.[0];
  expect(action.mock.calls.length ? "opens" : title?.slice(0, outcome.length)).toBe(outcome);
});

test("a guest's way leads to registration or sign-in, never on to the entry", () => {
  jest.mocked(useUser).mockReturnValue({ firebaseUser: null, isAuthenticated: false, loading: false } as never);
  const action = jest.fn();
  renderHook(() => useSignInGate()).result.current(action);
  jest.mocked(showAlert).mock.calls[0][2]?.forEach((button) => button.onPress?.());
  expect(mockPush.mock.calls).toEqual([["/RegisterScreen"], ["/LoginScreen"]]);
  expect(action).not.toHaveBeenCalled();
});
