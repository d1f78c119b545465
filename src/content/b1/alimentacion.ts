import { choiceByPlace, reflection, wordPairs } from "../classes/parts";
import type { CourseClass } from "../classes/types";

export const alimentacion: CourseClass = {
  level: "B1",
  id: "Alimentacion",
  title: { es: "Alimentación y Gastronomía", ar: "التغذية والمطبخ" },
  head: {
    look: "band",
    object: "forkKnifePlate",
    subtitle: {
      es: "Hábitos alimenticios y cultura gastronómica española",
      ar: "العادات الغذائية والثقافة المطبخية الإسبانية",
    },
  },
  page: [
    {
      title: { es: "Contexto y Objetivos", ar: "السياق والأهداف" },
      blocks: [
        {
          kind: "text",
          lines: [
            {
              es: "En esta clase descubrirás a qué hora y qué se come en España, conocerás algunos platos tradicionales y aprenderás a hablar de comida y de restaurantes. También compararemos las costumbres de aquí con las de tu país, porque en la mesa se entiende mucho de una cultura.",
              ar: "في هذا الدرس ستكتشف ماذا يأكل الناس في إسبانيا ومتى، وستتعرف على بعض الأطباق التقليدية، وستتعلم كيف تتحدث عن الطعام والمطاعم. وسنقارن أيضًا بين العادات هنا وعادات بلدك، فالمائدة تُفهمنا الكثير عن ثقافة الشعوب.",
            },
          ],
        },
      ],
    },
    {
      title: { es: "Vocabulario Clave", ar: "المفردات الأساسية" },
      blocks: [
        {
          kind: "tiles",
          spanishBlockOnly: true,
          lines: [
            { es: "el desayuno", ar: "الفطور" },
            { es: "la comida", ar: "الغداء" },
            { es: "la merienda", ar: "وجبة العصر" },
            { es: "la cena", ar: "العشاء" },
            { es: "la paella", ar: "الباييلا" },
            { es: "el gazpacho", ar: "الغازباتشو" },
            { es: "la gastronomía", ar: "فن الطبخ" },
            { es: "el restaurante", ar: "المطعم" },
          ],
        },
      ],
    },
    {
      title: { es: "Ejemplo de Diálogo", ar: "مثال على حوار" },
      blocks: [
        {
          kind: "speakers",
          spanishBlockOnly: true,
          lines: [
            { es: "Nadia: ¿Qué sueles desayunar, Pablo?" },
            { es: "Pablo: Casi siempre tomo café con leche y una tostada con tomate y aceite. ¿Y tú?" },
            { es: "Nadia: Yo desayuno té con menta, pan y aceitunas, como en mi país." },
            { es: "Pablo: ¡Qué rico! ¿Y qué plato español te gusta más?" },
            { es: "Nadia: La tortilla de patatas. Pero el gazpacho también me encanta cuando hace calor." },
          ],
        },
      ],
    },
    {
      title: { es: "Actividad de Reflexión", ar: "نشاط التأمل" },
      blocks: [
        {
          kind: "text",
          lines: [
            {
              es: "Compara la comida de tu país con la de España. Piensa en los horarios, en los ingredientes y en las personas que se sientan a la mesa.",
              ar: "قارن بين طعام بلدك وطعام إسبانيا. فكّر في المواعيد والمكونات والأشخاص الذين يجلسون إلى المائدة.",
            },
          ],
        },
        {
          kind: "questions",
          lines: [
            { es: "¿A qué hora se come en tu país?", ar: "في أي ساعة يتناول الناس الغداء في بلدك؟" },
            { es: "¿Qué plato preparas cuando tienes invitados?", ar: "أي طبق تُعدّ حين يزورك ضيوف؟" },
            { es: "¿Qué alimento de aquí no conocías?", ar: "أي طعام لم تكن تعرفه قبل أن تأتي إلى هنا؟" },
          ],
        },
      ],
    },
    {
      title: { es: "Ejercicios Interactivos", ar: "تمارين تفاعلية" },
      blocks: [],
      withExercises: true,
    },
    {
      title: { es: "Actividad Final", ar: "النشاط النهائي" },
      blocks: [
        {
          kind: "text",
          lines: [
            {
              es: "Prepara un menú español para una semana. Escribe qué tomarás cada día en el desayuno, en la comida, en la merienda y en la cena. Después explica por qué has elegido esos platos.",
              ar: "أعِدّ قائمة طعام إسبانية لأسبوع كامل. اكتب ماذا ستتناول كل يوم في الفطور والغداء ووجبة العصر والعشاء. ثم اشرح لماذا اخترت هذه الأطباق.",
            },
          ],
        },
      ],
    },
  ],
  exercises: [
    choiceByPlace(
      '¿Qué significa "merienda"? (\u2067ماذا تعني كلمة «merienda»؟\u2069)',
      ["الفطور", "وجبة العصر", "الغداء", "العشاء"],
      2,
      {
        es: "La merienda se toma por la tarde, entre la comida y la cena.",
        ar: "نتناول وجبة العصر بين الغداء والعشاء.",
      },
    ),
    choiceByPlace(
      "¿Cuál de estas es la principal del día en España? (\u2067ما الوجبة الرئيسية في إسبانيا؟\u2069)",
      ["El desayuno", "La comida", "La merienda", "La cena"],
      2,
      {
        es: "A mediodía, sobre las dos o las tres, se suele comer más que en el resto del día.",
        ar: "في منتصف النهار، نحو الثانية أو الثالثة، يأكل الناس عادةً أكثر من باقي اليوم.",
      },
    ),
    reflection("Describe tus hábitos de alimentación. ¿En qué se diferencian de los de España?"),
    wordPairs("Relaciona cada palabra con su traducción", [
      ["el desayuno", "الفطور"],
      ["la cena", "العشاء"],
      ["el arroz", "الأرز"],
      ["el pescado", "السمك"],
      ["la verdura", "الخضر"],
    ]),
  ],
};
