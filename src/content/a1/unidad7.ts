import { A1 } from "../lessons/course";
import {
  choice,
  exceptFor,
  exerciseBuilder,
  matching,
  namingLanguage,
  spanishFirstInArabic,
  translated,
  translationsOf,
  rowsOf,
} from "../lessons/exercises";
import { before, type Unit } from "../lessons/unit";

const phrases = [
  {
    es: "¿Qué tiempo hace hoy?",
    ar: "كيف الطقس اليوم؟",
    fr: "Quel temps fait-il aujourd’hui ?",
    en: "What’s the weather like today?",
  },
  { es: "Hace sol.", ar: "الجو مشمس.", fr: "Il y a du soleil.", en: "It’s sunny." },
  { es: "Hace calor.", ar: "الجو حار.", fr: "Il fait chaud.", en: "It’s hot." },
  { es: "Hace frío.", ar: "الجو بارد.", fr: "Il fait froid.", en: "It’s cold." },
  { es: "Hace viento.", ar: "الرياح تهب.", fr: "Il y a du vent.", en: "It’s windy." },
  { es: "Está nublado.", ar: "الجو غائم.", fr: "Le ciel est nuageux.", en: "It’s cloudy." },
  { es: "Llueve.", ar: "المطر يتساقط.", fr: "Il pleut.", en: "It’s raining." },
  { es: "Nieva.", ar: "الثلج يتساقط.", fr: "Il neige.", en: "It’s snowing." },
  {
    es: "Mi estación favorita es la primavera.",
    ar: "فصلي المفضل هو الربيع.",
    fr: "Ma saison préférée est le printemps.",
    en: "My favourite season is spring.",
  },
  {
    es: "Mañana va a llover.",
    ar: "غدًا سيتساقط المطر.",
    fr: "Demain, il va pleuvoir.",
    en: "Tomorrow it’s going to rain.",
  },
];

const vocab = [
  { es: "el tiempo", ar: "الطقس", fr: "le temps", en: "weather" },
  { es: "la primavera", ar: "الربيع", fr: "le printemps", en: "spring" },
  { es: "el verano", ar: "الصيف", fr: "l’été", en: "summer" },
  { es: "el otoño", ar: "الخريف", fr: "l’automne", en: "autumn" },
  { es: "el invierno", ar: "الشتاء", fr: "l’hiver", en: "winter" },
  { es: "el sol", ar: "الشمس", fr: "le soleil", en: "sun" },
  { es: "la lluvia", ar: "المطر", fr: "la pluie", en: "rain" },
  { es: "la nieve", ar: "الثلج", fr: "la neige", en: "snow" },
  { es: "el viento", ar: "الرياح", fr: "le vent", en: "wind" },
  { es: "el calor", ar: "الحر", fr: "la chaleur", en: "heat" },
  { es: "el frío", ar: "البرد", fr: "le froid", en: "cold" },
  { es: "el paraguas", ar: "المظلة", fr: "le parapluie", en: "umbrella" },
];

const marta = { es: "Marta", ar: "مارتا", fr: "Marta", en: "Marta" };
const amina = { es: "Amina", ar: "أمينة", fr: "Amina", en: "Amina" };

export const unidad7: Unit = {
  course: A1,
  number: 7,
  title: {
    es: "Lección 7: El Clima y las Estaciones",
    ar: "الدرس 7: الطقس والفصول",
    fr: "Leçon 7 : Le climat et les saisons",
    en: "Lesson 7: Weather and seasons",
  },
  subtitle: {
    es: "Aprende a hablar sobre el clima y las estaciones del año",
    ar: "تعلم التحدث عن الطقس وفصول السنة",
    fr: "Apprenez à parler du temps et des saisons",
    en: "Learn to talk about the weather and seasons",
  },
  headings: {
    phrases: {
      es: "Frases Útiles sobre el Clima y las Estaciones",
      ar: "عبارات مفيدة حول الطقس والفصول",
      fr: "Phrases utiles sur le temps et les saisons",
      en: "Useful phrases about weather and seasons",
    },
  },

  phrases,
  vocab,

  dialogs: [
    [
      {
        person: marta,
        es: "Hola, Amina. ¿Qué tiempo hace hoy?",
        ar: "مرحبًا يا أمينة. كيف الطقس اليوم؟",
        fr: "Salut, Amina. Quel temps fait-il aujourd’hui ?",
        en: "Hello, Amina. What’s the weather like today?",
      },
      {
        person: amina,
        es: "Hace frío y llueve.",
        ar: "الجو بارد والمطر يتساقط.",
        fr: "Il fait froid et il pleut.",
        en: "It’s cold and it’s raining.",
      },
      { person: marta, es: "¿Y mañana?", ar: "وغدًا؟", fr: "Et demain ?", en: "And tomorrow?" },
      {
        person: amina,
        es: "Mañana va a hacer sol.",
        ar: "غدًا سيكون الجو مشمسًا.",
        fr: "Demain, il va y avoir du soleil.",
        en: "Tomorrow it’s going to be sunny.",
      },
      {
        person: marta,
        es: "¡Qué bien! ¿Cuál es tu estación favorita?",
        ar: "رائع! ما فصلكِ المفضل؟",
        fr: "Super ! Quelle est ta saison préférée ?",
        en: "Great! What’s your favourite season?",
      },
      {
        person: amina,
        es: "Mi estación favorita es el verano. ¡Me gusta el calor!",
        ar: "فصلي المفضل هو الصيف. أحب الحر!",
        fr: "Ma saison préférée est l’été. J’aime la chaleur !",
        en: "My favourite season is summer. I like the heat!",
      },
    ],
  ],

  grammar: [
    {
      title: {
        es: "1. Describir el tiempo",
        ar: "1. وصف الطقس",
        fr: "1. Décrire le temps",
        en: "1. Describing the weather",
      },
      examples: [
        {
          es: "Hace sol / Hace frío",
          audio: "Hace sol.",
          ar: "الجو مشمس / الجو بارد",
          fr: "Il y a du soleil / Il fait froid",
          en: "It’s sunny / It’s cold",
        },
        {
          es: "Llueve / Nieva",
          audio: "Llueve.",
          ar: "المطر يتساقط / الثلج يتساقط",
          fr: "Il pleut / Il neige",
          en: "It’s raining / It’s snowing",
        },
      ],
    },
    {
      title: {
        es: "2. Hablar de las estaciones",
        ar: "2. التحدث عن الفصول",
        fr: "2. Parler des saisons",
        en: "2. Talking about the seasons",
      },
      examples: [
        {
          es: "En verano hace calor / En invierno hace frío",
          audio: "En verano hace calor.",
          ar: "في الصيف الجو حار / في الشتاء الجو بارد",
          fr: "En été, il fait chaud / En hiver, il fait froid",
          en: "In summer it’s hot / In winter it’s cold",
        },
        {
          es: "Mi estación favorita es + estación",
          audio: "Mi estación favorita es el verano.",
          ar: "فصلي المفضل هو + الفصل",
          fr: "Ma saison préférée est + saison",
          en: "My favourite season is + season",
        },
      ],
    },
    {
      title: {
        es: "3. Hablar del futuro con «ir a»",
        ar: "3. التحدث عن المستقبل باستعمال «ir a»",
        fr: "3. Parler du futur avec « ir a »",
        en: "3. Talking about the future with “ir a”",
      },
      examples: [
        {
          es: "Voy a + infinitivo",
          audio: "Voy a comprar un paraguas.",
          ar: "سوف + فعل مضارع (أنا)",
          fr: "Je vais + infinitif",
          en: "I’m going to + verb",
        },
        {
          es: "Mañana va a + infinitivo",
          audio: "Mañana va a llover.",
          ar: "غدًا سوف + فعل مضارع",
          fr: "Demain, il va + infinitif",
          en: "Tomorrow it’s going to + verb",
        },
      ],
    },
  ],

  written: [
    {
      es: "En junio hace sol. / En diciembre llueve.",
      ar: "في يونيو الجو مشمس. / في ديسمبر يتساقط المطر.",
      fr: "En juin, il y a du soleil. / En décembre, il pleut.",
      en: "In June it’s sunny. / In December it rains.",
    },
    {
      es: "En otoño hace viento. / En invierno nieva.",
      ar: "في الخريف تهب الرياح. / في الشتاء يتساقط الثلج.",
      fr: "En automne, il y a du vent. / En hiver, il neige.",
      en: "In autumn it’s windy. / In winter it snows.",
    },
    {
      es: "Pasado mañana voy a ir a la playa. / Mañana voy a estar en casa.",
      ar: "بعد غد سأذهب إلى الشاطئ. / غدًا سأكون في البيت.",
      fr: "Après-demain, je vais aller à la plage. / Demain, je vais rester à la maison.",
      en: "The day after tomorrow I’m going to go to the beach. / Tomorrow I’m going to be at home.",
    },
  ],

  spoken: { written: before(" / ") },

  exercises: exerciseBuilder(
    choice({
      question: exceptFor(
        "en",
        "What does “tiempo” mean in “¿Qué tiempo hace hoy?”",
        namingLanguage((language) => `En «¿Qué tiempo hace hoy?», ¿cómo se dice «tiempo» en ${language}?`),
      ),
      options: translationsOf(vocab, "el tiempo", "el sol", "la lluvia", "el calor"),
      answer: 0,
      why: {
        es: "Con «Qué tiempo hace» preguntas por el sol, la lluvia, el frío o el calor.",
        ar: "بعبارة «Qué tiempo hace» تسأل عن الشمس أو المطر أو البرد أو الحر.",
        fr: "Avec « Qué tiempo hace », tu demandes s’il y a du soleil ou de la pluie, s’il fait froid ou chaud.",
        en: "With “Qué tiempo hace” you ask about sun, rain, cold or heat.",
      },
    }),
    choice({
      question: translated({
        es: "¿Qué estación viene después del verano?",
        ar: "أي فصل يأتي بعد الصيف؟",
        fr: "Quelle saison vient après l’été ?",
        en: "Which season comes after summer?",
      }),
      options: ["la primavera", "el invierno", "el otoño", "el verano"],
      answer: 2,
      why: {
        es: "El orden es: primavera, verano, otoño, invierno.",
        ar: "الترتيب هو: الربيع، الصيف، الخريف، الشتاء.",
        fr: "L’ordre est : printemps, été, automne, hiver.",
        en: "The order is: spring, summer, autumn, winter.",
      },
    }),
    matching(
      {
        es: "Relaciona las estaciones del año",
        fr: "Associe les saisons de l’année",
        en: "Match the seasons of the year",
      },
      spanishFirstInArabic(rowsOf(vocab, "la primavera", "el verano", "el otoño", "el invierno")),
    ),
    matching(
      {
        es: "Relaciona las frases sobre el tiempo",
        fr: "Associe les phrases sur le temps",
        en: "Match the sentences about the weather",
      },
      spanishFirstInArabic(rowsOf(phrases, "Hace sol.", "Hace frío.", "Llueve.", "Nieva.")),
    ),
    choice({
      question: translated({
        es: "Ves la lluvia por la ventana. ¿Qué tiempo hace?",
        ar: "ترى المطر من النافذة. كيف الطقس؟",
        fr: "Tu vois la pluie par la fenêtre. Quel temps fait-il ?",
        en: "You see the rain through the window. What’s the weather like?",
      }),
      options: ["Nieva.", "Hace sol.", "Llueve.", "Hace calor."],
      answer: 2,
      why: {
        es: "Cuando hay lluvia, decimos «Llueve».",
        ar: "عندما يكون هناك مطر نقول «Llueve».",
        fr: "Quand il y a de la pluie, on dit « Llueve ».",
        en: "When there is rain, we say “Llueve”.",
      },
    }),
    choice({
      question: translated({
        es: "¿En qué estación hace más calor en España?",
        ar: "في أي فصل يكون الجو أكثر حرارة في إسبانيا؟",
        fr: "En quelle saison fait-il le plus chaud en Espagne ?",
        en: "In which season is it hottest in Spain?",
      }),
      options: ["en invierno", "en verano", "en otoño", "en primavera"],
      answer: 1,
      why: {
        es: "En verano hace mucho calor; en invierno hace frío.",
        ar: "في الصيف الجو حار جدًا، وفي الشتاء الجو بارد.",
        fr: "En été, il fait très chaud ; en hiver, il fait froid.",
        en: "In summer it’s very hot; in winter it’s cold.",
      },
    }),
  ),

  guide: {
    welcome: {
      es: "¡Hola! En la Unidad 7 aprendes a hablar del tiempo y de las estaciones.",
      ar: "مرحبًا! في الوحدة 7 تتعلم التحدث عن الطقس والفصول.",
      fr: "Bonjour ! Dans la leçon 7, tu apprends à parler du temps et des saisons.",
      en: "Hello! In Lesson 7 you learn to talk about the weather and the seasons.",
    },
    dialog: {
      es: "Mira cómo preguntan con «Qué tiempo hace» y cómo hablan de mañana con «va a». Después practicas lo mismo conmigo, en voz alta.",
      ar: "لاحظ كيف تسألان بعبارة «Qué tiempo hace» وكيف تتحدثان عن الغد بعبارة «va a». بعد ذلك تتدرب معي على الشيء نفسه بصوت عالٍ.",
      fr: "Regarde comment on demande avec « Qué tiempo hace » et comment on parle de demain avec « va a ». Ensuite, tu t’entraînes avec moi, à voix haute.",
      en: "Notice how they ask with “Qué tiempo hace” and how they talk about tomorrow with “va a”. Then you practise the same with me, out loud.",
    },
    exercises: {
      es: "Ahora practica las palabras de las estaciones y las frases sobre el tiempo. Después, dime cuál es tu estación favorita.",
      ar: "تدرّب الآن على كلمات الفصول والعبارات عن الطقس. بعد ذلك قل لي ما فصلك المفضل.",
      fr: "Révise maintenant les mots des saisons et les phrases sur le temps. Ensuite, dis-moi quelle est ta saison préférée.",
      en: "Now practise the words for the seasons and the sentences about the weather. Then tell me your favourite season.",
    },
  },

  practice: {
    title: "Practicar el tiempo con el profesor robótico",
    hint: {
      ar: "تحدّث عن الطقس وفصلك المفضل.",
      fr: "Parle du temps et de ta saison préférée.",
      en: "Talk about the weather and your favourite season.",
    },
  },
};
