import { createContext } from "react";

import { GOLD } from "@/ui/colors";

/** Colours of titles and buttons. Right and wrong look the same in every palette. */
export type Palette = {
  main: string;
  onMain: string;
  stop: string;
  minor: string;
  grammar: string;
};

export const GOLD_ON_BLACK: Palette = { main: "#000", onMain: GOLD, stop: "#000", minor: "#000", grammar: "#000" };

export const WHITE_ON_BLUE: Palette = {
  main: "#1976d2",
  onMain: "#fff",
  stop: "#e53935",
  minor: "#6d4c41",
  grammar: "#4CAF50",
};

export const PaletteContext = createContext(GOLD_ON_BLACK);
