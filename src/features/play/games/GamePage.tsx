import { useRouter } from "expo-router";
import type { ReactNode } from "react";
import { StyleSheet, Text } from "react-native";

import { INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { STEP, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";

export const GAMES_HUB = "/(tabs)/JuegosDeTareasScreen";

type Props = {
  title: string;
  /** Leaves the game; without it, back opens the games hub. */
  onBack?: () => void;
  children?: ReactNode;
};

export function GamePage({ title, onBack, children }: Props) {
  const router = useRouter();
  return (
    <Page
      header={<ScreenHeader title={title} color="plain" onBack={onBack ?? (() => router.push(GAMES_HUB))} />}
      contentStyle={styles.content}
    >
      {children}
    </Page>
  );
}

export function Task({ children }: { children: ReactNode }) {
  return <Text style={styles.task}>{children}</Text>;
}

const styles = StyleSheet.create({
  content: { gap: 4 * STEP, paddingTop: 2 * STEP },
  task: { ...TEXT.heading, textAlign: "center", color: INK },
});
