import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";

import { ActionButton } from "@/ui/ActionButton";
import { GREY, INK } from "@/ui/colors";
import { TEXT } from "@/ui/scale";

/** A blank is a blocked cell. */
const SOLUTION = ["CASAS", "O   I", "C S L", "H   O", "ESTOS"].map((row) => [...row].map((letter) => letter.trim()));

const CLUES = {
  "Horizontales:": ["1. Lugar donde vives", "5. Pronombre demostrativo (plural, masculino)"],
  "Verticales:": ["1. Animal doméstico que dice miau", "2. Lo contrario de NO"],
};

export function Crucigrama() {
  const [entries, setEntries] = useState(() => SOLUTION.map((row) => row.map(() => "")));
  const [selected, setSelected] = useState("");
  const [solutionShown, setSolutionShown] = useState(false);

  const write = (row: number, column: number, text: string) =>
    setEntries((current) =>
      current.map((cells, r) =>
        cells.map((cell, c) => (r === row && c === column ? text.slice(-1).toUpperCase() : cell)),
      ),
    );

  return (
    <View style={styles.crossword}>
      <View>
        {SOLUTION.map((cells, row) => (
          <View key={row} style={styles.row}>
            {cells.map((letter, column) => {
              if (!letter) return <View key={column} style={[styles.cell, styles.blocked]} />;
              const entry = entries[row][column];
              const place = `${row},${column}`;
              return (
                <TextInput
                  key={column}
                  aria-label={`Fila ${row + 1}, columna ${column + 1}`}
                  value={entry}
                  onChangeText={(text) => write(row, column, text)}
                  onFocus={() => setSelected(place)}
                  readOnly={solutionShown}
                  selectTextOnFocus
                  autoCapitalize="characters"
                  autoCorrect={false}
                  style={[
                    styles.cell,
                    styles.letter,
                    selected === place && styles.selected,
                    entry === letter && styles.right,
                  ]}
                />
              );
            })}
          </View>
        ))}
      </View>

      <ActionButton
        text={solutionShown ? "Ocultar solución" : "Mostrar solución"}
        onPress={() => setSolutionShown(!solutionShown)}
      />
      {solutionShown ? (
        <View style={styles.solution}>
          <Text style={styles.clueTitle}>Solución:</Text>
          {SOLUTION.map((cells, row) => (
            <Text key={row} style={styles.solutionRow}>
              {cells.join(" ")}
            </Text>
          ))}
        </View>
      ) : null}

      {Object.entries(CLUES).map(([title, clues]) => (
        <View key={title} style={styles.clues}>
          <Text style={styles.clueTitle}>{title}</Text>
          {clues.map((clue) => (
            <Text key={clue} style={styles.clue}>
              {clue}
            </Text>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  crossword: { alignItems: "center", gap: 20 },
  row: { flexDirection: "row" },
  cell: { width: 36, height: 36, borderWidth: 1, borderColor: "#777", borderRadius: 0 },
  blocked: { backgroundColor: "#bbb" },
  letter: { padding: 0, fontSize: 22, color: INK, textAlign: "center", backgroundColor: "#fff" },
  selected: { backgroundColor: "#bbdefb" },
  right: { backgroundColor: "#a5d6a7" },
  solution: { gap: 2, padding: 16, borderRadius: 12, backgroundColor: "#f5f5f5" },
  solutionRow: { ...TEXT.large, letterSpacing: 2, color: INK },
  clues: { width: "100%", maxWidth: 340, gap: 6 },
  clueTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  clue: { ...TEXT.body, color: GREY },
});
