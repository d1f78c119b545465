import { act, fireEvent, render, renderHook, screen } from "@testing-library/react-native";
import { useIsFocused } from "expo-router";

import { useDraft } from "@/device/useDraft";
import { request } from "@/engines/request";

import { EarlierExercises } from "./EarlierExercises";
import { EjerciciosInteractivos } from "./EjerciciosInteractivos";
import { evaluarEscribir, evaluarOral } from "./freeText";
import { prepare } from "./prepare";
import { shuffleDeterministic } from "./shuffle";
import type { Ejercicio } from "./types";

jest.mock("@/engines/request", () => ({ request: jest.fn() }));
jest.mock("expo-router", () => ({ useIsFocused: jest.fn(() => true) }));

const ABCD = ["A", "B", "C", "D"];
const choice = (extra: Partial<Ejercicio>): Ejercicio => ({
  tipo: "opcion_multiple",
  pregunta: "¿Cuál?",
  opciones: ABCD,
  ...extra,
});

test.each([
  [0, [3, 1, 2, 0]],
  [1, [3, 2, 0, 1]],
  [2, [1, 0, 3, 2]],
  [3, [0, 2, 1, 3]],
  [4, [2, 1, 3, 0]],
  [5, [0, 3, 2, 1]],
])("four options at place %i are always shown in the order %j", (place, order) => {
  expect(shuffleDeterministic([0, 1, 2, 3], place)).toEqual(order);
});

// Shown at place 0: D, B, C, A.
test.each<[string, Partial<Ejercicio>, string]>([
  ["by index", { respuestaCorrecta: 0 }, "A"],
  ["by text, whatever its case and blanks", { respuesta_correcta: "  b " }, "B"],
  ["by text when the index names no option", { respuestaCorrecta: 9, respuesta_correcta: "C" }, "C"],
  ["the first shown one when nothing fits", { respuesta_correcta: "Z" }, "D"],
  ["the first shown one when nothing is named", {}, "D"],
])("the right option is found %s", (_, names, expected) => {
  const { options, rightOption } = prepare(choice(names), 0, shuffleDeterministic);
  expect(options[rightOption]).toBe(expected);
});

const WRITTEN = "Me gusta pasear por la playa, y nadar ahí.";
test.each([
  ["without keywords nobody passes", WRITTEN, undefined, 50, false],
  ["keywords count inside longer words", WRITTEN, ["play", "NADAR", "tren"], 70, true],
  ["keywords give 40 at most", WRITTEN, ["me", "gusta", "playa", "nadar", "pasear"], 90, true],
  ["a capital may come after the sign that opens its sentence", "¡Hola!", undefined, 16, false],
  ["a question mark in the middle is punctuation", "¿qué? no", undefined, 6, false],
])("written answers: %s", (_, text, solucion, score, passed) => {
  expect(evaluarEscribir(text, { solucion })).toMatchObject({ score, passed });
});

test.each([
  ["", 0, false],
  ["Hola.", 60, true],
  ["Me llamo Amal y vivo aquí.", 80, true],
])("the spoken answer %j scores %i", (text, score, passed) => {
  expect(evaluarOral(text)).toMatchObject({ score, passed });
});

test.each([
  ["  eN ", "LORCA", "¡Correcto!"],
  ["en", "lórca", "Incorrecto"],
  ["en", "", "Incorrecto"],
])("gaps filled with %j and %j: capitals and outer blanks don't count, accents do", (first, second, verdict) => {
  render(<EarlierExercises ejercicios={[{ tipo: "rellenar_huecos", solucion: ["en", "Lorca"] }]} />);
  fireEvent.changeText(screen.getByLabelText("Espacio 1"), first);
  fireEvent.changeText(screen.getByLabelText("Espacio 2"), second);
  fireEvent.press(screen.getByRole("button", { name: "Comprobar" }));
  expect(screen.getByText(verdict)).toBeTruthy();
});

describe("a list of exercises", () => {
  const press = (name: string) => fireEvent.press(screen.getByRole("button", { name }));
  const PAIRS = [
    { izquierda: "uno", derecha: "1" },
    { izquierda: "dos", derecha: "2" },
  ];

  it("reports progress from the start, and completion once", () => {
    const onProgressChange = jest.fn();
    const onComplete = jest.fn();
    render(
      <EjerciciosInteractivos
        ejercicios={[choice({ respuestaCorrecta: 0 }), { tipo: "relacionar", enunciado: "Une", pares: PAIRS }]}
        onProgressChange={onProgressChange}
        onComplete={onComplete}
      />,
    );
    press("A");
    press("D");
    press("A");
    press("uno");
    press("1");
    press("dos");
    press("1"); // taken already
    press("2");
    expect(onComplete).not.toHaveBeenCalled();
    press("Comprobar");
    press("Reiniciar"); // starts no recount
    press("D");
    press("A");
    expect(onProgressChange.mock.calls.map(([{ correct, total }]) => `${correct}/${total}`)).toEqual([
      "0/2",
      "1/2",
      "0/2",
      "1/2",
      "2/2",
      "0/2",
      "1/2",
    ]);
    expect(onComplete).toHaveBeenCalledTimes(1);
  });

  it("takes a word that is the same in both languages for two tiles", () => {
    const onComplete = jest.fn();
    const pares = [...PAIRS, { izquierda: "hospital", derecha: "hospital" }];
    render(<EjerciciosInteractivos ejercicios={[{ tipo: "vocabulario", pares }]} onComplete={onComplete} />);
    ["uno", "1", "dos", "2"].forEach(press);
    const [first, second] = screen.getAllByRole("button", { name: "hospital" });
    fireEvent.press(first);
    expect(onComplete).not.toHaveBeenCalled();
    fireEvent.press(second);
    expect(screen.getByText("hospital → hospital ✓")).toBeTruthy();
    expect(onComplete).toHaveBeenCalledTimes(1);
  });

  it("counts a text when its field is left, not at its first letter", () => {
    const onComplete = jest.fn();
    render(<EjerciciosInteractivos ejercicios={[{ tipo: "reflexion", titulo: "Piensa" }]} onComplete={onComplete} />);
    const field = screen.getByLabelText("Tu reflexión");
    fireEvent.changeText(field, "M");
    fireEvent.changeText(field, "Me gusta el fútbol.");
    expect(onComplete).not.toHaveBeenCalled();
    fireEvent(field, "blur");
    expect(onComplete).toHaveBeenCalledTimes(1);
  });

  it("counts a text that she writes in another copy of the class once she is back", () => {
    const onComplete = jest.fn();
    const reflection: Ejercicio[] = [{ tipo: "reflexion", titulo: "Piensa" }];
    const copy = () => <EjerciciosInteractivos ejercicios={reflection} draftKey="clase" onComplete={onComplete} />;
    const other = renderHook(() => useDraft("clase_0", "")).result;
    jest.mocked(useIsFocused).mockReturnValue(false);
    const { rerender } = render(copy());
    act(() => other.current[1](() => "M"));
    expect(onComplete).not.toHaveBeenCalled();
    jest.mocked(useIsFocused).mockReturnValue(true);
    rerender(copy());
    expect(onComplete).toHaveBeenCalledTimes(1);
  });

  it("keeps matches when an equal list comes, and drops them when the content changed", () => {
    const list = (enunciado: string): Ejercicio[] => [{ tipo: "relacionar", enunciado, pares: PAIRS }];
    const { rerender } = render(<EjerciciosInteractivos ejercicios={list("Une")} />);
    press("uno");
    press("1");
    rerender(<EjerciciosInteractivos ejercicios={list("Une")} />);
    expect(screen.getByText(/uno → 1/)).toBeTruthy();
    rerender(<EjerciciosInteractivos ejercicios={list("Otra vez")} />);
    expect(screen.queryByText(/uno → 1/)).toBeNull();
  });

  it("hides gap exercises, whose number and place in the total stay", () => {
    const onProgressChange = jest.fn();
    render(
      <EjerciciosInteractivos
        ejercicios={[choice({}), { tipo: "rellenar_huecos", solucion: ["a"] }, { tipo: "reflexion", titulo: "Piensa" }]}
        onProgressChange={onProgressChange}
      />,
    );
    expect(screen.getAllByRole("heading").map((title) => title.props.children)).toEqual([
      "Ejercicio 1: Opción múltiple",
      "Ejercicio 3: Reflexión",
    ]);
    expect(onProgressChange).toHaveBeenCalledWith({ correct: 0, total: 3 });
  });
});

test("the grammar checker's last word replaces the one before, and leaves the score", async () => {
  const found = (...messages: string[]) => ({
    ok: true,
    status: 200,
    text: JSON.stringify({ matches: messages.map((message) => ({ message })) }),
  });
  jest.mocked(request).mockRejectedValueOnce(new Error("silent")).mockResolvedValueOnce(found("Falta una tilde"));
  jest.mocked(request).mockResolvedValueOnce(found());
  render(<EjerciciosInteractivos ejercicios={[{ tipo: "escribir", enunciado: "Escribe" }]} />);
  const check = () => act(async () => fireEvent.press(screen.getByText("Corregir con LanguageTool")));
  await check();
  expect(screen.getByText(/No se pudo conectar/)).toBeTruthy();
  await check();
  expect(screen.queryByText(/No se pudo conectar/)).toBeNull();
  expect(screen.getByText("• Falta una tilde")).toBeTruthy();
  fireEvent.press(screen.getByText("Revisar texto"));
  await check();
  expect(screen.getByText(/^Puntaje: .*\sSin errores detectados por LanguageTool\.$/s)).toBeTruthy();
});
