import { useState, type ChangeEvent, type CSSProperties } from "react";
import { View } from "react-native";

import type { DateButtonProps } from "./DateButton.types";
import { DateFace } from "./DateFace";

const twoDigits = (number: number) => String(number).padStart(2, "0");

/** The day on the learner's own calendar, as a date field wants it. */
const dayOf = (date: Date) => `${date.getFullYear()}-${twoDigits(date.getMonth() + 1)}-${twoDigits(date.getDate())}`;

/** The browser's date field lies unseen over the date in words, which it would write its own way. */
export function DateButton({ value, text, label, onChange }: DateButtonProps) {
  const [focused, setFocused] = useState(false);

  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    // At noon the day is the same in every summer and winter time.
    if (target.value) onChange(new Date(`${target.value}T12:00`));
  }

  return (
    <View>
      <DateFace text={text} focused={focused} />
      <input
        type="date"
        aria-label={label}
        value={dayOf(value)}
        onChange={choose}
        onClick={({ currentTarget }) => currentTarget.showPicker?.()}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={overlay}
      />
    </View>
  );
}

const overlay: CSSProperties = {
  position: "absolute",
  inset: 0,
  width: "100%",
  height: "100%",
  opacity: 0,
  cursor: "pointer",
};
