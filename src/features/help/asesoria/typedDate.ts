import { latinDigits } from "@/engines/latinDigits";

/** Day, month and year, each ended by a separator or by its last digit. */
const PARTS = /^(\d{1,2})(\/?)(?:(\d{1,2})(\/?)(\d{0,4}))?/;

/** What is typed, as DD/MM/AAAA. What is left after erasing a part of `before` stays as it is. */
export function typedDate(text: string, before = ""): string {
  const typed = latinDigits(text).replace(/\D+/g, "/");
  if (typed.length < before.length) return typed;
  const [, day = "", dayEnd, month, monthEnd, year] = PARTS.exec(typed) ?? [];
  if (day.length < 2 && !dayEnd) return day;
  const start = `${day.padStart(2, "0")}/`;
  if (!month) return start;
  return month.length < 2 && !monthEnd ? start + month : `${start}${month.padStart(2, "0")}/${year}`;
}
