/** In points, 72 to the inch. */
export type PageSize = { width: number; height: number };

/** Prints a page of HTML into a PDF and gives the file's address. */
export type PrintToPdf = (html: string, page?: PageSize) => Promise<string>;

export const A4: PageSize = { width: 595, height: 842 };
