import { StyleSheet, Text, View } from "react-native";

import { INK } from "@/ui/colors";
import { TEXT } from "@/ui/scale";

/** Keeps the place of a dialogue between authors. */
export function Unidad2DialogoAutoresScreen() {
  return (
    <View style={styles.screen}>
      <Text role="heading" aria-level={1} style={styles.text}>
        Pantalla Unidad 2 Diálogo Autores
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: "center", justifyContent: "center", padding: 16, backgroundColor: "#fff" },
  text: { ...TEXT.large, color: INK, textAlign: "center" },
});
