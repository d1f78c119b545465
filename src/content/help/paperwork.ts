import ArrowRight from "icons/arrow-right";
import Folder from "icons/folder";
import Globe from "icons/globe";
import HandHelping from "icons/hand-helping";
import Key from "icons/key";
import LifeBuoy from "icons/life-buoy";

import type { GuideBlock, Line } from "./guide";
import { CITIZEN_FOLDER } from "./links";

/** Addresses and numbers as the official pages gave them by December 2026. */
const PORTAL = "https://www.inclusion.gob.es/web/migraciones";
const FORMS = "https://www.inclusion.gob.es/web/migraciones/modelos-generales";
const APPOINTMENT = "https://icp.administracionelectronica.gob.es/icpplus/index.html";
const ELECTRONIC_OFFICE = "https://sede.administracionespublicas.gob.es/";
const CITIZEN_PORTAL = "https://administracion.gob.es/";

const CERTIFICATES = "https://www.sede.fnmt.gob.es/certificados/persona-fisica";

const WHY: GuideBlock = {
  lead: { es: '"¿Por qué es importante?"', ar: '"لماذا هي مهمة؟"' },
  text: { es: " Porque te permite:", ar: " لأنها تتيح لك:" },
};

const example = (text: Line): GuideBlock => ({
  lead: { es: '"Ejemplo práctico:"', ar: '"مثال عملي:"' },
  text: { es: ` ${text.es}`, ar: ` ${text.ar}` },
});

const CARDS: GuideBlock[] = [
  {
    card: [
      {
        heading: {
          es: "Trámites de Extranjería (NIE, Empadronamiento, etc.)",
          ar: "إجراءات الأجانب (NIE، التسجيل في البلدية، ...)",
        },
      },
      {
        points: [
          {
            es: "Cómo pedir el NIE, renovar la residencia y empadronarte en tu ayuntamiento.",
            ar: "كيف تطلب رقم هوية الأجنبي (NIE) وتجدد الإقامة وتسجل نفسك في بلديتك.",
          },
        ],
      },
      { label: "• Información oficial: ", link: PORTAL },
    ],
  },
  {
    card: [
      { heading: { es: "Solicitud de Cita Previa", ar: "طلب موعد مسبق" } },
      {
        points: [
          {
            es: "El portal para reservar cita para los trámites y documentos de extranjería. Es gratis: nadie puede vender una cita.",
            ar: "الموقع المخصص لحجز مواعيد إجراءات الأجانب ووثائقهم. إنه مجاني: لا يحق لأحد بيع موعد.",
          },
        ],
      },
      { label: "• Solicita tu cita: ", link: APPOINTMENT },
    ],
  },
  {
    card: [
      { heading: { es: "Descarga de Formularios Oficiales", ar: "تحميل النماذج الرسمية" } },
      {
        points: [
          {
            es: "Busca y descarga el formulario que necesitas para tu trámite.",
            ar: "ابحث عن النموذج الذي تحتاج إليه لإجرائك ونزّله.",
          },
        ],
      },
      { label: "• Formularios: ", link: FORMS },
    ],
  },
  {
    card: [
      { heading: { es: "Enlaces Oficiales Útiles", ar: "روابط رسمية مفيدة" } },
      { label: "• Carpeta Ciudadana: ", link: CITIZEN_FOLDER },
      { label: "• Sede Electrónica: ", link: ELECTRONIC_OFFICE },
    ],
  },
  {
    card: [
      { heading: { es: "Preguntas Frecuentes (FAQ)", ar: "أسئلة شائعة" } },
      {
        points: [
          { es: "¿Qué documentos necesito para empadronarme?", ar: "ما الوثائق التي أحتاج إليها للتسجيل في البلدية؟" },
          { es: "¿Cómo renuevo mi tarjeta de residencia?", ar: "كيف أجدد بطاقة إقامتي؟" },
        ],
      },
    ],
  },
  {
    card: [
      { heading: { es: "Contacto con la Administración" } },
      { text: { es: "• Teléfono de información: 060" } },
      { label: "• Portal de atención: ", link: CITIZEN_PORTAL },
    ],
  },
  {
    ground: "yellow",
    card: [
      { heading: { es: "¿Qué es la Carpeta Ciudadana?" }, icon: Folder },
      {
        lead: { es: "Carpeta Ciudadana", ar: "ملف المواطن" },
        linkLead: true,
        text: {
          es: " es la plataforma oficial del Gobierno que reúne tus trámites, notificaciones y documentos con la administración pública. Es una sola ventanilla digital.",
          ar: " هو المنصة الرسمية للحكومة التي تجمع إجراءاتك وتبليغاتك ووثائقك لدى الإدارة العمومية. إنه شباك رقمي واحد.",
        },
      },
      WHY,
      {
        points: [
          {
            es: "Seguir el estado de tus trámites: nacionalidad, residencia o ayudas.",
            ar: "متابعة حالة إجراءاتك: الجنسية أو الإقامة أو المساعدات.",
          },
          {
            es: "Descargar notificaciones oficiales y documentos importantes.",
            ar: "تنزيل التبليغات الرسمية والوثائق المهمة.",
          },
          {
            es: "Recibir avisos de plazos, renovaciones o citas pendientes.",
            ar: "تلقي تنبيهات بالمهل والتجديدات والمواعيد القادمة.",
          },
          {
            es: "Entrar en los servicios de varias administraciones, como la Seguridad Social, la DGT o la Agencia Tributaria.",
            ar: "الوصول إلى خدمات إدارات مختلفة، مثل الضمان الاجتماعي وإدارة المرور (DGT) وإدارة الضرائب.",
          },
        ],
      },
      example({
        es: "has pedido la nacionalidad y miras en internet cómo va, sin esperar cartas.",
        ar: "طلبت الجنسية وتتابع ملفك على الإنترنت دون انتظار الرسائل الورقية.",
      }),
      {
        button: { es: "Acceder a la Carpeta Ciudadana" },
        icon: ArrowRight,
        opens: "/(tabs)/CarpetaCiudadanaScreen",
      },
    ],
  },
  {
    ground: "blue",
    card: [
      { heading: { es: "¿Qué es el Certificado Digital?" }, icon: Key },
      {
        text: {
          es: "Es un documento electrónico que prueba quién eres en internet de forma segura. Con él firmas documentos y haces trámites con organismos públicos y empresas.",
          ar: "وثيقة إلكترونية تثبت هويتك على الإنترنت بأمان. توقّع بها الوثائق وتنجز معاملاتك مع الإدارات والشركات.",
        },
      },
      WHY,
      {
        points: [
          {
            es: "Presentar solicitudes y escritos oficiales sin desplazarte.",
            ar: "تقديم الطلبات والمراسلات الرسمية دون تنقل.",
          },
          {
            es: "Ver y descargar tus datos fiscales, tu vida laboral y tus multas.",
            ar: "الاطلاع على بياناتك الضريبية وبيان حياتك العملية وغراماتك وتنزيلها.",
          },
          { es: "Firmar documentos con validez legal.", ar: "توقيع الوثائق توقيعًا له قيمة قانونية." },
          {
            es: "Entrar en los servicios de la Seguridad Social, la Agencia Tributaria y la DGT.",
            ar: "الوصول إلى خدمات الضمان الاجتماعي وإدارة الضرائب وإدارة المرور (DGT).",
          },
        ],
      },
      example({
        es: "haces la declaración de la renta o miras los puntos de tu permiso de conducir desde casa.",
        ar: "تقدّم التصريح بالدخل أو تطّلع على نقط رخصة سياقتك من البيت.",
      }),
      { button: { es: "Más información y solicitud" }, icon: Globe, opens: CERTIFICATES },
    ],
  },
  {
    ground: "green",
    card: [
      { heading: { es: "Organizaciones Humanitarias y Ayudas" }, icon: HandHelping },
      {
        text: {
          es: "En España hay organizaciones y ONG que te ayudan con apoyo social, alimentos, asesoría legal o acompañamiento.",
          ar: "توجد في إسبانيا منظمات وجمعيات تساعدك بالدعم الاجتماعي أو الطعام أو الاستشارة القانونية أو المرافقة.",
        },
      },
      { button: { es: "Ver organizaciones y ayudas" }, icon: LifeBuoy, opens: "/(tabs)/AyudasONGScreen" },
    ],
  },
];

type Administration = { name: Line; role: Required<Line>; contacts?: readonly [label: string, value: string][] };

const ADMINISTRATIONS: readonly Administration[] = [
  {
    name: { es: "Administración General del Estado", ar: "الإدارة العامة للدولة" },
    role: {
      es: "coordina los servicios y trámites de todo el país: DNI, extranjería y pasaportes.",
      ar: "تنسّق الخدمات والإجراءات في كل البلد: بطاقة الهوية وشؤون الأجانب وجوازات السفر.",
    },
  },
  {
    name: { es: "Administración Autonómica", ar: "إدارة مناطق الحكم الذاتي" },
    role: {
      es: "lleva la educación, la sanidad y los servicios sociales de cada comunidad autónoma.",
      ar: "تدير التعليم والصحة والخدمات الاجتماعية في كل منطقة حكم ذاتي.",
    },
  },
  {
    name: { es: "Administración Local (Ayuntamientos)", ar: "الإدارة المحلية (البلديات)" },
    role: {
      es: "empadronamiento, licencias, ayudas sociales y atención a los vecinos del municipio.",
      ar: "التسجيل في سجل السكان والرخص والمساعدات الاجتماعية وخدمة سكان البلدة.",
    },
  },
  {
    name: { es: "Oficinas de Extranjería", ar: "مكاتب شؤون الأجانب" },
    role: {
      es: "permisos de residencia y trabajo, reagrupación familiar, renovaciones, NIE y dudas sobre tu situación legal.",
      ar: "تصاريح الإقامة والعمل ولم شمل الأسرة والتجديد ورقم هوية الأجنبي والأسئلة عن وضعك القانوني.",
    },
    contacts: [
      ["Teléfono de atención:", "060 (Información general de Extranjería)"],
      ["Correo electrónico:", "cada oficina tiene el suyo; está en su página oficial"],
    ],
  },
  {
    name: { es: "Administración de Justicia", ar: "إدارة العدالة" },
    role: {
      es: "juzgados, certificados de antecedentes penales y asistencia jurídica gratuita.",
      ar: "المحاكم وشهادات السجل العدلي والمساعدة القضائية المجانية.",
    },
    contacts: [
      ["Teléfono de atención:", "918 372 295 / 060 (Certificados penales y consultas generales)"],
      ["Correo electrónico:", "no tiene; las consultas se envían desde www.mjusticia.gob.es"],
    ],
  },
  {
    name: { es: "Administración Tributaria (Agencia Tributaria)", ar: "الإدارة الضريبية (وكالة الضرائب)" },
    role: {
      es: "impuestos, declaraciones de la renta y devoluciones.",
      ar: "الضرائب والتصريح بالدخل واسترداد المبالغ.",
    },
  },
  {
    name: { es: "Administración de la Seguridad Social", ar: "إدارة الضمان الاجتماعي" },
    role: {
      es: "afiliación, pensiones y prestaciones, como la de nacimiento. El paro lo paga el SEPE.",
      ar: "الانخراط والمعاشات والتعويضات، كتعويض الولادة. أما تعويض البطالة فتدفعه الخدمة العمومية للتشغيل (SEPE).",
    },
  },
  {
    name: { es: "Administración Sanitaria (Servicios de Salud)", ar: "الإدارة الصحية (خدمات الصحة)" },
    role: {
      es: "sanidad pública, tarjetas sanitarias y centros de salud.",
      ar: "الصحة العمومية والبطاقات الصحية والمراكز الصحية.",
    },
  },
  {
    name: { es: "Administración de Educación", ar: "الإدارة التعليمية" },
    role: {
      es: "plazas en los colegios, matrículas, becas y reconocimiento de títulos.",
      ar: "المقاعد الدراسية والتسجيل والمنح والاعتراف بالشهادات.",
    },
  },
];

const administrationCard = ({ name, role, contacts = [] }: Administration): GuideBlock => ({
  card: [
    { heading: name, small: true },
    { lead: { es: '"Función:"' }, text: { es: ` ${role.es}`, ar: `الوظيفة: ${role.ar}` } },
    ...(contacts.length
      ? [
          {
            ground: "green",
            card: contacts.map(([label, value]) => ({ lead: { es: label }, text: { es: ` ${value}` } })),
          } satisfies GuideBlock,
        ]
      : []),
  ],
});

export const PAPERWORK_GUIDE: readonly GuideBlock[] = [
  ...CARDS,
  { heading: { es: "Administraciones en España para el ciudadano" } },
  ...ADMINISTRATIONS.map(administrationCard),
];

type ClosingBlock = { title: string; lines: readonly string[]; arabic: string };

export const CLOSING: readonly ClosingBlock[] = [
  {
    title: '"¿Qué es?"',
    lines: [
      "Es la plataforma digital del Gobierno para ver y gestionar en un solo lugar tus trámites, notificaciones y documentos con todas las administraciones.",
    ],
    arabic:
      "ما هو؟ هو المنصة الرقمية للحكومة التي ترى فيها وتدير في مكان واحد إجراءاتك وتبليغاتك ووثائقك لدى جميع الإدارات.",
  },
  {
    title: '"¿Para qué sirve? Ventajas:"',
    lines: [
      "• Ver el estado de trámites y expedientes",
      "• Leer las notificaciones electrónicas oficiales",
      "• Consultar documentos y certificados personales",
      "• Tratar con todas las administraciones en un solo lugar",
      "• Ahorrar tiempo y desplazamientos",
      "• Más seguridad y privacidad",
      "• Entrar a cualquier hora y desde cualquier dispositivo",
    ],
    arabic:
      "ما فائدته؟ معرفة حالة الإجراءات والملفات، وقراءة التبليغات الإلكترونية الرسمية، والاطلاع على وثائقك وشهاداتك الشخصية، والتعامل مع جميع الإدارات في مكان واحد، وتوفير الوقت والتنقل، ومزيد من الأمان والخصوصية، والدخول في أي ساعة ومن أي جهاز.",
  },
  {
    title: '"¿Cómo se puede acceder?"',
    lines: [
      `• En su página oficial: ${CITIZEN_FOLDER}`,
      "• Necesitas un medio de identificación digital:",
      "- Certificado digital",
      "- DNI electrónico",
      "- Sistema Cl@ve",
      "• Funciona en el ordenador, en el móvil y en la tableta",
    ],
    arabic:
      "كيف يمكن الدخول؟ من الموقع الرسمي لملف المواطن، بوسيلة هوية رقمية: الشهادة الرقمية أو بطاقة الهوية الإلكترونية أو نظام Cl@ve. ويعمل على الحاسوب والهاتف والجهاز اللوحي.",
  },
];
