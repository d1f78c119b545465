import type { UnitGuide } from "../robotGuide";
import { row } from "../texts";

export const unidad1Guide: UnitGuide = {
  welcome: row(
    "¡Hola! Soy tu profesor robótico. En la Unidad 1 aprendes a presentarte y a saludar. Vamos juntos, paso a paso.",
    "مرحبًا! أنا أستاذك الروبوتي. في الوحدة 1 تتعلم التعريف بنفسك وإلقاء التحية. سنتقدم معًا خطوة بخطوة.",
    "Bonjour ! Je suis ton professeur robot. Dans la leçon 1, tu apprends à te présenter et à saluer. Avançons ensemble, pas à pas.",
    "Hello! I’m your robot teacher. In Lesson 1 you learn to introduce yourself and to greet people. Let’s go together, step by step.",
  ),
  dialog: row(
    "Mira cómo Ana y Karim dicen su nombre y de dónde son. Después practicas lo mismo conmigo, en voz alta.",
    "لاحظ كيف يقول كريم وآنا اسميهما ومن أين هما. بعد ذلك تتدرب معي على الشيء نفسه بصوت عالٍ.",
    "Regarde comment Ana et Karim disent leur nom et d’où ils viennent. Ensuite, tu t’entraînes avec moi, à voix haute.",
    "Notice how Ana and Karim say their names and where they are from. Then you practise the same with me, out loud.",
  ),
  exercises: row(
    "Ahora practica los saludos y los números. Si algo no está claro, vuelve al diálogo o pídeme ayuda con el micrófono.",
    "تدرّب الآن على التحيات والأعداد. إذا كان هناك شيء غير واضح، فارجع إلى الحوار أو اطلب مساعدتي بالميكروفون.",
    "Entraîne-toi maintenant avec les salutations et les nombres. Si quelque chose n’est pas clair, reviens au dialogue ou demande-moi de l’aide avec le micro.",
    "Now practise the greetings and the numbers. If something isn’t clear, go back to the dialogue or ask me for help with the microphone.",
  ),
};
