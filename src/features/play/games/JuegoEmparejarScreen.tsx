import { useRouter } from "expo-router";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { PAIR_LEVELS } from "@/content/games/pairs";
import { speak } from "@/device/speak";
import { useQuietOnLeave } from "@/lesson/useQuietOnLeave";
import { GREY, INK, TRUE_COLOUR } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { languageOf, LineText } from "@/ui/LineText";
import { Press } from "@/ui/Press";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RADIUS, STEP, TEXT } from "@/ui/scale";

import { Feedback } from "./Feedback";
import { GameButton, GameButtons, GameEnd } from "./GameEnd";
import { GamePage, GAMES_HUB } from "./GamePage";
import { mezclarParesNivel } from "./pairs";
import { reproducirAudio } from "./sounds";
import { useDelayedStep } from "./useDelayedStep";

export { mezclarPares, mezclarParesNivel } from "./pairs";

function Level({ level, onNext }: { level: number; onNext: () => void }) {
  const [deck] = useState(() => mezclarParesNivel(level));
  const [selected, setSelected] = useState<number[]>([]);
  const [matched, setMatched] = useState<string[]>([]);
  const [attempts, setAttempts] = useState(0);
  const later = useDelayedStep();

  const turn = (place: number) => {
    if (selected.length === 2) return;
    const card = deck[place];
    speak(card.valor, { language: card.tipo, queued: true }).catch(() => {});
    setSelected([...selected, place]);
    if (selected.length === 0) return;

    setAttempts(attempts + 1);
    const other = deck[selected[0]];
    if (card.id === other.id) {
      void reproducirAudio("acierto");
      later(600, () => {
        setMatched([...matched, card.id]);
        setSelected([]);
      });
    } else {
      later(900, () => setSelected([]));
    }
  };

  const complete = matched.length === deck.length / 2;
  return (
    <>
      <View style={styles.cards}>
        {deck.map(({ tipo, valor, id }, place) => {
          const found = matched.includes(id);
          const chosen = selected.includes(place);
          return (
            <Press
              key={`${tipo} ${id}`}
              ref={keepAsWritten}
              lang={languageOf(valor)}
              disabled={found || chosen}
              onPress={() => turn(place)}
              accessibilityState={{ selected: chosen, disabled: found || chosen }}
              style={[styles.card, chosen && styles.chosen, found && styles.found]}
            >
              <LineText centred text={valor} style={styles.word} />
            </Press>
          );
        })}
      </View>
      <Text style={styles.attempts}>Intentos: {attempts}</Text>
      <Feedback answer={complete ? { right: true, text: "¡Nivel completado!" } : undefined} />
      {complete ? (
        <GameButtons>
          <GameButton text="Siguiente nivel" onPress={onNext} />
        </GameButtons>
      ) : null}
    </>
  );
}

function Pairs() {
  const router = useRouter();
  const [level, setLevel] = useState(0);
  useQuietOnLeave();
  const levels = PAIR_LEVELS.length;
  return (
    <GamePage title={`Nivel ${Math.min(level + 1, levels)} / ${levels}`}>
      {level < levels ? (
        <Level key={level} level={level} onNext={() => setLevel(level + 1)} />
      ) : (
        <GameEnd title="¡Juego completado!">
          <GameButton text="Jugar de nuevo" onPress={() => setLevel(0)} />
          <GameButton text="Volver a juegos" onPress={() => router.replace(GAMES_HUB)} />
        </GameEnd>
      )}
    </GamePage>
  );
}

export const JuegoEmparejarScreen = () => (
  <RenewOnLeave>
    <Pairs />
  </RenewOnLeave>
);

const styles = StyleSheet.create({
  cards: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 2 * STEP },
  card: {
    flexBasis: "45%",
    maxWidth: 220,
    flexGrow: 1,
    minHeight: 64,
    justifyContent: "center",
    padding: STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#e3e3e3",
  },
  chosen: { ...TRUE_COLOUR, backgroundColor: "#ffd600" },
  found: { backgroundColor: "#43a047" },
  word: { ...TEXT.heading, fontWeight: "700", textAlign: "center", color: INK },
  attempts: { ...TEXT.large, textAlign: "center", color: GREY },
});
