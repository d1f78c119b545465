import { useColorScheme } from "react-native";

const accent = "#9DC3AA";
const amber = "#FFC107";

export const Colors = {
  light: {
    text: "#000000",
    background: "#fff",
    tint: accent,
    secondary: amber,
    icon: "#687076",
    tabIconDefault: "#687076",
    tabIconSelected: accent,
  },
  dark: {
    text: "#ECEDEE",
    background: "#151718",
    tint: accent,
    secondary: amber,
    icon: "#9BA1A6",
    tabIconDefault: "#9BA1A6",
    tabIconSelected: accent,
  },
};

/** Gold on black: the school's own buttons and menu cards. */
export const GOLD = "#FFD700";

export function useThemeColor(name: keyof typeof Colors.light): string {
  return Colors[useColorScheme() === "dark" ? "dark" : "light"][name];
}
