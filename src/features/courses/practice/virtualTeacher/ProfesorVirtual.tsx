import { useEvent } from "expo";
import { useFocusEffect, useRouter } from "expo-router";
import { useVideoPlayer } from "expo-video";
import Play from "icons/play";
import { useCallback, useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";

import { FilmView } from "@/device/FilmView";
import { ActionButton } from "@/ui/ActionButton";
import { GREEN, INK } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import welcome from "@assets/intro.mp4";

const TAP = 60;

export function ProfesorVirtual() {
  const router = useRouter();
  const player = useVideoPlayer(welcome, (film) => {
    film.playbackRate = 0.85;
  });
  // In a browser only a player that is already shown can begin.
  useEffect(() => player.play(), [player]);
  const { isPlaying } = useEvent(player, "playingChange", { isPlaying: player.playing });
  // The screen stays behind the next one; the teacher must not go on talking there.
  useFocusEffect(
    useCallback(
      () => () => {
        try {
          player.pause();
        } catch {
          // The player went with the screen.
        }
      },
      [player],
    ),
  );

  function toggle() {
    if (isPlaying) {
      player.pause();
      return;
    }
    if (player.duration > 0 && player.currentTime >= player.duration - 0.1) player.replay();
    player.play();
  }

  function goOn() {
    player.pause();
    router.push("/ProfesorVirtualVideo2");
  }

  return (
    <Page contentStyle={styles.page}>
      <Text role="heading" aria-level={1} style={styles.title}>
        Profesor Virtual
      </Text>
      <View style={styles.frame}>
        <FilmView player={player} film={welcome} nativeControls={false} contentFit="cover" style={styles.film} />
        <Press
          aria-label={isPlaying ? "Pausar el vídeo" : "Reproducir el vídeo"}
          onPress={toggle}
          style={[styles.tap, !isPlaying && styles.waiting]}
        >
          {/* A browser waits for a tap when the film is the first thing that it opens. */}
          {isPlaying ? null : <Icon of={Play} color="#fff" size={32} />}
        </Press>
      </View>
      <Text style={styles.text}>Bienvenidos al curso de español nivel A1. Hoy aprenderemos el alfabeto.</Text>
      <SupportText
        text="مرحبًا بكم في دورة اللغة الإسبانية المستوى A1. اليوم سنتعلم الأبجدية."
        lang="ar"
        style={styles.arabic}
      />
      <ActionButton text="Siguiente" onPress={goOn} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  title: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
  frame: { height: 340, marginHorizontal: -4 * STEP, backgroundColor: "#000" },
  film: { width: "100%", height: "100%" },
  tap: {
    position: "absolute",
    top: "50%",
    left: "50%",
    width: TAP,
    height: TAP,
    marginTop: -TAP / 2,
    marginLeft: -TAP / 2,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: TAP / 2,
  },
  waiting: { backgroundColor: "rgba(0, 0, 0, 0.6)" },
  text: { ...TEXT.large, color: INK },
  arabic: { ...TEXT.large, fontWeight: "700", color: GREEN },
});
