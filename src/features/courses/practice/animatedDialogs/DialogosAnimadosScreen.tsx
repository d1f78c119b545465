import Briefcase from "icons/briefcase";
import BriefcaseMedical from "icons/briefcase-medical";
import Bus from "icons/bus";
import Hand from "icons/hand";
import Play from "icons/play";
import ShoppingCart from "icons/shopping-cart";
import Square from "icons/square";
import Utensils from "icons/utensils";
import { useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { ANIMATED_DIALOGS, type AnimatedDialog, type AnimatedDialogLine } from "@/content/practice/animatedDialogs";
import { BLUE, INK, LINE } from "@/ui/colors";
import { gradient } from "@/ui/gradient";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { SpeakerAvatar } from "./SpeakerAvatar";
import { useDialogPlayer } from "./useDialogPlayer";

const DRAWINGS: Record<string, IconDrawing> = {
  "hand-left": Hand,
  cart: ShoppingCart,
  medkit: BriefcaseMedical,
  briefcase: Briefcase,
  bus: Bus,
  restaurant: Utensils,
};

const SPEAKER = { left: "#00796b", right: "#8e4ec6" };

export function DialogosAnimadosScreen() {
  const insets = useSafeAreaInsets();
  const [dialog, setDialog] = useState(ANIMATED_DIALOGS[0]);
  const { playing, index, toggle, reset } = useDialogPlayer(dialog);

  function choose(next: AnimatedDialog) {
    if (next === dialog) return;
    reset();
    setDialog(next);
  }

  return (
    <View style={[styles.screen, { paddingTop: insets.top, paddingBottom: insets.bottom }]}>
      <ScreenHeader title="Diálogos Animados" support="حوارات متحركة" lang="ar" color={BLUE} />
      <ScrollView horizontal style={styles.themes} contentContainerStyle={styles.themeRow}>
        {ANIMATED_DIALOGS.map((theme) => (
          <ThemeCard key={theme.id} theme={theme} chosen={theme === dialog} onPress={() => choose(theme)} />
        ))}
      </ScrollView>
      <ScrollView tabIndex={0} style={styles.scene} contentContainerStyle={styles.lines}>
        <View style={styles.heading}>
          <View style={styles.titles}>
            <Text role="heading" aria-level={2} style={styles.title}>
              {dialog.titleEs}
            </Text>
            <SupportText text={dialog.titleAr} lang="ar" align="left" />
          </View>
          <Text style={styles.badge}>{`${index + 1} / ${dialog.lines.length}`}</Text>
        </View>
        {dialog.lines.map((line, i) => (
          <Line key={line.id} line={line} past={i < index} speaking={playing && i === index} />
        ))}
      </ScrollView>
      <Press
        onPress={toggle}
        style={[styles.button, playing ? gradient(["#e53935", "#b71c1c"]) : gradient(["#1e88e5", "#0d47a1"])]}
      >
        <Icon of={playing ? Square : Play} color="#fff" />
        <View>
          <Text style={styles.buttonText}>{playing ? "Detener" : "Reproducir Diálogo"}</Text>
          <SupportText text={playing ? "إيقاف" : "تشغيل الحوار"} lang="ar" align="center" style={styles.white} />
        </View>
      </Press>
    </View>
  );
}

function ThemeCard({ theme, chosen, onPress }: { theme: AnimatedDialog; chosen: boolean; onPress: () => void }) {
  return (
    <Press aria-pressed={chosen} onPress={onPress} style={[styles.theme, chosen && styles.chosen]}>
      <Icon of={DRAWINGS[theme.icon]} color={chosen ? "#fff" : BLUE} size={28} />
      <Text style={[styles.themeTitle, chosen && styles.white]}>{theme.titleEs}</Text>
      <SupportText
        text={theme.titleAr}
        lang="ar"
        align="center"
        style={{ ...TEXT.small, ...(chosen && styles.pale) }}
      />
    </Press>
  );
}

function Line({ line, past, speaking }: { line: AnimatedDialogLine; past: boolean; speaking: boolean }) {
  const onLeft = line.side === "left";
  return (
    <View style={[styles.line, !onLeft && styles.fromRight, past && styles.past]}>
      <SpeakerAvatar label={line.avatarLabel} color={SPEAKER[onLeft ? "left" : "right"]} speaking={speaking} />
      <View style={[styles.bubble, speaking && styles.speaking]}>
        <TaughtText style={[styles.spanish, speaking && styles.spoken]}>{line.es}</TaughtText>
        <SupportText text={line.ar} lang="ar" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: "#eef3f9" },
  white: { color: "#fff" },
  pale: { color: "#d6e6fa" },
  themes: { flexGrow: 0 },
  themeRow: { gap: 2 * STEP, padding: 3 * STEP },
  theme: {
    width: 128,
    alignItems: "center",
    gap: STEP,
    padding: 3 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  chosen: { backgroundColor: BLUE },
  themeTitle: { ...TEXT.small, fontWeight: "700", color: INK, textAlign: "center" },
  scene: { flex: 1 },
  lines: { width: "100%", maxWidth: 720, alignSelf: "center", gap: 3 * STEP, padding: 4 * STEP },
  heading: {
    flexDirection: "row",
    alignItems: "center",
    padding: 4 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  titles: { flex: 1 },
  title: { ...TEXT.heading, fontWeight: "700", color: INK },
  badge: {
    ...TEXT.body,
    fontWeight: "700",
    color: BLUE,
    paddingHorizontal: 3 * STEP,
    paddingVertical: STEP,
    borderRadius: RADIUS.medium,
    overflow: "hidden",
    backgroundColor: "#e3effb",
  },
  line: { flexDirection: "row", alignItems: "center", gap: 2 * STEP, paddingRight: 12 * STEP },
  fromRight: { flexDirection: "row-reverse", paddingRight: 0, paddingLeft: 12 * STEP },
  past: { opacity: 0.6 },
  bubble: {
    flexShrink: 1,
    padding: 3 * STEP,
    borderWidth: 2,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  speaking: { borderColor: BLUE },
  spanish: { ...TEXT.large, fontWeight: "600", color: INK },
  spoken: { color: BLUE },
  button: {
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 3 * STEP,
    margin: 3 * STEP,
    borderRadius: RADIUS.medium,
  },
  buttonText: { ...TEXT.large, fontWeight: "700", color: "#fff", textAlign: "center" },
});
