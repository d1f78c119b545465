import { useRouter } from "expo-router";
import { useState, type ComponentType } from "react";

import { GAMES_HUB } from "./GamePage";

/** A game waits as it was left, on other screens too. Only who leaves it by the button at its end finds it new. */
export function OnceMore({ game: Game }: { game: ComponentType<{ onLeave: () => void }> }) {
  const router = useRouter();
  const [round, setRound] = useState(0);
  return (
    <Game
      key={round}
      onLeave={() => {
        setRound(round + 1);
        router.replace(GAMES_HUB);
      }}
    />
  );
}
