import { GOLD_ON_BLACK, WHITE_ON_BLUE, type Palette } from "./look";
import type { Shuffle } from "./prepare";
import { shuffleDeterministic, shuffleRandom } from "./shuffle";
import type { TipoEjercicio } from "./types";

export type Mode = {
  shuffle: Shuffle;
  /** Whether a new list with equal content is laid out afresh as well. */
  renewEqualList: boolean;
  /** Kinds that keep their number and count in the total, but can't be answered. */
  hidden: TipoEjercicio[];
  palette: Palette;
};

export const COURSE_MODE: Mode = {
  shuffle: shuffleDeterministic,
  renewEqualList: false,
  hidden: ["completar", "rellenar_huecos"],
  palette: GOLD_ON_BLACK,
};

export const EARLIER_MODE: Mode = {
  shuffle: shuffleRandom,
  renewEqualList: true,
  hidden: [],
  palette: WHITE_ON_BLUE,
};
