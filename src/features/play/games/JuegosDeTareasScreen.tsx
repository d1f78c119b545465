import { useRouter, type Href } from "expo-router";
import GitCompare from "icons/git-compare";
import MessagesSquare from "icons/messages-square";
import Palette from "icons/palette";
import PenLine from "icons/pen-line";
import Type from "icons/type";

import { Gated } from "@/lesson/ads/Gated";
import { useFeatureAdGate } from "@/lesson/ads/useScreenGates";
import { Door } from "@/ui/Door";
import type { IconDrawing } from "@/ui/Icon";

import { GamePage } from "./GamePage";

const GAMES: { label: string; icon: IconDrawing; to: Href }[] = [
  { label: "Juego de Letras", icon: Type, to: "/(tabs)/JuegoAlfabetoScreen" },
  { label: "Aprende a Escribir", icon: PenLine, to: "/(tabs)/AprendeEscribirScreen" },
  { label: "Juego de Emparejar", icon: GitCompare, to: "/(tabs)/JuegoEmparejarScreen" },
  { label: "Juego de Palabras", icon: MessagesSquare, to: "/(tabs)/JuegoPalabrasScreen" },
  { label: "Juego de Colores", icon: Palette, to: "/(tabs)/JuegoColoresScreen" },
];

export function JuegosDeTareasScreen() {
  const router = useRouter();
  return (
    <Gated {...useFeatureAdGate("games")}>
      <GamePage title="Juegos de Tareas" onBack={() => router.replace("/")}>
        {GAMES.map(({ label, icon, to }) => (
          <Door key={label} stacked title={label} icon={icon} iconSize={36} onPress={() => router.push(to)} />
        ))}
      </GamePage>
    </Gated>
  );
}
