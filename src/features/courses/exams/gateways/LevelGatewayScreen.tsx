import { useLocalSearchParams, useRouter, type Href } from "expo-router";
import LockOpen from "icons/lock-open";
import Mic from "icons/mic";
import PencilLine from "icons/pencil-line";
import RefreshCw from "icons/refresh-cw";

import type { LevelCode } from "@/progress/record";
import { useUserProgress } from "@/progress/UserProgressProvider";
import { ActionButton } from "@/ui/ActionButton";
import { LoadingView } from "@/ui/LoadingView";

import { GatewayPage, StepCard } from "./parts";

const ROOTS = new Map<string, string>([
  ["A1", "/A1_Acceso"],
  ["A2", "/A2_Plataforma"],
  ["B1", "/B1_Umbral"],
  ["B2", "/B2_Avanzado"],
]);

/** The level that an address names; A2 when it names none. */
function levelFromParameter(nivel: string | string[] | undefined): LevelCode {
  const level = String((Array.isArray(nivel) ? nivel[0] : nivel) || "A2").toUpperCase();
  return ROOTS.has(level) ? (level as LevelCode) : "A2";
}

export function LevelGatewayScreen() {
  const router = useRouter();
  const { nivel } = useLocalSearchParams<{ nivel?: string | string[] }>();
  const { progress, isLoading, markOralPassed } = useUserProgress();
  const level = levelFromParameter(nivel);
  const root = ROOTS.get(level) as Href & string;

  if (isLoading) return <LoadingView text="Cargando..." />;

  const handleStartOral = () => router.push(`${root}/clases/ExpresionOral` as Href);
  const handleStartWritten = () => router.push(`${root}/clases/ExamenFinal` as Href);
  const handleMarkOralPassed = () => markOralPassed(level);
  const handleUnlockWritten = async () => {
    await markOralPassed(level);
    handleStartWritten();
  };

  return (
    <GatewayPage level={level} hub={root}>
      {progress[level].oralPassed ? (
        <>
          <StepCard number={1} state="done" title="Examen Oral Aprobado ✓" />
          <StepCard number={2} title="Examen Escrito" text="Evaluación de gramática, vocabulario y comprensión">
            <ActionButton look="gold" text="Iniciar Examen Escrito" icon={PencilLine} onPress={handleStartWritten} />
            <ActionButton
              text="Sincronizar con el contexto"
              icon={RefreshCw}
              look="outline"
              onPress={handleMarkOralPassed}
            />
          </StepCard>
        </>
      ) : (
        <StepCard number={1} title="Examen Oral" text="Evaluación de expresión oral y pronunciación">
          <ActionButton look="gold" text="Iniciar Examen Oral" icon={Mic} onPress={handleStartOral} />
          {level === "A2" ? (
            <ActionButton
              text="Desbloquear examen escrito"
              icon={LockOpen}
              look="outline"
              onPress={handleUnlockWritten}
            />
          ) : null}
        </StepCard>
      )}
    </GatewayPage>
  );
}
