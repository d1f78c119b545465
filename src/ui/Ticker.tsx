import { useFocusEffect } from "expo-router";
import { useCallback, useRef, useState, type PropsWithChildren } from "react";
import { ScrollView, StyleSheet, View } from "react-native";

import { moveLine } from "./moveLine";

type Props = PropsWithChildren<{
  periodMs: number;
  /** Points moved each period. */
  step?: number;
  /** Draws the content a second time behind the first, so that it goes round without a gap. */
  endless?: boolean;
  draggable?: boolean;
}>;

/** One line that runs by itself. It moves without being drawn again, and rests while its screen is left. */
export function Ticker({ periodMs, step = 1, endless = false, draggable = false, children }: Props) {
  const scroller = useRef<ScrollView>(null);
  const offset = useRef(0);
  const [width, setWidth] = useState(0);
  const end = endless ? width / 2 : width;

  useFocusEffect(
    useCallback(() => {
      if (end && scroller.current) return moveLine(scroller.current, offset, { end, step, periodMs });
    }, [end, periodMs, step]),
  );

  return (
    <ScrollView
      ref={scroller}
      horizontal
      scrollEnabled={draggable}
      showsHorizontalScrollIndicator={false}
      onContentSizeChange={setWidth}
      contentContainerStyle={styles.line}
    >
      <View style={styles.line}>{children}</View>
      {endless ? (
        <View aria-hidden importantForAccessibility="no-hide-descendants" style={styles.line}>
          {children}
        </View>
      ) : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", alignItems: "center" },
});
