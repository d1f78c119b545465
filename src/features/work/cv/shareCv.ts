import { keepFile } from "@/device/keepFile";
import { printToPdf } from "@/device/pdf";
import { shareFile } from "@/device/share";
import { generateCvHtmlPro } from "@/engines/cv/document";
import type { CvRecord } from "@/engines/cv/record";

export async function shareCv(cv: CvRecord) {
  const printed = await printToPdf(generateCvHtmlPro(cv));
  const name = `cv-${Date.now()}.pdf`;
  await shareFile(await keepFile(printed, name), { name, mimeType: "application/pdf" });
}
