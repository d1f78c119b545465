import { fireEvent, render, screen } from "@testing-library/react-native";
import { existsSync } from "node:fs";
import { join } from "node:path";

import { VOCATIONAL_COURSES } from "@/content/work/catalogue";
import type { BlockSection, BlocksPage, MediaPage } from "@/content/work/courses/types";

import { pairsOf, textApart } from "./articleText";
import { textBlocks } from "./blockText";
import { CourseScreen } from "./CourseScreen";

jest.mock("expo-router", () => ({ useRouter: () => ({}), useIsFocused: () => true, usePathname: () => "/" }));
jest.mock("react-native-safe-area-context", () => ({
  useSafeAreaInsets: () => ({ top: 0, right: 0, bottom: 0, left: 0 }),
}));

/** As it is read, without the signs that keep the languages apart. */
const plain = (text: string) => text.replace(/[\u2066-\u2069]/g, "");

const blocksPage = (parts: BlockSection[][]): BlocksPage => ({
  title: { es: "Curso", ar: "دورة" },
  layout: "blocks",
  parts,
});

it("shows each part in Spanish, then its copies in Arabic, and counts the modules through the page", () => {
  const modules = (es: string, ar: string): BlockSection => ({
    heading: { es, ar },
    modules: [{ name: { es: "UNO", ar: "واحد" }, items: [{ es: "tema", ar: "موضوع" }] }],
  });
  const blocks = textBlocks(
    blocksPage([
      [{ heading: { es: "Metas" }, goals: [{ es: "Leer." }, { es: "Escribir." }] }, modules("Módulos", "الوحدات")],
      [modules("Más módulos", "وحدات أخرى")],
    ]),
  );
  expect(blocks.map(({ heading, text }) => [heading, text])).toEqual([
    ["Metas", "\n1. Leer.\n2. Escribir."],
    ["Módulos", "MÓDULO 1: UNO\n- tema"],
    ["الوحدات", "الوحدة الأولى: واحد\n- موضوع"],
    ["Más módulos", "MÓDULO 2: UNO\n- tema"],
    ["وحدات أخرى", "الوحدة الثانية: واحد\n- موضوع"],
  ]);
});

it("writes terms with both words in the Spanish text and the Arabic word alone in its copy", () => {
  const [spanish, arabic] = textBlocks(
    blocksPage([
      [
        {
          heading: { es: "Equipo", ar: "المعدات" },
          groups: [
            {
              above: [{ es: "GUÍA 1", ar: "الدليل الأول" }],
              head: { es: "CABEZA:", ar: "الرأس:" },
              terms: [
                { es: "casco", ar: "خوذة", note: { es: "obligatorio", ar: "إلزامي" } },
                { es: "gorra", ar: "قبعة" },
              ],
            },
            { steps: [{ es: "Abrochar", ar: "الربط" }] },
          ],
        },
      ],
    ]),
  );
  expect(plain(spanish.text)).toBe("GUÍA 1\nCABEZA:\n- casco / خوذة – obligatorio\n- gorra / قبعة\n\n1. Abrochar");
  expect(arabic.text).toBe("الدليل الأول\nالرأس:\n- خوذة – إلزامي\n- قبعة\n\n1. الربط");
});

it("marks the lines of an article by their level", () => {
  const lines = [
    {
      es: "Frío:",
      ar: "البرد:",
      items: [{ es: "Nevera:", ar: "الثلاجة:", steps: [{ es: "Carne abajo", ar: "اللحم في الأسفل" }] }],
    },
  ];
  expect(pairsOf({ lines }).map(({ es, ar }) => [es, ar])).toEqual([
    ["• Frío:", "البرد:"],
    ["  - Nevera:", "-\u00a0الثلاجة:"],
    ["    1. Carne abajo", "1.\u00a0اللحم في الأسفل"],
  ]);
  const goals = [
    { es: "Leer.", ar: "القراءة." },
    { es: "Escribir.", ar: "الكتابة." },
  ];
  expect(plain(textApart({ apart: "numbers", lines: goals }))).toBe(
    "\n1. Leer.\n   القراءة.\n\n2. Escribir.\n   الكتابة.",
  );
});

it("logs a video that can't be opened and stays as it is", async () => {
  const failure = new Error("no app");
  jest.spyOn(jest.requireActual("react-native").Linking, "openURL").mockRejectedValue(failure);
  const log = jest.spyOn(console, "error").mockImplementation(() => {});
  const course: MediaPage = {
    title: { es: "Curso", ar: "دورة" },
    layout: "media",
    sections: [
      { heading: { es: "Vídeos", ar: "فيديوهات" }, videos: [{ label: { es: "Poda", ar: "التقليم" }, url: "x:y" }] },
    ],
  };
  render(<CourseScreen course={course} />);
  fireEvent.press(screen.getByText(/Poda/));
  await Promise.resolve();
  await Promise.resolve();
  expect(log).toHaveBeenCalledWith("No se pudo abrir el enlace", failure);
  log.mockRestore();
});

it("has a page for every course but three", () => {
  const missing = VOCATIONAL_COURSES.filter(
    ({ screen: address }) => !existsSync(join(__dirname, "../../../../app", `${address}.tsx`)),
  );
  expect(missing.map(({ key }) => key)).toEqual(["InglesTrabajo", "ProductosQuimicos", "CuidadoInfantil"]);
  expect(VOCATIONAL_COURSES.length).toBeGreaterThanOrEqual(31);
});
