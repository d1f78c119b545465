import { useEffect, useRef, useState } from "react";
import { Dimensions, Keyboard, StyleSheet, Text, TextInput, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE, GREY, INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { TEXT } from "@/ui/scale";

import {
  ACROSS,
  buildGrid,
  DOWN,
  isFull,
  nextPlace,
  solve,
  write,
  type Clue,
  type Direction,
  type Place,
} from "./grid";

const PAGE_WIDTH = 720;
const CELL = Math.floor((Math.min(Dimensions.get("window").width, PAGE_WIDTH) - 60) / 10);

const twoDigits = (value: number) => String(value).padStart(2, "0");
const isSame = (a: Place | null, b: Place) => a?.row === b.row && a.col === b.col;

export function CrucigramaMejorado() {
  const [grid, setGrid] = useState(buildGrid);
  const [selected, setSelected] = useState<Place | null>(null);
  const [direction, setDirection] = useState<Direction>("horizontal");
  const [seconds, setSeconds] = useState(0);
  const [completed, setCompleted] = useState(false);
  const [locked, setLocked] = useState(false);
  const [activeClue, setActiveClue] = useState<Clue | null>(null);
  const keyboard = useRef<TextInput>(null);
  const time = `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;

  useEffect(() => {
    const timer = setInterval(() => setSeconds((current) => current + 1), 1000);
    return () => clearInterval(timer);
  }, []);

  /** Android's back key closes the keyboard and leaves the field its focus: it has to come anew. */
  function openKeyboard() {
    if (!Keyboard.isVisible()) keyboard.current?.blur();
    keyboard.current?.focus();
  }

  function pressCell(place: Place) {
    openKeyboard();
    if (isSame(selected, place)) {
      setDirection(direction === "horizontal" ? "vertical" : "horizontal");
      return;
    }
    setSelected(place);
    setActiveClue((direction === "horizontal" ? ACROSS : DOWN).find((clue) => isSame(clue, place)) ?? null);
  }

  function pressClue(clue: Clue) {
    openKeyboard();
    setSelected({ row: clue.row, col: clue.col });
    setDirection(clue.direction);
    setActiveClue(clue);
  }

  function type(text: string) {
    if (!selected) return;
    const letter = text.slice(-1).toUpperCase();
    const written = write(grid, selected, letter);
    setGrid(written);
    if (letter) setSelected(nextPlace(selected, direction));
    if (!isFull(written)) return;
    setCompleted(true);
    showAlert("¡Felicidades!", `¡Has completado el crucigrama en ${time}!`, [{ text: "OK" }]);
  }

  function showSolution() {
    setLocked(true);
    setGrid(solve(grid));
  }

  function restart() {
    setGrid(buildGrid());
    setSelected(null);
    setCompleted(false);
    setLocked(false);
    setActiveClue(null);
    setSeconds(0);
  }

  return (
    <Page contentStyle={styles.content}>
      <Text role="timer" style={styles.time}>
        {time}
      </Text>
      <View style={styles.grid}>
        {grid.map((cells, row) => (
          <View key={row} style={styles.row}>
            {cells.map(({ value, number, isBlack }, col) =>
              isBlack ? (
                <View key={col} style={[styles.cell, styles.black]} />
              ) : (
                <Press
                  key={col}
                  aria-label={`Fila ${row + 1}, columna ${col + 1}: ${value}`}
                  disabled={locked}
                  onPress={() => pressCell({ row, col })}
                  style={[styles.cell, isSame(selected, { row, col }) && styles.selected]}
                >
                  <Text style={styles.number}>{number}</Text>
                  <Text style={styles.letter}>{value}</Text>
                </Press>
              ),
            )}
          </View>
        ))}
        {/* One unseen field takes the letters for whichever cell is selected, so the keyboard stays open. */}
        <TextInput
          ref={keyboard}
          aria-label="Letra"
          value={selected ? grid[selected.row][selected.col].value : ""}
          onChangeText={type}
          readOnly={locked}
          autoCapitalize="characters"
          autoCorrect={false}
          caretHidden
          style={[styles.keyboard, { top: (selected?.row ?? 0) * CELL, left: (selected?.col ?? 0) * CELL }]}
        />
      </View>

      <View style={styles.buttons}>
        <ActionButton text="Reiniciar" look="outline" onPress={restart} />
        <ActionButton text="Ver Solución" disabled={locked} onPress={showSolution} />
      </View>
      {completed ? <Text style={styles.banner}>¡Crucigrama completado en {time}!</Text> : null}

      <ClueList title="Horizontales" clues={ACROSS} active={activeClue} onPress={pressClue} />
      <ClueList title="Verticales" clues={DOWN} active={activeClue} onPress={pressClue} />
    </Page>
  );
}

type ClueListProps = { title: string; clues: Clue[]; active: Clue | null; onPress: (clue: Clue) => void };

function ClueList({ title, clues, active, onPress }: ClueListProps) {
  return (
    <View style={styles.clues}>
      <Text role="heading" style={styles.clueTitle}>
        {title}
      </Text>
      {clues.map((clue) => (
        <Press
          key={clue.number}
          onPress={() => onPress(clue)}
          style={[styles.clue, clue.number === active?.number && styles.activeClue]}
        >
          <Text style={styles.clueText}>
            {clue.number}. {clue.clue}
          </Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 16 },
  time: { fontSize: 24, fontWeight: "700", color: INK, fontVariant: ["tabular-nums"] },
  grid: { borderWidth: 1, borderColor: GREY },
  row: { flexDirection: "row" },
  cell: {
    width: CELL,
    height: CELL,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 0.5,
    borderColor: "#999",
    backgroundColor: "#fff",
  },
  black: { backgroundColor: INK },
  selected: { borderWidth: 2, borderColor: BLUE, backgroundColor: "#bbdefb" },
  number: { position: "absolute", top: 1, left: 2, fontSize: 8, color: GREY },
  letter: { fontSize: CELL / 2, fontWeight: "600", color: INK },
  keyboard: { position: "absolute", width: CELL, height: CELL, padding: 0, opacity: 0, pointerEvents: "none" },
  buttons: { flexDirection: "row", gap: 12 },
  banner: {
    padding: 12,
    borderRadius: 10,
    overflow: "hidden",
    fontSize: 16,
    fontWeight: "700",
    color: "#1b5e20",
    backgroundColor: "#c8e6c9",
    textAlign: "center",
  },
  clues: { alignSelf: "stretch", gap: 4 },
  clueTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  clue: { minHeight: 48, justifyContent: "center", paddingHorizontal: 12, borderRadius: 10 },
  activeClue: { backgroundColor: "#bbdefb" },
  clueText: { ...TEXT.body, color: INK },
});
