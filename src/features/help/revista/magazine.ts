import AsyncStorage from "@react-native-async-storage/async-storage";

import { parseJson, request } from "@/engines/request";
import { MAGAZINE_URL } from "@/settings";

export type MagazineArticle = {
  imagen?: string;
  tituloES: string;
  tituloAR: string;
  /** Shown as it is written. */
  fecha: string;
  categoria: string;
  contenidoES: string;
  contenidoAR: string;
};

const CACHE = "revista_cache";

const NO_TEXTS: MagazineArticle = {
  tituloES: "",
  tituloAR: "",
  fecha: "",
  categoria: "",
  contenidoES: "",
  contenidoAR: "",
};

const textsOf = (article: object) => Object.entries(article).filter(([, text]) => typeof text === "string");

/** Only a list is a magazine; an error message of the server is none. An article may lack some of its texts. */
const asMagazine = (content: unknown): MagazineArticle[] | undefined =>
  Array.isArray(content)
    ? content
        .filter((article) => typeof article === "object" && article !== null)
        .map((article) => ({ ...NO_TEXTS, ...Object.fromEntries(textsOf(article)) }))
    : undefined;

async function readCache(): Promise<MagazineArticle[]> {
  try {
    return asMagazine(parseJson((await AsyncStorage.getItem(CACHE)) ?? "")) ?? [];
  } catch {
    return [];
  }
}

export async function loadArticulos(online: boolean): Promise<MagazineArticle[]> {
  if (!online) return readCache();
  try {
    const { ok, text } = await request(MAGAZINE_URL);
    const articles = ok ? asMagazine(parseJson(text)) : undefined;
    if (!articles) return readCache();
    await AsyncStorage.setItem(CACHE, JSON.stringify(articles)).catch((error) =>
      console.warn("No se pudo guardar la revista:", error),
    );
    return articles;
  } catch {
    return readCache();
  }
}
