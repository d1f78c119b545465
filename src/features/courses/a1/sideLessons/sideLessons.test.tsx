import AsyncStorage from "@react-native-async-storage/async-storage";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";

import { PRACTICE_FORMS } from "@/content/a1/sideLessons/forms";
import { SIGNS } from "@/content/a1/sideLessons/signs";
import { showAlert } from "@/device/alerts";

import { ExpresionEscrita } from "./ExpresionEscrita";
import { FormulariosDocumentos } from "./FormulariosDocumentos";
import { LetrerosCarteles } from "./LetrerosCarteles";

jest.mock("expo-router", () => ({
  useIsFocused: () => true,
  useNavigation: () => ({ isFocused: () => true }),
  usePathname: () => "/",
}));
jest.mock("@/ui/useGoBack", () => ({ useGoBack: () => jest.fn() }));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock("@/session/UserProvider", () => ({ useUser: () => ({ learnerId: "amina" }) }));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));

const press = (name: RegExp | string) => fireEvent.press(screen.getByRole("button", { name }));
const lastAlert = () => jest.mocked(showAlert).mock.lastCall!;
const pressAlert = () => act(async () => lastAlert()[2]![0].onPress?.());

beforeEach(async () => {
  jest.mocked(showAlert).mockClear();
  await AsyncStorage.clear();
});

test("written answers stay while moving, and a repeat empties them", async () => {
  render(<ExpresionEscrita />);
  const answer = () => screen.getByLabelText(/Tu respuesta/);
  fireEvent.changeText(answer(), "Me llamo Karim.");
  press("Siguiente");
  expect(answer().props.value).toBe("");
  press("Anterior");
  expect(answer().props.value).toBe("Me llamo Karim.");

  for (const button of ["Siguiente", "Siguiente", "Siguiente", "Finalizar"]) press(button);
  expect(await AsyncStorage.getItem("A1_ExpresionEscrita_Completed")).toBe("true");
  press(/Repetir/);
  expect(screen.getByText("1 / 4")).toBeTruthy();
  expect(answer().props.value).toBe("");
});

test("written answers outlive the app's end while the learner looks a word up in another one", async () => {
  let change: (state: AppStateStatus) => void = () => {};
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
    change = listener;
    return { remove: jest.fn() } as never;
  });
  const answer = () => screen.getByLabelText(/Tu respuesta/);
  render(<ExpresionEscrita />);
  press("Siguiente");
  fireEvent.changeText(answer(), "Vivo en Madrid.");
  await act(async () => change("background"));
  screen.unmount();

  render(<ExpresionEscrita />);
  await act(async () => {});
  expect(screen.getByText("2 / 4")).toBeTruthy();
  expect(answer().props.value).toBe("Vivo en Madrid.");
});

test("a form needs all its fields, and each form starts empty", async () => {
  render(<FormulariosDocumentos />);
  for (const { fields } of PRACTICE_FORMS) {
    const inputs = fields.map(({ label }) => screen.getByLabelText(label));
    expect(inputs.map((input) => input.props.value).join("")).toBe("");

    inputs.forEach((input) => fireEvent.changeText(input, "  "));
    press(/Enviar/);
    expect(lastAlert()[0]).toBe("Formulario incompleto");

    inputs.forEach((input) => fireEvent.changeText(input, "abc"));
    press(/Enviar/);
    expect(lastAlert()[0]).toBe("¡Formulario completado!");
    await pressAlert();
  }
  expect(lastAlert()[0]).toBe("¡Felicidades!");
  expect(await AsyncStorage.getItem("A1_Formularios_Completed")).toBe("true");
});

test.each([
  ["the first option everywhere", () => 0, "20%", /Sigue practicando/],
  ["the second option everywhere", () => 1, "60%", /Sigue practicando/],
  ["one mistake", (sign: number) => (sign ? SIGNS[sign].correct : 3), "80%", /Excelente/],
])("signs: %s", async (_, choose, percent, verdict) => {
  render(<LetrerosCarteles />);
  press("Siguiente");
  expect(lastAlert()[0]).toBe("Selecciona una respuesta");

  SIGNS.forEach((_sign, index) => {
    fireEvent.press(screen.getAllByRole("radio")[choose(index)]);
    press(/Siguiente|Finalizar/);
  });
  expect(screen.getByText(percent)).toBeTruthy();
  expect(screen.getByText(verdict)).toBeTruthy();
  expect(await AsyncStorage.getItem("A1_Letreros_Completed")).toBe("true");
});
