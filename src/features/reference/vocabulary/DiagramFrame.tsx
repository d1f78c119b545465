import type { PropsWithChildren } from "react";
import { StyleSheet, View } from "react-native";

import { Svg } from "@/ui/Drawing";
import { keepAsWritten } from "@/ui/keepAsWritten";

/** The names stand on coloured grounds. */
export const NAMES = "#0d47a1";

const WIDTH = 320;

type Props = PropsWithChildren<{ height: number; label: string }>;

/** A canvas of 320 points across, in the middle of its place. A narrower place shrinks it. */
export function DiagramFrame({ height, label, children }: Props) {
  return (
    <View ref={keepAsWritten} accessible role="img" aria-label={label} style={styles.place}>
      <View style={{ aspectRatio: WIDTH / height }}>
        <Svg width="100%" height="100%" viewBox={`0 0 ${WIDTH} ${height}`}>
          {children}
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { width: "100%", maxWidth: WIDTH, marginVertical: 24, alignSelf: "center" },
});
