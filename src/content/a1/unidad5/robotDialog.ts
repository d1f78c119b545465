import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad5RobotDialog: GuidedDialog = {
  id: "unidad-5-robot",
  title: "Unidad 5 · Direcciones en la ciudad",
  description: "Practica cómo preguntar el camino a la estación y dar las gracias.",
  steps: [
    {
      id: "estacion",
      botPrompt: "Estás en la calle y buscas la estación: ¿qué me preguntas?",
      botPromptAr: "أنت في الشارع وتبحث عن المحطة: ماذا تسألني؟",
      userPrompt: "Perdona, ¿dónde está la estación?",
      userPromptAr: "عفوًا، أين المحطة؟",
      expected: ["la", "estación"],
      minMatches: 2,
      hint: 'Pregunta "¿Dónde está…?" y di el lugar.',
      botPositive: "Sigue todo recto y gira a la izquierda.",
    },
    {
      id: "lejos",
      botPrompt: "Pregúntame si la estación está lejos.",
      botPromptAr: "اسألني هل المحطة بعيدة.",
      userPrompt: "¿Está lejos?",
      userPromptAr: "هل هي بعيدة؟",
      expected: ["lejos"],
      hint: 'Di "¿Está lejos?".',
      botPositive: "No, está cerca. Está a cinco minutos a pie.",
    },
    {
      id: "gracias",
      botPrompt: "¿Cómo me das las gracias?",
      botPromptAr: "كيف تشكرني؟",
      userPrompt: "Muchas gracias.",
      userPromptAr: "شكرًا جزيلًا.",
      expected: ["gracias"],
      hint: 'Di "Muchas gracias".',
      botPositive: "De nada. ¡Buen viaje!",
    },
  ],
};
