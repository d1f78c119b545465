import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad6RobotDialog: GuidedDialog = {
  id: "unidad-6-robot",
  title: "Unidad 6 · Salud y emociones",
  description: "Practica cómo decir cómo te sientes, qué te duele y qué necesitas.",
  steps: [
    {
      id: "estado",
      botPrompt: "Empieza con «Me siento»: ¿cómo te sientes hoy?",
      botPromptAr: "ابدأ بعبارة «Me siento»: كيف تشعر اليوم؟",
      userPrompt: "Me siento mal.",
      userPromptAr: "أشعر أنني لست بخير.",
      expected: ["me siento"],
      hint: 'Di "Me siento bien" o "Me siento mal".',
      botPositive: "Gracias por decírmelo.",
    },
    {
      id: "dolor",
      botPrompt: "¿Qué te duele?",
      botPromptAr: "ماذا يؤلمك؟",
      userPrompt: "Me duele la cabeza.",
      userPromptAr: "يؤلمني رأسي.",
      expected: ["me", "duele"],
      minMatches: 2,
      hint: 'Di "Me duele…" y la parte del cuerpo.',
      botPositive: "Muy bien, te entiendo.",
    },
    {
      id: "medicina",
      botPrompt: "Estás en la farmacia: ¿qué necesitas?",
      botPromptAr: "أنت في الصيدلية: ماذا تحتاج؟",
      userPrompt: "Necesito una medicina.",
      userPromptAr: "أحتاج إلى دواء.",
      expected: ["necesito", "un"],
      minMatches: 2,
      hint: 'Di "Necesito…" y después "una medicina".',
      botPositive: "¡Muy bien! ¡Que te mejores!",
    },
  ],
};
