import { both, type Bilingual } from "../../bilingual";

export type Sign = {
  /** Where the learner meets the sign. */
  title: Bilingual;
  image: string;
  signText: string;
  question: Bilingual;
  options: Bilingual[];
  /** Index of the right option. */
  correct: number;
};

export const SIGNS: Sign[] = [
  {
    title: both("En la calle", "في الشارع"),
    image: "🚇",
    signText: "METRO",
    question: both("¿Qué significa este letrero?", "ماذا تعني هذه اللافتة؟"),
    options: [
      both("Aquí puedes tomar el metro.", "هنا يمكنك أن تركب المترو."),
      both("Aquí puedes comprar comida.", "هنا يمكنك أن تشتري الطعام."),
      both("Aquí puedes tomar el autobús.", "هنا يمكنك أن تركب الحافلة."),
      both("Aquí puedes ver al médico.", "هنا يمكنك أن ترى الطبيب."),
    ],
    correct: 0,
  },
  {
    title: both("En el restaurante", "في المطعم"),
    image: "🚫",
    signText: "PROHIBIDO FUMAR",
    question: both("¿Qué dice este cartel?", "ماذا تقول هذه اللافتة؟"),
    options: [
      both("Puedes fumar aquí.", "يمكنك التدخين هنا."),
      both("No puedes fumar aquí.", "لا يمكنك التدخين هنا."),
      both("No puedes comer aquí.", "لا يمكنك الأكل هنا."),
      both("No puedes entrar aquí.", "لا يمكنك الدخول هنا."),
    ],
    correct: 1,
  },
  {
    title: both("En la tienda", "في المتجر"),
    image: "🚪",
    signText: "SALIDA",
    question: both("¿Qué significa esta palabra?", "ماذا تعني هذه الكلمة؟"),
    options: [
      both("Por aquí entras.", "من هنا تدخل."),
      both("Por aquí sales.", "من هنا تخرج."),
      both("Aquí pagas.", "هنا تدفع."),
      both("La tienda está cerrada.", "المتجر مغلق."),
    ],
    correct: 1,
  },
  {
    title: both("Cuando necesitas ayuda", "عندما تحتاج إلى المساعدة"),
    image: "ℹ️",
    signText: "INFORMACIÓN",
    question: both("¿Dónde puedes ver este letrero?", "أين يمكنك أن ترى هذه اللافتة؟"),
    options: [
      both("En una estación.", "في محطة."),
      both("En un hospital.", "في مستشفى."),
      both("En un aeropuerto.", "في مطار."),
      both("En todos estos lugares.", "في كل هذه الأماكن."),
    ],
    correct: 3,
  },
  {
    title: both("En el hotel", "في الفندق"),
    image: "🚨",
    signText: "SALIDA DE EMERGENCIA",
    question: both("¿Cuándo usas esta salida?", "متى تستعمل هذا المخرج؟"),
    options: [
      both("Todos los días.", "كل يوم."),
      both("Solo en una emergencia.", "في حالة الطوارئ فقط."),
      both("Solo por la noche.", "في الليل فقط."),
      both("Cuando llueve.", "عندما يتساقط المطر."),
    ],
    correct: 1,
  },
];
