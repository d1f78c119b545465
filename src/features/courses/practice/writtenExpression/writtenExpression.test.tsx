import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { Linking } from "react-native";

import { B1_WRITING_TOPICS } from "@/content/practice/writingTopics";
import { showAlert } from "@/device/alerts";

import { ExpresionEscritaB1 } from "./MessagingExpressionScreen";

jest.mock("expo-router", () => ({ useRouter: () => ({ push: jest.fn() }) }));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
let mockLearner = "amina";
jest.mock("@/session/UserProvider", () => ({ useUser: () => ({ learnerId: mockLearner }) }));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));

const press = (name: RegExp) => fireEvent.press(screen.getByRole("button", { name }));
const write = (text: string) => fireEvent.changeText(screen.getByLabelText("Tu texto"), text);

test("topic and text reach the messaging app as they were written", async () => {
  const open = jest.spyOn(Linking, "openURL").mockResolvedValue(true);
  render(<ExpresionEscritaB1 />);
  write(" \n ");
  press(/Enviar/);
  expect(showAlert).toHaveBeenCalledWith("Atención", "Por favor escribe tu texto antes de enviarlo.");
  expect(open).not.toHaveBeenCalled();

  write("Hola");
  press(/Enviar/);
  expect(open).toHaveBeenLastCalledWith(
    "whatsapp://send?text=Tema%3A%20Un%20reto%20que%20superaste%20y%20c%C3%B3mo%20lo%20lograste%0AHola",
  );

  write(" a&b #?\nمرحبا \ud83d");
  open.mockRejectedValue(new Error("no app"));
  press(/Enviar/);
  const [address] = open.mock.lastCall!;
  expect(decodeURIComponent(address.split("text=")[1])).toBe(`Tema: ${B1_WRITING_TOPICS[0].es}\n a&b #?\nمرحبا `);
  await waitFor(() => expect(showAlert).toHaveBeenLastCalledWith("Error", "No se pudo abrir واتساب."));
});

test("another topic is always another one", () => {
  render(<ExpresionEscritaB1 />);
  const shown = () => B1_WRITING_TOPICS.findIndex(({ es }) => screen.queryByText(es));
  const seen = new Set<number>();
  for (let i = 0, before = shown(); i < 60; i += 1, before = shown()) {
    press(/Cambiar tema/);
    expect(shown()).not.toBe(before);
    seen.add(shown());
  }
  expect(seen.size).toBe(5);
});

test("who signs in next finds an empty page, and the same learner hers again", () => {
  render(<ExpresionEscritaB1 />);
  write("Mi vida");
  const seenBy = (learner: string) => {
    mockLearner = learner;
    screen.rerender(<ExpresionEscritaB1 />);
    return screen.getByLabelText("Tu texto").props.value;
  };
  expect([seenBy("bilal"), seenBy("amina")]).toEqual(["", "Mi vida"]);
});
