import { DateTimePickerAndroid } from "@react-native-community/datetimepicker";

import { Press } from "@/ui/Press";

import type { DateButtonProps } from "./DateButton.types";
import { DateFace } from "./DateFace";

export function DateButton({ value, text, label, onChange }: DateButtonProps) {
  const openDatePicker = () =>
    DateTimePickerAndroid.open({
      value,
      mode: "date",
      onChange: (event, date) => {
        if (event.type === "set" && date) onChange(date);
      },
    });
  return (
    <Press aria-label={`${label}: ${text}`} onPress={openDatePicker}>
      <DateFace text={text} />
    </Press>
  );
}
