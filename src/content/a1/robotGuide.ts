import type { SupportedText } from "../types";
import { unidad1Guide } from "./unidad1/guide";

export type UnitRobotGuideMoment = "welcome" | "dialog" | "exercises";

/** What the robot teacher says at the three moments of a unit. */
export type UnitGuide = Record<UnitRobotGuideMoment, SupportedText>;

/** In unit order. Each unit adds its `unidadNGuide`. */
export const UNIT_ROBOT_GUIDE_MESSAGES: { unitNumber: number; moments: UnitGuide }[] = [
  { unitNumber: 1, moments: unidad1Guide },
];

export const getUnitRobotGuideMessage = (
  unitNumber: number,
  moment: UnitRobotGuideMoment,
): SupportedText | undefined =>
  UNIT_ROBOT_GUIDE_MESSAGES.find((entry) => entry.unitNumber === unitNumber)?.moments[moment];
