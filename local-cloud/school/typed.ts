/** What a learner typed, on one line where it stands in a letter's head. */
export const line = (value: unknown) =>
  typeof value === "string" ? value.replace(/\s+/g, " ").trim().slice(0, 500) : "";

export const lines = (value: unknown) => (typeof value === "string" ? value.trim().slice(0, 10_000) : "");

export const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

/** A name or title in a letter's head. An address there would pass for the school's word. */
export const heading = (value: unknown) =>
  line(value)
    .split(" ")
    .filter((word) => !/[/@]|[\p{L}\d]{2}\.\p{L}{2}/u.test(word))
    .join(" ")
    .slice(0, 80);

/** "25/12/2026, 10:00", or the day alone where no hour was typed. */
export function moment(day: string, time: unknown): string {
  const hour = /^\d{1,2}([:.]\d\d)?( ?h)?$/.exec(line(time));
  return [day, ...(hour ? [hour[0]] : [])].join(", ");
}
