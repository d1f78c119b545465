import { Platform, type ViewStyle } from "react-native";

/** A background that runs through `colors`, from top to bottom unless told. */
export function gradient(colors: string[], direction = "to bottom"): ViewStyle {
  const image = `linear-gradient(${[direction, ...colors].join(", ")})`;
  if (Platform.OS === "web") return { backgroundImage: image } as ViewStyle;
  return { experimental_backgroundImage: image };
}

/** The dark green behind white text: sign-in, contact, the head of the profile. */
export const DARK_GROUND: ViewStyle = { backgroundColor: "#1d4a33", ...gradient(["#1d4a33", "#0d1a13"]) };
