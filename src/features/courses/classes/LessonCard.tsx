import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View, type StyleProp, type TextStyle } from "react-native";

import type { ClassCard } from "@/content/classes/types";
import { Card } from "@/ui/Card";
import { GREEN, LINE } from "@/ui/colors";
import { SupportText } from "@/ui/SupportText";
import { TEXT } from "@/ui/scale";

import { LessonLines } from "./LessonLines";

type Props = PropsWithChildren<{
  card: ClassCard;
  headingStyle?: StyleProp<TextStyle>;
  textStyle?: StyleProp<TextStyle>;
}>;

export function LessonCard({ card: { title, blocks }, headingStyle, textStyle, children }: Props) {
  const titles = typeof title === "string" ? { es: title } : title;
  const inArabic = blocks.filter((block) => !block.spanishBlockOnly);
  return (
    <Card style={styles.card}>
      <View>
        <Text role="heading" aria-level={2} style={styles.title}>
          {titles.es}
        </Text>
        {"ar" in titles ? <SupportText text={titles.ar} lang="ar" style={styles.title} /> : null}
      </View>
      <LessonLines blocks={blocks} language="es" headingStyle={headingStyle} style={textStyle} />
      {inArabic.length > 0 ? (
        <View style={styles.arabic}>
          <LessonLines blocks={inArabic} language="ar" headingStyle={headingStyle} style={textStyle} />
        </View>
      ) : null}
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16, borderRadius: 12, boxShadow: "0 1px 4px rgba(0, 0, 0, 0.1)" },
  title: { ...TEXT.heading, fontWeight: "700", color: GREEN },
  arabic: { gap: 16, paddingTop: 16, borderTopWidth: 1, borderTopColor: LINE },
});
