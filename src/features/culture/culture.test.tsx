import { act, fireEvent, render, screen } from "@testing-library/react-native";

import { AUTHORS } from "@/content/culture/authors";
import { LIBRARY_BOOKS } from "@/content/culture/library";
import { showAlert } from "@/device/alerts";
import { openExternal } from "@/device/links";
import { speak, stopSpeaking } from "@/device/speak";

import { AuthorCard } from "./AutoresPoetasScreen";
import { BibliotecaDigitalScreen } from "./BibliotecaDigitalScreen";
import { findLine } from "./cafeLine";
import { RegionSection } from "./CulturaGeneralScreen";
import { filterBooks, type BookFilter } from "./filterBooks";

jest.mock("@/device/speak", () => ({ speak: jest.fn(), stopSpeaking: jest.fn() }));
jest.mock("@/device/alerts", () => ({ showAlert: jest.fn() }));
jest.mock("@/device/links", () => ({ openExternal: jest.fn() }));
jest.mock(
  "react-native-safe-area-context",
  () => jest.requireActual("react-native-safe-area-context/jest/mock").default,
);
jest.mock("expo-router", () => ({
  useRouter: () => ({ canGoBack: () => true }),
  useIsFocused: () => true,
  usePathname: () => "/",
}));

beforeEach(() => jest.clearAllMocks());

test("a region is read in either language, each after the other, until a second tap", async () => {
  render(<RegionSection nombre="Murcia" texto={{ es: "Hola", ar: "مرحبًا" }} />);
  fireEvent.press(screen.getByLabelText("Escuchar: Hola"));
  fireEvent.press(screen.getByLabelText("Escuchar: مرحبًا"));
  expect(jest.mocked(speak).mock.calls).toEqual([
    ["Hola", expect.objectContaining({ language: "es-ES", queued: true })],
    ["مرحبًا", expect.objectContaining({ language: "ar-SA", queued: true })],
  ]);
  fireEvent.press(screen.getByLabelText("Detener: Hola"));
  await act(async () => {});
  expect(stopSpeaking).toHaveBeenCalledTimes(1);
});

test("a region without a flag and an author without Arabic show what they have", () => {
  const { unmount } = render(<RegionSection nombre="constructor" texto={{ es: "Hola", ar: "مرحبًا" }} />);
  expect(screen.getByText("Hola")).toBeTruthy();
  unmount();
  render(<AuthorCard {...AUTHORS[2]} />);
  expect(screen.getByText("• Campos de Castilla")).toBeTruthy();
  expect(screen.queryByText(/الأعمال/)).toBeNull();
});

const everything: BookFilter = { categoria: "todos", busqueda: "", soloGratis: false };

test.each<[string, Partial<BookFilter>, number]>([
  ["all", {}, 43],
  ["free", { soloGratis: true }, 40],
  ["free literature", { categoria: "literatura", soloGratis: true }, 10],
  ["capitals find small letters", { busqueda: "MACHADO" }, 1],
  ["a word without its accents", { busqueda: "bailen" }, 1],
  ["who types ñ means it, and not valencianos", { busqueda: "años" }, 2],
  ["a word that the phone's keyboard has completed", { busqueda: "Niebla " }, 1],
  ["no match over two fields", { busqueda: "NieblaMiguel" }, 0],
])("the library finds books: %s", (_, filter, count) => {
  expect(filterBooks(LIBRARY_BOOKS, { ...everything, ...filter })).toHaveLength(count);
});

test("a learner narrows the library, clears the search and opens a book", () => {
  render(<BibliotecaDigitalScreen />);
  expect(screen.getByText("43 libros encontrados")).toBeTruthy();
  expect(screen.queryByLabelText("Borrar la búsqueda")).toBeNull();

  fireEvent.press(screen.getByText("Literatura Española"));
  const field = screen.getByPlaceholderText("Buscar libros, autores o temas...");
  fireEvent.changeText(field, "zzz");
  expect(screen.getByText("0 libros encontrados")).toBeTruthy();
  expect(screen.getByText("No se encontraron libros")).toBeTruthy();
  fireEvent.press(screen.getByLabelText("Borrar la búsqueda"));
  expect(screen.getByText("13 libros encontrados")).toBeTruthy();

  fireEvent.changeText(field, "El camino");
  expect(screen.getByText("1 libro encontrado")).toBeTruthy();
  expect(screen.getByText("7.55€")).toBeTruthy();
  expect(screen.queryByText("Leer Online")).toBeNull();

  fireEvent.changeText(field, "Marianela");
  fireEvent.press(screen.getByText("Leer Online"));
  const link = "https://www.gutenberg.org/ebooks/17340";
  expect(openExternal).toHaveBeenCalledWith(link);
  expect(showAlert).toHaveBeenCalledWith("", `Abriendo: ${link}`);
});

test.each([
  [{}, null],
  [{ idx: "0" }, "1.mp4"],
  [{ unidad: "1", idx: "8" }, "9.mp4"],
  [{ unidad: "1", idx: "9" }, null],
  [{ unidad: "7", idx: "2" }, "3.mp4"],
  [{ unidad: "x", idx: " 2abc" }, "3.mp4"],
  [{ unidad: "2", idx: "1.9" }, "pardo1.mp4"],
  [{ unidad: "5", idx: "-1" }, null],
])("the café's address %p leads to the line %p", (parameters, video) => {
  expect(findLine(parameters).line?.video ?? null).toBe(video);
});
