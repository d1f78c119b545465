import { printToFileAsync } from "expo-print";

import { A4, type PrintToPdf } from "./pdf.types";

export { A4 } from "./pdf.types";

export const printToPdf: PrintToPdf = async (html, page = A4) => (await printToFileAsync({ html, ...page })).uri;
