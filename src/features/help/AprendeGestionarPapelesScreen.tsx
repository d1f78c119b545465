import { useRouter } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import { CLOSING, PAPERWORK_GUIDE } from "@/content/help/paperwork";
import { ActionButton } from "@/ui/ActionButton";
import { GREEN, INK, PALE_GREEN } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { SupportText } from "@/ui/SupportText";

import { GuideText } from "./GuideText";

export function AprendeGestionarPapelesScreen() {
  const router = useRouter();
  return (
    <Page
      background={PALE_GREEN}
      header={
        <View style={styles.fixed}>
          <ScreenHeader title="Aprende a gestionar tus papeles administrativos" color="plain" />
          <View style={styles.directory}>
            <ActionButton
              text="Administraciones, Organizaciones y Centros de Acogida"
              arabic="إدارات، منظمات ومراكز الإيواء"
              onPress={() => router.push("/(tabs)/ComunidadInfoScreen")}
            />
          </View>
        </View>
      }
      contentStyle={styles.page}
    >
      <GuideText blocks={PAPERWORK_GUIDE} />
      <View style={styles.closing}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {"Carpeta Ciudadana "}
          <SupportText text="ملف المواطن" lang="ar" inline style={styles.titleAr} />
        </Text>
        {CLOSING.map(({ title, lines, arabic }) => (
          <View key={title} style={styles.block}>
            <Text style={[styles.line, styles.bold]}>{title}</Text>
            {lines.map((line) => (
              <Text key={line} style={styles.line}>
                {line}
              </Text>
            ))}
            <SupportText text={arabic} lang="ar" align="center" />
          </View>
        ))}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  fixed: { width: "100%", maxWidth: 720, alignSelf: "center", backgroundColor: PALE_GREEN },
  directory: { paddingHorizontal: 4 * STEP, paddingBottom: 3 * STEP },
  page: { gap: 4 * STEP, paddingTop: STEP },
  closing: { gap: 5 * STEP, padding: 4 * STEP, borderRadius: RADIUS.large, backgroundColor: "#fff" },
  title: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
  titleAr: { ...TEXT.heading, fontWeight: "700", color: GREEN },
  block: { gap: STEP },
  line: { ...TEXT.body, color: INK, textAlign: "center" },
  bold: { fontWeight: "700" },
});
