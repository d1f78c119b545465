import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";

import { TickerLink } from "./TickerLine";

test("a phrase that has run to the finger opens, though the phone measures it where it began", () => {
  const open = jest.fn();
  render(
    <TickerLink onPress={open}>
      <Text>Curso A1</Text>
    </TickerLink>,
  );
  const touch = (pageX: number) => {
    const point = { pageX, pageY: 20, timestamp: 0 };
    const nativeEvent = { ...point, touches: [point], changedTouches: [point] };
    const currentTarget = { measure: (tell: (...box: number[]) => void) => tell(2000, 0, 400, 32, 2000, 10) };
    return { nativeEvent, currentTarget, persist() {} };
  };
  const phrase = screen.getByRole("link");
  fireEvent(phrase, "responderGrant", touch(150));
  fireEvent(phrase, "responderMove", touch(151));
  fireEvent(phrase, "responderRelease", touch(151));
  expect(open).toHaveBeenCalledTimes(1);
});
