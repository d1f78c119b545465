import { useLocalSearchParams } from "expo-router";
import Share2 from "icons/share-2";
import { StyleSheet, Text, View } from "react-native";

import { shareText } from "@/device/share";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE, RED } from "@/ui/colors";
import { gradient } from "@/ui/gradient";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";

type Params = { nivel?: string; nombre?: string; fecha?: string };

export function DiplomaA2Screen() {
  const {
    nivel = "A2",
    nombre = "Estudiante",
    fecha = new Date().toLocaleDateString(),
  } = useLocalSearchParams<Params>();
  const goBack = useGoBack("/(tabs)/A2_Plataforma");

  const share = () =>
    shareText(
      `¡He aprobado el examen de nivel ${nivel} en la Solvaria! \n\n` +
        `Nombre: ${nombre}\nNivel: ${nivel}\nFecha: ${fecha}\n\n¡Gracias por la enseñanza!`,
      `Diploma Nivel ${nivel}`,
    ).catch((error) => console.warn("Error al compartir:", error));

  return (
    <View style={styles.background}>
      <Page background="transparent" contentStyle={styles.content}>
        <Text role="heading" style={styles.title}>
          ¡Felicidades!
        </Text>
        <Text style={styles.subtitle}>Has aprobado el examen de nivel {nivel}</Text>
        <View style={styles.card}>
          <Text style={styles.cardTitle}>Diploma de Aprobación</Text>
          <Text style={styles.cardText}>Otorgado a:</Text>
          <Text style={styles.name}>{nombre}</Text>
          <Text style={styles.cardText}>Por haber aprobado exitosamente el examen de nivel</Text>
          <Text style={styles.level}>{nivel}</Text>
          <Text style={styles.date}>{fecha}</Text>
        </View>
        <ActionButton text="Compartir con el profesor" icon={Share2} onPress={share} />
        <Press role="link" onPress={goBack} style={styles.back}>
          <Text style={styles.backText}>Volver al inicio</Text>
        </Press>
      </Page>
    </View>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, ...gradient(["#fffde7", "#ffe0b2", "#ffecb3"]) },
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  title: { fontSize: 34, fontWeight: "800", color: "#b26a00" },
  subtitle: { ...TEXT.large, color: "#5d4037", textAlign: "center" },
  card: {
    width: "100%",
    maxWidth: 420,
    alignItems: "center",
    gap: 12,
    marginVertical: 12,
    paddingVertical: 32,
    paddingHorizontal: 20,
    borderRadius: RADIUS.large,
    backgroundColor: "#fff",
    boxShadow: "0 6px 20px rgba(178, 106, 0, 0.2)",
  },
  cardTitle: { ...TEXT.heading, fontWeight: "700", color: "#3e2d0a", textAlign: "center" },
  cardText: { ...TEXT.body, color: "#5d4037", textAlign: "center" },
  name: { ...TEXT.display, fontWeight: "700", color: BLUE, textDecorationLine: "underline", textAlign: "center" },
  level: { ...TEXT.display, fontWeight: "800", color: RED },
  date: { ...TEXT.body, fontStyle: "italic", color: "#757575" },
  back: { minHeight: 48, justifyContent: "center", paddingHorizontal: 16 },
  backText: { ...TEXT.body, color: BLUE, textDecorationLine: "underline" },
});
