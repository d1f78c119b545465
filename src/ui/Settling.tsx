import { StyleSheet, View, type ViewProps } from "react-native";

import { useElapsed } from "./useElapsed";

const SETTLING_MS = 500;

/** Whether `shown` has only just come: what is pressed now was meant for what stood there before. */
export const useSettling = (shown?: number) => !useElapsed(SETTLING_MS, shown);

/** Lets no finger through to what it holds while `isNew`. Keys and the phone's way back don't come by here. */
export function Settling({ isNew, style, ...rest }: ViewProps & { isNew: boolean }) {
  return (
    <View
      // Android would else take its children out and put them back when it settles.
      collapsable={false}
      style={[style, isNew && styles.untouched]}
      // A browser clicks what lies under the finger when it is lifted. Only while this is new, a touch begins on this view
      // itself.
      onTouchEnd={(touch) => touch.target === touch.currentTarget && touch.preventDefault()}
      {...rest}
    />
  );
}

const styles = StyleSheet.create({ untouched: { pointerEvents: "box-only" } });
