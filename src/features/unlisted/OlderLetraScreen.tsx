import { useLocalSearchParams, useRouter } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import { speak } from "@/device/speak";
import { alfabetos, imagenes } from "@/features/play/letters/IndiceScreen";
import { LetterBackButton } from "@/features/play/letters/LetterBackButton";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { SupportText } from "@/ui/SupportText";

/** The letter as it was shown before the school spoke French and English. */
export function LetraScreen() {
  const router = useRouter();
  const { letra } = useLocalSearchParams();
  const entry = alfabetos.find((one) => one.letra === letra);
  if (!entry) return <Text>Letra no encontrada</Text>;

  const picture = imagenes[entry.imagen];
  return (
    <View style={styles.screen}>
      <Page contentStyle={styles.page}>
        <Text role="heading" aria-level={1} style={styles.letter}>
          {entry.letra}
        </Text>
        <SupportText text={entry.arabe} lang="ar" align="center" style={styles.arabic} />
        <Text style={styles.example}>
          {entry.ejemplo} — <SupportText inline text={entry.traduccion} lang="ar" style={styles.translation} />
        </Text>
        {picture ? <ObjectPicture of={picture} size={180} /> : null}
        <ActionButton text="Escuchar" color={BLUE} onPress={() => speak(`${entry.letra}. Ejemplo: ${entry.ejemplo}`)} />
      </Page>
      <LetterBackButton text="← Volver" onPress={() => router.replace("/(tabs)/indice")} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { alignItems: "center", gap: 12, paddingTop: 64 },
  letter: { fontSize: 96, lineHeight: 112, fontWeight: "700", color: "#d32f2f" },
  arabic: { fontSize: 60, fontWeight: "700", color: "#1976d2" },
  example: { fontSize: 20, textAlign: "center", color: "#333" },
  translation: { fontSize: 20, fontWeight: "700", color: "#388e3c" },
});
