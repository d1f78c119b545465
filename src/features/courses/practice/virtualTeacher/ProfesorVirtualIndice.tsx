import { useRouter } from "expo-router";
import { StyleSheet, Text } from "react-native";

import { ActionButton } from "@/ui/ActionButton";
import { INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { STEP, TEXT } from "@/ui/scale";

const UNITS = [
  { nombre: "Unidad 1 - Diálogo", ruta: "/Unidad1Screen" },
  { nombre: "Unidad 2 - Pronunciación", ruta: "/Unidad2Screen" },
  { nombre: "Unidad 3", ruta: "/Unidad3Screen" },
  { nombre: "Unidad 4", ruta: "/Unidad4Screen" },
  { nombre: "Unidad 5", ruta: "/Unidad5Screen" },
] as const;

export function ProfesorVirtualIndice() {
  const router = useRouter();
  return (
    <Page contentStyle={styles.page}>
      <Text role="heading" aria-level={1} style={styles.title}>
        Índice de Unidades
      </Text>
      {UNITS.map(({ nombre, ruta }) => (
        <ActionButton key={ruta} text={nombre} onPress={() => router.push(ruta)} />
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 3 * STEP },
  title: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
});
