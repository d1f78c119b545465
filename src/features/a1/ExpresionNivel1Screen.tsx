import Mic from "icons/mic";
import PencilLine from "icons/pencil-line";
import { useRouter, type Href } from "expo-router";
import { Pressable, StyleSheet, Text } from "react-native";

import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";

const ACTIVITIES: { icon: IconDrawing; title: string; to: Href }[] = [
  { icon: Mic, title: "Expresión Oral", to: "/A1_Acceso/clases/ExpresionOral" },
  { icon: PencilLine, title: "Expresión Escrita", to: "/A1_Acceso/clases/ExpresionEscrita" },
];

export function ExpresionNivel1Screen() {
  const router = useRouter();
  return (
    <Page contentStyle={styles.content}>
      <Text role="heading" style={styles.title}>
        Expresión Oral y Escrita - Nivel A1
      </Text>
      <Text style={styles.text}>Selecciona una actividad:</Text>
      {ACTIVITIES.map(({ icon, title, to }) => (
        <Pressable key={title} role="button" onPress={() => router.push(to)} style={styles.button}>
          <Icon of={icon} color="#fff" />
          <Text style={styles.buttonText}>{title}</Text>
        </Pressable>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  title: { fontSize: 22, lineHeight: 28, fontWeight: "700", textAlign: "center", color: "#23392d" },
  text: { fontSize: 16, color: "#33463b" },
  button: {
    width: "100%",
    maxWidth: 320,
    minHeight: 56,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    borderRadius: 14,
    backgroundColor: "#4d7a62",
  },
  buttonText: { fontSize: 17, fontWeight: "700", color: "#fff" },
});
