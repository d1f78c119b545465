import { A1 } from "../lessons/course";
import {
  choice,
  exceptFor,
  exerciseBuilder,
  matching,
  spanishFirstInArabic,
  translated,
  rowsOf,
} from "../lessons/exercises";
import { before, type Unit } from "../lessons/unit";

const vocab = [
  { es: "contento, contenta", ar: "سعيد، سعيدة", fr: "content, contente", en: "happy" },
  { es: "triste", ar: "حزين، حزينة", fr: "triste", en: "sad" },
  { es: "cansado, cansada", ar: "متعب، متعبة", fr: "fatigué, fatiguée", en: "tired" },
  { es: "enfadado, enfadada", ar: "غاضب، غاضبة", fr: "en colère", en: "angry" },
  { es: "nervioso, nerviosa", ar: "متوتر، متوترة", fr: "nerveux, nerveuse", en: "nervous" },
  { es: "la cabeza", ar: "الرأس", fr: "la tête", en: "head" },
  { es: "la garganta", ar: "الحلق", fr: "la gorge", en: "throat" },
  { es: "la espalda", ar: "الظهر", fr: "le dos", en: "back" },
  { es: "el estómago", ar: "المعدة", fr: "l’estomac", en: "stomach" },
  { es: "el pie", ar: "القدم", fr: "le pied", en: "foot" },
  { es: "la fiebre", ar: "الحمى", fr: "la fièvre", en: "fever" },
  { es: "la medicina", ar: "الدواء", fr: "le médicament", en: "medicine" },
];

const carmen = { es: "Carmen", ar: "كارمن", fr: "Carmen", en: "Carmen" };
const samir = { es: "Samir", ar: "سمير", fr: "Samir", en: "Samir" };

const headache = {
  es: "Samir dice: «Me duele la cabeza». ¿Qué le pasa?",
  ar: "يقول سمير: «يؤلمني رأسي». ما به؟",
  fr: "Samir dit : « J’ai mal à la tête ». Qu’est-ce qu’il a ?",
  en: "Samir says that his head hurts. What’s wrong with him?",
};

export const unidad6: Unit = {
  course: A1,
  number: 6,
  title: {
    es: "Lección 6: Emociones y Salud",
    ar: "الدرس 6: المشاعر والصحة",
    fr: "Leçon 6 : Émotions et santé",
    en: "Lesson 6: Emotions and health",
  },
  subtitle: {
    es: "Aprende a expresar emociones y hablar sobre tu salud",
    ar: "تعلم التعبير عن المشاعر والتحدث عن صحتك",
    fr: "Apprenez à exprimer vos émotions et parler de votre santé",
    en: "Learn to express emotions and talk about your health",
  },
  headings: {
    phrases: {
      es: "Frases Útiles sobre Emociones y Salud",
      ar: "عبارات مفيدة حول المشاعر والصحة",
      fr: "Phrases utiles sur les émotions et la santé",
      en: "Useful phrases about emotions and health",
    },
  },

  phrases: [
    { es: "¿Cómo te sientes?", ar: "كيف تشعر؟", fr: "Comment te sens-tu ?", en: "How do you feel?" },
    { es: "Me siento bien.", ar: "أشعر أنني بخير.", fr: "Je me sens bien.", en: "I feel well." },
    { es: "Me siento mal.", ar: "أشعر أنني لست بخير.", fr: "Je me sens mal.", en: "I feel unwell." },
    { es: "Hoy estoy triste.", ar: "أشعر بالحزن اليوم.", fr: "Aujourd’hui, je suis triste.", en: "I’m sad today." },
    { es: "¿Qué te duele?", ar: "ماذا يؤلمك؟", fr: "Où as-tu mal ?", en: "What hurts?" },
    { es: "Me duele la cabeza.", ar: "يؤلمني رأسي.", fr: "J’ai mal à la tête.", en: "My head hurts." },
    { es: "Me duelen los pies.", ar: "تؤلمني قدماي.", fr: "J’ai mal aux pieds.", en: "My feet hurt." },
    { es: "Tengo fiebre.", ar: "عندي حمى.", fr: "J’ai de la fièvre.", en: "I have a fever." },
    {
      es: "Necesito una cita con el médico.",
      ar: "أحتاج إلى موعد مع الطبيب.",
      fr: "J’ai besoin d’un rendez-vous avec le médecin.",
      en: "I need an appointment with the doctor.",
    },
    // 112 answers every emergency in Spain: Real Decreto 903/1997, BOE-A-1997-14058.
    {
      es: "Es una emergencia. Llama al 112.",
      ar: "هذه حالة طارئة. اتصل بالرقم 112.",
      fr: "C’est une urgence. Appelle le 112.",
      en: "It’s an emergency. Call 112.",
    },
  ],

  vocab,

  dialogs: [
    [
      {
        person: carmen,
        es: "Hola, Samir. ¿Cómo te sientes hoy?",
        ar: "مرحبًا يا سمير. كيف تشعر اليوم؟",
        fr: "Salut, Samir. Comment te sens-tu aujourd’hui ?",
        en: "Hello, Samir. How do you feel today?",
      },
      {
        person: samir,
        es: "Me siento mal. Estoy muy cansado.",
        ar: "أشعر أنني لست بخير. أنا متعب جدًا.",
        fr: "Je me sens mal. Je suis très fatigué.",
        en: "I feel unwell. I’m very tired.",
      },
      { person: carmen, es: "¿Qué te duele?", ar: "ماذا يؤلمك؟", fr: "Où as-tu mal ?", en: "What hurts?" },
      {
        person: samir,
        es: "Me duele la cabeza y tengo fiebre.",
        ar: "يؤلمني رأسي وعندي حمى.",
        fr: "J’ai mal à la tête et j’ai de la fièvre.",
        en: "My head hurts and I have a fever.",
      },
      {
        person: carmen,
        es: "¿Vamos al centro de salud?",
        ar: "هل نذهب إلى المركز الصحي؟",
        fr: "On va au centre de santé ?",
        en: "Shall we go to the health centre?",
      },
      {
        person: samir,
        es: "Sí, por favor. Necesito una medicina.",
        ar: "نعم، من فضلك. أحتاج إلى دواء.",
        fr: "Oui, s’il te plaît. J’ai besoin d’un médicament.",
        en: "Yes, please. I need some medicine.",
      },
    ],
  ],

  grammar: [
    {
      title: {
        es: "1. Expresar emociones",
        ar: "1. التعبير عن المشاعر",
        fr: "1. Exprimer ses émotions",
        en: "1. Expressing emotions",
      },
      examples: [
        {
          es: "Estoy + emoción",
          audio: "Estoy triste.",
          ar: "أنا + الشعور",
          fr: "Je suis + émotion",
          en: "I’m + emotion",
        },
        {
          es: "Me siento bien / Me siento mal",
          audio: "Me siento bien.",
          ar: "أشعر أنني بخير / أشعر أنني لست بخير",
          fr: "Je me sens bien / Je me sens mal",
          en: "I feel well / I feel unwell",
        },
      ],
    },
    {
      title: {
        es: "2. Expresar dolor",
        ar: "2. التعبير عن الألم",
        fr: "2. Dire où on a mal",
        en: "2. Saying what hurts",
      },
      examples: [
        {
          es: "Me duele + una parte del cuerpo",
          audio: "Me duele la cabeza.",
          ar: "يؤلمني + جزء واحد من الجسم",
          fr: "J’ai mal à + une partie du corps",
          en: "One part of the body + hurts",
        },
        {
          es: "Me duelen + varias partes del cuerpo",
          audio: "Me duelen los pies.",
          ar: "تؤلمني + عدة أجزاء من الجسم",
          fr: "J’ai mal aux + plusieurs parties du corps",
          en: "Several parts of the body + hurt",
        },
      ],
    },
    {
      title: {
        es: "3. Hablar de la salud",
        ar: "3. التحدث عن الصحة",
        fr: "3. Parler de la santé",
        en: "3. Talking about health",
      },
      examples: [
        {
          es: "Tengo fiebre / Tengo tos",
          audio: "Tengo fiebre.",
          ar: "عندي حمى / عندي سعال",
          fr: "J’ai de la fièvre / Je tousse",
          en: "I have a fever / I have a cough",
        },
        {
          es: "Necesito una medicina / Necesito ayuda",
          audio: "Necesito una medicina.",
          ar: "أحتاج إلى دواء / أحتاج إلى مساعدة",
          fr: "J’ai besoin d’un médicament / J’ai besoin d’aide",
          en: "I need some medicine / I need help",
        },
      ],
    },
  ],

  written: [
    {
      es: "Estoy enfermo. / Estoy enferma.",
      ar: "أنا مريض. / أنا مريضة.",
      fr: "Je suis malade. (homme / femme)",
      en: "I’m ill. (man / woman)",
    },
    {
      es: "Me duele la boca. / Me duelen los ojos.",
      ar: "يؤلمني فمي. / تؤلمني عيناي.",
      fr: "J’ai mal à la bouche. / J’ai mal aux yeux.",
      en: "My mouth hurts. / My eyes hurt.",
    },
    {
      es: "Tengo fiebre y hoy no voy a clase. / Tengo fiebre y hoy no voy al trabajo.",
      ar: "عندي حمى ولن أذهب اليوم إلى الدرس. / عندي حمى ولن أذهب اليوم إلى العمل.",
      fr: "J’ai de la fièvre et je ne vais pas en cours aujourd’hui. / J’ai de la fièvre et je ne vais pas au travail aujourd’hui.",
      en: "I have a fever and I’m not going to class today. / I have a fever and I’m not going to work today.",
    },
  ],

  spoken: { written: before(" / ") },

  exercises: exerciseBuilder(
    choice({
      question: translated({
        es: "¿Cómo te sientes?",
        ar: "كيف تشعر؟",
        fr: "Comment te sens-tu ?",
        en: "How do you feel?",
      }),
      options: ["Estoy muy cansado.", "Me llamo Samir.", "Soy de Marruecos.", "Estoy en casa."],
      answer: 0,
      why: {
        es: "«Cansado» dice cómo te sientes.",
        ar: "كلمة «cansado» (متعب) تقول كيف تشعر.",
        fr: "« Cansado » (fatigué) dit comment tu te sens.",
        en: "“Cansado” (tired) says how you feel.",
      },
    }),
    choice({
      question: translated({ es: "¿Qué te duele?", ar: "ماذا يؤلمك؟", fr: "Où as-tu mal ?", en: "What hurts?" }),
      options: ["La espalda.", "La farmacia.", "El médico.", "La medicina."],
      answer: 0,
      why: {
        es: "La espalda es una parte del cuerpo.",
        ar: "الظهر جزء من الجسم.",
        fr: "Le dos est une partie du corps.",
        en: "The back is a part of the body.",
      },
    }),
    matching(
      { es: "Relaciona las emociones", fr: "Associe les émotions", en: "Match the emotions" },
      spanishFirstInArabic(
        rowsOf(vocab, "contento, contenta", "triste", "cansado, cansada", "enfadado, enfadada", "nervioso, nerviosa"),
      ),
    ),
    matching(
      { es: "Relaciona las partes del cuerpo", fr: "Associe les parties du corps", en: "Match the parts of the body" },
      spanishFirstInArabic(rowsOf(vocab, "la cabeza", "la garganta", "la espalda", "el estómago", "el pie")),
    ),
    choice({
      question: exceptFor("en", `${headache.en} (${headache.es})`, translated(headache)),
      options: ["No se siente bien.", "Está contento.", "Tiene hambre.", "Es alto."],
      answer: 0,
      why: {
        es: "Cuando te duele la cabeza, no te sientes bien.",
        ar: "عندما يؤلمك رأسك لا تشعر أنك بخير.",
        fr: "Quand on a mal à la tête, on ne se sent pas bien.",
        en: "When your head hurts, you don’t feel well.",
      },
    }),
  ),

  guide: {
    welcome: {
      es: "¡Hola! En la Unidad 6 aprendes a hablar de tus emociones y de tu salud. Vamos paso a paso.",
      ar: "مرحبًا! في الوحدة 6 تتعلم التحدث عن مشاعرك وصحتك. سنتقدم خطوة بخطوة.",
      fr: "Bonjour ! Dans la leçon 6, tu apprends à parler de tes émotions et de ta santé. Avançons pas à pas.",
      en: "Hello! In Lesson 6 you learn to talk about your feelings and your health. Let’s go step by step.",
    },
    dialog: {
      es: "Mira cómo Samir dice «Me siento mal» y «Me duele la cabeza». Después practicas lo mismo conmigo, en voz alta, con el micrófono.",
      ar: "لاحظ كيف يقول سمير «Me siento mal» و«Me duele la cabeza». بعد ذلك تتدرب معي على الشيء نفسه بصوت عالٍ بالميكروفون.",
      fr: "Regarde comment Samir dit « Me siento mal » et « Me duele la cabeza ». Ensuite, tu t’entraînes avec moi, à voix haute, avec le micro.",
      en: "Notice how Samir says “Me siento mal” and “Me duele la cabeza”. Then you practise the same with me, out loud, with the microphone.",
    },
    exercises: {
      es: "Ahora practica las palabras de las emociones y del cuerpo. Después, dime cómo te sientes.",
      ar: "تدرّب الآن على كلمات المشاعر والجسم. بعد ذلك قل لي كيف تشعر.",
      fr: "Révise maintenant les mots des émotions et du corps. Ensuite, dis-moi comment tu te sens.",
      en: "Now practise the words for feelings and for the body. Then tell me how you feel.",
    },
  },

  practice: {
    title: "Practicar salud y emociones con el profesor robótico",
    hint: {
      ar: "قل كيف تشعر وماذا يؤلمك.",
      fr: "Dis comment tu te sens et ce qui te fait mal.",
      en: "Say how you feel and what hurts.",
    },
  },
};
