import { fireEvent, render, screen } from "@testing-library/react-native";
import { useEffect, type PropsWithChildren } from "react";

import type { SchoolVariant } from "@/content/schoolCopy";
import { showAlert } from "@/device/alerts";
import { SchoolLocaleProvider, useSchoolLocale } from "@/lesson/SchoolLocaleProvider";

import { AdjetivosScreen } from "./AdjetivosScreen";
import { AprendeComponerFrasesScreen } from "../AprendeComponerFrasesScreen";
import { GramaticaScreen } from "./GramaticaScreen";

const mockPush = jest.fn();
let mockParams = {};
jest.mock("expo-router", () => ({
  useRouter: () => ({ push: mockPush }),
  useNavigation: () => ({ isFocused: () => true }),
  useLocalSearchParams: () => mockParams,
  useIsFocused: () => true,
  usePathname: () => "/",
}));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));
const mockGate = jest.fn((_id: string) => ({ ready: true, AdLoadingModal: () => null, GateSplash: () => null }));
jest.mock("@/lesson/ads/useScreenGates", () => ({ useA1MenuScreenGate: (id: string) => mockGate(id) }));

function Variant({ variant, children }: PropsWithChildren<{ variant: SchoolVariant }>) {
  const { setVariant } = useSchoolLocale();
  useEffect(() => setVariant(variant), [variant, setVariant]);
  return children;
}

function open(page: React.JSX.Element, variant: SchoolVariant = "ar-full", params = {}) {
  mockParams = params;
  render(
    <SchoolLocaleProvider>
      <Variant variant={variant}>{page}</Variant>
    </SchoolLocaleProvider>,
  );
}

const press = (name: RegExp | string) => fireEvent.press(screen.getByRole("button", { name }));

// A long page is drawn in steps.
jest.useFakeTimers();
beforeEach(() => jest.clearAllMocks());

test.each<[string | undefined, SchoolVariant, string, string, string | null, string]>([
  [undefined, "ar-full", "⟵ Volver al Menú A1", "/(tabs)/A1_Acceso", "Participio pasado", "gramatica"],
  ["", "fr-course", "⟵ Retour au cours", "/(tabs)/A1_Acceso", "Participio pasado", "gramatica"],
  ["A2", "ar-full", "⟵ Volver al Menú A2", "/(tabs)/A2_Plataforma", "A2 · Pretérito perfecto", ""],
  ["A2", "fr-course", "⟵ Volver al Menú A2", "/(tabs)/A2_Plataforma", "Participio pasado", ""],
  ["B2", "ar-full", "⟵ Volver al Menú B2", "/(tabs)/B2_Avanzado", "B2 · Subjuntivo presente", ""],
  ["a2", "ar-full", "⟵ Volver al Menú A1", "/(tabs)/A1_Acceso", null, ""],
  ["constructor", "en-course", "⟵ Back to course", "/(tabs)/A1_Acceso", "Participio pasado", ""],
])("grammar of level %s in %s", (nivel, variant, label, hub, firstSection, gate) => {
  open(<GramaticaScreen />, variant, { nivel });
  press(label);
  expect(mockPush).toHaveBeenCalledWith(hub);
  expect(mockGate).toHaveBeenLastCalledWith(gate);
  const sections = screen.getAllByRole("heading").slice(2);
  if (firstSection) expect(sections[0]).toHaveTextContent(firstSection, { exact: false });
  else expect(sections).toEqual([]);
});

test("an adjective is judged when asked, accents counted", () => {
  open(<AdjetivosScreen />);
  const answer = (exercise: number, text: string) => {
    fireEvent.changeText(screen.getAllByPlaceholderText("Escribe tu respuesta...")[exercise], text);
    fireEvent.press(screen.getAllByRole("button", { name: "Verificar" })[exercise]);
  };
  answer(0, " Inteligente ");
  expect(screen.getByText("¡Correcto!")).toBeTruthy();
  answer(1, "trabajadóra");
  expect(screen.getByText("Incorrecto")).toBeTruthy();
  answer(1, "trabajadora");
  expect(screen.getAllByText("¡Correcto!")).toHaveLength(2);
  answer(2, "");
  expect(screen.getByText("Incorrecto")).toBeTruthy();
  fireEvent.changeText(screen.getByDisplayValue("trabajadora"), "trabajador");
  expect(screen.getAllByText("¡Correcto!")).toHaveLength(1);
});

test("a solved lesson is praised once, and the next one starts afresh", () => {
  open(<AprendeComponerFrasesScreen />, "ar-full", { nivel: ["a2", "b1"] });
  expect(screen.getByText("Nivel A2")).toBeTruthy();
  expect(screen.getByText("Ejercicio 3: Vocabulario")).toBeTruthy();
  expect(screen.queryByText(/^Ejercicio 2/)).toBeNull();

  for (const tile of ["un piso", "luminoso", "una cocina", "limpia", "unos vecinos", "simpáticos"]) press(tile);
  expect(showAlert).not.toHaveBeenCalled();
  press("negras");
  press("negros");
  press("negras");
  expect(jest.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(["¡Excelente!"]);

  for (const lesson of [2, 3, 4, 5]) {
    press("Siguiente");
    expect(screen.getByText(`Lección ${lesson} de 5`)).toBeTruthy();
    expect(screen.queryByText("¡Correcto!")).toBeNull();
  }
  press("Finalizar");
  expect(jest.mocked(showAlert).mock.lastCall![1]).toContain("de nivel A2");
});

test("the simple courses have the first level, with the learner's language", () => {
  open(<AprendeComponerFrasesScreen />, "fr-course", { nivel: "B1" });
  expect(screen.getByText("Leçon 1 sur 5")).toBeTruthy();
  expect(screen.getByText("Explicación / Explication :")).toBeTruthy();
  expect(screen.queryByText(/^Nivel/)).toBeNull();
  expect(screen.getByText("Les enfants jouent.")).toBeTruthy();
});
