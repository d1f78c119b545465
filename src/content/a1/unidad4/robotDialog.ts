import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad4RobotDialog: GuidedDialog = {
  id: "unidad-4-robot",
  title: "Unidad 4 · Tiempo libre y comida",
  description: "Practica cómo hablar de tu tiempo libre y de tu comida favorita.",
  steps: [
    {
      id: "tiempo-libre",
      botPrompt: "¿Qué te gusta hacer en tu tiempo libre?",
      botPromptAr: "ماذا تحب أن تفعل في وقت فراغك؟",
      userPrompt: "Me gusta leer y pasear.",
      userPromptAr: "أحب القراءة والتنزه.",
      expected: ["me gusta"],
      hint: 'Empieza con "Me gusta".',
      botPositive: "¡Qué bien! Me gusta tu respuesta.",
    },
    {
      id: "comida",
      botPrompt: "¿Cuál es tu comida favorita?",
      botPromptAr: "ما طعامك المفضل؟",
      userPrompt: "Mi comida favorita es el cuscús.",
      userPromptAr: "طعامي المفضل هو الكسكس.",
      expected: ["favorita", "me gusta"],
      hint: 'Di "Mi comida favorita es…" y un plato.',
      botPositive: "¡Qué rico!",
    },
    {
      id: "cocinar",
      botPrompt: "¿Te gusta cocinar?",
      botPromptAr: "هل تحب الطبخ؟",
      userPrompt: "Sí, me gusta cocinar.",
      userPromptAr: "نعم، أحب الطبخ.",
      expected: ["gusta"],
      hint: 'Di "Sí, me gusta cocinar" o "No me gusta cocinar".',
      botPositive: "¡Muy bien! Ya hablas de tus gustos.",
    },
  ],
};
