import { useRef } from "react";

import { showAlert } from "@/device/alerts";
import { QUESTIONS_PER_EXAM } from "@/engines/exams/selection";
import { useUserProgress } from "@/progress/UserProgressProvider";
import { RenewOnLeave } from "@/ui/RenewOnLeave";

import type { Exam } from "./exam";
import { OralGate, type OralGateHandle } from "./oral/OralGate";
import { useOralStatus } from "./oral/useOralStatus";
import { outcomeOf, useWrittenExam } from "./useWrittenExam";
import { IntroView } from "./views/IntroView";
import { ResultView } from "./views/ResultView";
import { TestView } from "./views/TestView";

export function ExamScreen({ exam }: { exam: Exam }) {
  return (
    <RenewOnLeave keptUnder="/DiplomaGeneradoScreen">
      <Visit exam={exam} />
    </RenewOnLeave>
  );
}

function Visit({ exam }: { exam: Exam }) {
  const { progress } = useUserProgress();
  const [oralPassed, setOralPassed] = useOralStatus(exam.level);
  const { attempt, ready, start, step, goBack, renew, replay, keys } = useWrittenExam(exam);
  const gate = useRef<OralGateHandle>(null);

  async function resetAll() {
    let done = false;
    try {
      await exam.memory.passed();
      setOralPassed(false);
      done = await renew();
    } catch (error) {
      console.error("Error reiniciando examen:", error);
    }
    if (!done) return showAlert("Error", "No se pudo reiniciar el examen completamente.");
    showAlert(
      "Examen Reiniciado Completamente",
      "Todos los datos del examen han sido eliminados. Se han seleccionado nuevas preguntas. Puedes comenzar de nuevo.",
    );
  }

  if (attempt.phase === "test") return <TestView exam={exam} attempt={attempt} step={step} onBack={goBack} />;
  if (attempt.phase === "result") {
    return (
      <ResultView
        exam={exam}
        outcome={outcomeOf(exam, attempt)}
        actions={{ renew: () => void renew(), replay, resetAll, keys: keys() }}
      />
    );
  }
  const total = attempt.questions.length || QUESTIONS_PER_EXAM;
  return (
    <>
      <IntroView
        exam={exam}
        ready={ready}
        status={{
          total,
          passMark: exam.passMark(ready ? attempt.questions.length : total),
          oralPassed,
          writtenPassed: progress[exam.level].writtenPassed,
          diplomaReady: progress[exam.level].diplomaReady,
        }}
        onStart={start}
        onStartOral={() => gate.current?.start()}
      />
      {exam.oral ? <OralGate ref={gate} settings={exam.oral} onOutcome={setOralPassed} /> : null}
    </>
  );
}
