import Briefcase from "icons/briefcase-business";
import Car from "icons/car";
import CircleCheck from "icons/circle-check";
import FileText from "icons/file-text";
import Globe from "icons/globe";
import HandCoins from "icons/hand-coins";
import Key from "icons/key";
import Landmark from "icons/landmark";
import LayoutGrid from "icons/layout-grid";
import Scale from "icons/scale";
import ShieldCheck from "icons/shield-check";
import Users from "icons/users";

import type { IconDrawing } from "@/ui/Icon";

import type { GuideBlock } from "../guide";

/** Both languages in one line. Isolated, or the Arabic question mark would stand on the wrong side. */
const both = (es: string, ar: string) => ({ es: `${es} / \u2067${ar}\u2069` });

/** The official addresses and steps as of December 2026. */
type Administration = {
  name: string;
  nameAr: string;
  desc: string;
  descAr: string;
  icon: IconDrawing;
  domain: string;
};

export const DIGITAL_INTRODUCTION: readonly GuideBlock[] = [
  {
    text: {
      es: "Aquí aprendes qué es una sede electrónica, cómo crear tu Clave Digital y tu certificado digital, y cómo usarlos para hacer trámites con las administraciones sin salir de casa.",
      ar: "هنا تتعلمين ما هو المقر الإلكتروني، وكيف تنشئين مفتاحك الرقمي وشهادتك الرقمية، وكيف تستعملينهما لإنجاز معاملاتك مع الإدارات دون الخروج من البيت.",
    },
  },
  { heading: { ...both("Sede Electrónica", "المقر الإلكتروني"), ar: "المقر الإلكتروني" }, icon: Globe },
  { heading: both("¿Qué es una Sede Electrónica?", "ما هو المقر الإلكتروني؟"), small: true },
  {
    text: {
      es: "Es la oficina de una administración en internet. Está abierta todo el día, y lo que presentas allí vale igual que en la ventanilla.",
      ar: "إنه مكتب الإدارة على الإنترنت. مفتوح طوال اليوم، وما تقدمينه فيه له القيمة نفسها كما في الشباك.",
    },
  },
  { heading: both("¿Para qué sirve?", "ما فائدته؟"), small: true },
  {
    mark: CircleCheck,
    points: [
      { es: "Presentar solicitudes y documentos", ar: "تقديم الطلبات والوثائق" },
      { es: "Saber en qué punto está tu expediente", ar: "معرفة حالة ملفك" },
      { es: "Leer las notificaciones oficiales", ar: "قراءة التبليغات الرسمية" },
      { es: "Descargar certificados", ar: "تنزيل الشهادات" },
      { es: "Pedir cita previa y pagar tasas", ar: "طلب موعد مسبق ودفع الرسوم" },
    ],
  },
  {
    heading: both("Administraciones con Sede Electrónica", "الإدارات التي لديها مقر إلكتروني:"),
    small: true,
  },
  {
    text: {
      es: "Estas son las más útiles. Comprueba siempre que la dirección termina en «.gob.es»: así sabes que es la oficial.",
      ar: "هذه أكثرها فائدة. تأكدي دائمًا من أن العنوان ينتهي بـ «\u2066.gob.es\u2069»، فهكذا تعرفين أنه الرسمي.",
    },
  },
];

const GENERAL_PORTAL = "administracion.gob.es";

export const ADMINISTRATIONS: readonly Administration[] = [
  {
    name: "Administración General del Estado",
    nameAr: "الإدارة العامة للدولة",
    desc: "La puerta de entrada a todos los trámites.",
    descAr: "المدخل إلى جميع الإجراءات.",
    icon: Landmark,
    domain: GENERAL_PORTAL,
  },
  {
    name: "Seguridad Social",
    nameAr: "الضمان الاجتماعي",
    desc: "Vida laboral, prestaciones e ingreso mínimo vital.",
    descAr: "بيان الحياة العملية والتعويضات والحد الأدنى للدخل المعيشي.",
    icon: ShieldCheck,
    domain: "sede.seg-social.gob.es",
  },
  {
    name: "Agencia Tributaria",
    nameAr: "إدارة الضرائب",
    desc: "Declaración de la renta y certificados de ingresos.",
    descAr: "التصريح بالدخل وشهادات المداخيل.",
    icon: HandCoins,
    domain: "sede.agenciatributaria.gob.es",
  },
  {
    name: "SEPE, servicio público de empleo",
    nameAr: "الخدمة العمومية للتشغيل",
    desc: "El paro, los subsidios y los cursos.",
    descAr: "تعويض البطالة والإعانات والدورات.",
    icon: Briefcase,
    domain: "sede.sepe.gob.es",
  },
  {
    name: "Ministerio de Inclusión, trámites de extranjería",
    nameAr: "وزارة الإدماج، إجراءات الأجانب",
    desc: "Permisos de residencia, renovaciones y tasas.",
    descAr: "تصاريح الإقامة والتجديد والرسوم.",
    icon: Users,
    domain: "sede.administracionespublicas.gob.es",
  },
  {
    name: "DGT, tráfico",
    nameAr: "الإدارة العامة للمرور",
    desc: "Permiso de conducir, multas y puntos.",
    descAr: "رخصة السياقة والغرامات والنقط.",
    icon: Car,
    domain: "sede.dgt.gob.es",
  },
  {
    name: "Ministerio de Justicia",
    nameAr: "وزارة العدل",
    desc: "Nacionalidad, antecedentes penales y registro civil.",
    descAr: "الجنسية والسجل العدلي والحالة المدنية.",
    icon: Scale,
    domain: "sede.mjusticia.gob.es",
  },
  {
    name: "Portal de la administración electrónica",
    nameAr: "بوابة الإدارة الإلكترونية",
    desc: "Un buscador para encontrar cualquier sede.",
    descAr: "محرك بحث للعثور على أي مقر إلكتروني.",
    icon: LayoutGrid,
    domain: GENERAL_PORTAL,
  },
];

export const DIGITAL_IDENTITY: readonly GuideBlock[] = [
  { heading: both("Ayuntamientos", "البلديات:"), small: true },
  {
    text: {
      es: "Cada ayuntamiento tiene la suya. Busca en internet «sede electrónica» y el nombre de tu ciudad.",
      ar: "لكل بلدية مقرها الإلكتروني. ابحثي على الإنترنت عن «sede electrónica» مع اسم مدينتك.",
    },
  },
  { heading: both("Clave Digital", "المفتاح الرقمي"), icon: Key },
  { heading: both("¿Qué es la Clave Digital?", "ما هو المفتاح الرقمي؟"), small: true },
  {
    text: {
      es: "Es un sistema del Gobierno para decir en internet quién eres. Se escribe Cl@ve, es gratis y funciona con el móvil.",
      ar: "نظام حكومي يثبت هويتك على الإنترنت. يُكتب Cl@ve، وهو مجاني ويعمل بالهاتف.",
    },
  },
  { heading: both("¿Cómo crear tu Clave Digital?", "كيف تنشئين مفتاحك الرقمي؟"), small: true },
  {
    mark: "numbers",
    points: [
      {
        es: "Entra en clave.gob.es y busca la opción de registrarte.",
        ar: "ادخلي إلى clave.gob.es وابحثي عن خيار التسجيل.",
      },
      {
        es: "Escribe tu NIE y el número de soporte de tu tarjeta.",
        ar: "اكتبي رقم هوية الأجنبي (NIE) والرقم التسلسلي لبطاقتك (número de soporte).",
      },
      {
        es: "Pide la carta de invitación: llega por correo a tu domicilio fiscal.",
        ar: "اطلبي رسالة الدعوة: تصلك بالبريد إلى عنوانك لدى إدارة الضرائب.",
      },
      {
        es: "Con el código de la carta, termina el registro y da tu móvil y tu correo.",
        ar: "أكملي التسجيل برمز الرسالة وأعطي رقم هاتفك وبريدك الإلكتروني.",
      },
      {
        es: "También puedes registrarte en persona en una oficina, con cita. Ese registro vale para más trámites.",
        ar: "يمكنك أيضًا التسجيل حضوريًا في أحد المكاتب بموعد. وهذا التسجيل يصلح لإجراءات أكثر.",
      },
      { es: "Instala en el móvil la aplicación Cl@ve.", ar: "ثبّتي في هاتفك تطبيق Cl@ve." },
      {
        es: "Cuando una sede te pida identificarte, elige Cl@ve. No des tu código a nadie.",
        ar: "عندما يطلب منك موقع رسمي إثبات هويتك اختاري Cl@ve. لا تعطي رمزك لأحد.",
      },
    ],
  },
  {
    button: { es: "Ir a Clave Digital", ar: "اذهبي إلى المفتاح الرقمي" },
    icon: Key,
    opens: "https://clave.gob.es/",
  },
  { heading: both("Certificado Digital", "الشهادة الرقمية"), icon: FileText },
  { heading: both("¿Qué es un Certificado Digital?", "ما هي الشهادة الرقمية؟"), small: true },
  {
    text: {
      es: "Es un archivo que guardas en tu ordenador o en tu móvil. Prueba quién eres, y con él firmas documentos: vale igual que tu firma a mano.",
      ar: "ملف تحفظينه في حاسوبك أو هاتفك. يثبت هويتك وتوقّعين به الوثائق، وله قيمة توقيعك بخط اليد.",
    },
  },
  { heading: both("¿Para qué sirve?", "ما فائدتها؟"), small: true },
  {
    mark: "✓",
    points: [
      { es: "Identificarte en cualquier sede electrónica", ar: "إثبات هويتك في أي مقر إلكتروني" },
      { es: "Firmar solicitudes y contratos", ar: "توقيع الطلبات والعقود" },
      { es: "Presentar papeles sin pedir cita", ar: "تقديم الأوراق دون موعد" },
      { es: "Registrarte en Cl@ve sin esperar la carta", ar: "التسجيل في Cl@ve دون انتظار الرسالة" },
    ],
  },
  {
    heading: both("Etapas para crear un Certificado Digital", "مراحل إنشاء الشهادة الرقمية:"),
    small: true,
  },
  {
    mark: "numbers",
    points: [
      { es: "Entra en sede.fnmt.gob.es con un ordenador.", ar: "ادخلي إلى sede.fnmt.gob.es من حاسوب." },
      { es: "Descarga e instala el programa configurador.", ar: "نزّلي برنامج الإعداد وثبّتيه." },
      {
        es: "Pide el certificado: escribe tu NIE, tu primer apellido y tu correo.",
        ar: "اطلبي الشهادة: اكتبي رقم هوية الأجنبي واسمك العائلي الأول وبريدك الإلكتروني.",
      },
      {
        es: "Recibes un código por correo electrónico. Guárdalo.",
        ar: "يصلك رمز بالبريد الإلكتروني. احتفظي به.",
      },
      {
        es: "Pide cita en una oficina de acreditación y ve en persona. Lleva tres cosas: tu pasaporte, el código y la tarjeta (o el papel) del NIE.",
        ar: "اطلبي موعدًا في مكتب لإثبات الهوية واذهبي بنفسك. خذي ثلاثة أشياء: جواز سفرك والرمز وبطاقتك (أو ورقة رقم هوية الأجنبي NIE).",
      },
      { es: "Espera más o menos una hora.", ar: "انتظري ساعة تقريبًا." },
      {
        es: "Descarga el certificado con el código, en el mismo ordenador.",
        ar: "نزّلي الشهادة بالرمز في الحاسوب نفسه.",
      },
      {
        es: "Haz una copia de seguridad con contraseña.",
        ar: "أنشئي نسخة احتياطية بكلمة مرور.",
      },
    ],
  },
  {
    heading: both(
      "Trámites donde puedes usar el Certificado Digital",
      "المعاملات التي يمكنك استخدام الشهادة الرقمية فيها:",
    ),
    small: true,
  },
  {
    mark: CircleCheck,
    points: [
      { es: "Solicitudes de extranjería", ar: "طلبات شؤون الأجانب" },
      { es: "Nacionalidad española", ar: "الجنسية الإسبانية" },
      { es: "Declaración de la renta", ar: "التصريح بالدخل" },
      { es: "Vida laboral", ar: "بيان الحياة العملية" },
      { es: "Ingreso mínimo vital", ar: "الحد الأدنى للدخل المعيشي" },
      { es: "Certificado de antecedentes penales", ar: "شهادة السجل العدلي" },
      { es: "Certificado de empadronamiento", ar: "شهادة التسجيل في سجل سكان البلدية" },
    ],
  },
  {
    button: { es: "Obtener Certificado Digital", ar: "الحصول على الشهادة الرقمية" },
    icon: FileText,
    opens: "https://www.sede.fnmt.gob.es/certificados/persona-fisica",
  },
];
