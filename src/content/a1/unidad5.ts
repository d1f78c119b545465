import { A1 } from "../lessons/course";
import { choice, exerciseBuilder, matching, spanishFirstInArabic, translated, rowsOf } from "../lessons/exercises";
import type { Unit } from "../lessons/unit";

const vocab = [
  { es: "la calle", ar: "الشارع", fr: "la rue", en: "street" },
  { es: "la estación", ar: "المحطة", fr: "la gare", en: "station" },
  { es: "la parada de autobús", ar: "موقف الحافلات", fr: "l’arrêt de bus", en: "bus stop" },
  { es: "el hospital", ar: "المستشفى", fr: "l’hôpital", en: "hospital" },
  { es: "la farmacia", ar: "الصيدلية", fr: "la pharmacie", en: "pharmacy" },
  { es: "el banco", ar: "البنك", fr: "la banque", en: "bank" },
  { es: "el supermercado", ar: "السوبرماركت", fr: "le supermarché", en: "supermarket" },
  { es: "a la derecha", ar: "إلى اليمين", fr: "à droite", en: "to the right" },
  { es: "a la izquierda", ar: "إلى اليسار", fr: "à gauche", en: "to the left" },
  { es: "todo recto", ar: "إلى الأمام", fr: "tout droit", en: "straight on" },
  { es: "cerca", ar: "قريب", fr: "près", en: "near" },
  { es: "lejos", ar: "بعيد", fr: "loin", en: "far" },
];

const tourist = { es: "Turista", ar: "السائح", fr: "Touriste", en: "Tourist" };
const resident = { es: "Vecino", ar: "أحد السكان", fr: "Habitant", en: "Local resident" };

export const unidad5: Unit = {
  course: A1,
  number: 5,
  title: {
    es: "Lección 5: La Ciudad y Direcciones",
    ar: "الدرس 5: المدينة والاتجاهات",
    fr: "Leçon 5 : La ville et les directions",
    en: "Lesson 5: The city and directions",
  },
  subtitle: {
    es: "Aprende a pedir y dar direcciones en la ciudad",
    ar: "تعلم طلب وإعطاء الاتجاهات في المدينة",
    fr: "Apprenez à demander et donner des directions en ville",
    en: "Learn to ask for and give directions in the city",
  },
  headings: {
    phrases: {
      es: "Frases Útiles sobre Direcciones",
      ar: "عبارات مفيدة حول الاتجاهات",
      fr: "Phrases utiles pour les directions",
      en: "Useful phrases for directions",
    },
  },

  phrases: [
    {
      es: "Perdone, ¿dónde está la estación?",
      ar: "المعذرة، أين المحطة؟",
      fr: "Excusez-moi, où est la gare ?",
      en: "Excuse me, where is the station?",
    },
    {
      es: "¿Cómo llego al centro de salud?",
      ar: "كيف أصل إلى المركز الصحي؟",
      fr: "Comment aller au centre de santé ?",
      en: "How do I get to the health centre?",
    },
    {
      es: "¿Hay una panadería cerca de aquí?",
      ar: "هل يوجد مخبز قريب من هنا؟",
      fr: "Est-ce qu’il y a une boulangerie près d’ici ?",
      en: "Is there a bakery near here?",
    },
    { es: "¿Está lejos?", ar: "هل المكان بعيد؟", fr: "C’est loin ?", en: "Is it far?" },
    { es: "Siga todo recto.", ar: "تابع السير إلى الأمام.", fr: "Continuez tout droit.", en: "Go straight on." },
    { es: "Gire a la derecha.", ar: "انعطف إلى اليمين.", fr: "Tournez à droite.", en: "Turn right." },
    {
      es: "Tome la primera calle a la izquierda.",
      ar: "خذ أول شارع إلى اليسار.",
      fr: "Prenez la première rue à gauche.",
      en: "Take the first street on the left.",
    },
    {
      es: "Está al lado del banco.",
      ar: "المكان بجانب البنك.",
      fr: "C’est à côté de la banque.",
      en: "It’s next to the bank.",
    },
    {
      es: "Está a cinco minutos a pie.",
      ar: "المكان على بُعد خمس دقائق مشيًا.",
      fr: "C’est à cinq minutes à pied.",
      en: "It’s a five-minute walk.",
    },
    {
      es: "No entiendo. ¿Puede repetir, por favor?",
      ar: "لا أفهم. هل يمكنك أن تعيد، من فضلك؟",
      fr: "Je ne comprends pas. Vous pouvez répéter, s’il vous plaît ?",
      en: "I don’t understand. Can you say that again, please?",
    },
  ],

  vocab,

  dialogs: [
    [
      {
        person: tourist,
        es: "Perdone, ¿dónde está la estación?",
        ar: "المعذرة، أين المحطة؟",
        fr: "Excusez-moi, où est la gare ?",
        en: "Excuse me, where is the station?",
      },
      {
        person: resident,
        es: "Siga todo recto y gire a la izquierda.",
        ar: "تابع السير إلى الأمام وانعطف إلى اليسار.",
        fr: "Continuez tout droit et tournez à gauche.",
        en: "Go straight on and turn left.",
      },
      { person: tourist, es: "¿Está lejos?", ar: "هل هي بعيدة؟", fr: "C’est loin ?", en: "Is it far?" },
      {
        person: resident,
        es: "No, está cerca. Está a cinco minutos a pie.",
        ar: "لا، إنها قريبة. هي على بُعد خمس دقائق مشيًا.",
        fr: "Non, c’est près d’ici. C’est à cinq minutes à pied.",
        en: "No, it’s nearby. It’s a five-minute walk.",
      },
      { person: tourist, es: "Muchas gracias.", ar: "شكرًا جزيلًا.", fr: "Merci beaucoup.", en: "Thank you very much." },
      {
        person: resident,
        es: "De nada. ¡Buen viaje!",
        ar: "عفوًا. رحلة سعيدة!",
        fr: "De rien. Bon voyage !",
        en: "You’re welcome. Have a good trip!",
      },
    ],
  ],

  grammar: [
    {
      title: {
        es: "1. Preguntar el camino",
        ar: "1. السؤال عن الطريق",
        fr: "1. Demander son chemin",
        en: "1. Asking the way",
      },
      examples: [
        {
          es: "¿Dónde está + lugar?",
          audio: "¿Dónde está la farmacia?",
          ar: "أين + المكان؟",
          fr: "Où est + lieu ?",
          en: "Where is + place?",
        },
        {
          es: "¿Cómo llego a + lugar?",
          audio: "¿Cómo llego a la estación?",
          ar: "كيف أصل إلى + المكان؟",
          fr: "Comment aller à + lieu ?",
          en: "How do I get to + place?",
        },
      ],
    },
    {
      title: {
        es: "2. Dar direcciones",
        ar: "2. إعطاء الاتجاهات",
        fr: "2. Indiquer le chemin",
        en: "2. Giving directions",
      },
      examples: [
        {
          es: "Sigue todo recto (tú) / Siga todo recto (usted)",
          audio: "Sigue todo recto.",
          ar: "تابع السير إلى الأمام (tú: مع الأصدقاء، usted: للاحترام)",
          fr: "Continue tout droit (tu) / Continuez tout droit (vous)",
          en: "Go straight on (informal / polite)",
        },
        {
          es: "Gira a la derecha (tú) / Gire a la derecha (usted)",
          audio: "Gira a la derecha.",
          ar: "انعطف إلى اليمين (tú: مع الأصدقاء، usted: للاحترام)",
          fr: "Tourne à droite (tu) / Tournez à droite (vous)",
          en: "Turn right (informal / polite)",
        },
      ],
    },
    {
      title: {
        es: "3. Describir dónde está un lugar",
        ar: "3. وصف موقع مكان",
        fr: "3. Décrire où se trouve un lieu",
        en: "3. Describing where a place is",
      },
      examples: [
        {
          es: "Está cerca de + lugar",
          audio: "Está cerca de la estación.",
          ar: "المكان قريب من + مكان آخر",
          fr: "C’est près de + lieu",
          en: "It’s near + place",
        },
        {
          es: "Está al lado de + lugar",
          audio: "Está al lado de la farmacia.",
          ar: "المكان بجانب + مكان آخر",
          fr: "C’est à côté de + lieu",
          en: "It’s next to + place",
        },
      ],
    },
  ],

  exercises: exerciseBuilder(
    choice({
      question: translated({
        es: "¿Dónde está la farmacia?",
        ar: "أين الصيدلية؟",
        fr: "Où est la pharmacie ?",
        en: "Where is the pharmacy?",
      }),
      options: ["Está al lado del banco.", "Es una farmacia grande.", "Estoy en la estación.", "Tengo una farmacia."],
      answer: 0,
      why: {
        es: "«Dónde» pregunta por el lugar: «al lado del banco».",
        ar: "تسأل كلمة «Dónde» عن المكان: «al lado del banco».",
        fr: "« Dónde » demande le lieu : « al lado del banco ».",
        en: "“Dónde” asks for the place: “al lado del banco”.",
      },
    }),
    choice({
      question: translated({
        es: "¿Cómo llego a la estación?",
        ar: "كيف أصل إلى المحطة؟",
        fr: "Comment aller à la gare ?",
        en: "How do I get to the station?",
      }),
      options: [
        "Siga todo recto y gire a la derecha.",
        "La estación es muy grande.",
        "Estoy bien, gracias.",
        "Me gusta la estación.",
      ],
      answer: 0,
      why: {
        es: "Con «siga» y «gire» explicas el camino.",
        ar: "بكلمتي «siga» و«gire» تشرح الطريق.",
        fr: "Avec « siga » et « gire », tu expliques le chemin.",
        en: "With “siga” and “gire” you explain the way.",
      },
    }),
    matching(
      {
        es: "Relaciona los lugares de la ciudad",
        fr: "Associe les lieux de la ville",
        en: "Match the places in the city",
      },
      spanishFirstInArabic([
        { es: "hospital", ar: "مستشفى", fr: "hôpital", en: "hospital" },
        { es: "estación", ar: "محطة", fr: "gare", en: "station" },
        { es: "farmacia", ar: "صيدلية", fr: "pharmacie", en: "pharmacy" },
        { es: "banco", ar: "بنك", fr: "banque", en: "bank" },
        { es: "supermercado", ar: "سوبرماركت", fr: "supermarché", en: "supermarket" },
      ]),
    ),
    matching(
      { es: "Relaciona las direcciones", fr: "Associe les directions", en: "Match the directions" },
      spanishFirstInArabic(rowsOf(vocab, "a la derecha", "a la izquierda", "todo recto", "cerca", "lejos")),
    ),
    choice({
      question: translated({
        es: "¿Cuál es el contrario de «cerca»?",
        ar: "ما عكس كلمة «cerca»؟",
        fr: "Quel est le contraire de « cerca » ?",
        en: "What is the opposite of “cerca”?",
      }),
      options: ["lejos", "todo recto", "a la derecha", "al lado"],
      answer: 0,
      why: {
        es: "«Cerca» es a poca distancia; «lejos» es a mucha distancia.",
        ar: "«cerca» تعني على مسافة قصيرة، و«lejos» تعني على مسافة طويلة.",
        fr: "« Cerca », c’est à une petite distance ; « lejos », c’est à une grande distance.",
        en: "“Cerca” is a short distance away; “lejos” is a long distance away.",
      },
    }),
  ),

  guide: {
    welcome: {
      es: "¡Hola! En la Unidad 5 aprendes a pedir y dar direcciones en la ciudad. Es útil todos los días.",
      ar: "مرحبًا! في الوحدة 5 تتعلم السؤال عن الطريق ووصفه في المدينة. ستحتاج إلى ذلك كل يوم.",
      fr: "Bonjour ! Dans la leçon 5, tu apprends à demander et à indiquer le chemin en ville. C’est utile tous les jours.",
      en: "Hello! In Lesson 5 you learn to ask for and give directions in the city. It’s useful every day.",
    },
    dialog: {
      es: "Mira cómo preguntan con «Dónde está» y responden con «Siga todo recto». Después practicas lo mismo conmigo, en voz alta.",
      ar: "لاحظ كيف يسألون بعبارة «Dónde está» ويجيبون بعبارة «Siga todo recto». بعد ذلك تتدرب معي على الشيء نفسه بصوت عالٍ.",
      fr: "Regarde comment on demande avec « Dónde está » et comment on répond avec « Siga todo recto ». Ensuite, tu t’entraînes avec moi, à voix haute.",
      en: "Notice how they ask with “Dónde está” and answer with “Siga todo recto”. Then you practise the same with me, out loud.",
    },
    exercises: {
      es: "Ahora practica las palabras de los lugares y de las direcciones. Después, pregúntame el camino a la estación.",
      ar: "تدرّب الآن على كلمات الأماكن والاتجاهات. بعد ذلك اسألني عن الطريق إلى المحطة.",
      fr: "Révise maintenant les mots des lieux et des directions. Ensuite, demande-moi le chemin de la gare.",
      en: "Now practise the words for places and directions. Then ask me the way to the station.",
    },
  },

  practice: {
    title: "Practicar direcciones con el profesor robótico",
    hint: {
      ar: "اطلب الاتجاهات كما في حوار الوحدة.",
      fr: "Demande ton chemin comme dans le dialogue.",
      en: "Ask for directions like in the unit dialogue.",
    },
  },
};
