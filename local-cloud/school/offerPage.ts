import { send, route } from "../http";
import { page } from "../page";

/** Stands where a partner's offer will be. */
const noOffer = page(
  "Oferta especial",
  `<h1>Oferta especial</h1>
  <p>Ahora no hay ninguna oferta. Vuelve pronto.</p>
  <p lang="ar" dir="rtl">لا يوجد أي عرض الآن. عد قريباً.</p>`,
);

export const offerRoutes = [
  route("GET", /^\/oferta$/, ({ response }) => send(response, 200, "text/html; charset=utf-8", noOffer)),
];
