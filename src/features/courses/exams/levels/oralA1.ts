import { oralTexts } from "@/content/exams/oralTexts";
import { EXAM_LOOKS } from "@/engines/speech/looks";

import { everyWordHeard } from "./shared";
import type { OralGateSettings } from "../oral/OralGate";

export const oralA1: OralGateSettings = {
  ...everyWordHeard,
  level: "A1",
  texts: oralTexts.A1,
  look: EXAM_LOOKS.A1,
  header: () => "Examen Oral A1 (3 de 5 al 100%)",
  waitsForRecord: true,
};

/** The same texts, as the way to the exam shows them. */
export const oralA1Gateway: OralGateSettings = { ...oralA1, look: EXAM_LOOKS.A1Gateway };
