/** A person's name out of its parts, of which any may be missing. */
export const fullName = (...parts: (string | null | undefined)[]): string =>
  parts
    .map((part) => part?.trim())
    .filter(Boolean)
    .join(" ");

/** What a learner is called who gave no name: at a registration, and with a nameless Google account. */
export const NAMELESS = { password: "Estudiante", google: "Usuario" };

/** The first name that a learner gave herself, or nothing. */
export const ownFirstName = (firstName = ""): string => (Object.values(NAMELESS).includes(firstName) ? "" : firstName);
