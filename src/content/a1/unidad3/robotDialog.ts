import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad3RobotDialog: GuidedDialog = {
  id: "unidad-3-robot",
  title: "Unidad 3 · Mi casa",
  description: "Practica cómo decir dónde están las cosas de la casa y cómo es tu casa.",
  steps: [
    {
      id: "ubicacion",
      botPrompt: "¿Dónde está el sofá?",
      botPromptAr: "أين الأريكة؟",
      userPrompt: "El sofá está en el salón.",
      userPromptAr: "الأريكة في غرفة الجلوس.",
      expected: ["en", "salón"],
      minMatches: 2,
      hint: 'Di "El sofá está en…" y la habitación.',
      botPositive: "¡Muy bien! El sofá está en el salón.",
    },
    {
      id: "dormir",
      botPrompt: "¿Dónde duermes?",
      botPromptAr: "أين تنام؟",
      userPrompt: "Duermo en el dormitorio.",
      userPromptAr: "أنام في غرفة النوم.",
      expected: ["duermo", "en"],
      minMatches: 2,
      hint: 'Empieza con "Duermo en".',
      botPositive: "¡Perfecto! Te entiendo muy bien.",
    },
    {
      id: "descripcion",
      botPrompt: "¿Cómo es tu casa?",
      botPromptAr: "كيف هو بيتك؟",
      userPrompt: "Mi casa es pequeña, pero muy bonita.",
      userPromptAr: "بيتي صغير، لكنه جميل جدًا.",
      expected: ["es"],
      hint: 'Di "Mi casa es…" y cómo es.',
      botPositive: "¡Qué bien describes tu casa!",
    },
  ],
};
