import { oralTexts } from "@/content/exams/oralTexts";

import type { OralGateSettings } from "../oral/gate";
import { everyWordHeard } from "./shared";

export const oralA1: OralGateSettings = {
  ...everyWordHeard,
  level: "A1",
  texts: oralTexts.A1,
  header: () => "Examen Oral A1 (3 de 5 al 100%)",
  waitsForRecord: true,
};
