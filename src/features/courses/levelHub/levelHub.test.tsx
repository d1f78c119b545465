import { fireEvent, render, screen } from "@testing-library/react-native";

import { A1, A2 } from "@/content/lessons/course";
import { SchoolLocaleProvider } from "@/lesson/SchoolLocaleProvider";

import { A1Acceso } from "../a1/A1Acceso";
import { A2Plataforma } from "../a2/A2Plataforma";
import { B1Umbral } from "../b1/B1Umbral";
import { B2Avanzado } from "../b2/B2Avanzado";

const mockRouter = { push: jest.fn(), replace: jest.fn() };
const mockLevel = { unitsCompleted: [false, false, false, true], oralPassed: true, writtenPassed: true };
jest.mock("expo-router", () => ({ useRouter: () => mockRouter, useFocusEffect: jest.fn() }));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));
jest.mock("@/session/UserProvider", () => ({ useUser: () => ({ firebaseUser: null }) }));
jest.mock("@/progress/UserProgressProvider", () => ({
  useUserProgress: () => ({
    progress: { A1: mockLevel, A2: mockLevel, B1: mockLevel, B2: mockLevel },
    reloadProgress: jest.fn(),
  }),
}));

beforeEach(jest.clearAllMocks);

test.each([
  ["A2", A2Plataforma, "push", ["Unidad 4 ✓"]],
  ["B1", B1Umbral, "push", ["Tecnología ✓", "Expresión Oral ✓"]],
  ["B2", B2Avanzado, "replace", ["💰 Economía y consumo ✓", "Expresión Oral ✓", "Examen Final ✓"]],
] as const)("the menu of %s marks what counts there, and leads back to the school", (_, Hub, back, marked) => {
  render(<Hub />);
  expect(screen.getAllByText(/✓/).map((label) => label.props.children)).toEqual(marked);
  fireEvent.press(screen.getByText(/Regresar/));
  expect(mockRouter[back]).toHaveBeenLastCalledWith("/(tabs)/SchoolScreen");
});

test.each([
  ["A1", A1, A1Acceso],
  ["A2", A2, A2Plataforma],
] as const)("the menu of %s opens each unit of its list", (_, course, Hub) => {
  render(<Hub />, { wrapper: SchoolLocaleProvider });
  const rows = screen.getAllByRole("button", { name: /^Unidad \d/ });
  rows.forEach((row) => fireEvent.press(row));
  expect(mockRouter.push.mock.calls.flat()).toEqual(course.units.map(course.unit));
});
