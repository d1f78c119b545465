import { StyleSheet, Text, View } from "react-native";

import { Announcement } from "@/ui/Announcement";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { TEXT } from "@/ui/scale";

import { pairsSelected } from "../judge";
import type { CardProps } from "./CardProps";
import { Choice } from "./parts";
import { useSupportLanguage } from "@/ui/supportLanguage";

export function WordPairsCard({ ejercicio, layout, answer, handleInput }: CardProps) {
  const learners = useSupportLanguage();
  const selected = answer instanceof Set ? answer : new Set<number>();
  const found = pairsSelected(ejercicio, { answer, layout });

  function toggle(place: number) {
    const next = new Set(selected);
    if (!next.delete(place)) next.add(place);
    handleInput(next);
  }

  const isFound = (text: string) => found.some((par) => par.izquierda === text || par.derecha === text);

  return (
    <>
      <View style={styles.tiles}>
        {layout.tiles.map((text, place) => (
          <Choice
            key={place}
            text={text}
            lang={ejercicio.traducidos?.includes(text) ? learners : undefined}
            chosen={selected.has(place)}
            onPress={() => toggle(place)}
            style={selected.has(place) && (isFound(text) ? styles.found : styles.alone)}
            textStyle={styles.word}
          />
        ))}
      </View>
      {found.length > 0 ? (
        <Announcement ref={keepAsWritten} role="log" style={styles.pairs}>
          {found.map((par, index) => (
            <Text key={index} style={styles.pair}>{`${par.izquierda} → ${par.derecha} ✓`}</Text>
          ))}
        </Announcement>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  tiles: { flexDirection: "row", flexWrap: "wrap", gap: 12 },
  word: { textAlign: "center" },
  found: { backgroundColor: "#e8f5e9", borderColor: "#4CAF50" },
  alone: { backgroundColor: "#ffebee", borderColor: "#f44336" },
  pairs: { gap: 4 },
  // The arrow points from left to right, whichever script comes first.
  pair: { ...TEXT.large, writingDirection: "ltr", fontWeight: "600", color: "#2e7d32" },
});
