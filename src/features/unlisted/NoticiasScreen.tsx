import { StyleSheet, Text, View } from "react-native";

import { INK } from "@/ui/colors";
import { TEXT } from "@/ui/scale";

export const NoticiasScreen = () => (
  <View style={styles.page}>
    <Text role="heading" aria-level={1} style={styles.text}>
      Pantalla Noticias
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", backgroundColor: "#fff" },
  text: { ...TEXT.large, color: INK },
});
