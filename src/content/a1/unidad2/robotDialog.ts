import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad2RobotDialog: GuidedDialog = {
  id: "unidad-2-robot",
  title: "Unidad 2 · Mi familia",
  description: "Practica cómo hablar de tus hermanos, de tus padres y de las visitas a tu familia.",
  steps: [
    {
      id: "familia",
      botPrompt: "¿Tienes hermanos?",
      botPromptAr: "هل لديك إخوة؟",
      userPrompt: "Sí, tengo un hermano y dos hermanas.",
      userPromptAr: "نعم، لدي أخ وأختان.",
      expected: ["tengo", "herman"],
      minMatches: 2,
      hint: 'Empieza con "Tengo" y habla de tus hermanos.',
      botPositive: "¡Muy bien! Ya hablas de tus hermanos.",
    },
    {
      id: "padres",
      botPrompt: "¿Cómo se llaman tus padres?",
      botPromptAr: "ما اسم أبيك واسم أمك؟",
      userPrompt: "Mi padre se llama Luis y mi madre se llama Carmen.",
      userPromptAr: "اسم أبي لويس واسم أمي كارمن.",
      expected: ["se", "llama"],
      minMatches: 2,
      hint: 'Di "Mi padre se llama…" y "mi madre se llama…".',
      botPositive: "¡Qué nombres tan bonitos!",
    },
    {
      id: "visitas",
      botPrompt: "¿Visitas a tu familia?",
      botPromptAr: "هل تزور عائلتك؟",
      userPrompt: "Sí, visito a mi familia los domingos.",
      userPromptAr: "نعم، أزور عائلتي أيام الأحد.",
      expected: ["visito"],
      hint: 'Di "Visito a mi familia" y cuándo.',
      botPositive: "¡Perfecto! Hablas muy bien de tu familia.",
    },
  ],
};
