import ArrowLeft from "icons/arrow-left";
import { Pressable, StyleSheet } from "react-native";

import { Icon } from "./Icon";

type Props = { onPress: () => void; color?: string; label?: string };

export function BackArrow({ onPress, color = "#333", label = "Volver" }: Props) {
  return (
    <Pressable role="button" aria-label={label} onPress={onPress} style={styles.target}>
      <Icon of={ArrowLeft} color={color} size={26} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  target: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
});
