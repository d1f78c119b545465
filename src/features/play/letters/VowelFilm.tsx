import { useEventListener } from "expo";
import { useVideoPlayer } from "expo-video";
import Play from "icons/play";
import { useEffect, useState } from "react";
import { Image, StyleSheet, View, type ImageSourcePropType } from "react-native";

import { FilmView } from "@/device/FilmView";
import { ActionButton } from "@/ui/ActionButton";

type Film = { film: number; still: ImageSourcePropType };

type Props = {
  video: Film;
  /** On the button. */
  text: string;
  /** What is seen, for those who do not see it. */
  label: string;
};

/** A player exists only while it runs: ten of them at once are more than an old phone can decode. */
export function VowelFilm({ video, text, label }: Props) {
  const [starts, setStarts] = useState(0);
  return (
    <>
      <View accessible role="img" aria-label={label} style={styles.frame}>
        <Image source={video.still} resizeMode="contain" style={styles.picture} />
        {starts > 0 ? <RunningFilm film={video.film} starts={starts} onOver={() => setStarts(0)} /> : null}
      </View>
      <ActionButton icon={Play} text={text} onPress={() => setStarts((count) => count + 1)} />
    </>
  );
}

/** Begins anew whenever `starts` changes. */
function RunningFilm({ film, starts, onOver }: { film: number; starts: number; onOver: () => void }) {
  const [visible, setVisible] = useState(false);
  const player = useVideoPlayer(film);
  // In a browser only a player that is already shown can begin.
  useEffect(() => {
    player.replay();
    player.play();
  }, [player, starts]);
  useEventListener(player, "playToEnd", onOver);
  return (
    <FilmView
      player={player}
      film={film}
      nativeControls={false}
      contentFit="contain"
      onFirstFrameRender={() => setVisible(true)}
      style={[styles.picture, styles.film, !visible && styles.loading]}
    />
  );
}

const styles = StyleSheet.create({
  frame: { width: 220, height: 120, backgroundColor: "#000" },
  picture: { width: 220, height: 120 },
  film: { position: "absolute" },
  loading: { opacity: 0 },
});
