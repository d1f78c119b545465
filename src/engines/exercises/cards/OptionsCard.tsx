import { useContext } from "react";
import { View } from "react-native";

import { PaletteContext } from "../look";
import type { CardProps } from "./CardProps";
import { Choice, Verdict, verdict } from "./parts";

export function OptionsCard({ layout, answer, feedback, handleInput, isRight, setFeedback }: CardProps) {
  const palette = useContext(PaletteContext);

  function checkOpcionMultiple(place: number) {
    handleInput(place);
    setFeedback(verdict(isRight(place)));
  }

  return (
    <>
      <View style={{ gap: 10 }}>
        {layout.options.map((option, place) => {
          const chosen = answer === place;
          return (
            <Choice
              key={place}
              text={option}
              chosen={chosen}
              onPress={() => checkOpcionMultiple(place)}
              style={chosen && { backgroundColor: palette.main, borderColor: palette.main }}
              textStyle={chosen && { color: palette.onMain, fontWeight: "700" }}
            />
          );
        })}
      </View>
      <Verdict text={feedback} />
    </>
  );
}
