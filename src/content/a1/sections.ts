import { support } from "./texts";

/** Section titles that the units share; each unit lists those that it has. */
export const sharedSections = {
  vocab: { title: support("المفردات الأساسية", "Vocabulaire essentiel", "Key vocabulary") },
  dialog: { title: support("مثال على حوار", "Exemple de dialogue", "Sample dialogue") },
  dialog2: { title: support("مثال على حوار 2", "Exemple de dialogue 2", "Sample dialogue 2") },
  grammar: { title: support("قواعد أساسية", "Grammaire de base", "Basic grammar") },
  written: { title: support("أمثلة مكتوبة", "Exemples écrits", "Written examples") },
  exercises: { title: support("تمارين تفاعلية", "Exercices interactifs", "Interactive exercises") },
};
