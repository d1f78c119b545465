import type { IconDrawing } from "@/ui/Icon";

/** A line in Spanish, with the Arabic one under it where there is one. */
export type Line = { es: string; ar?: string };

/** What stands before each point of a list: a sign, a drawing, or its number. */
export type Mark = "•" | "-" | "✓" | "numbers" | IconDrawing;

/** A page that only tells something, as data. */
export type GuideBlock =
  | { heading: Line; icon?: IconDrawing; small?: boolean }
  /** `lead` begins the line in bold, `linkLead` in the colour of links besides. */
  | { text: Line; lead?: Line; linkLead?: boolean }
  | { points: readonly Line[]; mark?: Mark }
  /** A web address to tap, written out behind its label. */
  | { link: string; label?: string }
  /** `opens` is a page of the web, or one of the app when it begins with "/". */
  | { button: Line; opens: string; icon?: IconDrawing }
  | { card: readonly GuideBlock[]; ground?: "white" | "green" | "yellow" | "blue" };
