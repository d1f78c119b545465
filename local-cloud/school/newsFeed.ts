import { originOf, send } from "../http";
import type { Route } from "../http";
import { escapeHtml } from "../page";

/** The school's own news: what is new in the app, and where it helps. The newest first. */
const NEWS: [date: string, title: string, path: string][] = [
  [
    "2026-09-14",
    "Cuatro niveles de español abiertos para todos, de A1 a B2 — أربعة مستويات مفتوحة للجميع",
    "/SchoolScreen",
  ],
  [
    "2026-09-07",
    "El profesor robótico te escucha y te corrige — الأستاذ الروبوتي يستمع إليك ويصحح لك",
    "/HablarEspanolScreen",
  ],
  ["2026-08-31", "Prepara tu currículum en español — حضّر سيرتك الذاتية بالإسبانية", "/CreadorCVProScreen"],
  ["2026-08-24", "Arraigo: qué documentos necesitas — ما الوثائق التي تحتاجها", "/ArraigosScreen"],
  ["2026-08-17", "Aprende un oficio: vocabulario y normas de cada trabajo — تعلّم مهنة", "/PreFormacionScreen"],
  [
    "2026-08-10",
    "Aprende a leer y escribir desde la primera letra — تعلّم القراءة والكتابة من الحرف الأول",
    "/AlfabetizacionScreen",
  ],
];

const feed = (origin: string) => `<?xml version="1.0" encoding="UTF-8"?>
<rss version="2.0"><channel>
<title>Solvaria</title>
<link>${escapeHtml(origin)}</link>
<description>Novedades de la escuela</description>
<language>es</language>
${NEWS.map(
  ([date, title, path]) => `<item>
<title>${escapeHtml(title)}</title>
<link>${escapeHtml(origin + path)}</link>
<pubDate>${new Date(date).toUTCString()}</pubDate>
</item>`,
).join("\n")}
</channel></rss>
`;

export const newsFeedRoutes: Route[] = [
  {
    method: "GET",
    path: /^\/noticias\.xml$/,
    answer: ({ request, response }) =>
      send(response, 200, "application/rss+xml; charset=utf-8", feed(originOf(request))),
  },
];
