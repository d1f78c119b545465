import { createElement } from "react";

import type { IconProps } from "./Icon.types";

export type { IconDrawing } from "./Icon.types";

export function Icon({ of, size = 24, color = "#000" }: IconProps) {
  return (
    <svg
      aria-hidden
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      style={{ flexShrink: 0 }}
    >
      {of.map(([name, attributes], index) => createElement(name, { key: index, ...attributes }))}
    </svg>
  );
}
