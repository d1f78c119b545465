import { A1 } from "../lessons/course";
import {
  choice,
  exceptFor,
  exerciseBuilder,
  matching,
  namingLanguage,
  supportToSpanish,
  translated,
  rowsOf,
} from "../lessons/exercises";
import type { Unit } from "../lessons/unit";

const vocab = [
  { es: "leer", ar: "القراءة", fr: "lire", en: "to read" },
  { es: "cocinar", ar: "الطبخ", fr: "cuisiner", en: "to cook" },
  { es: "nadar", ar: "السباحة", fr: "nager", en: "to swim" },
  { es: "pasear", ar: "التنزه", fr: "se promener", en: "to go for a walk" },
  { es: "escuchar música", ar: "الاستماع إلى الموسيقى", fr: "écouter de la musique", en: "to listen to music" },
  { es: "el desayuno", ar: "الفطور", fr: "le petit-déjeuner", en: "breakfast" },
  { es: "la comida", ar: "الغداء، الطعام", fr: "le déjeuner, la nourriture", en: "lunch, food" },
  { es: "la cena", ar: "العشاء", fr: "le dîner", en: "dinner" },
  { es: "el pan", ar: "الخبز", fr: "le pain", en: "bread" },
  { es: "el arroz", ar: "الأرز", fr: "le riz", en: "rice" },
];

const elena = { es: "Elena", ar: "إيلينا", fr: "Elena", en: "Elena" };
const omar = { es: "Omar", ar: "عمر", fr: "Omar", en: "Omar" };

/** A grammar example stands between a mark and, at times, a note. */
const withoutMarks = (es: string) => es.replace(/^\S+ /, "").replace(/ \([^)]*\)$/, "");

export const unidad4: Unit = {
  course: A1,
  number: 4,
  title: {
    es: "Lección 4: Tiempo Libre y Comidas",
    ar: "الدرس 4: وقت الفراغ والوجبات",
    fr: "Leçon 4 : Temps libre et repas",
    en: "Lesson 4: Free time and meals",
  },
  subtitle: {
    es: "Aprende a hablar sobre tus pasatiempos y comidas favoritas",
    ar: "تعلم التحدث عن هواياتك وأطعمتك المفضلة",
    fr: "Apprenez à parler de vos loisirs et de vos plats préférés",
    en: "Learn to talk about your hobbies and favourite foods",
  },
  headings: {
    phrases: {
      es: "Frases Útiles sobre Tiempo Libre y Comidas",
      ar: "عبارات مفيدة حول وقت الفراغ والطعام",
      fr: "Phrases utiles sur le temps libre et la nourriture",
      en: "Useful phrases about free time and food",
    },
  },

  phrases: [
    {
      es: "¿Qué haces en tu tiempo libre?",
      ar: "ماذا تفعل في وقت فراغك؟",
      fr: "Que fais-tu pendant ton temps libre ?",
      en: "What do you do in your free time?",
    },
    { es: "Me gusta...", ar: "أحب...", fr: "J’aime...", en: "I like..." },
    { es: "No me gusta...", ar: "لا أحب...", fr: "Je n’aime pas...", en: "I don’t like..." },
    { es: "¿Te gusta...?", ar: "هل تحب...؟", fr: "Aimes-tu... ?", en: "Do you like...?" },
    {
      es: "Juego al fútbol los sábados.",
      ar: "ألعب كرة القدم أيام السبت.",
      fr: "Je joue au football le samedi.",
      en: "I play football on Saturdays.",
    },
    {
      es: "Escucho música en casa.",
      ar: "أستمع إلى الموسيقى في البيت.",
      fr: "J’écoute de la musique à la maison.",
      en: "I listen to music at home.",
    },
    {
      es: "¿Cuál es tu comida favorita?",
      ar: "ما طعامك المفضل؟",
      fr: "Quel est ton plat préféré ?",
      en: "What’s your favourite food?",
    },
    {
      es: "Mi comida favorita es...",
      ar: "طعامي المفضل هو...",
      fr: "Mon plat préféré est...",
      en: "My favourite food is...",
    },
    {
      es: "Como fruta todos los días.",
      ar: "آكل الفاكهة كل يوم.",
      fr: "Je mange des fruits tous les jours.",
      en: "I eat fruit every day.",
    },
    {
      es: "Ceno a las nueve.",
      ar: "أتعشى الساعة التاسعة.",
      fr: "Je dîne à neuf heures.",
      en: "I have dinner at nine.",
    },
  ],

  vocab,

  dialogs: [
    [
      {
        person: elena,
        es: "Omar, ¿qué haces en tu tiempo libre?",
        ar: "يا عمر، ماذا تفعل في وقت فراغك؟",
        fr: "Omar, que fais-tu pendant ton temps libre ?",
        en: "Omar, what do you do in your free time?",
      },
      {
        person: omar,
        es: "Me gusta leer y pasear. ¿Y a ti?",
        ar: "أحب القراءة والتنزه. وأنتِ؟",
        fr: "J’aime lire et me promener. Et toi ?",
        en: "I like reading and going for walks. And you?",
      },
      {
        person: elena,
        es: "Me gusta cocinar. ¿Cuál es tu comida favorita?",
        ar: "أحب الطبخ. ما طعامك المفضل؟",
        fr: "J’aime cuisiner. Quel est ton plat préféré ?",
        en: "I like cooking. What’s your favourite food?",
      },
      {
        person: omar,
        es: "Mi comida favorita es el cuscús. ¿Te gusta?",
        ar: "طعامي المفضل هو الكسكس. هل تحبينه؟",
        fr: "Mon plat préféré est le couscous. Tu aimes ça ?",
        en: "My favourite food is couscous. Do you like it?",
      },
      {
        person: elena,
        es: "Sí, me gusta mucho.",
        ar: "نعم، أحبه كثيرًا.",
        fr: "Oui, j’aime beaucoup ça.",
        en: "Yes, I like it a lot.",
      },
      {
        person: omar,
        es: "¡Qué bien! El sábado cocinamos juntos.",
        ar: "رائع! سنطبخ معًا يوم السبت.",
        fr: "Super ! Samedi, nous cuisinons ensemble.",
        en: "Great! On Saturday we’ll cook together.",
      },
    ],
  ],

  grammar: [
    {
      title: {
        es: "1. Expresar gustos",
        ar: "1. التعبير عما نحب",
        fr: "1. Exprimer ses goûts",
        en: "1. Saying what you like",
      },
      examples: [
        { es: "✅ Me gusta el té.", ar: "أحب الشاي.", fr: "J’aime le thé.", en: "I like tea." },
        {
          es: "❌ No me gusta el café. (frase negativa)",
          ar: "لا أحب القهوة. (جملة منفية)",
          fr: "Je n’aime pas le café. (phrase négative)",
          en: "I don’t like coffee. (negative sentence)",
        },
      ],
    },
    {
      title: {
        es: "2. El plural con «gustan»",
        ar: "2. الجمع مع «gustan»",
        fr: "2. Le pluriel avec « gustan »",
        en: "2. The plural with “gustan”",
      },
      examples: [
        { es: "✅ Me gustan las manzanas.", ar: "أحب التفاح.", fr: "J’aime les pommes.", en: "I like apples." },
        {
          es: "❌ No me gustan los tomates. (frase negativa)",
          ar: "لا أحب الطماطم. (جملة منفية)",
          fr: "Je n’aime pas les tomates. (phrase négative)",
          en: "I don’t like tomatoes. (negative sentence)",
        },
      ],
    },
    {
      title: {
        es: "3. Artículos definidos: el, la, los, las",
        ar: "3. أداة التعريف: el، la، los، las",
        fr: "3. Articles définis : el, la, los, las",
        en: "3. Definite articles: el, la, los, las",
      },
      examples: [
        {
          es: "🔵 El pan está en la mesa. (masculino singular)",
          ar: "الخبز على الطاولة. (مذكر مفرد)",
          fr: "Le pain est sur la table. (masculin singulier)",
          en: "The bread is on the table. (masculine singular)",
        },
        {
          es: "🔴 La leche está en la nevera. (femenino singular)",
          ar: "الحليب في الثلاجة. (مؤنث مفرد بالإسبانية)",
          fr: "Le lait est dans le réfrigérateur. (féminin singulier en espagnol)",
          en: "The milk is in the fridge. (feminine singular)",
        },
        {
          es: "🔵 Los tomates están en la cocina. (masculino plural)",
          ar: "الطماطم في المطبخ. (مذكر جمع بالإسبانية)",
          fr: "Les tomates sont dans la cuisine. (masculin pluriel en espagnol)",
          en: "The tomatoes are in the kitchen. (masculine plural)",
        },
        {
          es: "🔴 Las naranjas están en la mesa. (femenino plural)",
          ar: "البرتقال على الطاولة. (مؤنث جمع بالإسبانية)",
          fr: "Les oranges sont sur la table. (féminin pluriel)",
          en: "The oranges are on the table. (feminine plural)",
        },
      ],
    },
    {
      title: {
        es: "4. Artículos indefinidos: un, una",
        ar: "4. أداة التنكير: un، una",
        fr: "4. Articles indéfinis : un, una",
        en: "4. Indefinite articles: un, una",
      },
      examples: [
        {
          es: "🔵 Compro un zumo. (masculino singular)",
          ar: "أشتري عصيرًا. (مذكر مفرد)",
          fr: "J’achète un jus. (masculin singulier)",
          en: "I’m buying a juice. (masculine singular)",
        },
        {
          es: "🔴 Compro una naranja. (femenino singular)",
          ar: "أشتري برتقالة. (مؤنث مفرد)",
          fr: "J’achète une orange. (féminin singulier)",
          en: "I’m buying an orange. (feminine singular)",
        },
      ],
    },
    {
      title: {
        es: "5. «Gusta» o «gustan»: singular y plural",
        ar: "5. الفرق بين «gusta» و«gustan»: المفرد والجمع",
        fr: "5. « Gusta » ou « gustan » : singulier et pluriel",
        en: "5. “Gusta” or “gustan”: singular and plural",
      },
      examples: [
        {
          es: "✅ Me gusta el libro. (singular)",
          ar: "يعجبني الكتاب. (مفرد)",
          fr: "J’aime le livre. (singulier)",
          en: "I like the book. (singular)",
        },
        {
          es: "✅ Me gustan los libros. (plural)",
          ar: "تعجبني الكتب. (جمع)",
          fr: "J’aime les livres. (pluriel)",
          en: "I like the books. (plural)",
        },
      ],
    },
    {
      title: {
        es: "6. Las comidas con y sin artículo",
        ar: "6. الأطعمة مع أداة التعريف وبدونها",
        fr: "6. Les aliments avec et sans article",
        en: "6. Food with and without an article",
      },
      examples: [
        {
          es: "✅ Ceno arroz con pollo. (qué como en general: sin artículo)",
          ar: "آكل الأرز بالدجاج في العشاء. (ما آكله عمومًا: بدون أداة)",
          fr: "Le soir, je mange du riz au poulet. (ce que je mange en général : sans article en espagnol)",
          en: "I have chicken and rice for dinner. (what I eat in general: no article)",
        },
        {
          es: "✅ El arroz de mi madre está muy rico. (un arroz concreto: con artículo)",
          ar: "أرز أمي لذيذ جدًا. (أرز معيّن: مع الأداة)",
          fr: "Le riz de ma mère est très bon. (un riz précis : avec article)",
          en: "My mother’s rice is delicious. (one particular rice: with an article)",
        },
      ],
    },
    {
      title: {
        es: "7. Las contracciones «al» y «del»",
        ar: "7. الإدغام في «al» و«del»",
        fr: "7. Les contractions « al » et « del »",
        en: "7. The contractions “al” and “del”",
      },
      examples: [
        {
          es: "✅ Voy al mercado. (a + el)",
          ar: "أذهب إلى السوق. (a + el)",
          fr: "Je vais au marché. (a + el)",
          en: "I’m going to the market. (a + el)",
        },
        {
          es: "✅ Vengo del mercado. (de + el)",
          ar: "آتي من السوق. (de + el)",
          fr: "Je viens du marché. (de + el)",
          en: "I’m on my way back from the market. (de + el)",
        },
      ],
    },
    {
      title: {
        es: "8. Las profesiones sin artículo",
        ar: "8. المهن بدون أداة",
        fr: "8. Les professions sans article",
        en: "8. Professions without an article",
      },
      examples: [
        { es: "✅ Soy camarero.", ar: "أنا نادل.", fr: "Je suis serveur.", en: "I’m a waiter." },
        {
          es: "✅ Soy un buen camarero. (con adjetivo)",
          ar: "أنا نادل جيد. (مع صفة)",
          fr: "Je suis un bon serveur. (avec un adjectif)",
          en: "I’m a good waiter. (with an adjective)",
        },
      ],
    },
  ],

  spoken: { phrases: (es) => es.replace("...", ""), grammar: withoutMarks },

  exercises: exerciseBuilder(
    choice({
      question: translated({
        es: "¿Qué haces en tu tiempo libre?",
        ar: "ماذا تفعل في وقت فراغك؟",
        fr: "Que fais-tu pendant ton temps libre ?",
        en: "What do you do in your free time?",
      }),
      options: ["Escucho música y paseo.", "Tengo dos hermanos.", "Vivo en un piso.", "Soy de Marruecos."],
      answer: 0,
      why: {
        es: "Escuchar música y pasear son actividades de tiempo libre.",
        ar: "الاستماع إلى الموسيقى والتنزه من أنشطة وقت الفراغ.",
        fr: "Écouter de la musique et se promener sont des activités de temps libre.",
        en: "Listening to music and going for walks are free-time activities.",
      },
    }),
    choice({
      question: translated({
        es: "¿Cuál es tu comida favorita?",
        ar: "ما طعامك المفضل؟",
        fr: "Quel est ton plat préféré ?",
        en: "What’s your favourite food?",
      }),
      options: ["El arroz con pollo.", "Leer y nadar.", "En la cocina.", "A las nueve."],
      answer: 0,
      why: {
        es: "El arroz con pollo es una comida.",
        ar: "الأرز بالدجاج طعام.",
        fr: "Le riz au poulet est un plat.",
        en: "Chicken and rice is a dish.",
      },
    }),
    matching(
      {
        es: "Relaciona las actividades de tiempo libre",
        fr: "Associe les activités de temps libre",
        en: "Match the free-time activities",
      },
      supportToSpanish(rowsOf(vocab, "leer", "cocinar", "nadar", "pasear", "escuchar música")),
    ),
    matching(
      {
        es: "Relaciona las comidas y los alimentos",
        fr: "Associe les repas et les aliments",
        en: "Match the meals and foods",
      },
      supportToSpanish(rowsOf(vocab, "el desayuno", "la comida", "la cena", "el pan", "el arroz")),
    ),
    choice({
      question: exceptFor(
        "en",
        "How do you say “me gusta” in English?",
        namingLanguage((language) => `¿Cómo se dice «me gusta» en ${language}?`),
      ),
      options: [
        { ar: "أحب", fr: "j’aime", en: "I like" },
        { ar: "لدي", fr: "j’ai", en: "I have" },
        { ar: "أعيش", fr: "j’habite", en: "I live" },
        { ar: "آكل", fr: "je mange", en: "I eat" },
      ],
      answer: 0,
      why: {
        es: "Con «me gusta» dices qué cosas te parecen buenas.",
        ar: "بعبارة «me gusta» تقول ما تحبه.",
        fr: "Avec « me gusta », tu dis ce que tu aimes.",
        en: "With “me gusta” you say what you like.",
      },
    }),
  ),

  guide: {
    welcome: {
      es: "¡Hola! En la Unidad 4 hablamos de tus gustos y de la comida. ¡Ánimo, vas muy bien!",
      ar: "مرحبًا! في الوحدة 4 نتحدث عما تحب وعن الطعام. واصل، أنت تتقدم جيدًا!",
      fr: "Bonjour ! Dans la leçon 4, nous parlons de tes goûts et de la nourriture. Courage, tu avances très bien !",
      en: "Hello! In Lesson 4 we talk about what you like and about food. Keep going, you’re doing very well!",
    },
    dialog: {
      es: "Busca en el diálogo «Me gusta» y «Mi comida favorita es». Después usas estas frases conmigo, en voz alta.",
      ar: "ابحث في الحوار عن «Me gusta» و«Mi comida favorita es». بعد ذلك تستعملهما معي بصوت عالٍ.",
      fr: "Cherche dans le dialogue « Me gusta » et « Mi comida favorita es ». Ensuite, tu les utilises avec moi, à voix haute.",
      en: "Look in the dialogue for “Me gusta” and “Mi comida favorita es”. Then you use them with me, out loud.",
    },
    exercises: {
      es: "Con estos ejercicios practicas las palabras del tiempo libre y de la comida, y «me gusta». Después, háblame de tus gustos.",
      ar: "هذه التمارين للتدرب على كلمات وقت الفراغ والطعام وعبارة «me gusta». بعد ذلك حدّثني عما تحب.",
      fr: "Ces exercices portent sur les mots du temps libre et de la nourriture, et sur « me gusta ». Ensuite, parle-moi de tes goûts.",
      en: "With these exercises you practise the words for free time and food, and “me gusta”. Afterwards, tell me what you like.",
    },
  },

  practice: {
    title: "Practicar gustos y comida con el profesor robótico",
    hint: {
      ar: "قل ماذا تحب أن تفعل وأي طعام تفضل.",
      fr: "Dis ce que tu aimes faire et quelle nourriture tu préfères.",
      en: "Say what you like to do and which food you prefer.",
    },
  },
};
