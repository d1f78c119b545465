import type drawing from "icons/*";

export type IconDrawing = typeof drawing;

/** `of` is a drawing of the icon set: `import House from "icons/house"`. An icon is decoration; its control carries the name. */
export type IconProps = { of: IconDrawing; size?: number; color?: string };
