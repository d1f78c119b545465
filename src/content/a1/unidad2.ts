import { A1 } from "../lessons/course";
import {
  choice,
  exceptFor,
  exerciseBuilder,
  matching,
  namingLanguage,
  spanishFirstInArabic,
  spanishOnly,
  translated,
  translationsOf,
  rowsOf,
} from "../lessons/exercises";
import type { Unit } from "../lessons/unit";

const phrases = [
  {
    es: "Tengo dos hermanos y una hermana.",
    ar: "لدي أخوان وأخت.",
    fr: "J’ai deux frères et une sœur.",
    en: "I have two brothers and a sister.",
  },
  { es: "¿Tienes hijos?", ar: "هل لديك أولاد؟", fr: "As-tu des enfants ?", en: "Do you have children?" },
  {
    es: "Mi madre se llama Amina.",
    ar: "اسم أمي أمينة.",
    fr: "Ma mère s’appelle Amina.",
    en: "My mother’s name is Amina.",
  },
  {
    es: "Mi padre es alto y simpático.",
    ar: "أبي طويل ولطيف.",
    fr: "Mon père est grand et sympathique.",
    en: "My father is tall and friendly.",
  },
  {
    es: "Vivo con mi familia en Madrid.",
    ar: "أعيش مع عائلتي في مدريد.",
    fr: "J’habite avec ma famille à Madrid.",
    en: "I live with my family in Madrid.",
  },
  {
    es: "¿Cómo se llama tu hermana?",
    ar: "ما اسم أختك؟",
    fr: "Comment s’appelle ta sœur ?",
    en: "What’s your sister’s name?",
  },
];

const vocab = [
  { es: "la familia", ar: "العائلة", fr: "la famille", en: "family" },
  { es: "los padres", ar: "الوالدان", fr: "les parents", en: "parents" },
  { es: "el padre", ar: "الأب", fr: "le père", en: "father" },
  { es: "la madre", ar: "الأم", fr: "la mère", en: "mother" },
  { es: "el hermano", ar: "الأخ", fr: "le frère", en: "brother" },
  { es: "la hermana", ar: "الأخت", fr: "la sœur", en: "sister" },
  { es: "el hijo", ar: "الابن", fr: "le fils", en: "son" },
  { es: "la hija", ar: "الابنة", fr: "la fille", en: "daughter" },
  { es: "el abuelo", ar: "الجد", fr: "le grand-père", en: "grandfather" },
  { es: "la abuela", ar: "الجدة", fr: "la grand-mère", en: "grandmother" },
  { es: "el marido", ar: "الزوج", fr: "le mari", en: "husband" },
  { es: "la mujer", ar: "الزوجة", fr: "la femme", en: "wife" },
];

const pablo = { es: "Pablo", ar: "بابلو", fr: "Pablo", en: "Pablo" };
const samira = { es: "Samira", ar: "سميرة", fr: "Samira", en: "Samira" };
const lucia = { es: "Lucía", ar: "لوسيا", fr: "Lucía", en: "Lucía" };
const hassan = { es: "Hassan", ar: "حسن", fr: "Hassan", en: "Hassan" };

export const unidad2: Unit = {
  course: A1,
  number: 2,
  title: { es: "Lección 2: Mi Familia", ar: "الدرس 2: عائلتي", fr: "Leçon 2 : Ma famille", en: "Lesson 2: My family" },
  subtitle: {
    es: "Aprende a hablar sobre tu familia en español",
    ar: "تعلم التحدث عن عائلتك بالإسبانية",
    fr: "Apprenez à parler de votre famille en espagnol",
    en: "Learn to talk about your family in Spanish",
  },
  headings: {
    phrases: {
      es: "Frases Útiles sobre la Familia",
      ar: "عبارات مفيدة عن العائلة",
      fr: "Phrases utiles sur la famille",
      en: "Useful phrases about family",
    },
  },

  phrases,
  vocab,

  dialogs: [
    [
      {
        person: pablo,
        es: "¿Tienes hermanos, Samira?",
        ar: "هل لديك إخوة يا سميرة؟",
        fr: "As-tu des frères et sœurs, Samira ?",
        en: "Do you have brothers or sisters, Samira?",
      },
      {
        person: samira,
        es: "Sí, tengo un hermano y dos hermanas. ¿Y tú?",
        ar: "نعم، لدي أخ وأختان. وأنت؟",
        fr: "Oui, j’ai un frère et deux sœurs. Et toi ?",
        en: "Yes, I have a brother and two sisters. And you?",
      },
      {
        person: pablo,
        es: "Tengo una hermana, Elena. Su hija es mi sobrina.",
        ar: "لدي أخت اسمها إيلينا. ابنتها هي ابنة أختي.",
        fr: "J’ai une sœur, Elena. Sa fille est ma nièce.",
        en: "I have a sister, Elena. Her daughter is my niece.",
      },
      {
        person: samira,
        es: "¿Y cómo se llaman tus padres?",
        ar: "وما اسم أبيك واسم أمك؟",
        fr: "Et comment s’appellent tes parents ?",
        en: "And what are your parents’ names?",
      },
      {
        person: pablo,
        es: "Mi padre se llama Luis y mi madre se llama Carmen.",
        ar: "اسم أبي لويس واسم أمي كارمن.",
        fr: "Mon père s’appelle Luis et ma mère s’appelle Carmen.",
        en: "My father’s name is Luis and my mother’s name is Carmen.",
      },
      {
        person: samira,
        es: "¡Qué familia tan bonita!",
        ar: "يا لها من عائلة جميلة!",
        fr: "Quelle belle famille !",
        en: "What a lovely family!",
      },
    ],
    [
      {
        person: lucia,
        es: "¿Vives con tu familia, Hassan?",
        ar: "هل تعيش مع عائلتك يا حسن؟",
        fr: "Habites-tu avec ta famille, Hassan ?",
        en: "Do you live with your family, Hassan?",
      },
      {
        person: hassan,
        es: "Sí, vivo con mi mujer y mis dos hijos.",
        ar: "نعم، أعيش مع زوجتي وولديّ.",
        fr: "Oui, j’habite avec ma femme et mes deux enfants.",
        en: "Yes, I live with my wife and my two children.",
      },
      {
        person: lucia,
        es: "¿Cómo son tus hijos?",
        ar: "كيف طباع ولديك؟",
        fr: "Comment sont tes enfants ?",
        en: "What are your children like?",
      },
      {
        person: hassan,
        es: "Son muy simpáticos. Y tú, ¿visitas a tu familia?",
        ar: "هما لطيفان جدًا. وأنتِ، هل تزورين عائلتك؟",
        fr: "Ils sont très sympathiques. Et toi, rends-tu visite à ta famille ?",
        en: "They are very friendly. What about you, do you visit your family?",
      },
      {
        person: lucia,
        es: "Sí, los domingos visito a mis tíos y a mis primos.",
        ar: "نعم، أيام الأحد أزور عمي وزوجته وأبناءهما.",
        fr: "Oui, le dimanche, je rends visite à mon oncle, à ma tante et à mes cousins.",
        en: "Yes, on Sundays I visit my aunt and uncle and my cousins.",
      },
      {
        person: hassan,
        es: "¡Qué bien! La familia es muy importante.",
        ar: "هذا رائع! العائلة مهمة جدًا.",
        fr: "C’est bien ! La famille, c’est très important.",
        en: "That’s nice! Family is very important.",
      },
    ],
  ],

  grammar: [
    {
      title: {
        es: "1. El verbo 'tener'",
        ar: "1. الفعل «tener» (لديّ)",
        fr: "1. Le verbe « tener » (avoir)",
        en: "1. The verb “tener” (to have)",
      },
      examples: [
        { es: "Tengo un hermano.", ar: "لدي أخ.", fr: "J’ai un frère.", en: "I have a brother." },
        {
          es: "Samira tiene dos hermanas.",
          ar: "لدى سميرة أختان.",
          fr: "Samira a deux sœurs.",
          en: "Samira has two sisters.",
        },
      ],
    },
    {
      title: {
        es: "2. Adjetivos para describir personas",
        ar: "2. صفات لوصف الأشخاص",
        fr: "2. Adjectifs pour décrire les personnes",
        en: "2. Adjectives to describe people",
      },
      examples: [
        {
          es: "alto/alta, bajo/baja, joven, simpático/simpática",
          audio: "Alto, bajo, joven, simpático.",
          ar: "طويل / طويلة، قصير / قصيرة، شاب / شابة، لطيف / لطيفة",
          fr: "grand / grande, petit / petite, jeune, sympathique",
          en: "tall, short, young, friendly",
        },
      ],
    },
    {
      title: { es: "3. Posesivos", ar: "3. ضمائر الملكية", fr: "3. Possessifs", en: "3. Possessives" },
      examples: [
        {
          es: "mi, tu, su: mi padre, tu madre",
          audio: "Mi padre, tu madre.",
          ar: "ـي، ـك، ـه / ـها: أبي، أمك",
          fr: "mon / ma, ton / ta, son / sa : mon père, ta mère",
          en: "my, your, his / her: my father, your mother",
        },
      ],
    },
  ],

  written: rowsOf(
    phrases,
    "Tengo dos hermanos y una hermana.",
    "Mi madre se llama Amina.",
    "Mi padre es alto y simpático.",
    "Vivo con mi familia en Madrid.",
  ),

  exercises: exerciseBuilder(
    choice({
      question: namingLanguage((language) => `¿Cómo se dice «la familia» en ${language}?`),
      options: translationsOf(vocab, "la familia", "los padres", "el hermano", "la mujer"),
      answer: 0,
      why: {
        es: "«La familia» son los padres, los hijos, los hermanos y los abuelos.",
        ar: "«La familia» هي الوالدان والأولاد والإخوة والأجداد.",
        fr: "« La familia », ce sont les parents, les enfants, les frères et sœurs et les grands-parents.",
        en: "“La familia” is parents, children, brothers, sisters and grandparents.",
      },
    }),
    choice({
      question: translated({
        es: "¿Quién es el padre de tu padre?",
        ar: "من هو والد أبيك؟",
        fr: "Qui est le père de ton père ?",
        en: "Who is your father’s father?",
      }),
      options: ["Mi hermano", "Mi abuelo", "Mi hijo", "Mi marido"],
      answer: 1,
      why: {
        es: "El padre de tu padre o de tu madre es tu abuelo.",
        ar: "والد أبيك أو أمك هو جدك.",
        fr: "Le père de ton père ou de ta mère est ton grand-père.",
        en: "The father of your father or your mother is your grandfather.",
      },
    }),
    matching(
      {
        es: "Relaciona los miembros de la familia",
        fr: "Associe les membres de la famille",
        en: "Match the members of the family",
      },
      spanishFirstInArabic(rowsOf(vocab, "la madre", "el hermano", "la hija", "el abuelo", "la mujer")),
    ),
    matching(
      { es: "Relaciona las frases", fr: "Associe les phrases", en: "Match the sentences" },
      spanishFirstInArabic([
        { es: "Tengo un hermano.", ar: "لدي أخ.", fr: "J’ai un frère.", en: "I have one brother." },
        { es: "Tengo dos hermanas.", ar: "لدي أختان.", fr: "J’ai deux sœurs.", en: "I have two sisters." },
        { es: "Tengo tres hijos.", ar: "لدي ثلاثة أولاد.", fr: "J’ai trois enfants.", en: "I have three children." },
        { es: "Tengo una hija.", ar: "لدي ابنة.", fr: "J’ai une fille.", en: "I have one daughter." },
      ]),
    ),
    choice({
      question: spanishOnly("¿Cuál es el plural de «hermano»?"),
      options: ["hermana", "hermanos", "hermanas", "hermanoes"],
      answer: 1,
      why: {
        es: "«Hermano» termina en vocal: en plural añades una s.",
        ar: "تنتهي كلمة «hermano» بحرف علة: في الجمع تضيف s.",
        fr: "« Hermano » se termine par une voyelle : au pluriel, on ajoute un s.",
        en: "“Hermano” ends in a vowel: in the plural you add an s.",
      },
    }),
    choice({
      question: exceptFor(
        "ar",
        "¿Qué significa «el padre» en árabe?",
        exceptFor("en", "What does “el padre” mean?", spanishOnly("¿Qué significa «el padre»?")),
      ),
      options: translationsOf(vocab, "el padre", "el hijo", "el abuelo", "el marido"),
      answer: 0,
      why: {
        es: "«El padre» y «la madre» son «los padres».",
        ar: "«El padre» و«la madre» معًا هما «los padres».",
        fr: "« El padre » et « la madre » sont « los padres ».",
        en: "“El padre” and “la madre” are “los padres”.",
      },
    }),
  ),

  guide: {
    welcome: {
      es: "¡Hola otra vez! En la Unidad 2 aprendes a hablar de tu familia. Yo te acompaño paso a paso.",
      ar: "مرحبًا من جديد! في الوحدة 2 تتعلم التحدث عن عائلتك. سأرافقك خطوة بخطوة.",
      fr: "Bonjour à nouveau ! Dans la leçon 2, tu apprends à parler de ta famille. Je t’accompagne pas à pas.",
      en: "Hello again! In Lesson 2 you learn to talk about your family. I’ll help you step by step.",
    },
    dialog: {
      es: "Mira en los diálogos cómo hablan de sus padres, hermanos e hijos. Después hablas tú conmigo con el micrófono.",
      ar: "لاحظ في الحوارين كيف يتحدثون عن والديهم وإخوتهم وأولادهم. بعد ذلك تتحدث أنت معي بالميكروفون.",
      fr: "Regarde dans les dialogues comment ils parlent de leurs parents, de leurs frères et sœurs et de leurs enfants. Ensuite, tu parles avec moi au micro.",
      en: "Notice in the dialogues how they talk about their parents, brothers, sisters and children. Then you talk with me using the microphone.",
    },
    exercises: {
      es: "Con estos ejercicios practicas las palabras de la familia. Después, háblame de tu familia.",
      ar: "هذه التمارين للتدرب على كلمات العائلة. بعد ذلك حدّثني عن عائلتك.",
      fr: "Ces exercices portent sur les mots de la famille. Ensuite, parle-moi de ta famille.",
      en: "With these exercises you practise the family words. Afterwards, tell me about your family.",
    },
  },

  practice: {
    title: "Practicar «Mi familia» con el profesor robótico",
    hint: {
      ar: "تحدّث عن عائلتك بالميكروفون.",
      fr: "Parle de ta famille avec le micro.",
      en: "Talk about your family with the microphone.",
    },
  },
};
