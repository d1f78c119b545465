import CloudDownload from "icons/cloud-download";
import Settings from "icons/settings";
import { StyleSheet, Text, View } from "react-native";

import { GOLD } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { RADIUS, TEXT } from "@/ui/scale";

import type { UpdateState } from "./updates/types";
import { useAppUpdates } from "./updates/useAppUpdates";

type Banner = { title: string; subtitle: string };

const CHECKING = "Comprobando actualizaciones…";

function describe({ status, version = "" }: UpdateState): Banner | null {
  switch (status) {
    case "checking":
    case "downloaded":
      return { title: "Preparando actualización", subtitle: CHECKING };
    case "update_available":
      return {
        title: `Nueva versión ${version} disponible`,
        subtitle: "Pulsa aquí para descargar e instalar (mejor con Wi‑Fi).",
      };
    case "downloading":
      return { title: "Descargando actualización", subtitle: CHECKING };
    case "awaiting_permission":
      return {
        title: "Activa “Instalar apps desconocidas”",
        subtitle: "Activa el permiso y vuelve a la app para continuar.",
      };
    default:
      return null;
  }
}

export function UpdateBanner() {
  const { state, downloadUpdate, installDownloadedUpdate } = useAppUpdates({ checkDelayMs: 45000 });
  const banner = describe(state);
  if (!banner) return null;

  const busy = state.status === "checking" || state.status === "downloading";
  return (
    <Press
      disabled={busy}
      onPress={state.status === "update_available" ? downloadUpdate : installDownloadedUpdate}
      style={styles.banner}
    >
      <Icon of={state.status === "awaiting_permission" ? Settings : CloudDownload} color={GOLD} size={26} />
      <View style={styles.lines}>
        <Text style={styles.title}>{banner.title}</Text>
        <Text style={styles.subtitle}>{banner.subtitle}</Text>
        {state.status === "downloading" ? (
          <View style={styles.track}>
            <View style={styles.bar} />
          </View>
        ) : null}
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: "row",
    alignItems: "center",
    gap: 16,
    padding: 16,
    borderRadius: RADIUS.medium,
    backgroundColor: "#1a1a1a",
  },
  lines: { flex: 1, gap: 3 },
  title: { ...TEXT.body, fontWeight: "700", color: GOLD },
  subtitle: { ...TEXT.small, color: "#e8e8e8" },
  track: { height: 5, marginTop: 8, borderRadius: 3, overflow: "hidden", backgroundColor: "#444" },
  bar: { width: "60%", height: 5, borderRadius: 3, backgroundColor: GOLD },
});
