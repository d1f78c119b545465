import type { Ref } from "react";
import { Image, StyleSheet, Text, View, type TextProps, type TextStyle } from "react-native";

import { TRUE_COLOUR } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import background from "@assets/images/diploma.jpg";

export const DIPLOMA_SIZE = { width: 800, height: 560 };

const TEACHER = "Tarvel Quenbrot";

/** Where the two kinds of diploma differ. */
export type DiplomaLook = {
  title?: TextStyle;
  text?: TextStyle;
  participantTop: number;
  participantSides: number;
  nameSize: number;
  lineSize: number;
  teacherSize: number;
  noteSize: number;
};

type Props = {
  look: DiplomaLook;
  title: string;
  name: string;
  /** The lines under the name; an empty one keeps its place. */
  lines: string[];
  certification?: string;
  note: string;
  ref?: Ref<View>;
};

/** Every text has its place on the picture: the learner's large letters would push them over each other. */
const Line = (props: TextProps) => <Text ref={keepAsWritten} allowFontScaling={false} {...props} />;

export function DiplomaCanvas({ look, title, name, lines, certification, note, ref }: Props) {
  const participant = { top: look.participantTop, left: look.participantSides, right: look.participantSides };
  return (
    <View ref={ref} collapsable={false} style={styles.canvas}>
      <Image source={background} resizeMode="stretch" style={styles.background} />
      <Line style={[styles.title, look.text, look.title]}>{title}</Line>
      <View style={[styles.participant, participant]}>
        <Line style={[styles.name, look.text, { fontSize: look.nameSize }]}>{name}</Line>
        {lines.map((line, index) => (
          <Line key={index} style={[styles.line, look.text, { fontSize: look.lineSize, marginTop: index ? 2 : 6 }]}>
            {line || " "}
          </Line>
        ))}
        {certification ? <Line style={[styles.certification, look.text]}>{certification}</Line> : null}
      </View>
      <View style={styles.signature}>
        <Line style={[styles.teacher, look.text, { fontSize: look.teacherSize }]}>Profesor: {TEACHER}</Line>
        <View style={styles.signatureLine} />
        <Line style={[styles.signatureLabel, look.text]}>Firma</Line>
      </View>
      <Line style={[styles.note, look.text, { fontSize: look.noteSize }]}>{note}</Line>
    </View>
  );
}

const styles = StyleSheet.create({
  canvas: { ...TRUE_COLOUR, ...DIPLOMA_SIZE, overflow: "hidden", backgroundColor: "#fdf8ea" },
  background: { position: "absolute", top: 0, left: 0, ...DIPLOMA_SIZE },
  title: {
    position: "absolute",
    top: 36,
    left: 0,
    right: 0,
    fontSize: 32,
    fontWeight: "bold",
    letterSpacing: 2,
    color: "#1976d2",
    textAlign: "center",
  },
  participant: { position: "absolute", alignItems: "center" },
  name: { fontWeight: "bold", color: "#3e2d0a", textAlign: "center" },
  line: { color: "#5d4037", textAlign: "center" },
  certification: { marginTop: 10, fontSize: 13, lineHeight: 18, color: "#4a3728", textAlign: "center" },
  signature: { position: "absolute", bottom: 90, right: 40, alignItems: "flex-end" },
  teacher: { fontWeight: "bold", color: "#3e2d0a" },
  signatureLine: { width: 120, height: 40, marginTop: 12, borderBottomWidth: 1.5, borderColor: "#888" },
  signatureLabel: { fontSize: 12, color: "#888" },
  note: { position: "absolute", bottom: 20, left: 30, right: 30, color: "#a68c4a", textAlign: "center" },
});
