import { PAIR_LEVELS } from "@/content/games/pairs";
import { categorias } from "@/content/practice/situations/menu";
import { OBJETOS } from "@/content/practice/situations/objects";
import { shuffleRandom } from "@/engines/exercises/shuffle";

type PairCard = { tipo: "es" | "ar"; valor: string; id: string };

type Pair = { id: string; es: string; ar: string };

const cards = (pairs: Pair[]): PairCard[] =>
  shuffleRandom(
    (["es", "ar"] as const).flatMap((tipo) => pairs.map((pair) => ({ tipo, valor: pair[tipo], id: pair.id }))),
  );

export const mezclarParesNivel = (level: number) => cards(PAIR_LEVELS[level] ?? []);

export function mezclarPares() {
  const situations: Pair[] = categorias.map(({ key, es, ar }) => ({ id: `sit-${key}`, es, ar }));
  const objects: Pair[] = Object.entries(OBJETOS).flatMap(([key, things]) =>
    things.map(({ es, ar }) => ({ id: `obj-${key}-${es}`, es, ar })),
  );
  return cards(shuffleRandom([...situations, ...objects]).slice(0, 10));
}
