import { A2 } from "@/content/lessons/course";

import { LevelHub, type HubRow } from "../levelHub/LevelHub";

const units = A2.units.map((unit): HubRow => ({
  label: { es: `Unidad ${unit}`, ar: `الوحدة ${unit}` },
  to: A2.unit(unit),
  done: unit - 1,
}));

const rows: HubRow[] = [
  { label: { es: "Gramática", ar: "القواعد" }, to: "/(tabs)/GramaticaScreen?nivel=A2" },
  ...units,
  { label: { es: "Vocabulario", ar: "المفردات" }, to: "/(tabs)/VocabularioScreen" },
  { label: { es: "Situaciones Cotidianas", ar: "مواقف يومية" }, to: "/(tabs)/SituacionesScreen" },
  { label: { es: "Expresión Oral", ar: "التعبير الشفوي" }, to: "/A2_Plataforma/clases/ExpresionOral" },
  { label: { es: "Examen Final", ar: "الاختبار النهائي" }, to: A2.exam, last: true },
];

export const A2Plataforma = () => (
  <LevelHub level="A2" title={{ es: "A2: Plataforma", ar: "A2: المنصة" }} back="push" rows={rows} opensAtTop />
);
