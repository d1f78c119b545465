import { ARRAIGO_TYPES, REGULARIZACION_INFO } from "@/content/help/arraigoTypes";
import { drawJpeg } from "@/device/drawJpeg";
import { readFileBase64 } from "@/device/fileBytes";
import { printToPdf } from "@/device/pdf";
import { pickDocument } from "@/device/pickDocument";

import { prepareDocument } from "./prepareDocument";
import { backendBases, sendDossier, type ArraigoSubmission } from "./sendDossier";

jest.mock("@/device/pickDocument", () => ({ pickDocument: jest.fn() }));
jest.mock("@/device/fileBytes", () => ({ readFileBase64: jest.fn() }));
jest.mock("@/device/pdf", () => ({
  ...jest.requireActual("@/device/pdf.types"),
  printToPdf: jest.fn(async () => "file:printed.pdf"),
}));
jest.mock("@/device/drawJpeg", () => ({ drawJpeg: jest.fn(async () => "file:redrawn") }));

test("the routes say in both languages what they ask for", () => {
  const requirements = ARRAIGO_TYPES.flatMap((route) => route.requirements.map((one) => ({ route: route.id, ...one })));
  expect(
    ARRAIGO_TYPES.map(({ id, requirements: all }) => [id, all.length, all.filter((one) => one.mandatory).length]),
  ).toEqual([
    ["social", 6, 3],
    ["laboral", 5, 4],
    ["familiar", 5, 3],
    ["formacion", 6, 4],
  ]);
  expect(new Set(requirements.map(({ id }) => id)).size).toBe(22);
  expect(requirements.filter(({ id, route }) => !id.startsWith(`${route}-`))).toEqual([]);
  const texts = [...requirements, ...ARRAIGO_TYPES].flatMap((row) => Object.values(row));
  expect(texts.filter((text) => typeof text === "string" && !text.trim())).toEqual([]);
  expect([REGULARIZACION_INFO.bullets.length, REGULARIZACION_INFO.bulletsAr.length]).toEqual([4, 4]);
});

const PDF = "JVBERi0xLjc=";
const PHOTO = "/9j/4AAQ";
const requirement = ARRAIGO_TYPES[0].requirements[1];

test.each([
  ["application/pdf", PDF, undefined],
  [undefined, PDF, undefined],
  ["application/pdf", btoa("\n%PDF-1.4"), undefined],
  ["application/pdf", btoa("\r\n%PDF-1.4"), undefined],
  ["application/pdf", btoa("\xef\xbb\xbf%PDF-1.4"), undefined],
  ["image/png", PHOTO, "data:image/png;base64,"],
  [undefined, PHOTO, "data:image/jpeg;base64,"],
  ['image/png"><script>', PHOTO, "data:image/jpeg;base64,"],
])("a file of the type %s that begins with %s", async (mimeType, content, printed) => {
  jest.mocked(printToPdf).mockClear();
  jest.mocked(pickDocument).mockResolvedValue({ uri: "file:picked", mimeType });
  jest.mocked(readFileBase64).mockImplementation(async (uri) => (uri === "file:picked" ? content : PDF));
  const document = await prepareDocument(requirement);
  expect(document?.pdfUri).toBe(printed ? "file:printed.pdf" : "file:picked");
  expect(document?.originalName).toMatch(/^documento-\d+$/);
  if (printed) expect(jest.mocked(printToPdf).mock.calls[0][0]).toContain(`src="${printed}${PHOTO}"`);
});

test.each([
  ["of a kind that no page prints", "AAAAHGZ0eXBoZWlj"],
  ["too large for the phone's printing", PHOTO.padEnd(12_000_000, "A")],
  ["that is nothing, whatever its name says", ""],
])("a picture %s is redrawn, or else refused", async (_, content) => {
  jest.mocked(pickDocument).mockResolvedValue({ uri: "file:picked", mimeType: "application/pdf" });
  jest.mocked(readFileBase64).mockImplementation(async (uri) => (uri === "file:redrawn" ? "redrawn" : content));
  await prepareDocument(requirement);
  expect(jest.mocked(printToPdf).mock.lastCall![0]).toContain('src="data:image/jpeg;base64,redrawn"');
  jest.mocked(drawJpeg).mockRejectedValueOnce(new Error("Loading bitmap failed"));
  await expect(prepareDocument(requirement)).rejects.toThrow("Loading bitmap failed");
});

test("a camera's picture is made lighter, and stays as it is where the phone can't", async () => {
  const taken = PHOTO.padEnd(4_000_000, "A");
  jest.mocked(pickDocument).mockResolvedValue({ uri: "file:picked", mimeType: "image/jpeg" });
  jest.mocked(readFileBase64).mockImplementation(async (uri) => (uri === "file:redrawn" ? "redrawn" : taken));
  await prepareDocument(requirement);
  expect(jest.mocked(printToPdf).mock.lastCall![0]).toContain('src="data:image/jpeg;base64,redrawn"');
  jest.mocked(drawJpeg).mockRejectedValueOnce(new Error("Loading bitmap failed"));
  await prepareDocument(requirement);
  expect(jest.mocked(printToPdf).mock.lastCall![0].includes(taken)).toBe(true);
});

test.each([
  [
    ["https://a.example/api", "https://b.example"],
    ["https://a.example", "https://b.example"],
  ],
  [["https://a.example/api", "https://a.example"], ["https://a.example"]],
  [["https://school.example", "https://b.example"], ["https://b.example"]],
  [["https://backend.school.example", ""], ["https://backend.school.example"]],
  [["https://school.example", ""], ["https://school.example"]],
  [["", ""], []],
])("%j leads to %j", ([backend, fallback], bases) => {
  expect(backendBases(backend, fallback, "school.example")).toEqual(bases);
});

type Answer = [status: number, text: string] | "silent";

test.each<[Answer[], string | undefined, number]>([
  [
    [
      [404, ""],
      [200, "{}"],
    ],
    undefined,
    2,
  ],
  [["silent", [201, ""]], undefined, 2],
  [
    [
      [500, '{"error":"Lleno"}'],
      [200, ""],
    ],
    "Lleno (Intentos: A -> 500)",
    1,
  ],
  [
    [
      [404, "uno"],
      [404, '{"error":""}'],
    ],
    '{"error":""} (Intentos: A -> 404, B -> 404)',
    2,
  ],
  [
    [
      [500, "Cannot POST /api/arraigos/enviar"],
      [400, ""],
    ],
    "No se pudo enviar la solicitud. (Intentos: A -> 500, B -> 400)",
    2,
  ],
  [["silent", "silent"], "No se pudo enviar la solicitud. (Intentos: A, B)", 2],
])("answers %j", async (answers, message, asked) => {
  const left = [...answers];
  global.fetch = jest.fn(async () => {
    const answer = left.shift()!;
    if (answer === "silent") throw new Error("Network request failed");
    const [status, text] = answer;
    return { status, ok: status < 300, text: async () => text };
  }) as never;
  const sending = sendDossier({} as ArraigoSubmission, ["A", "B"]);
  if (message) await expect(sending).rejects.toThrow(new Error(message));
  else await sending;
  expect(global.fetch).toHaveBeenCalledTimes(asked);
});
