import Clock from "icons/clock";
import { useEffect, useState } from "react";
import { Animated, Easing } from "react-native";

import { Icon } from "@/ui/Icon";

export function TurningClock() {
  const [turns] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turns, { toValue: 1, duration: 1000, easing: Easing.linear, useNativeDriver: false }),
    );
    turning.start();
    return () => turning.stop();
  }, [turns]);

  const rotate = turns.interpolate({ inputRange: [0, 1], outputRange: ["0deg", "360deg"] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon of={Clock} size={20} color="#fff" />
    </Animated.View>
  );
}
