import { View } from "react-native";

import { AnswerOption } from "@/ui/Verdict";

import type { CardProps } from "./CardProps";
import { Feedback, saysRight, verdict } from "./parts";
import { useSupportLanguage } from "@/ui/supportLanguage";

export function OptionsCard({ ejercicio, layout, answer, feedback, handleInput, isRight, setFeedback }: CardProps) {
  const learners = useSupportLanguage();

  function checkOpcionMultiple(place: number) {
    handleInput(place);
    setFeedback(verdict(isRight(place)));
  }

  return (
    <>
      <View style={{ gap: 10 }}>
        {layout.options.map((option, place) => (
          <AnswerOption
            key={place}
            text={option}
            lang={ejercicio.traducidos?.includes(option) ? learners : undefined}
            chosen={answer === place}
            right={answer === place ? saysRight(feedback) : undefined}
            onPress={() => checkOpcionMultiple(place)}
          />
        ))}
      </View>
      <Feedback text={feedback} />
    </>
  );
}
