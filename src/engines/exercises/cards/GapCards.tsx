import { StyleSheet, Text, TextInput, View } from "react-native";

import { GREY, INK, LINE, PLACEHOLDER } from "@/ui/colors";
import { RADIUS, TEXT } from "@/ui/scale";

import { shuffleRandom } from "../shuffle";
import type { Ejercicio } from "../types";
import type { CardProps } from "./CardProps";
import { CardButton, Choice, Feedback, verdict } from "./parts";

const ALPHABET = [..."abcdefghijklmnopqrstuvwxyz"];

const boxesOf = ({ ejercicio, answer }: CardProps) =>
  (ejercicio.solucion ?? []).map((_, place) => (Array.isArray(answer) ? (answer[place] ?? "") : ""));

const replaced = (boxes: string[], place: number, text: string) =>
  boxes.map((current, index) => (index === place ? text : current));

function CheckGaps(props: CardProps) {
  return (
    <>
      <CardButton label="Comprobar" onPress={() => props.setFeedback(verdict(props.isRight(boxesOf(props))))} />
      <Feedback text={props.feedback} />
    </>
  );
}

/** The missing letters and four others, in a new order each time the card is drawn. */
function drawKeys({ solucion = [] }: Ejercicio) {
  const wanted = solucion.map((letter) => letter.toLowerCase());
  const others = shuffleRandom(ALPHABET.filter((letter) => !wanted.includes(letter))).slice(0, 4);
  return shuffleRandom([...wanted, ...others]);
}

/** The missing letters of a word, one a box, typed or picked from a row of keys. */
export function LettersCard(props: CardProps) {
  const { ejercicio, handleInput } = props;
  const boxes = boxesOf(props);

  function fill(place: number, letter: string) {
    if (place in boxes) handleInput(replaced(boxes, place, letter));
  }

  return (
    <>
      <Text style={styles.hint}>Escribe las letras faltantes en orden (una letra por casilla).</Text>
      <View style={styles.row}>
        {boxes.map((letter, place) => (
          <TextInput
            key={place}
            value={letter}
            placeholderTextColor={PLACEHOLDER}
            placeholder={`Letra ${place + 1}`}
            aria-label={`Letra ${place + 1}`}
            autoCapitalize="none"
            autoCorrect={false}
            onChangeText={(text) => fill(place, [...text][0] ?? "")}
            style={[styles.box, styles.letter]}
          />
        ))}
      </View>
      {boxes.length > 0 ? (
        <View style={styles.row}>
          {drawKeys(ejercicio).map((letter, index) => (
            <Choice
              key={index}
              text={letter.toUpperCase()}
              chosen={false}
              onPress={() => fill(boxes.indexOf(""), letter)}
              textStyle={styles.key}
            />
          ))}
          <Choice
            text="Borrar"
            chosen={false}
            onPress={() => fill(boxes.map(Boolean).lastIndexOf(true), "")}
            style={styles.erase}
            textStyle={styles.eraseText}
          />
        </View>
      ) : null}
      <CheckGaps {...props} />
    </>
  );
}

export function GapsCard(props: CardProps) {
  const boxes = boxesOf(props);
  return (
    <>
      {boxes.map((text, place) => (
        <TextInput
          key={place}
          value={text}
          placeholderTextColor={PLACEHOLDER}
          placeholder={`Espacio ${place + 1}`}
          aria-label={`Espacio ${place + 1}`}
          onChangeText={(next) => props.handleInput(replaced(boxes, place, next))}
          style={styles.box}
        />
      ))}
      <CheckGaps {...props} />
    </>
  );
}

const styles = StyleSheet.create({
  hint: { ...TEXT.body, color: GREY },
  row: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  box: {
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 1.5,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    fontSize: 17,
    color: INK,
  },
  letter: { width: 84, textAlign: "center" },
  key: { fontWeight: "700" },
  erase: { backgroundColor: "#e53935", borderColor: "#e53935" },
  eraseText: { color: "#fff", fontWeight: "700" },
});
