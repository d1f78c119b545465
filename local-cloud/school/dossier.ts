import fs from "node:fs";
import path from "node:path";
import { dossier } from "../door/messages";
import type { Read } from "../door/reader";
import { Refusal, parseJson } from "../http";

export interface Dossier extends Omit<Read<typeof dossier>, "attachments"> {
  papers: { name: string; file: string }[];
}

/** "Contratos de trabajo (≥20h/semana)" becomes "2-contratos-de-trabajo-20h-semana.pdf". */
function fileName(title: string, index: number) {
  const plain = title.normalize("NFD").replace(/\p{M}/gu, "").toLowerCase().slice(0, 80);
  return `${index + 1}-${plain.replace(/[^a-z0-9]+/g, "-").replace(/^-|-$/g, "") || "documento"}.pdf`;
}

/** Takes the papers out of a dossier as it was sent, and lays them beside it. Runs in a thread of its own. */
export function work(sent: string): Dossier {
  const { attachments = [], ...form } = dossier(parseJson(fs.readFileSync(sent, "utf8")));
  const papers = attachments.map(({ requirementTitle, pdfBase64 }, index) => {
    const bytes = Buffer.from(pdfBase64, "base64");
    if (!bytes.subarray(0, 1024).includes("%PDF-"))
      throw new Refusal("INVALID_ARGUMENT", "Uno de los documentos no es un PDF.");
    const name = fileName(requirementTitle, index);
    const file = path.join(path.dirname(sent), name);
    fs.writeFileSync(file, bytes, { mode: 0o600 });
    return { name, file };
  });
  return { ...form, papers };
}
