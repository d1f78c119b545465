import type { ComponentProps } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";

import { ActionButton } from "@/ui/ActionButton";
import { GREEN } from "@/ui/colors";
import { RADIUS } from "@/ui/scale";

export function SendButton({ sending, ...button }: ComponentProps<typeof ActionButton> & { sending: boolean }) {
  if (!sending) return <ActionButton {...button} />;
  return (
    <View role="status" style={styles.sending}>
      <ActivityIndicator color="#fff" aria-label="Enviando" />
    </View>
  );
}

const styles = StyleSheet.create({
  sending: {
    minHeight: 54,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: RADIUS.medium,
    backgroundColor: GREEN,
    opacity: 0.6,
  },
});
