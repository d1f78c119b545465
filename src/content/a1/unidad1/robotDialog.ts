import type { GuidedDialog } from "@/engines/dialogues/types";

export const unidad1RobotDialog: GuidedDialog = {
  id: "unidad-1-robot",
  title: "Unidad 1 · Presentaciones",
  description: "Practica cómo decir tu nombre y tu país y cómo despedirte.",
  steps: [
    {
      id: "nombre",
      botPrompt: "Hola, ¿cómo te llamas?",
      botPromptAr: "مرحبًا، ما اسمك؟",
      userPrompt: "Me llamo [di tu nombre].",
      userPromptAr: "اسمي [قل اسمك].",
      expected: ["me llamo"],
      hint: 'Di "Me llamo" y después tu nombre.',
      capturesName: true,
      botPositive: "¡Mucho gusto, {{name}}!",
    },
    {
      id: "origen",
      botPrompt: "¿De dónde eres?",
      botPromptAr: "من أين أنت؟",
      userPrompt: "Soy de [di tu país].",
      userPromptAr: "أنا من [قل بلدك].",
      expected: ["soy de"],
      hint: 'Di "Soy de" y después tu país.',
      capturesCountry: true,
      botPositive: "¡Muy bien! Eres de {{country}}.",
    },
    {
      id: "despedida",
      botPrompt: "¿Cómo te despides con educación?",
      botPromptAr: "كيف تودّعني بأدب؟",
      userPrompt: "Mucho gusto. ¡Hasta luego!",
      userPromptAr: "تشرفنا. إلى اللقاء!",
      expected: ["gusto", "hasta"],
      minMatches: 2,
      hint: 'Di "Mucho gusto" y después "Hasta luego".',
      botPositive: "¡Hasta luego, {{name}}!",
    },
  ],
};
