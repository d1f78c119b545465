import type { PropsWithChildren } from "react";
import { Pressable, StyleSheet, Text } from "react-native";

import { BackArrow } from "@/ui/BackArrow";
import { Page } from "@/ui/Page";
import { useGoBack } from "@/ui/useGoBack";

export const MICROPHONE_REFUSED = "Permiso de micrófono denegado. Actívalo en los ajustes del sistema.";

export function VoiceTestPage({ children }: PropsWithChildren) {
  const goBack = useGoBack();
  return (
    <Page header={<BackArrow onPress={goBack} />} contentStyle={styles.page}>
      {children}
    </Page>
  );
}

type ButtonProps = { text: string; onPress: () => void; disabled?: boolean };

export function RecordButton({ text, onPress, disabled = false }: ButtonProps) {
  return (
    <Pressable
      role="button"
      disabled={disabled}
      aria-disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && { opacity: 0.5 }]}
    >
      <Text style={styles.buttonText}>{text}</Text>
    </Pressable>
  );
}

export function ErrorLine({ text }: { text: string }) {
  return text ? (
    <Text role="status" style={[styles.text, { color: "#c62828" }]}>
      {text}
    </Text>
  ) : null;
}

export const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16 },
  title: { fontSize: 25, fontWeight: "800", color: "#1a1a1a" },
  text: { fontSize: 17, lineHeight: 25, textAlign: "center", color: "#333" },
  button: {
    minHeight: 54,
    justifyContent: "center",
    paddingHorizontal: 28,
    borderRadius: 14,
    backgroundColor: "#1976d2",
  },
  buttonText: { fontSize: 18, fontWeight: "700", color: "#fff" },
});
