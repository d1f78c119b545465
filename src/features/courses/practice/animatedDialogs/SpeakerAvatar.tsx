import { useEffect } from "react";
import { StyleSheet, Text } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withSequence,
  withTiming,
} from "react-native-reanimated";

import { GOLD } from "@/ui/colors";
import { TEXT } from "@/ui/scale";

const SIZE = 48;
const BEAT = 160;

type Props = { label: string; color: string; speaking: boolean };

export function SpeakerAvatar({ label, color, speaking }: Props) {
  const pulse = useSharedValue(0);
  useEffect(() => {
    if (!speaking) return;
    pulse.value = withRepeat(
      withSequence(
        withTiming(1, { duration: BEAT, easing: Easing.out(Easing.quad) }),
        withTiming(0, { duration: BEAT, easing: Easing.in(Easing.quad) }),
      ),
      -1,
    );
    return () => {
      cancelAnimation(pulse);
      pulse.value = 0;
    };
  }, [speaking, pulse]);
  const beat = useAnimatedStyle(() => ({
    transform: [{ scale: 1 + 0.12 * pulse.value }, { rotate: `${-8 * pulse.value}deg` }],
  }));

  return (
    <Animated.View style={[styles.avatar, { backgroundColor: color }, speaking && styles.speaking, beat]}>
      <Text style={styles.label}>{label}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  avatar: {
    width: SIZE,
    height: SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 3,
    borderColor: "transparent",
    borderRadius: SIZE / 2,
  },
  speaking: { borderColor: GOLD },
  label: { ...TEXT.heading, fontWeight: "700", color: "#fff" },
});
