import type { SupportTexts } from "@/content/translated";

export const FONETICA_UI = {
  menuTitle: { ar: "قائمة الصوتيات", fr: "Menu phonétique", en: "Phonetics menu" },
  gameTitle: { ar: "لعبة الصوتيات", fr: "Jeu de phonétique", en: "Phonetics game" },
  vowelsTitle: { ar: "صوتيات الحروف المتحركة", fr: "Phonétique des voyelles", en: "Vowel phonetics" },
  vowelsScreenTitle: { ar: "صوتيات الحروف المتحركة", fr: "Phonétique des voyelles", en: "Vowel phonetics" },
  letterPronunciation: { ar: "نطق الحرف:", fr: "Prononciation de la lettre :", en: "Letter pronunciation:" },
  exampleLabel: { ar: "مثال:", fr: "Exemple :", en: "Example:" },
  playLetter: { ar: "تشغيل الحرف", fr: "Lire la lettre", en: "Play letter" },
  playWord: { ar: "تشغيل الكلمة", fr: "Lire le mot", en: "Play word" },
  backToPhonetics: { ar: "العودة إلى قائمة الصوتيات", fr: "Retour au menu phonétique", en: "Back to phonetics menu" },
  backToA1: { ar: "العودة إلى قائمة A1", fr: "Retour au cours", en: "Back to course" },
  gameSubtitle: { ar: "تدرب على نطقك", fr: "Entraîne-toi à prononcer", en: "Practice your pronunciation" },
  keepTrying: { ar: "واصل المحاولة", fr: "Continue d'essayer", en: "Keep trying" },
} satisfies Record<string, SupportTexts>;

/**
 * To be read aloud: tongue twisters and sayings, three very long words, and one sentence that holds all three. None has
 * a number: the recogniser may return it in digits, and who read it well would never reach 100 %.
 */
export const PHONETICS_PHRASES = [
  "Pepa pone pan y peras en el plato de Pepe.",
  "Más vale tarde que nunca.",
  "Rosa ríe, Ramón corre y el perro ronca en el rincón.",
  "A mal tiempo, buena cara.",
  "La lluvia llena la calle y Lola llega sin llaves.",
  "Chema echa leche en el chocolate de Charo.",
  "¿Quién quiere queso? Quique quiere queso, pero solo un poquito.",
  "El tren trae trigo y un tractor trabaja detrás del tren.",
  "Poco a poco se va lejos.",
  "Juan y Julia juegan juntos al ajedrez los jueves.",
  "El niño sueña que una araña pequeña sube a la montaña.",
  "No dejes para mañana lo que puedas hacer hoy.",
  "Otorrinolaringólogo",
  "Esternocleidomastoideo",
  "Electroencefalografista",
  "Aprendo español más rápido si hablo un poco cada día.",
  "Si Sara sala la salsa, ¿quién sala la sopa?",
  "Blanca habla con Pablo y Pablo habla con Blanca.",
  "El burro de Ramiro corre rápido por el barro del barrio.",
  "Carla cuenta cuentos cortos, y cada cuento que cuenta Carla me encanta.",
  "Gregorio grita gracias al grupo y el grupo grita gracias a Gregorio.",
  "¿Dónde duerme don David? Don David duerme donde Diana dejó la manta.",
  "La zapatería de Zoe está en la plaza, y la cafetería de César, al lado del cine.",
  "Felipe fríe filetes y Fátima friega la freidora.",
  "Mi mamá me mima mucho, y yo mimo mucho a mi mamá.",
  "Las nubes negras no dejan ver la nieve nueva.",
  "Beatriz viaja en barco a Valencia y vuelve en autobús a Bilbao.",
  "Clara aclara la ropa clara y Pilar pliega la ropa planchada.",
  "El otorrinolaringólogo y el electroencefalografista hablan del esternocleidomastoideo.",
];
