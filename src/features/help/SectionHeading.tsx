import { StyleSheet, Text, View } from "react-native";

import type { Translated } from "@/content/translated";
import { BilingualText } from "@/ui/BilingualText";
import { GREY, INK } from "@/ui/colors";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

export function SectionHeading({ text, note }: { text: Translated; note?: Translated }) {
  return (
    <View style={styles.section}>
      <Text role="heading" aria-level={2} style={styles.spanish}>
        {text.es}
      </Text>
      <SupportText text={text.ar} lang="ar" style={styles.arabic} />
      {note ? <BilingualText text={note} style={styles.note} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: 2 * STEP },
  spanish: { ...TEXT.title, fontWeight: "700", color: INK },
  arabic: { ...TEXT.heading, fontWeight: "600" },
  note: { ...TEXT.small, color: GREY },
});
