import type { ComponentProps } from "react";
import { StyleSheet, Text, View, type ViewProps } from "react-native";

import { INK } from "./colors";
import { RADIUS, TEXT } from "./scale";
import { SupportText } from "./SupportText";

type Props = ViewProps & {
  title?: string;
  /** The title in the learner's language. */
  support?: ComponentProps<typeof SupportText>["text"];
};

/** A white card on the page's ground. */
export function Card({ title, support, style, children, ...view }: Props) {
  return (
    <View style={[styles.card, style]} {...view}>
      {title ? (
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
      ) : null}
      {support ? <SupportText text={support} /> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, borderRadius: RADIUS.large, backgroundColor: "#fff" },
  title: { ...TEXT.large, fontWeight: "700", color: INK },
});
