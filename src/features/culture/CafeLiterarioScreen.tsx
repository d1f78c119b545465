import { useRouter } from "expo-router";
import { Image, StyleSheet, Text, View } from "react-native";

import { CAFE_UNITS } from "@/content/culture/cafe";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { Page } from "@/ui/Page";
import { STEP, TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";
import cervantes from "@assets/autores/cervantes.webp";
import machado from "@assets/autores/machado.webp";
import pardo from "@assets/autores/pardo.webp";

const BROWN = "#5d4037";

export function CafeLiterarioScreen() {
  const router = useRouter();
  const goBack = useGoBack();
  return (
    <Page background="#f7efe5" contentStyle={styles.page}>
      <BackArrow color={BROWN} onPress={goBack} />
      <View style={styles.table}>
        {[cervantes, pardo, machado].map((portrait, seat) => (
          <Image key={seat} source={portrait} style={[styles.portrait, seat === 1 && styles.middle]} />
        ))}
      </View>
      <Text role="heading" aria-level={1} style={styles.title}>
        Café literario
      </Text>
      {CAFE_UNITS.map(({ es, ar }, index) => (
        <ActionButton
          key={es}
          text={es}
          arabic={ar}
          color={BROWN}
          onPress={() => router.push(`/CafeLiterarioDialogoScreen?unidad=${index + 1}&idx=0`)}
        />
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP, paddingTop: 0 },
  table: { flexDirection: "row", justifyContent: "center", alignItems: "center" },
  portrait: { width: 88, height: 88, marginHorizontal: -6, borderWidth: 4, borderColor: "#fff", borderRadius: 44 },
  middle: { width: 104, height: 104, borderRadius: 52, zIndex: 1 },
  title: { ...TEXT.display, fontWeight: "700", color: BROWN, textAlign: "center" },
});
