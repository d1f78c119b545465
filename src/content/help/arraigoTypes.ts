/**
 * The routes for which the school prepares a dossier, and what each of them asks for. Ids and Spanish titles travel
 * to the office with every dossier, so they stay as they are; what the law says today stands in the summaries and
 * descriptions. Read on 25 December 2026 in the Reglamento de Extranjería (Real Decreto 1155/2024, articles 124 to
 * 132, text of 15 April 2026): https://www.boe.es/buscar/act.php?id=BOE-A-2024-24099. That the means of the arraigo
 * social count twice is the ministry's reading: Instrucciones SEM 1/2025, cuarta. The integration report tells of her
 * means too: Ley Orgánica 4/2000, article 68.3.
 */

export type ArraigoRequirement = {
  id: string;
  title: string;
  description: string;
  titleAr: string;
  descriptionAr: string;
  mandatory?: true;
};

export type ArraigoType = {
  id: "social" | "laboral" | "familiar" | "formacion";
  title: string;
  subtitle: string;
  summary: string;
  titleAr: string;
  subtitleAr: string;
  summaryAr: string;
  requirements: ArraigoRequirement[];
};

const STAY = {
  description:
    "Padrón histórico, citas médicas, cursos o envíos de dinero que prueben dos años seguidos; como mucho 90 días fuera en total. El tiempo como solicitante de asilo no cuenta. Con esa solicitud todavía abierta no puedes pedir el arraigo: habla con un abogado antes de retirarla.",
  descriptionAr:
    "السجل التاريخي لعناوين السكن أو المواعيد الطبية أو الدورات أو التحويلات المالية التي تثبت سنتين متواصلتين، مع غياب لا يتجاوز 90 يومًا في المجموع. ولا تُحسب المدة التي قضيتها بصفتك طالب لجوء. وما دام طلب لجوئك مفتوحًا لا يمكنك طلب الإقامة بسبب الجذور: تحدث إلى محامٍ قبل أن تسحبه.",
};

const PASSPORT = {
  description: "Copia de todas las páginas, también las vacías. Tiene que estar en vigor.",
  descriptionAr: "نسخة من جميع الصفحات، حتى الفارغة منها. ويجب أن يكون ساري المفعول.",
};

const CRIMINAL_RECORD = {
  title: "Antecedentes penales del país de origen",
  titleAr: "سجل عدلي من بلد الأصل",
  description:
    "Un certificado de cada país donde viviste los cinco años antes de entrar en España, legalizado o con apostilla, y con traducción jurada. No hace falta si llevas cinco años seguidos en España.",
  descriptionAr:
    "شهادة من كل بلد عشت فيه خلال السنوات الخمس قبل دخولك إسبانيا، مصادق عليها أو بختم الأبوستيل، ومعها ترجمة محلّفة. ولا تُطلب منك إذا كنت قد عشت في إسبانيا خمس سنوات متواصلة.",
  mandatory: true,
} as const;

const SUMMARY = {
  es: (text: string) => `Actualizado 2026 (fuentes oficiales mayo 2025): ${text}`,
  ar: (text: string) => `محدّث 2026 (مصادر رسمية مايو 2025): ${text}`,
};

export const ARRAIGO_TYPES: readonly ArraigoType[] = [
  {
    id: "social",
    title: "Arraigo Social",
    titleAr: "الإقامة بسبب الجذور الاجتماعية",
    subtitle: "Integración comunitaria y vínculos familiares",
    subtitleAr: "الاندماج المجتمعي والروابط الأسرية",
    summary: SUMMARY.es(
      "pide dos años seguidos en España y, además, un familiar cercano con permiso de residencia y medios económicos o, si no lo tienes, un informe de integración social.",
    ),
    summaryAr: SUMMARY.ar(
      "يُطلب أن تكون قد عشت سنتين متواصلتين في إسبانيا، وأن يكون لك قريب مباشر لديه تصريح إقامة مع موارد مالية، أو تقرير الاندماج الاجتماعي إن لم يكن لك قريب كهذا.",
    ),
    requirements: [
      {
        id: "social-residencia",
        title: "Permanencia continuada de 2 años",
        titleAr: "الإقامة المتواصلة لمدة سنتين",
        ...STAY,
        mandatory: true,
      },
      {
        id: "social-pasaporte",
        title: "Pasaporte completo en vigor",
        titleAr: "جواز سفر سارٍ وكامل",
        ...PASSPORT,
        mandatory: true,
      },
      { id: "social-antecedentes", ...CRIMINAL_RECORD },
      {
        id: "social-vinculos",
        title: "Vínculos familiares con residente legal",
        titleAr: "روابط أسرية مع مقيم قانوني",
        description:
          "Prueba de que tu cónyuge, tu pareja registrada, tu padre, tu madre o tu hijo es extranjero y tiene permiso de residencia. Con ella no necesitas el informe de integración.",
        descriptionAr:
          "ما يثبت أن زوجك أو شريكك المسجّل أو أحد والديك أو أبنائك أجنبي ولديه تصريح إقامة. ومعه لا تحتاج إلى تقرير الاندماج.",
      },
      {
        id: "social-contrato",
        title: "Medios económicos suficientes",
        titleAr: "وسائل مالية كافية",
        description:
          "Con tu familiar residente: pruebas de 1.200 € al mes en 2026, tuyos o suyos. La norma habla solo de 600 € (el 100 % del IPREM), pero las oficinas cuentan 600 € por cada uno. Con el informe de integración también miran de qué vives: lo más seguro es probar 600 € al mes.",
        descriptionAr:
          "إذا كان طلبك عن طريق قريبك: ما يثبت \u20661.200 €\u2069 في الشهر في سنة 2026، منك أو منه. القانون لا يذكر إلا \u2066600 €\u2069، لكن المكاتب تحسب \u2066600 €\u2069 عن كل واحد منكما. وإذا كان طلبك بتقرير الاندماج فإنهم ينظرون أيضًا في موارد عيشك: الأضمن أن تثبت \u2066600 €\u2069 في الشهر.",
      },
      {
        id: "social-informe",
        title: "Informe de integración social",
        titleAr: "تقرير الاندماج الاجتماعي",
        description:
          "Obligatorio si no tienes esos familiares. Pídelo a tu comunidad autónoma o a tu ayuntamiento: tienen un mes para dártelo.",
        descriptionAr:
          "إلزامي إذا لم يكن لك أقارب كهؤلاء. اطلبه من منطقة الحكم الذاتي أو من بلديتك، وأمامهم شهر واحد لتسليمه إليك.",
      },
    ],
  },
  {
    id: "laboral",
    title: "Arraigo Laboral",
    titleAr: "الإقامة بسبب الجذور العمالية",
    subtitle: "Dos años en España y contrato de trabajo",
    subtitleAr: "سنتان في إسبانيا وعقد عمل",
    summary: SUMMARY.es(
      "hoy se llama arraigo sociolaboral y pide dos años seguidos en España y uno o varios contratos firmados que sumen 20 horas a la semana o más.",
    ),
    summaryAr: SUMMARY.ar(
      "يسمى اليوم «arraigo sociolaboral»، ويُطلب أن تكون قد عشت سنتين متواصلتين في إسبانيا وأن يكون لديك عقد عمل موقّع أو أكثر بمجموع 20 ساعة في الأسبوع على الأقل.",
    ),
    requirements: [
      {
        id: "laboral-residencia",
        title: "Residencia continuada mínima de 2 años",
        titleAr: "إقامة متواصلة لمدة سنتين",
        ...STAY,
        mandatory: true,
      },
      {
        id: "laboral-pruebas",
        title: "Contratos de trabajo (≥20h/semana)",
        titleAr: "عقود عمل (\u2066≥20\u2069 ساعة أسبوعياً)",
        description:
          "Uno o varios contratos firmados para empezar a trabajar, con el salario mínimo o el del convenio. Puedes trabajar desde que admiten tu solicitud a trámite. Cuando te concedan el permiso, la empresa tiene un mes para darte de alta en la Seguridad Social: sin el alta, el permiso no vale.",
        descriptionAr:
          "عقد عمل جديد موقّع أو أكثر، بالحد الأدنى للأجور أو أجر الاتفاقية الجماعية. ويمكنك أن تعمل منذ قبول دراسة طلبك. وعند منحك التصريح يكون أمام الشركة شهر واحد لتسجيلك في الضمان الاجتماعي، ودون هذا التسجيل لا يسري التصريح.",
        mandatory: true,
      },
      {
        id: "laboral-vida-laboral",
        title: "Vida laboral o alta en Seguridad Social",
        titleAr: "بيان الحياة العملية أو التسجيل في الضمان الاجتماعي",
        description: "Ya no es un requisito. Si has trabajado antes en España, ayuda a probar tu historia.",
        descriptionAr: "لم يعد شرطًا. إذا سبق أن عملت في إسبانيا فهو يساعد على إثبات ذلك.",
      },
      { id: "laboral-antecedentes", ...CRIMINAL_RECORD },
      {
        id: "laboral-pasaporte",
        title: "Pasaporte completo",
        titleAr: "جواز سفر كامل",
        ...PASSPORT,
        mandatory: true,
      },
    ],
  },
  {
    id: "familiar",
    title: "Arraigo Familiar",
    titleAr: "الإقامة بسبب الجذور العائلية",
    subtitle: "Hijo menor o familiar con discapacidad de otro país de la UE",
    subtitleAr: "ابن قاصر أو قريب ذو إعاقة من بلد آخر في الاتحاد الأوروبي",
    summary: SUMMARY.es(
      "es para la madre, el padre o el tutor de un menor, o para quien apoya a un familiar con discapacidad. El menor o ese familiar tiene que ser de otro país de la Unión Europea, del EEE o de Suiza. Para los familiares de españoles hay otro permiso, de cinco años. No pide tiempo en España. Con una solicitud de asilo todavía abierta no puedes pedir el arraigo: habla con un abogado antes de retirarla.",
    ),
    summaryAr: SUMMARY.ar(
      "للأم أو الأب أو الوصي على قاصر، أو لمن يساعد قريبًا ذا إعاقة. ويجب أن يكون القاصر أو ذلك القريب من بلد آخر في الاتحاد الأوروبي أو المنطقة الاقتصادية الأوروبية أو من سويسرا. أما أقارب الإسبان فلهم تصريح آخر مدته خمس سنوات. لا تُطلب مدة إقامة سابقة في إسبانيا. وما دام طلب لجوئك مفتوحًا لا يمكنك طلب الإقامة بسبب الجذور: تحدث إلى محامٍ قبل أن تسحبه.",
    ),
    requirements: [
      {
        id: "familiar-vinculo",
        title: "Documento que acredite el vínculo",
        titleAr: "وثيقة تثبت صلة القرابة",
        description:
          "La partida de nacimiento del menor o el documento de tutela, y su documento de identidad de otro país de la UE, del EEE o de Suiza.",
        descriptionAr:
          "شهادة ميلاد القاصر أو وثيقة الوصاية عليه، ووثيقة هويته من بلد آخر في الاتحاد الأوروبي أو المنطقة الاقتصادية الأوروبية أو من سويسرا.",
        mandatory: true,
      },
      {
        id: "familiar-convivencia",
        title: "Convivencia, custodia o apoyo acreditado",
        titleAr: "إثبات السكن أو الحضانة أو الدعم",
        description:
          "Padrón colectivo que pruebe que vives con el menor y está a tu cargo. Si no vivís juntos: pruebas de que cumples con él, como la pensión y las visitas.",
        descriptionAr:
          "ورقة تسجيل سكان البيت في البلدية تثبت أن القاصر يعيش معك وأنك تعيله. وإذا كنتما لا تعيشان معًا فما يثبت قيامك بواجباتك نحوه، كالنفقة والزيارات.",
      },
      {
        id: "familiar-apoyos",
        title: "Resolución de dependencia o apoyo (si aplica)",
        titleAr: "قرار الاعتماد/الدعم (إن وجد)",
        description:
          "Solo si apoyas a un familiar con discapacidad. Pruebas de la discapacidad, de tu apoyo y de que vivís juntos.",
        descriptionAr: "فقط إذا كنت تساعد قريبًا ذا إعاقة. ما يثبت الإعاقة ومساعدتك له وأنكما تعيشان معًا.",
      },
      {
        id: "familiar-pasaporte",
        title: "Pasaporte completo",
        titleAr: "جواز سفر كامل",
        ...PASSPORT,
        mandatory: true,
      },
      { id: "familiar-antecedentes", ...CRIMINAL_RECORD },
    ],
  },
  {
    id: "formacion",
    title: "Arraigo para la Formación",
    titleAr: "الإقامة من أجل التكوين",
    subtitle: "Compromiso con estudios reglados",
    subtitleAr: "الالتزام بالدراسة أو التكوين المهني",
    summary: SUMMARY.es(
      "hoy se llama arraigo socioformativo y pide dos años seguidos en España, una formación admitida y un informe de integración social; permite trabajar hasta 30 horas a la semana. También necesitas el pasaporte en vigor y una copia de todas sus páginas.",
    ),
    summaryAr: SUMMARY.ar(
      "يسمى اليوم «arraigo socioformativo»، ويُطلب أن تكون قد عشت سنتين متواصلتين في إسبانيا، مع تكوين معترف به وتقرير الاندماج الاجتماعي؛ ويسمح بالعمل حتى 30 ساعة في الأسبوع. وتحتاج أيضًا إلى جواز سفر ساري المفعول ونسخة من جميع صفحاته.",
    ),
    requirements: [
      {
        id: "formacion-residencia",
        title: "Residencia continuada de 2 años",
        titleAr: "إقامة متواصلة لمدة سنتين",
        ...STAY,
        mandatory: true,
      },
      {
        id: "formacion-matricula",
        title: "Matrícula o compromiso de formación admitida",
        titleAr: "تسجيل أو التزام بتكوين معترف به",
        description:
          "Bachillerato, formación profesional, certificado profesional o ESO presencial para adultos. Si la matrícula tiene un plazo oficial, pide el arraigo en los dos meses anteriores a ese plazo. Prueba la matrícula como tarde tres meses después de recibir el permiso, o lo pierdes.",
        descriptionAr:
          "التعليم الثانوي التأهيلي أو التكوين المهني أو شهادة مهنية أو التعليم الثانوي الإلزامي الحضوري للكبار. إذا كان للتسجيل أجل رسمي فاطلب الإقامة خلال الشهرين السابقين لبداية ذلك الأجل. أثبت تسجيلك خلال ثلاثة أشهر على الأكثر من حصولك على التصريح، وإلا فقدته.",
        mandatory: true,
      },
      {
        id: "formacion-compromiso",
        title: "Informe de integración social",
        titleAr: "تقرير الاندماج الاجتماعي",
        description: "Pídelo a tu comunidad autónoma o a tu ayuntamiento. Tienen un mes para dártelo.",
        descriptionAr: "اطلبه من منطقة الحكم الذاتي أو من بلديتك. وأمامهم شهر واحد لتسليمه إليك.",
        mandatory: true,
      },
      { id: "formacion-antecedentes", ...CRIMINAL_RECORD },
      {
        id: "formacion-medios",
        title: "Compromiso o plan formativo",
        titleAr: "خطة أو التزام تكويني",
        description: "Solo si haces una formación del servicio público de empleo: tu compromiso firmado.",
        descriptionAr: "فقط إذا كنت ستتابع تكوينًا لدى الخدمة العمومية للتشغيل: التزامك الموقّع.",
      },
      {
        id: "formacion-seguro",
        title: "Medios económicos o seguro médico",
        titleAr: "وسائل مالية أو تأمين صحي",
        description: "La norma no lo pide. Adjúntalo solo si ya lo tienes.",
        descriptionAr: "القانون لا يطلبه. أرفقه فقط إذا كان لديك.",
      },
    ],
  },
];

export type RegularizacionInfo = {
  title: string;
  titleAr: string;
  summary: string;
  summaryAr: string;
  bullets: readonly string[];
  bulletsAr: readonly string[];
  note: string;
  noteAr: string;
};

/** Closed since 30 June 2026 (Real Decreto 316/2026, https://www.boe.es/buscar/doc.php?id=BOE-A-2026-8284). */
export const REGULARIZACION_INFO: RegularizacionInfo = {
  title: "Regularización extraordinaria 2026",
  titleAr: "التسوية الاستثنائية 2026",
  summary:
    "Cerrada desde el 30 de junio de 2026: ya no se puede pedir. La consulta pública terminó en febrero de 2026.",
  summaryAr: "انتهت يوم 30 يونيو 2026 ولم يعد تقديم الطلب ممكنًا. وانتهت الاستشارة العمومية في فبراير 2026.",
  bullets: [
    "Daba un permiso de residencia y trabajo de un año, en toda España",
    "Había que llevar al menos cinco meses seguidos en España al pedirla",
    "Había que vivir en España antes del 1 de enero de 2026",
    "El plazo fue del 16 de abril al 30 de junio de 2026",
  ],
  bulletsAr: [
    "كانت تمنح تصريح إقامة وعمل لمدة سنة في كل إسبانيا",
    "كان يُشترط قضاء خمسة أشهر متواصلة على الأقل في إسبانيا عند تقديم الطلب",
    "كان يُشترط العيش في إسبانيا قبل 1 يناير 2026",
    "كان الأجل من 16 أبريل إلى 30 يونيو 2026",
  ],
  note: "Para quien no llegó a tiempo queda el arraigo. Si tuviste permiso de residencia en los dos últimos años y no pudiste renovarlo, pregunta también por el «arraigo de segunda oportunidad». Si alguien te ofrece hoy una plaza en la regularización, te engaña: el plazo no se amplió. Estos datos son los de la norma aprobada. Las normas pueden cambiar: confirma siempre en la página oficial.",
  noteAr:
    "من فاته الأجل تبقى له الإقامة بسبب الجذور. وإذا كان لديك تصريح إقامة خلال السنتين الأخيرتين ولم تستطع تجديده فاسأل أيضًا عن «arraigo de segunda oportunidad» (الجذور للفرصة الثانية). وإذا عرض عليك أحد اليوم مكانًا في التسوية فهو يحتال عليك: لم يُمدَّد الأجل. هذه معطيات القرار المعتمد. قد تتغير القوانين: تأكد دائمًا من الموقع الرسمي.",
};
