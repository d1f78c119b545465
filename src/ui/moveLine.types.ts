import type { RefObject } from "react";
import type { ScrollView } from "react-native";

type Motion = {
  /** The offset at which the line begins anew. */
  end: number;
  /** Points moved each period. */
  step: number;
  periodMs: number;
};

/** Sets a line in motion from `offset`, and gives what stops it there. */
export type MoveLine = (scroller: ScrollView, offset: RefObject<number>, motion: Motion) => () => void;
