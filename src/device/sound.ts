import { createAudioPlayer, type AudioPlayer, type AudioSource } from "expo-audio";
import { Platform } from "react-native";

export type { AudioSource } from "expo-audio";

/** To remove a player only takes it off a list: the phone's few decoders stay busy until it is released. */
function discard(player: AudioPlayer) {
  player.remove();
  player.release();
}

export type Sound = {
  /** Plays from the start; resolves when the sound is over. */
  replay: () => Promise<void>;
  unload: () => void;
};

/** Loads a recorded sound. Fails when it can't be played; a browser finds that out only as it plays. */
export async function loadSound(source: AudioSource): Promise<Sound> {
  const player = createAudioPlayer(source);
  try {
    await new Promise<void>((resolve, reject) => {
      // An iPhone's browser loads a sound only when it is to play.
      if (player.isLoaded || Platform.OS === "web") resolve();
      player.addListener("playbackStatusUpdate", ({ isLoaded, error }) => {
        if (error) reject(new Error(error));
        else if (isLoaded) resolve();
      });
    });
  } catch (error) {
    discard(player);
    throw error;
  }

  let over = () => {};
  player.addListener("playbackStatusUpdate", ({ didJustFinish, error }) => {
    if (didJustFinish || error) over();
  });
  return {
    async replay() {
      await player.seekTo(0);
      player.play();
      await new Promise<void>((resolve) => {
        over = resolve;
      });
    },
    unload() {
      over();
      discard(player);
    },
  };
}
