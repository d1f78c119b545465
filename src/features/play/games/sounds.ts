import { loadSound } from "@/device/sound";
import acierto from "@assets/images/acierto.mp3";
import error from "@assets/images/error.mp3";

const SOUNDS = { acierto, error };

/** Either lasts two seconds, and a browser may first have to fetch it. */
const LONGEST = 4000;

/** A game goes on without its sound where none can be played. */
export async function reproducirAudio(name: keyof typeof SOUNDS) {
  try {
    const sound = await loadSound(SOUNDS[name]);
    setTimeout(sound.unload, LONGEST);
    await sound.replay();
  } catch {}
}
