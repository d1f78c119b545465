type Stored = { toDate: () => Date } | Date | string | number;

const hasToDate = (value: Stored): value is { toDate: () => Date } =>
  typeof value === "object" && "toDate" in value;

/** "5 de marzo de 2025" */
export function formatDate(value?: Stored | null): string {
  if (!value) return "Fecha no disponible";
  const date = hasToDate(value) ? value.toDate() : new Date(value);
  if (Number.isNaN(date.getTime())) return "Fecha no disponible";
  return date.toLocaleDateString("es-ES", { day: "numeric", month: "long", year: "numeric" });
}
