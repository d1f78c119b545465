import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { WritingBox } from "@/engines/exercises/cards/parts";
import { EjerciciosInteractivos } from "@/engines/exercises/EjerciciosInteractivos";
import { layOut } from "@/engines/exercises/prepare";
import { shuffleRandom } from "@/engines/exercises/shuffle";
import type { Ejercicio } from "@/engines/exercises/types";
import { GREEN, INK } from "@/ui/colors";
import { LineText } from "@/ui/LineText";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { AnswerOption, Verdict } from "@/ui/Verdict";

import { splitStatement } from "./statement";

type ByPosition = Record<number, string>;

const RIGHT = "¡Correcto!";
const VERDICTS: Record<string, string> = { [RIGHT]: "¡Correcto! / صحيح", Incorrecto: "Incorrecto / خطأ" };

/** Judges each answer at once, as often as the learner likes, and counts nothing. */
export function EjerciciosUnidad({ ejercicios }: { ejercicios: Ejercicio[] }) {
  const [answers, setAnswers] = useState<ByPosition>({});
  const [feedback, setFeedback] = useState<ByPosition>({});
  // One order for as long as the page lives: an answer must not move the options under the finger.
  const [layouts] = useState(() => layOut(ejercicios, shuffleRandom));

  function handleInput(position: number, text: string) {
    setAnswers((current) => ({ ...current, [position]: text }));
  }

  function checkOpcionMultiple(position: number, right: string | undefined, chosen: string) {
    handleInput(position, chosen);
    setFeedback((current) => ({ ...current, [position]: chosen === right ? RIGHT : "Incorrecto" }));
  }

  function renderAnswers(ejercicio: Ejercicio, position: number) {
    switch (ejercicio.tipo) {
      case "opcion_multiple":
        return (
          <>
            {layouts[position].options.map((option, place) => {
              const chosen = answers[position] === option;
              return (
                <AnswerOption
                  key={place}
                  text={option}
                  chosen={chosen}
                  right={chosen ? feedback[position] === RIGHT : undefined}
                  onPress={() => checkOpcionMultiple(position, ejercicio.respuesta_correcta, option)}
                />
              );
            })}
            <Verdict
              right={feedback[position] ? feedback[position] === RIGHT : undefined}
              text={VERDICTS[feedback[position]]}
            />
          </>
        );
      case "escribir":
        return (
          <WritingBox
            value={answers[position] ?? ""}
            onChangeText={(text) => handleInput(position, text)}
            placeholder="Escribe tu respuesta aquí..."
            autoCapitalize="none"
            autoCorrect={false}
          />
        );
      case "relacionar":
        return <EjerciciosInteractivos ejercicios={[ejercicio]} />;
      default:
        return null;
    }
  }

  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        Ejercicios / تمارين
      </Text>
      {ejercicios.length === 0 ? <Text style={styles.main}>No hay ejercicios para esta unidad.</Text> : null}
      {ejercicios.map((ejercicio, position) => {
        const { main, support } = splitStatement(ejercicio.enunciado);
        return (
          <View key={position} style={styles.card}>
            <Text style={styles.main}>{main}</Text>
            {support === undefined ? null : <LineText text={support} style={[styles.main, styles.support]} />}
            {renderAnswers(ejercicio, position)}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 4 * STEP, marginTop: 3 * STEP },
  heading: { ...TEXT.title, fontWeight: "700", color: GREEN },
  card: { gap: 2 * STEP, padding: 4 * STEP, borderRadius: RADIUS.medium, backgroundColor: "#f5f5f5" },
  main: { ...TEXT.large, fontWeight: "700", color: INK },
  support: { textAlign: "right", color: GREEN },
});
