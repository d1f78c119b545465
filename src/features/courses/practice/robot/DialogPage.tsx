import Close from "icons/x";
import type { Ref } from "react";
import { StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { useKeepAwake } from "@/device/keepAwake";
import { WebPage, type WebPageHandle } from "@/device/WebPage";
import { useNoNews } from "@/ui/calm";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { STEP, TARGET, TEXT } from "@/ui/scale";

/** The dialogue page's own ground. */
const NIGHT = "#0d1626";

type Props = {
  ref: Ref<WebPageHandle>;
  title: string;
  html: string;
  onMessage: (text: string) => void;
  onRenew: () => void;
  onClose: () => void;
};

export function DialogPage({ ref, title, html, onMessage, onRenew, onClose }: Props) {
  const insets = useSafeAreaInsets();
  useKeepAwake();
  useNoNews(true);
  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <View style={styles.bar}>
        <Press onPress={onClose} aria-label="Cerrar" style={styles.close}>
          <Icon of={Close} color="#fff" size={24} />
        </Press>
        <Text role="heading" aria-level={1} style={styles.title}>
          {title}
        </Text>
        <View style={styles.balance} />
      </View>
      <WebPage
        ref={ref}
        html={html}
        title="Profesor robótico"
        onMessage={onMessage}
        onRenew={onRenew}
        onError={(event) => console.warn("WebView error:", event)}
        style={styles.page}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: NIGHT },
  bar: { flexDirection: "row", alignItems: "center", paddingHorizontal: 2 * STEP, paddingVertical: STEP },
  close: {
    width: TARGET,
    height: TARGET,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: TARGET / 2,
    backgroundColor: "#1a2740",
  },
  title: { ...TEXT.large, flex: 1, fontWeight: "700", color: "#fff", textAlign: "center" },
  balance: { width: TARGET },
  page: { flex: 1, backgroundColor: NIGHT },
});
