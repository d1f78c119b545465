import { useContext, useRef, type ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { Announcement } from "@/ui/Announcement";
import { Celebration } from "@/ui/Celebration";
import { GOLD, GREY, INK } from "@/ui/colors";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { RevealContext } from "@/ui/reveal";
import { RADIUS, STEP, TEXT } from "@/ui/scale";

import { RIGHT } from "./Feedback";

type Props = {
  title: string;
  note?: string;
  children: ReactNode;
};

export function GameEnd({ title, note, children }: Props) {
  return (
    <View style={styles.end}>
      <Celebration />
      <ObjectPicture of="trophy" size={120} />
      <Announcement style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {note ? <Text style={styles.note}>{note}</Text> : null}
      </Announcement>
      <GameButtons>{children}</GameButtons>
    </View>
  );
}

/** The ways on, which come into view by themselves. */
export function GameButtons({ children }: { children: ReactNode }) {
  const place = useRef<View>(null);
  const reveal = useContext(RevealContext);
  return (
    <View ref={place} onLayout={() => reveal(place)} style={styles.buttons}>
      {children}
    </View>
  );
}

export function GameButton({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Press onPress={onPress} style={styles.button}>
      <Text style={styles.buttonText}>{text}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  end: { alignItems: "center", gap: 5 * STEP, paddingVertical: 6 * STEP },
  texts: { gap: 2 * STEP },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: RIGHT },
  note: { ...TEXT.large, textAlign: "center", color: GREY },
  buttons: { alignSelf: "stretch", flexDirection: "row", justifyContent: "center", gap: 2 * STEP },
  button: {
    flex: 1,
    maxWidth: 240,
    minHeight: 52,
    justifyContent: "center",
    paddingHorizontal: 2 * STEP,
    paddingVertical: 2 * STEP,
    borderWidth: 2,
    borderColor: GOLD,
    borderRadius: RADIUS.medium,
    backgroundColor: INK,
  },
  buttonText: { ...TEXT.body, fontWeight: "700", textAlign: "center", color: GOLD },
});
