import ArrowLeft from "icons/arrow-left";
import Check from "icons/check";
import GraduationCap from "icons/graduation-cap";
import { useRouter, type Href } from "expo-router";
import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, Text, View } from "react-native";

import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";

type PageProps = PropsWithChildren<{ level: string; hub: Href }>;

/** A level's exam as a road of two steps. */
export function GatewayPage({ level, hub, children }: PageProps) {
  const router = useRouter();
  return (
    <Page
      background="#f4f8f6"
      header={
        <Pressable role="button" onPress={() => router.replace(hub)} style={styles.back}>
          <Icon of={ArrowLeft} color="#3f6b54" />
          <Text style={styles.backText}>Volver</Text>
        </Pressable>
      }
      contentStyle={styles.content}
    >
      <View style={styles.header}>
        <Icon of={GraduationCap} size={56} color="#5b8a72" />
        <Text role="heading" aria-level={1} style={styles.title}>{`Examen Final ${level}`}</Text>
        <Text style={styles.text}>Flujo de evaluación</Text>
      </View>
      <View style={styles.box}>
        <Text style={styles.boxTitle}>Proceso de Examen</Text>
        <Text style={styles.text}>• Primero debes completar el examen oral</Text>
        <Text style={styles.text}>• Una vez aprobado, se desbloqueará el examen escrito</Text>
        <Text style={styles.text}>• Ambos exámenes son obligatorios para obtener el certificado</Text>
      </View>
      {children}
    </Page>
  );
}

type StepProps = PropsWithChildren<{
  number: number;
  title: string;
  text?: string;
  state?: "open" | "done" | "locked";
}>;

export function StepCard({ number, title, text, state = "open", children }: StepProps) {
  return (
    <View style={[styles.box, state === "done" && styles.done, state === "locked" && styles.locked]}>
      <View style={styles.stepHeader}>
        <View style={[styles.number, state === "locked" && styles.lockedNumber]}>
          {state === "done" ? <Icon of={Check} size={20} color="#fff" /> : <Text style={styles.numberText}>{number}</Text>}
        </View>
        <Text style={styles.boxTitle}>{title}</Text>
      </View>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: "flex-start", minHeight: 48, flexDirection: "row", alignItems: "center", gap: 8, paddingHorizontal: 16 },
  backText: { fontSize: 16, fontWeight: "600", color: "#3f6b54" },
  content: { gap: 14 },
  header: { alignItems: "center", gap: 4 },
  title: { fontSize: 26, lineHeight: 32, fontWeight: "800", textAlign: "center", color: "#23392d" },
  text: { fontSize: 16, lineHeight: 23, color: "#3c4a42" },
  box: { gap: 8, padding: 16, borderRadius: 16, borderWidth: 2, borderColor: "transparent", backgroundColor: "#fff" },
  boxTitle: { flexShrink: 1, fontSize: 18, lineHeight: 24, fontWeight: "700", color: "#23392d" },
  done: { borderColor: "#4f9a6b", backgroundColor: "#eef8f1" },
  locked: { opacity: 0.6 },
  stepHeader: { flexDirection: "row", alignItems: "center", gap: 10 },
  number: { width: 34, height: 34, borderRadius: 17, alignItems: "center", justifyContent: "center", backgroundColor: "#3f7d5b" },
  lockedNumber: { backgroundColor: "#9aa5a0" },
  numberText: { fontSize: 17, fontWeight: "700", color: "#fff" },
});
