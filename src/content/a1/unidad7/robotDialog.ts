import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad7RobotDialog: GuidedDialog = {
  id: "unidad-7-robot",
  title: "Unidad 7 · El tiempo y las estaciones",
  description: "Practica cómo hablar del tiempo de hoy y de mañana y de tu estación favorita.",
  steps: [
    {
      id: "hoy",
      botPrompt: "Empieza con «Hoy hace»: ¿qué tiempo hace?",
      botPromptAr: "ابدأ بعبارة «Hoy hace»: كيف الطقس؟",
      userPrompt: "Hoy hace sol.",
      userPromptAr: "اليوم الجو مشمس.",
      expected: ["hoy", "hace"],
      minMatches: 2,
      hint: 'Di "Hoy hace…" y después "sol", "frío" o "calor".',
      botPositive: "¡Muy bien! Gracias.",
    },
    {
      id: "manana",
      botPrompt: "¿Qué tiempo va a hacer mañana?",
      botPromptAr: "كيف سيكون الطقس غدًا؟",
      userPrompt: "Mañana va a llover.",
      userPromptAr: "غدًا سيتساقط المطر.",
      expected: ["va a"],
      hint: 'Empieza con "Mañana va a…".',
      botPositive: "¡Muy bien! Ya hablas del futuro.",
    },
    {
      id: "estacion",
      botPrompt: "¿Cuál es tu estación favorita?",
      botPromptAr: "ما فصلك المفضل؟",
      userPrompt: "Mi estación favorita es el verano.",
      userPromptAr: "فصلي المفضل هو الصيف.",
      expected: ["favorita", "es"],
      minMatches: 2,
      hint: 'Di "Mi estación favorita es…" y una estación del año.',
      botPositive: "¡Qué bien! Has terminado la práctica.",
    },
  ],
};
