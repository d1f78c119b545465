import { A1 } from "../lessons/course";
import { choice, exceptFor, exerciseBuilder, matching, spanishPairs, translated } from "../lessons/exercises";
import { HEADINGS, type Unit } from "../lessons/unit";

const marta = { es: "Marta", ar: "مارتا", fr: "Marta", en: "Marta" };
const youssef = { es: "Youssef", ar: "يوسف", fr: "Youssef", en: "Youssef" };
const fatima = { es: "Fátima", ar: "فاطمة", fr: "Fatima", en: "Fatima" };

export const unidad3: Unit = {
  course: A1,
  number: 3,
  title: { es: "Lección 3: Mi Casa", ar: "الدرس 3: بيتي", fr: "Leçon 3 : Ma maison", en: "Lesson 3: My home" },
  subtitle: {
    es: "Aprende a hablar sobre tu casa en español",
    ar: "تعلم التحدث عن بيتك بالإسبانية",
    fr: "Apprenez à parler de votre maison en espagnol",
    en: "Learn to talk about your home in Spanish",
  },
  headings: {
    phrases: {
      es: "Frases Útiles sobre la Casa",
      ar: "عبارات مفيدة عن البيت",
      fr: "Phrases utiles sur la maison",
      en: "Useful phrases about the home",
    },
    exercises: { ...HEADINGS.exercises, ar: "التمارين" },
  },

  phrases: [
    { es: "Vivo en un piso.", ar: "أعيش في شقة.", fr: "J’habite dans un appartement.", en: "I live in a flat." },
    {
      es: "Mi piso tiene dos dormitorios.",
      ar: "في شقتي غرفتا نوم.",
      fr: "Mon appartement a deux chambres.",
      en: "My flat has two bedrooms.",
    },
    { es: "¿Dónde está el baño?", ar: "أين الحمّام؟", fr: "Où est la salle de bains ?", en: "Where is the bathroom?" },
    {
      es: "El sofá está en el salón.",
      ar: "الأريكة في غرفة الجلوس.",
      fr: "Le canapé est dans le salon.",
      en: "The sofa is in the living room.",
    },
    { es: "La cocina es pequeña.", ar: "المطبخ صغير.", fr: "La cuisine est petite.", en: "The kitchen is small." },
    {
      es: "Duermo en el dormitorio.",
      ar: "أنام في غرفة النوم.",
      fr: "Je dors dans la chambre.",
      en: "I sleep in the bedroom.",
    },
  ],

  vocab: [
    { es: "el piso", ar: "الشقة", fr: "l’appartement", en: "flat" },
    { es: "la cocina", ar: "المطبخ", fr: "la cuisine", en: "kitchen" },
    { es: "el salón", ar: "غرفة الجلوس", fr: "le salon", en: "living room" },
    { es: "el dormitorio", ar: "غرفة النوم", fr: "la chambre", en: "bedroom" },
    { es: "el baño", ar: "الحمّام", fr: "la salle de bains", en: "bathroom" },
    { es: "la ventana", ar: "النافذة", fr: "la fenêtre", en: "window" },
    { es: "la cama", ar: "السرير", fr: "le lit", en: "bed" },
    { es: "la mesa", ar: "الطاولة", fr: "la table", en: "table" },
    { es: "el sofá", ar: "الأريكة", fr: "le canapé", en: "sofa" },
    { es: "el armario", ar: "خزانة الملابس", fr: "l’armoire", en: "wardrobe" },
    { es: "la nevera", ar: "الثلاجة", fr: "le réfrigérateur", en: "fridge" },
    { es: "la ducha", ar: "الدُّش", fr: "la douche", en: "shower" },
  ],

  dialogs: [
    [
      {
        person: marta,
        es: "¿Dónde vives, Youssef?",
        ar: "أين تعيش يا يوسف؟",
        fr: "Où habites-tu, Youssef ?",
        en: "Where do you live, Youssef?",
      },
      {
        person: youssef,
        es: "Vivo en un piso en Valencia.",
        ar: "أعيش في شقة في فالنسيا.",
        fr: "J’habite dans un appartement à Valence.",
        en: "I live in a flat in Valencia.",
      },
      {
        person: marta,
        es: "¿Cómo es tu piso?",
        ar: "كيف هي شقتك؟",
        fr: "Comment est ton appartement ?",
        en: "What’s your flat like?",
      },
      {
        person: youssef,
        es: "Es pequeño, pero muy bonito.",
        ar: "هي صغيرة، لكنها جميلة جدًا.",
        fr: "Il est petit, mais très joli.",
        en: "It’s small, but very nice.",
      },
    ],
    [
      {
        person: marta,
        es: "Tu casa es muy bonita, Fátima.",
        ar: "بيتك جميل جدًا يا فاطمة.",
        fr: "Ta maison est très jolie, Fatima.",
        en: "Your home is very nice, Fatima.",
      },
      {
        person: fatima,
        es: "Gracias. Este es el salón. El sofá está al lado de la ventana.",
        ar: "شكرًا. هذه غرفة الجلوس. الأريكة بجانب النافذة.",
        fr: "Merci. Voici le salon. Le canapé est à côté de la fenêtre.",
        en: "Thank you. This is the living room. The sofa is next to the window.",
      },
      {
        person: marta,
        es: "¿Y dónde está la cocina?",
        ar: "وأين المطبخ؟",
        fr: "Et où est la cuisine ?",
        en: "And where is the kitchen?",
      },
      {
        person: fatima,
        es: "Está al lado del salón.",
        ar: "هو بجانب غرفة الجلوس.",
        fr: "Elle est à côté du salon.",
        en: "It’s next to the living room.",
      },
      { person: marta, es: "¿Y esta habitación?", ar: "وهذه الغرفة؟", fr: "Et cette pièce ?", en: "And this room?" },
      {
        person: fatima,
        es: "Es el dormitorio. Es pequeño.",
        ar: "هذه غرفة النوم. هي صغيرة.",
        fr: "C’est la chambre. Elle est petite.",
        en: "It’s the bedroom. It’s small.",
      },
    ],
  ],

  grammar: [
    {
      title: {
        es: "1. El verbo 'estar' para ubicación",
        ar: "1. الفعل «estar» لتحديد المكان",
        fr: "1. Le verbe « estar » pour situer",
        en: "1. The verb “estar” for location",
      },
      examples: [
        {
          es: "La llave está en la puerta.",
          ar: "المفتاح في الباب.",
          fr: "La clé est sur la porte.",
          en: "The key is in the door.",
        },
        {
          es: "Las camas están en el dormitorio.",
          ar: "الأسرّة في غرفة النوم.",
          fr: "Les lits sont dans la chambre.",
          en: "The beds are in the bedroom.",
        },
      ],
    },
    {
      title: {
        es: "2. Artículos definidos",
        ar: "2. أداة التعريف",
        fr: "2. Articles définis",
        en: "2. Definite articles",
      },
      examples: [
        {
          es: "el, la, los, las: el baño, las ventanas",
          audio: "El baño, las ventanas.",
          ar: "الـ (للمذكر والمؤنث، للمفرد والجمع): الحمّام، النوافذ",
          fr: "le, la, les : la salle de bains, les fenêtres",
          en: "the (masculine, feminine, singular, plural): the bathroom, the windows",
        },
      ],
    },
    {
      title: {
        es: "3. Preposiciones de lugar",
        ar: "3. ظروف المكان",
        fr: "3. Prépositions de lieu",
        en: "3. Prepositions of place",
      },
      examples: [
        {
          es: "encima de (arriba), debajo de (abajo), al lado de (junto a)",
          audio: "Encima de, debajo de, al lado de.",
          ar: "فوق، تحت، بجانب",
          fr: "sur, sous, à côté de",
          en: "on top of, under, next to",
        },
      ],
    },
  ],

  written: [
    {
      es: "Vivo en un piso pequeño con dos dormitorios.",
      ar: "أعيش في شقة صغيرة فيها غرفتا نوم.",
      fr: "J’habite dans un petit appartement avec deux chambres.",
      en: "I live in a small flat with two bedrooms.",
    },
    {
      es: "La cama y el armario están en el dormitorio.",
      ar: "السرير وخزانة الملابس في غرفة النوم.",
      fr: "Le lit et l’armoire sont dans la chambre.",
      en: "The bed and the wardrobe are in the bedroom.",
    },
    {
      es: "La mesa y las sillas están al lado de la ventana.",
      ar: "الطاولة والكراسي بجانب النافذة.",
      fr: "La table et les chaises sont à côté de la fenêtre.",
      en: "The table and the chairs are next to the window.",
    },
  ],

  exercises: exerciseBuilder(
    choice({
      question: exceptFor(
        "ar",
        "¿Cómo se llama la habitación para dormir?",
        translated({
          es: "¿Cómo se llama la habitación para dormir?",
          ar: "ما اسم الغرفة المخصصة للنوم؟",
          fr: "Comment s’appelle la pièce où l’on dort ?",
          en: "What do you call the room where people sleep?",
        }),
      ),
      options: ["la cocina", "el dormitorio", "el baño", "el salón"],
      answer: 1,
      why: {
        es: "En el dormitorio están las camas.",
        ar: "توجد الأسرّة في غرفة النوم.",
        fr: "Les lits sont dans la chambre.",
        en: "The beds are in the bedroom.",
      },
    }),
    matching(
      {
        es: "Relaciona cada cosa con su habitación",
        fr: "Associe chaque chose à sa pièce",
        en: "Match each thing with its room",
      },
      spanishPairs(
        ["la cama", "el dormitorio"],
        ["la nevera", "la cocina"],
        ["el sofá", "el salón"],
        ["la ducha", "el baño"],
      ),
    ),
    choice({
      question: translated({
        es: "¿Dónde guardas la ropa?",
        ar: "أين تضع ملابسك؟",
        fr: "Où ranges-tu tes vêtements ?",
        en: "Where do you keep your clothes?",
      }),
      options: ["En el armario", "En la nevera", "En la mesa", "En la ducha"],
      answer: 0,
      why: {
        es: "El armario es el mueble para la ropa.",
        ar: "الخزانة هي قطعة الأثاث المخصصة للملابس.",
        fr: "L’armoire est le meuble pour les vêtements.",
        en: "The wardrobe is the piece of furniture for clothes.",
      },
    }),
    matching(
      {
        es: "Relaciona cada objeto con su uso",
        fr: "Associe chaque objet à son usage",
        en: "Match each object with what it is used for",
      },
      spanishPairs(
        ["la cama", "para dormir"],
        ["la mesa", "para comer"],
        ["el armario", "para guardar la ropa"],
        ["la ducha", "para lavarse"],
      ),
    ),
    choice({
      question: translated({
        es: "¿Qué hay en una cocina?",
        ar: "ماذا يوجد في المطبخ؟",
        fr: "Qu’y a-t-il dans une cuisine ?",
        en: "What is there in a kitchen?",
      }),
      options: ["Una cama", "Una ducha", "Una nevera", "Un armario para la ropa"],
      answer: 2,
      why: {
        es: "La nevera está en la cocina, porque guarda la comida.",
        ar: "الثلاجة في المطبخ لأنها تحفظ الطعام.",
        fr: "Le réfrigérateur est dans la cuisine, car il conserve la nourriture.",
        en: "The fridge is in the kitchen because it keeps the food.",
      },
    }),
    choice({
      question: translated({
        es: "¿Qué mueble no es del dormitorio?",
        ar: "أي قطعة أثاث لا توجد في غرفة النوم؟",
        fr: "Quel meuble n’est pas un meuble de chambre ?",
        en: "Which piece of furniture does not belong in a bedroom?",
      }),
      options: ["La cama", "El armario", "El sofá", "La mesilla de noche"],
      answer: 2,
      why: {
        es: "El sofá está en el salón; los otros muebles están en el dormitorio.",
        ar: "الأريكة توجد في غرفة الجلوس؛ أما قطع الأثاث الأخرى فتوجد في غرفة النوم.",
        fr: "Le canapé est dans le salon ; les autres meubles sont dans la chambre.",
        en: "The sofa is in the living room; the other pieces of furniture are in the bedroom.",
      },
    }),
  ),

  guide: {
    welcome: {
      es: "¡Hola! En la Unidad 3 hablamos de la casa. Son palabras útiles todos los días.",
      ar: "مرحبًا! في الوحدة 3 نتحدث عن البيت. هذه كلمات تحتاج إليها كل يوم.",
      fr: "Bonjour ! Dans la leçon 3, nous parlons de la maison. Ces mots sont utiles tous les jours.",
      en: "Hello! In Lesson 3 we talk about the home. These words are useful every day.",
    },
    dialog: {
      es: "Mira en los diálogos cómo dicen dónde viven y dónde está cada cosa. Después practicas lo mismo conmigo, en voz alta.",
      ar: "لاحظ في الحوارين كيف يقولون أين يعيشون وأين يوجد كل شيء. بعد ذلك تتدرب معي على الشيء نفسه بصوت عالٍ.",
      fr: "Regarde dans les dialogues comment ils disent où ils habitent et où se trouve chaque chose. Ensuite, tu t’entraînes avec moi, à voix haute.",
      en: "Notice in the dialogues how they say where they live and where each thing is. Then you practise the same with me, out loud.",
    },
    exercises: {
      es: "Con estos ejercicios practicas las palabras de las habitaciones y de los muebles. Después, cuéntame cómo es tu casa.",
      ar: "هذه التمارين للتدرب على كلمات الغرف والأثاث. بعد ذلك أخبرني كيف هو بيتك.",
      fr: "Ces exercices portent sur les mots des pièces et des meubles. Ensuite, décris-moi ta maison.",
      en: "With these exercises you practise the words for rooms and furniture. Afterwards, tell me what your home is like.",
    },
  },

  practice: {
    title: "Practicar «Mi casa» con el profesor robótico",
    hint: { ar: "صف بيتك بصوت عالٍ.", fr: "Décris ta maison à voix haute.", en: "Describe your home out loud." },
  },
};
