import { createElement } from "react";
import { Svg, Circle, Ellipse, Line, Path, Polygon, Polyline, Rect } from "react-native-svg";

import type { IconProps } from "./Icon.types";

export type { IconDrawing } from "./Icon.types";

const elements = {
  circle: Circle,
  ellipse: Ellipse,
  line: Line,
  path: Path,
  polygon: Polygon,
  polyline: Polyline,
  rect: Rect,
};

export function Icon({ of, size = 24, color = "#000" }: IconProps) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      {of.map(([name, attributes], index) =>
        createElement(elements[name as keyof typeof elements] as typeof Path, { key: index, ...attributes }),
      )}
    </Svg>
  );
}
