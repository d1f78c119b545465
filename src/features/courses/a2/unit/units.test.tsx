import { act, fireEvent, render, screen, within } from "@testing-library/react-native";

import { unidad1 } from "@/content/a2/unidad1";
import { unidad7 } from "@/content/a2/unidad7";
import { A2 } from "@/content/lessons/course";

import { CardUnitScreen } from "./CardUnitScreen";
import { SectionUnitScreen } from "./SectionUnitScreen";
import { splitStatement } from "./statement";

const mockRouter = { push: jest.fn(), replace: jest.fn() };
const mockMark = jest.fn();
let mockInFront = true;
let mockCompleted: boolean[];

jest.mock("expo-router", () => ({
  useRouter: () => mockRouter,
  useFocusEffect: () => {},
  useIsFocused: () => mockInFront,
}));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock("@/progress/UserProgressProvider", () => ({
  useUserProgress: () => ({ progress: { A2: { unitsCompleted: mockCompleted } }, markUnitCompleted: mockMark }),
}));

beforeEach(() => {
  jest.clearAllMocks();
  mockCompleted = [];
});

const last = A2.units.length;
const finish = () => fireEvent.press(screen.getByRole("button", { name: /Unidad finalizada/ }));

test.each([
  ["cards", <CardUnitScreen key="1" unit={unidad1} />, 0, "push", "/A2_Plataforma/clases/Unidad2"],
  ["sections", <SectionUnitScreen key="7" unit={unidad7} />, 6, "push", "/A2_Plataforma/clases/Unidad8"],
  [
    "the last unit",
    <SectionUnitScreen key="last" unit={{ ...unidad7, number: last }} />,
    last - 1,
    "replace",
    "/(tabs)/A2_Plataforma",
  ],
] as const)("finishing records a unit once and leads on: %s", (_, unit, index, way, to) => {
  const { unmount } = render(unit);
  finish();
  expect(mockMark.mock.calls).toEqual([["A2", index]]);
  expect(mockRouter[way]).toHaveBeenCalledWith(to);

  mockCompleted = Array.from({ length: last }, (__, place) => place === index);
  unmount();
  render(unit);
  finish();
  expect(mockMark).toHaveBeenCalledTimes(1);
  expect(mockRouter[way]).toHaveBeenCalledTimes(2);
});

test("an answer is judged at each tap, and the options stay where they are", () => {
  render(<SectionUnitScreen unit={unidad7} />);
  const { opciones = [], respuesta_correcta: right = "" } = unidad7.ejercicios[4];
  const wrong = opciones.find((option) => option !== right)!;
  const tap = (option: string) => fireEvent.press(screen.getByRole("button", { name: option }));
  const order = () =>
    screen.getAllByRole("button").flatMap((button) => {
      const text = opciones.find((option) => within(button).queryByText(option));
      return text ? [text] : [];
    });
  const before = order();

  tap(right);
  expect(screen.getByText("¡Correcto! / صحيح")).toBeTruthy();
  tap(wrong);
  expect(screen.queryByText("¡Correcto! / صحيح")).toBeNull();
  expect(screen.getByText("Incorrecto / خطأ")).toBeTruthy();
  expect(order()).toEqual(before);
  expect(mockMark).not.toHaveBeenCalled();
});

test.each([
  ["¿Qué pides?", "¿Qué pides?", undefined],
  ["— Hay muchas ___ (tomates y cebollas).", "— Hay muchas ___", "tomates y cebollas"],
  ["Relaciona (a (b) c) y (d).", "Relaciona", "a (b) c) y (d"],
  ["Relaciona ()", "Relaciona", ""],
  ["Relaciona (sin cerrar", "Relaciona", "sin cerrar"],
])("statement %s", (statement, main, support) => {
  expect(splitStatement(statement)).toEqual({ main, support });
});

test("a unit that was left gives up its texts, keeps its answers, and has both at the return", () => {
  jest.useFakeTimers();
  const { rerender } = render(<SectionUnitScreen unit={unidad7} />);
  fireEvent.press(screen.getByRole("button", { name: unidad7.ejercicios[4].respuesta_correcta! }));
  for (const inFront of [false, true]) {
    mockInFront = inFront;
    rerender(<SectionUnitScreen unit={{ ...unidad7 }} />);
    act(() => void jest.advanceTimersByTime(2_000));
    const shown = [unidad7.sections[0].heading, "¡Correcto! / صحيح"].map((text) => !!screen.queryByText(text));
    expect(shown).toEqual([inFront, true]);
  }
  jest.useRealTimers();
});
