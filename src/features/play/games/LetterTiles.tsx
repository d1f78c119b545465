import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { shuffleRandom } from "@/engines/exercises/shuffle";
import { Announcement } from "@/ui/Announcement";
import { GREEN, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Press } from "@/ui/Press";
import { RADIUS, STEP } from "@/ui/scale";
import { TaughtText } from "@/ui/TaughtText";

/** The letters of a word in a random order, to be placed one after the other. */
export function useLetters(word: string) {
  const [tiles, setTiles] = useState(() => shuffleRandom([...word]));
  const [placed, setPlaced] = useState<number[]>([]);
  return {
    tiles,
    placed,
    /** Returns the letters placed so far. */
    place(tile: number) {
      const now = [...placed, tile];
      setPlaced(now);
      return now.map((each) => tiles[each]).join("");
    },
    restart() {
      setTiles(shuffleRandom([...word]));
      setPlaced([]);
    },
  };
}

type Props = { tiles: string[]; placed: number[]; disabled: boolean; onPlace: (tile: number) => void };

/** The letters to tap, above those that were placed. A placed letter leaves its gap: no other slides under the thumb. */
export function LetterTiles({ tiles, placed, disabled, onPlace }: Props) {
  return (
    <>
      <View style={styles.row}>
        {tiles.map((letter, tile) =>
          placed.includes(tile) ? (
            <View key={tile} style={[styles.tile, styles.gap]} />
          ) : (
            <Press
              key={tile}
              disabled={disabled}
              onPress={() => onPlace(tile)}
              style={[styles.tile, disabled && styles.disabled]}
            >
              <TaughtText style={styles.letter}>{letter}</TaughtText>
            </Press>
          ),
        )}
      </View>
      <Announcement style={[styles.row, styles.answer]}>
        {placed.map((tile) => (
          <View key={tile} style={[styles.tile, styles.placed]}>
            <Text style={styles.letter}>{tiles[tile]}</Text>
          </View>
        ))}
      </Announcement>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 2 * STEP },
  answer: { minHeight: 40 },
  tile: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 2,
    borderColor: GREEN,
    borderRadius: RADIUS.small,
    backgroundColor: "#fff",
  },
  gap: { borderColor: LINE, borderStyle: "dashed" },
  disabled: { opacity: 0.5 },
  placed: { backgroundColor: PALE_GREEN },
  letter: { fontSize: 24, lineHeight: 30, fontWeight: "700", color: INK },
});
