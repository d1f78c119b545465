/** A text that always shows Spanish and Arabic together. */
export type Bilingual = { es: string; ar: string };

export const both = (es: string, ar: string): Bilingual => ({ es, ar });
