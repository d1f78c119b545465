import { useRouter, type Href } from "expo-router";
import Check from "icons/check";
import GraduationCap from "icons/graduation-cap";
import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

import { BackArrow } from "@/ui/BackArrow";
import { GREEN, GREY, INK, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";

type PageProps = PropsWithChildren<{ level: string; hub: Href }>;

export function GatewayPage({ level, hub, children }: PageProps) {
  const router = useRouter();
  return (
    <Page
      background={PALE_GREEN}
      header={<BackArrow labelled color={GREEN} onPress={() => router.replace(hub)} />}
      contentStyle={styles.content}
    >
      <View style={styles.header}>
        <Icon of={GraduationCap} size={56} color={GREEN} />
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
          {state === "done" ? (
            <Icon of={Check} size={20} color="#fff" />
          ) : (
            <Text style={styles.numberText}>{number}</Text>
          )}
        </View>
        <Text style={styles.boxTitle}>{title}</Text>
      </View>
      {text ? <Text style={styles.text}>{text}</Text> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 },
  header: { alignItems: "center", gap: 4 },
  title: { ...TEXT.title, fontWeight: "800", textAlign: "center", color: INK },
  text: { ...TEXT.body, color: INK },
  box: {
    gap: 8,
    padding: 16,
    borderRadius: RADIUS.medium,
    borderWidth: 2,
    borderColor: "transparent",
    backgroundColor: "#fff",
  },
  boxTitle: { ...TEXT.large, flexShrink: 1, fontWeight: "700", color: INK },
  done: { borderColor: GREEN, backgroundColor: "#eef8f1" },
  locked: { backgroundColor: "#e8ebe9" },
  stepHeader: { flexDirection: "row", alignItems: "center", gap: 12 },
  number: {
    width: 34,
    height: 34,
    borderRadius: 17,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: GREEN,
  },
  lockedNumber: { backgroundColor: GREY },
  numberText: { ...TEXT.large, fontWeight: "700", color: "#fff" },
});
