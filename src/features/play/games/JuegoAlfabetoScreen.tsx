import { useRouter } from "expo-router";
import X from "icons/x";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, Text } from "react-native";

import { ALFABETO_ENTRIES, ALFABETO_IMAGENES, type AlfabetoEntry } from "@/content/letters/alphabet";
import { useNoNews } from "@/ui/calm";
import { GREY, INK } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { TARGET, TEXT } from "@/ui/scale";

import { Feedback } from "./Feedback";
import { GameButton, GameButtons, GameEnd } from "./GameEnd";
import { GamePage, GAMES_HUB } from "./GamePage";
import { LetterTiles, useLetters } from "./LetterTiles";
import { reproducirAudio } from "./sounds";

const SECONDS = 15;

type WordProps = {
  entry: AlfabetoEntry;
  /** Where the learner is in the game. */
  place: string;
  last: boolean;
  onRetry: () => void;
  onNext: () => void;
  onNextLevel: () => void;
  onLeave: () => void;
};

function Word({ entry: { ejemplo, imagen }, place, last, onRetry, onNext, onNextLevel, onLeave }: WordProps) {
  const word = ejemplo.replace(/\s/g, "");
  const letters = useLetters(word);
  const [seconds, setSeconds] = useState(SECONDS);
  const [right, setRight] = useState<boolean>();
  const resolved = right !== undefined;
  useNoNews(!resolved);

  const resolve = (result: boolean) => {
    setRight(result);
    void reproducirAudio(result ? "acierto" : "error");
  };

  const tick = useEffectEvent(() => {
    setSeconds(seconds - 1);
    if (seconds === 1) resolve(false);
  });
  useEffect(() => {
    if (resolved) return;
    const clock = setInterval(tick, 1000);
    return () => clearInterval(clock);
  }, [resolved]);

  const put = (tile: number) => {
    const built = letters.place(tile);
    if (built.length === word.length) resolve(built === word);
  };

  const picture = ALFABETO_IMAGENES[imagen];
  return (
    <>
      <Text role="timer" style={styles.seconds}>
        {seconds}s
      </Text>
      <Text style={styles.place}>{place}</Text>
      {picture ? <ObjectPicture of={picture} size={180} label={ejemplo} style={styles.picture} /> : null}
      <LetterTiles {...letters} disabled={resolved} onPlace={put} />
      <Feedback answer={resolved ? { right, text: right ? "¡Correcto!" : "Incorrecto" } : undefined} />
      {resolved ? (
        <Text style={styles.explanation}>
          {right
            ? "¡Excelente trabajo! Has formado la palabra correctamente."
            : `La respuesta correcta era: ${ejemplo}`}
        </Text>
      ) : null}
      {right && last ? (
        <GameEnd title="¡Nivel completado!">
          <GameButton text="Siguiente nivel" onPress={onNextLevel} />
          <GameButton text="Volver a juegos" onPress={onLeave} />
        </GameEnd>
      ) : resolved ? (
        <GameButtons>
          {right ? null : <GameButton text="Intentar de nuevo" onPress={onRetry} />}
          {last ? null : <GameButton text="Siguiente palabra" onPress={onNext} />}
        </GameButtons>
      ) : null}
    </>
  );
}

function WordBuilding() {
  const router = useRouter();
  const [level, setLevel] = useState(1);
  const [position, setPosition] = useState(0);
  const [attempt, setAttempt] = useState(0);
  const leave = () => router.replace(GAMES_HUB);

  // Only the first level has words.
  const words = level === 1 ? ALFABETO_ENTRIES : [];
  const entry = words.at(position);
  return (
    <>
      <GamePage title="Juego de Letras" onBack={leave}>
        {entry ? (
          <Word
            key={`${position} ${attempt}`}
            entry={entry}
            place={`Nivel: ${level} | Palabra: ${position + 1}/${words.length}`}
            last={position + 1 === words.length}
            onRetry={() => setAttempt(attempt + 1)}
            onNext={() => setPosition(position + 1)}
            onNextLevel={() => {
              setLevel(level + 1);
              setPosition(0);
            }}
            onLeave={leave}
          />
        ) : (
          <GameEnd title="¡Juego completado!">
            <GameButton text="Volver a juegos" onPress={leave} />
          </GameEnd>
        )}
      </GamePage>
      <Press aria-label="Cerrar" onPress={leave} style={styles.close}>
        <Icon of={X} color={INK} size={28} />
      </Press>
    </>
  );
}

export const JuegoAlfabetoScreen = () => (
  <RenewOnLeave>
    <WordBuilding />
  </RenewOnLeave>
);

const styles = StyleSheet.create({
  seconds: { fontSize: 32, lineHeight: 40, fontWeight: "700", textAlign: "center", color: "#d32f2f" },
  place: { ...TEXT.body, textAlign: "center", color: GREY },
  picture: { alignSelf: "center" },
  explanation: { ...TEXT.body, textAlign: "center", color: GREY },
  close: {
    position: "absolute",
    top: 60,
    right: 20,
    width: TARGET,
    height: TARGET,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: TARGET / 2,
    backgroundColor: "#fff",
    boxShadow: "0 1px 4px rgba(0, 0, 0, 0.3)",
  },
});
