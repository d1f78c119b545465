import { both, type Bilingual } from "../../bilingual";

type WritingPrompt = {
  title: Bilingual;
  instruction: Bilingual;
  keywords: Bilingual[];
  example: Bilingual;
};

export const WRITING_PROMPTS: WritingPrompt[] = [
  {
    title: both("Preséntate", "عرّف بنفسك"),
    instruction: both(
      "Escribe 3 o 4 líneas sobre ti. Usa las palabras clave.",
      "اكتب 3 أو 4 أسطر عن نفسك. استعمل الكلمات المفتاحية.",
    ),
    keywords: [
      both("nombre", "الاسم"),
      both("tengo … años", "عمري … سنة"),
      both("país", "البلد"),
      both("profesión", "المهنة"),
      both("familia", "العائلة"),
    ],
    example: both(
      "Ejemplo: Mi nombre es Karim y tengo 30 años. Mi país es Marruecos. Soy cocinero de profesión. Vivo con mi familia.",
      "مثال: اسمي كريم وعمري 30 سنة. بلدي المغرب. مهنتي طباخ. أعيش مع عائلتي.",
    ),
  },
  {
    title: both("Mi familia", "عائلتي"),
    instruction: both("Escribe 4 o 5 líneas sobre tu familia.", "اكتب 4 أو 5 أسطر عن عائلتك."),
    keywords: [
      both("padres", "الوالدان"),
      both("hermanos", "الإخوة"),
      both("abuelos", "الأجداد"),
      both("vivo con", "أعيش مع"),
      both("tengo", "لدي"),
    ],
    example: both(
      "Ejemplo: Vivo con mis padres en Madrid. Tengo dos hermanos. Mis abuelos viven en Siria. Mi familia es grande.",
      "مثال: أعيش مع والديّ في مدريد. لدي أخوان. يعيش جدي وجدتي في سوريا. عائلتي كبيرة.",
    ),
  },
  {
    title: both("Mi casa", "بيتي"),
    instruction: both("Describe tu casa y sus habitaciones.", "صف بيتك وغرفه."),
    keywords: [
      both("casa", "البيت"),
      both("habitaciones", "الغرف"),
      both("cocina", "المطبخ"),
      both("baño", "الحمّام"),
      both("salón", "غرفة الجلوس"),
    ],
    example: both(
      "Ejemplo: Mi casa tiene tres habitaciones. La cocina es pequeña. El baño está al lado del salón.",
      "مثال: في بيتي ثلاث غرف. المطبخ صغير. الحمّام بجانب غرفة الجلوس.",
    ),
  },
  {
    title: both("Un día normal", "يوم عادي"),
    instruction: both("Escribe qué haces en un día normal.", "اكتب ماذا تفعل في يوم عادي."),
    keywords: [
      both("me levanto", "أستيقظ"),
      both("desayuno", "أفطر"),
      both("trabajo", "أعمل"),
      both("como", "آكل"),
      both("duermo", "أنام"),
    ],
    example: both(
      "Ejemplo: Me levanto a las siete y desayuno. Trabajo por la mañana. Como en casa a las dos. Duermo ocho horas.",
      "مثال: أستيقظ الساعة السابعة وأفطر. أعمل في الصباح. آكل في البيت الساعة الثانية. أنام ثماني ساعات.",
    ),
  },
];
