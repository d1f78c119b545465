import type { UnitGuide } from "../robotGuide";
import { row } from "../texts";

export const unidad3Guide: UnitGuide = {
  welcome: row(
    "¡Hola! En la Unidad 3 hablamos de la casa. Son palabras útiles todos los días.",
    "مرحبًا! في الوحدة 3 نتحدث عن البيت. هذه كلمات مفيدة كل يوم.",
    "Bonjour ! Dans la leçon 3, nous parlons de la maison. Ces mots sont utiles tous les jours.",
    "Hello! In Lesson 3 we talk about the home. These words are useful every day.",
  ),
  dialog: row(
    "Mira en los diálogos cómo dicen dónde viven y dónde está cada cosa. Después practicas lo mismo conmigo, en voz alta.",
    "لاحظ في الحوارين كيف يقولون أين يعيشون وأين يوجد كل شيء. بعد ذلك تتدرب معي على الشيء نفسه بصوت عالٍ.",
    "Regarde dans les dialogues comment ils disent où ils habitent et où se trouve chaque chose. Ensuite, tu t’entraînes avec moi, à voix haute.",
    "Notice in the dialogues how they say where they live and where each thing is. Then you practise the same with me, out loud.",
  ),
  exercises: row(
    "Con estos ejercicios practicas las habitaciones y los muebles. Después, cuéntame cómo es tu casa.",
    "هذه التمارين للتدرب على الغرف والأثاث. بعد ذلك أخبرني كيف هو بيتك.",
    "Ces exercices portent sur les pièces et les meubles. Ensuite, décris-moi ta maison.",
    "With these exercises you practise the rooms and the furniture. Afterwards, tell me what your home is like.",
  ),
};
