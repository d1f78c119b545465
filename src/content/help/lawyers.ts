import Globe from "icons/globe";

import type { GuideBlock } from "./guide";

/**
 * Public bodies only, as the school can vouch for no private firm. Addresses: the ministries' and bar associations'
 * own pages, by December 2026.
 */
const provider = (name: string, description: string, url: string): GuideBlock => ({
  card: [
    { heading: { es: name } },
    { text: { es: description } },
    { button: { es: "Visitar web" }, icon: Globe, opens: url },
  ],
});

export const PROVIDERS: readonly GuideBlock[] = [
  provider(
    "Turno de oficio de extranjería (asistencia jurídica gratuita)",
    "Especialistas en extranjería y nacionalidad española.",
    "https://sede.mjusticia.gob.es/es/tramites/asistencia-juridica-gratuita",
  ),
  provider(
    "Portal de Migraciones (Ministerio de Inclusión)",
    "Información y asesoría legal para extranjeros en España.",
    "https://www.inclusion.gob.es/web/migraciones",
  ),
  provider(
    "Ilustre Colegio de Abogados de Madrid",
    "Búsqueda de abogados colegiados en Madrid.",
    "https://web.icam.es/colegiados/turno-de-oficio/",
  ),
  provider(
    "Abogacía Española: censo de todos los abogados",
    "Directorio de abogados de extranjería en toda España.",
    "https://www.abogacia.es/",
  ),
];
