import { Link, Stack } from "expo-router";
import { StyleSheet, View } from "react-native";

import { useThemeColor } from "@/ui/colors";
import { ThemedText } from "@/ui/ThemedText";

export function NotFoundScreen() {
  return (
    <>
      <Stack.Screen options={{ title: "Oops!" }} />
      <View style={[styles.screen, { backgroundColor: useThemeColor("background") }]}>
        <ThemedText type="title" role="heading" style={styles.title}>
          {"This screen doesn't exist."}
        </ThemedText>
        <Link href="/" replace style={styles.link}>
          <ThemedText type="link" style={styles.linkText}>
            Go to home screen!
          </ThemedText>
        </Link>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", padding: 20 },
  // The size asks for more than one line on a phone.
  title: { lineHeight: 40, textAlign: "center" },
  link: { marginTop: 15, paddingVertical: 15 },
  linkText: { textDecorationLine: "underline" },
});
