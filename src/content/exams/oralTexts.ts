type LevelWithOralGate = "A1" | "A2" | "B1" | "B2";

/**
 * The five texts that a learner reads aloud before the written exam of a level.
 *
 * The recogniser must be able to return every word just as it stands here:
 * - numbers in digits, which the score leaves out ("25" and "veinticinco" both count as heard);
 * - only names with one spelling, and no pairs such as "más" and "mas" that sound alike;
 * - no comma in the middle: after a pause the recogniser begins a new text.
 */
export const oralTexts: Record<LevelWithOralGate, string[]> = {
  A1: [
    "Me llamo Carmen.",
    "Vivo en Madrid.",
    "Tengo 25 años.",
    "Soy estudiante.",
    "Me gusta la música.",
  ],
  A2: [
    "Me llamo Pablo y vivo en Valencia con mi familia.",
    "Para ir al centro de salud tienes que girar a la derecha.",
    "Ayer compramos pan y fruta en el mercado de mi barrio.",
    "De lunes a viernes trabajo en un restaurante del centro.",
    "El fin de semana comemos con mis padres y paseamos por el parque.",
  ],
  B1: [],
  B2: [],
};
