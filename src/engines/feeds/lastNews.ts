import { storedList } from "@/device/storedList";

export const LATE_NEWS = {
  es: "Ahora no llegan noticias nuevas. Estas son las últimas que llegaron.",
  ar: "لا تصل أخبار جديدة الآن. هذه آخر الأخبار التي وصلت.",
};

/** `late`: nothing new came, so these are the last that did. */
export type News<Item> = { items: Item[]; late: boolean };

/** What `load` gives; without a connection what it gave last, kept on the device under `key`. Never fails. */
export async function loadNews<Item>(key: string, load: () => Promise<Item[]>): Promise<News<Item>> {
  const kept = storedList<Item>(key);
  const items = await load().catch(() => undefined);
  if (items?.length) {
    await kept.change(() => items).catch((error) => console.warn("No se pudieron guardar las noticias:", error));
    return { items, late: false };
  }
  const last = await kept.read().catch(() => []);
  return { items: last, late: !items || last.length > 0 };
}
