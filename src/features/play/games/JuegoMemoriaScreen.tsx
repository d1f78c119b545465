import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { MEMORY_CARDS } from "@/content/games/firstGames";
import { shuffleRandom } from "@/engines/exercises/shuffle";
import { GOLD, GREEN, INK, PALE_GREEN } from "@/ui/colors";
import { Press } from "@/ui/Press";
import { RADIUS, STEP } from "@/ui/scale";
import { TaughtText } from "@/ui/TaughtText";

import { Feedback } from "./Feedback";
import { GameButton, GameButtons } from "./GameEnd";
import { GamePage } from "./GamePage";
import { OnceMore } from "./OnceMore";
import { useDelayedStep } from "./useDelayedStep";

/** Lies the same at every visit until the app is started again. */
const DECK = shuffleRandom([...MEMORY_CARDS, ...MEMORY_CARDS]);

function Memory({ onLeave }: { onLeave: () => void }) {
  const [open, setOpen] = useState<number[]>([]);
  const [matched, setMatched] = useState<number[]>([]);
  const later = useDelayedStep();

  const turn = (place: number) => {
    if (open.length === 2) return;
    const now = [...open, place];
    setOpen(now);
    if (now.length < 2) return;
    const [first, second] = now.map((each) => DECK[each].id);
    later(800, () => {
      if (first === second) setMatched([...matched, first]);
      setOpen([]);
    });
  };

  const complete = matched.length === MEMORY_CARDS.length;
  return (
    <GamePage title="Juego de Memoria">
      <View style={styles.cards}>
        {DECK.map(({ id, texto }, place) => {
          const shown = open.includes(place) || matched.includes(id);
          return (
            <Press
              key={place}
              aria-label={`Carta ${place + 1}: ${shown ? texto : "cerrada"}`}
              disabled={shown}
              onPress={() => turn(place)}
              style={[styles.card, shown && styles.shown]}
            >
              <TaughtText style={styles.face}>{shown ? texto : "?"}</TaughtText>
            </Press>
          );
        })}
      </View>
      <Feedback answer={complete ? { right: true, text: "¡Completado!" } : undefined} />
      {complete ? (
        <GameButtons>
          <GameButton text="Volver a juegos" onPress={onLeave} />
        </GameButtons>
      ) : null}
    </GamePage>
  );
}

export const JuegoMemoriaScreen = () => <OnceMore game={Memory} />;

const styles = StyleSheet.create({
  cards: { flexDirection: "row", justifyContent: "center", gap: 2 * STEP, paddingVertical: 4 * STEP },
  card: {
    flex: 1,
    maxWidth: 96,
    height: 96,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: INK,
    borderRadius: RADIUS.medium,
    backgroundColor: INK,
  },
  shown: { borderColor: GREEN, backgroundColor: PALE_GREEN },
  face: { fontSize: 36, lineHeight: 46, color: GOLD },
});
