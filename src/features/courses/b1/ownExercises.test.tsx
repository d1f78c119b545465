import { act, fireEvent, render, screen, within } from "@testing-library/react-native";
import { AppState, type AppStateStatus } from "react-native";

import { getEjerciciosPorUnidad } from "@/content/b1/ejerciciosB1B2";
import { alimentacionBreve, comprasBreve } from "@/content/b1/shortClasses";
import { turismo } from "@/content/b1/turismo";
import { showAlert } from "@/device/alerts";

import { ClaseB1Screen } from "./ClaseB1Screen";
import { FiestasTradiciones } from "./FiestasTradiciones";
import { GastronomiaHispana } from "./GastronomiaHispana";
import { LiteraturaExpresiones } from "./LiteraturaExpresiones";
import { ShortClassScreen } from "./ShortClassScreen";
import { CourseClassScreen } from "../classes/CourseClassScreen";

const mockAddress: { id?: string | string[] } = {};
const mockUnits: boolean[] = [];
const mockMark = jest.fn((_: string, slot: number) => (mockUnits[slot] = true));
jest.mock("expo-router", () => ({
  useRouter: () => ({ replace: jest.fn() }),
  useNavigation: () => ({ isFocused: () => true }),
  useLocalSearchParams: () => mockAddress,
  useFocusEffect: () => {},
  useIsFocused: () => true,
  usePathname: () => "/",
}));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));
jest.mock("@/progress/UserProgressProvider", () => ({
  useUserProgress: () => ({ progress: { B1: { unitsCompleted: mockUnits } }, markUnitCompleted: mockMark }),
}));
let mockLearner = "amina";
jest.mock("@/session/UserProvider", () => ({ useUser: () => ({ learnerId: mockLearner }) }));
jest.mock("../exams/ExamScreen", () => ({ ExamScreen: () => null }));

const press = (name: string | RegExp, place = 0) => fireEvent.press(screen.getAllByRole("button", { name })[place]);
const shown = (text: string | RegExp) => screen.queryAllByText(text).length;

beforeEach(() => {
  jest.clearAllMocks();
  mockUnits.length = 0;
});

test("a gap forgives capitals and spaces, not accents, and keeps its verdict while it is typed", () => {
  render(<ShortClassScreen lesson={alimentacionBreve} arabic />);
  press("Comprobar | تحقق");
  expect(shown("Incorrecto | خطأ")).toBe(1);
  const type = (text: string) => fireEvent.changeText(screen.getAllByLabelText("Hueco 1")[0], text);
  type(" Desayuno ");
  expect(shown("Incorrecto | خطأ")).toBe(1);
  press("Comprobar | تحقق");
  expect(shown("¡Correcto! | صحيح")).toBe(1);
  type("desayunó");
  press("Comprobar | تحقق");
  expect(shown("Incorrecto | خطأ")).toBe(1);
});

test("another option takes the place of the first, and the shopping lesson speaks Spanish alone", () => {
  render(<ShortClassScreen lesson={comprasBreve} />);
  press("Farmacia");
  expect(shown("Incorrecto")).toBe(1);
  press("Supermercado");
  expect([shown("Incorrecto"), shown("¡Correcto!")]).toEqual([0, 1]);
});

test("true or false is judged by the button alone", () => {
  render(<FiestasTradiciones />);
  press("Verificar respuestas");
  expect(shown(/^(Verdadero|Falso)\. /)).toBe(2);
  const marked = () => screen.queryAllByLabelText(/: incorrecta$/).map((button) => button.props.accessibilityLabel);
  expect(marked()).toEqual([]);
  press("Falso");
  expect(marked()).toEqual(["Falso: incorrecta"]);
  // Until the next check the mark goes with the choice.
  press("Verdadero");
  expect(marked()).toEqual(["Verdadero: incorrecta"]);
  press("Verificar respuestas");
  expect(marked()).toEqual([]);
});

test.each([
  ["a b\nc d", /al menos 5 frases/],
  ["a\nb\nc\nd\ne", /Bien hecho/],
])("an essay of %j", (text, message) => {
  render(<FiestasTradiciones />);
  fireEvent.changeText(screen.getByLabelText("Expresión Escrita"), text);
  press("Enviar redacción");
  expect(showAlert).toHaveBeenCalledWith("Expresión Escrita", expect.stringMatching(message));
});

test("each question on a text has a verdict of its own", () => {
  render(<LiteraturaExpresiones />);
  press("Un noble de pueblo con poco dinero");
  press("La rima");
  expect([shown(/^¡Correcto!/), shown(/^Incorrecto: «La rima»/)]).toEqual([1, 1]);
});

test("all ingredients must be selected, and the verdict waits for the button", () => {
  render(<GastronomiaHispana />);
  for (let left = 6; left > 1; left -= 1) press(/: seleccionar$/);
  press("Verificar respuestas");
  press(/: seleccionar$/);
  expect(shown(/^Algunas relaciones/)).toBe(1);
  press("Verificar respuestas");
  expect(shown(/^¡Correcto!/)).toBe(1);
  fireEvent.press(within(screen.getByLabelText("Platos por país")).getByText("Perú"));
  expect([shown("Ceviche"), shown("Gazpacho")]).toEqual([1, 0]);
});

test("festivals and literature are one place in the menu, recorded once", () => {
  const { unmount } = render(<FiestasTradiciones />);
  press(/Unidad finalizada/);
  unmount();
  render(<LiteraturaExpresiones />);
  press(/Unidad finalizada/);
  expect(mockMark.mock.calls).toEqual([["B1", 17]]);
  expect(showAlert).toHaveBeenCalledTimes(2);
});

test.each([
  ["GastronomiaHispana", "Platos por país"],
  ["Cultura", "Clase no encontrada"],
  ["constructor", "Clase no encontrada"],
  [["GastronomiaHispana", "GastronomiaHispana"], "Clase no encontrada"],
  [undefined, "Clase no encontrada"],
])("the address %j shows %j", (id, text) => {
  mockAddress.id = id;
  render(<ClaseB1Screen />);
  expect(shown(text)).toBe(1);
});

test("the bank gives six exercises for its own classes alone", () => {
  const sizes = ["Salud", "FiestasTradiciones", "constructor"].map((id) => getEjerciciosPorUnidad(id).length);
  expect(sizes).toEqual([6, 0, 0]);
});

test.each([
  ["Literatura", <LiteraturaExpresiones key="" />],
  ["Turismo", <CourseClassScreen key="" lesson={turismo} />],
])("what she writes in %s outlives the app's end while she is in another one, and is hers alone", async (_, page) => {
  const leave: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, "addEventListener").mockImplementation((_, listener) => {
    leave.push(listener);
    return { remove: jest.fn() } as never;
  });
  async function open(learner: string) {
    mockLearner = learner;
    render(page);
    await act(async () => {});
    return screen.getByLabelText(/Tu respuesta|Redacción/);
  }
  fireEvent.changeText(await open("amina"), "Perdí el autobús");
  await act(async () => leave.forEach((tell) => tell("background")));
  screen.unmount();

  expect((await open("bilal")).props.value).toBe("");
  screen.unmount();
  expect((await open("amina")).props.value).toBe("Perdí el autobús");
});

test.each([
  ["Literatura", () => <LiteraturaExpresiones />],
  ["Turismo", () => <CourseClassScreen lesson={turismo} />],
])("who signs in next, while %s is still open behind her, finds an empty field", (_, page) => {
  const field = () => screen.getByLabelText(/Tu respuesta|Redacción/);
  mockLearner = "amina";
  render(page());
  fireEvent.changeText(field(), "Vivo sola");
  screen.rerender(page());
  expect(field().props.value).toBe("Vivo sola");
  mockLearner = "bilal";
  screen.rerender(page());
  expect(field().props.value).toBe("");
});
