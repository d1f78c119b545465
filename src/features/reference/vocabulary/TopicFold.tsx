import ChevronDown from "icons/chevron-down";
import ChevronUp from "icons/chevron-up";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import type { FullyTranslated } from "@/content/translated";
import { GREEN, INK } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { SupportText } from "@/ui/SupportText";
import { TEXT } from "@/ui/scale";

import { VocabRow } from "./VocabText";

export function TopicFold({ title, words }: { title: FullyTranslated; words: FullyTranslated[] }) {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.card}>
      <Press aria-expanded={open} onPress={() => setOpen(!open)} style={styles.head}>
        <View style={styles.titles}>
          <Text style={styles.title}>{title.es}</Text>
          <SupportText text={title} align="left" />
        </View>
        <Icon of={open ? ChevronUp : ChevronDown} color={GREEN} />
      </Press>
      {open ? (
        <View style={styles.words}>
          {words.map((word) => (
            <VocabRow key={word.es} es={word.es} support={word} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 18, backgroundColor: "#fff" },
  head: { minHeight: 64, flexDirection: "row", alignItems: "center", gap: 12, padding: 16 },
  titles: { flex: 1 },
  title: { ...TEXT.large, fontWeight: "700", color: INK },
  words: { paddingHorizontal: 16, paddingBottom: 12 },
});
