/** Small letters without accents. Who types "ñ" means it, as in "año". */
export const withoutAccents = (text: string) =>
  text
    .toLowerCase()
    .normalize("NFD")
    .replace(/(n\u0303)|\p{M}/gu, "$1")
    .normalize("NFC");

/** Whether a text has these words in it, typed with or without their accents and capitals. */
export function searchFor(typed: string) {
  // A phone's keyboard leaves a blank after the word that it completes.
  const wanted = withoutAccents(typed.trimEnd());
  return (text: string) => {
    const plain = withoutAccents(text);
    return plain.includes(wanted) || plain.replaceAll("ñ", "n").includes(wanted);
  };
}

/** Letters without accents, digits and single spaces: texts that read alike compare alike. */
export const plainText = (text?: string) =>
  (text ?? "")
    .toLowerCase()
    .normalize("NFD")
    .replace(/[\u0300-\u036f]/g, "")
    .replace(/[^a-z0-9\s]/g, " ")
    .replace(/\s+/g, " ")
    .trim();
