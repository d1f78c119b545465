import { StatusBar } from "expo-status-bar";
import type { PropsWithChildren } from "react";
import { StyleSheet, View, type StyleProp, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { gradient } from "./gradient";

/** A page on a deep blue ground. */
export function MainLayout({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.frame, { paddingTop: insets.top }, style]}>
      <StatusBar style="light" />
      <View style={[StyleSheet.absoluteFill, styles.ground]} />
      <View style={styles.content}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: "#000" },
  ground: gradient(["#1a237e", "#0d47a1", "#01579b"]),
  content: { flex: 1, backgroundColor: "rgba(255, 255, 255, 0.05)" },
});
