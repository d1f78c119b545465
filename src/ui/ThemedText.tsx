import { StyleSheet, Text, useColorScheme, type TextProps } from "react-native";

import { useThemeColor } from "./colors";

type Props = TextProps & {
  type?: "default" | "defaultSemiBold" | "title" | "subtitle" | "link";
  lightColor?: string;
  darkColor?: string;
};

/** Text in the colour of the current light or dark scheme. */
export function ThemedText({ type = "default", lightColor, darkColor, style, ...rest }: Props) {
  const themeColor = useThemeColor("text");
  const ownColor = useColorScheme() === "dark" ? darkColor : lightColor;
  return <Text style={[{ color: ownColor ?? themeColor }, styles[type], style]} {...rest} />;
}

const styles = StyleSheet.create({
  default: { fontSize: 16, lineHeight: 24 },
  defaultSemiBold: { fontSize: 16, lineHeight: 24, fontWeight: "600" },
  title: { fontSize: 32, lineHeight: 32, fontWeight: "bold" },
  subtitle: { fontSize: 20, fontWeight: "bold" },
  link: { fontSize: 16, lineHeight: 30 },
});
