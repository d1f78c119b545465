import { ScrollView, StyleSheet, Text, View } from "react-native";

import { GradientPress } from "@/ui/GradientPress";
import { MainLayout } from "@/ui/MainLayout";
import { SupportText } from "@/ui/SupportText";

import { COURSE_LEVELS, type CourseLevel } from "./courseLevels";

export const ClasesEspanolScreen = () => (
  <MainLayout>
    <ClasesEspanol />
  </MainLayout>
);

export function ClasesEspanol() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" aria-level={1} style={styles.heading}>
        Niveles de Español
      </Text>
      <SupportText text="مستويات اللغة الإسبانية" lang="ar" style={styles.headingArabic} />
      {COURSE_LEVELS.map((level) => (
        <LevelCard key={level.nivel} {...level} />
      ))}
    </ScrollView>
  );
}

function LevelCard({ nivel, nivelAr, descripcion, descripcionAr, icon, color }: CourseLevel) {
  return (
    <GradientPress color={color} style={styles.card}>
      <View style={[styles.icon, icon === "circle" && styles.round]}>
        <Text style={styles.letter}>{nivel[0]}</Text>
      </View>
      <Text style={styles.title}>{nivel}</Text>
      <SupportText text={nivelAr} lang="ar" style={styles.title} />
      <Text style={styles.text}>{descripcion}</Text>
      <SupportText text={descripcionAr} lang="ar" style={[styles.text, styles.right]} />
    </GradientPress>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#1a1a1a" },
  content: { width: "100%", maxWidth: 720, alignSelf: "center", gap: 16, padding: 16, paddingBottom: 32 },
  heading: { marginTop: 12, fontSize: 26, fontWeight: "700", color: "#fff", textAlign: "center" },
  headingArabic: { marginTop: -8, marginBottom: 4, fontSize: 21, lineHeight: 32, color: "#fff", textAlign: "center" },
  right: { textAlign: "right" },
  card: { gap: 6, padding: 20, borderRadius: 18 },
  icon: {
    width: 32,
    height: 32,
    marginBottom: 4,
    borderRadius: 7,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#fff",
  },
  round: { borderRadius: 16 },
  letter: { fontSize: 19, fontWeight: "800", color: "#1a1a1a" },
  title: { fontSize: 20, lineHeight: 28, fontWeight: "700", color: "#fff" },
  text: { fontSize: 16, lineHeight: 24, color: "#fff" },
});
