import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { Announcement } from "@/ui/Announcement";
import { BLUE, GREY, INK, RED } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { TEXT } from "@/ui/scale";

import { isPair } from "../judge";
import type { CardProps } from "./CardProps";
import { ButtonRow, CardButton, Choice, Feedback, verdict } from "./parts";

export function MatchingCard(props: CardProps) {
  const { ejercicio, layout, matches, feedback, handleInput, isRight, setFeedback, changeMatches } = props;
  const { left, right } = layout;
  const [selection, setSelection] = useState<{ place: number; of: typeof layout }>();
  // A selection made in an earlier layout means nothing in this one.
  const selected = selection?.of === layout ? selection.place : undefined;
  const matched = Object.entries(matches).map(([from, to]) => [Number(from), to]);
  const taken = new Set(Object.values(matches));

  function match(place: number) {
    if (selected === undefined || taken.has(place)) return;
    changeMatches({ ...matches, [selected]: place });
    setSelection(undefined);
  }

  function check() {
    handleInput(matched.flatMap(([from, to]) => [left[from], right[to]]));
    setFeedback(verdict(isRight()));
  }

  function restart() {
    setSelection(undefined);
    changeMatches({});
    setFeedback("");
  }

  return (
    <>
      <View style={styles.table}>
        <View style={styles.row}>
          <Text style={[styles.cell, styles.heading]}>Izquierda</Text>
          <Text style={[styles.cell, styles.heading]}>Derecha</Text>
        </View>
        {left.map((text, place) => (
          <View key={place} style={styles.row}>
            <Choice
              text={text}
              chosen={selected === place}
              onPress={() => setSelection({ place, of: layout })}
              style={[styles.cell, selected === place && styles.selected, place in matches && styles.matched]}
            />
            <Choice
              text={right[place]}
              chosen={taken.has(place)}
              onPress={() => match(place)}
              style={[styles.cell, taken.has(place) && styles.matched]}
            />
          </View>
        ))}
      </View>
      {matched.length > 0 ? (
        <Announcement ref={keepAsWritten} role="log" style={{ gap: 4 }}>
          {matched.map(([from, to]) => {
            const good = isPair(ejercicio, left[from], right[to]);
            return (
              <Text key={from} style={styles.line}>
                {`${left[from]} → ${right[to]} `}
                <Text style={{ color: good ? "#2e7d32" : RED, fontWeight: "700" }}>{good ? "✓" : "✗"}</Text>
              </Text>
            );
          })}
        </Announcement>
      ) : null}
      <ButtonRow>
        <CardButton label="Comprobar" onPress={check} />
        <CardButton label="Reiniciar" tone="minor" onPress={restart} />
      </ButtonRow>
      <Feedback text={feedback} />
    </>
  );
}

const styles = StyleSheet.create({
  table: { gap: 8 },
  row: { flexDirection: "row", gap: 8 },
  cell: { flex: 1, paddingHorizontal: 8 },
  heading: { ...TEXT.small, fontWeight: "700", color: GREY },
  selected: { borderColor: BLUE, backgroundColor: "#e3f2fd" },
  matched: { borderColor: "#4CAF50", backgroundColor: "#e8f5e9" },
  line: { ...TEXT.body, writingDirection: "ltr", color: INK },
});
