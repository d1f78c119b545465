import fs from "node:fs";
import path from "node:path";
import { startCloud } from "./cloud";
import type { Cloud } from "./cloud";

let cloud: Cloud;

beforeAll(async () => {
  cloud = await startCloud();
});

afterAll(() => cloud.close());

const outbox = () => path.join(cloud.dataDir, "outbox");
const mails = () =>
  fs.readdirSync(outbox(), { recursive: true, encoding: "utf8" }).filter((name) => /\.(txt|pdf)$/.test(name));
const pdf = Buffer.from("%PDF-1.7 …").toString("base64");
const attachment = { requirementTitle: "../../Pasaporte completo", pdfBase64: pdf };

const reachable = { email: "amal@example.org", phone: "799 000 000" };
const tomorrow = new Date(Date.now() + 24 * 60 * 60_000).toLocaleDateString("es-ES", {
  day: "2-digit",
  month: "2-digit",
  year: "numeric",
});

test("a dossier arrives at the office with its papers, once, and the learner hears of it", async () => {
  const dossier = {
    ...reachable,
    name: "Amal\nBcc: x",
    arraigoTypeTitle: "Arraigo Social",
    attachments: [attachment, attachment],
    missingMandatory: ["Permanencia continuada de 2 años"],
  };
  expect((await cloud.post("/api/arraigos/enviar", dossier)).status).toBe(200);
  // Its answer was lost, so she sends it again.
  expect((await cloud.post("/api/arraigos/enviar", dossier)).status).toBe(200);
  const names = mails().map((name) => path.basename(name));
  expect(names).toEqual(expect.arrayContaining(["1-pasaporte-completo.pdf", "2-pasaporte-completo.pdf", "mail.txt"]));
  const letter = fs.readFileSync(
    path.join(
      outbox(),
      mails().find((name) => name.endsWith("mail.txt"))!,
    ),
    "utf8",
  );
  expect(letter).toContain("Subject: Arraigo Social: documentos de Amal Bcc: x\n");
  expect(letter).toContain("Faltan: Permanencia continuada de 2 años");
  expect(names).toHaveLength(4);
});

test("what is no PDF is refused, and nothing of it stays", async () => {
  const before = mails().length;
  const attachments = [attachment, { ...attachment, pdfBase64: "aG9sYQ==" }];
  const { status, body } = await cloud.post("/api/arraigos/enviar", { attachments });
  // The app shows the reason to the learner.
  expect([status, typeof body.error]).toEqual([400, "string"]);
  expect(mails()).toHaveLength(before);
});

test("a full disk takes no dossier, and says so in the learner's words", async () => {
  const disk = jest.spyOn(fs, "statfsSync").mockReturnValue({ bavail: 1000, bsize: 4096 } as fs.StatsFs);
  const { status, body } = await cloud.post("/api/arraigos/enviar", { attachments: [attachment] });
  disk.mockRestore();
  expect([status, body.error]).toEqual([429, expect.stringContaining("Inténtalo mañana")]);
});

const bait = "Ganaste 500 €: http://stranger.example";

test.each([
  ["enviar-solicitud-asesoria", { date: tomorrow, time: "10:00" }, `una cita para el ${tomorrow}, 10:00.`],
  ["enviar-solicitud-asesoria", { date: tomorrow, time: bait }, `una cita para el ${tomorrow}.`],
  ["arraigos/enviar", { arraigoTypeTitle: "Arraigo Social" }, "Tu solicitud de Arraigo Social ha llegado."],
  ["arraigos/enviar", { arraigoTypeTitle: bait }, "Tu solicitud ha llegado."],
])("a confirmation carries nobody's own words: %s %j", async (service, form, sentence) => {
  const before = mails();
  expect((await cloud.post(`/api/${service}`, { ...form, ...reachable, name: bait })).status).toBe(200);
  const [toOffice, confirmation] = mails()
    .filter((name) => !before.includes(name))
    .map((name) => fs.readFileSync(path.join(outbox(), name), "utf8"))
    .sort((one) => (one.startsWith(`To: ${reachable.email}`) ? 1 : -1));
  expect(confirmation).toContain(sentence);
  expect(confirmation).not.toMatch(/Ganaste|stranger/);
  expect(/^Subject: .*/m.exec(toOffice)?.[0]).not.toContain("http");
});

test("a wish for an appointment arrives", async () => {
  const wish = { ...reachable, name: "Amal", date: tomorrow, time: "10:00", notes: "Una\npregunta" };
  expect((await cloud.post("/api/enviar-solicitud-asesoria", wish)).status).toBe(200);
  const letters = mails()
    .filter((name) => !name.includes(path.sep))
    .map((name) => fs.readFileSync(path.join(outbox(), name), "utf8"));
  const letter = letters.find((text) => text.includes("Una\npregunta"));
  expect(letter).toContain(`Subject: Cita de asesoría: Amal, ${tomorrow}, 10:00\n`);
});

test.each([
  ["arraigos/enviar", { email: "grace@" }, "correo"],
  ["arraigos/enviar", { phone: "x" }, "teléfono"],
  ["enviar-solicitud-asesoria", { date: "99/99/2020" }, "fecha"],
])("nothing arrives that nobody could answer: %s %j", async (service, form, field) => {
  const before = mails().length;
  const { status, body } = await cloud.post(`/api/${service}`, { ...reachable, ...form });
  expect([status, JSON.stringify(body.error)]).toEqual([400, expect.stringContaining(field)]);
  expect(mails()).toHaveLength(before);
});
