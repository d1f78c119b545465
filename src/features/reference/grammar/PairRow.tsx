import type { ReactNode } from "react";
import { StyleSheet, View, type StyleProp, type TextStyle } from "react-native";

import type { SupportTexts } from "@/content/translated";
import { LINE } from "@/ui/colors";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { SupportText } from "@/ui/SupportText";

import { GrammarText } from "./GrammarText";

type Props = {
  row: { es: string } & Partial<SupportTexts>;
  /** The second column is always Arabic. */
  lang?: "ar";
  /** A grey bar with the Spanish in bold, instead of a line under the row. */
  bar?: boolean;
  esStyle?: StyleProp<TextStyle>;
  supportStyle?: StyleProp<TextStyle>;
  /** Stands in the second column instead of the translation. */
  children?: ReactNode;
};

export function PairRow({ row, lang, bar, esStyle, supportStyle, children }: Props) {
  return (
    <View style={[styles.row, bar ? styles.bar : styles.lined]}>
      <GrammarText ref={keepAsWritten} es={row.es} style={[styles.cell, bar && styles.bold, esStyle]} />
      {children ?? (
        <View style={styles.half}>
          <SupportText text={lang ? (row[lang] ?? "") : row} lang={lang} style={[styles.support, supportStyle]} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, paddingVertical: 8 },
  lined: { borderBottomWidth: 1, borderBottomColor: LINE },
  bar: { marginBottom: 6, paddingHorizontal: 12, borderRadius: 8, backgroundColor: "#f5f5f5" },
  half: { flex: 1 },
  cell: { flex: 1, fontSize: 15, lineHeight: 21, color: "#333" },
  bold: { fontSize: 16, lineHeight: 22, fontWeight: "700" },
  support: { fontSize: 15, color: "#333" },
});
