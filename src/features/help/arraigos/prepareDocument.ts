import type { ArraigoRequirement } from "@/content/help/arraigoTypes";
import { readFileBase64 } from "@/device/fileBytes";
import { A4, printToPdf } from "@/device/pdf";
import { pickDocument } from "@/device/pickDocument";
import { isPrintable, redrawPicture } from "@/device/pictures";

export type ArraigoAttachment = {
  requirementId: string;
  requirementTitle: string;
  originalName: string;
  pdfUri: string;
  pdfBase64: string;
  createdAt: number;
};

/** "%PDF-" in Base64, with any number of letters before it. */
const PDF_MARK = /JVBERi[0-3]|[CSiy]VQREYt|lUERGL/;

/** By what is in it, not by its name: the school takes nothing else, and forgives a few letters before the mark. */
const isPdf = (base64: string) => PDF_MARK.test(base64.slice(0, 1365));

/** The type comes with the file, from outside, and goes into a page's code. */
const IMAGE_TYPE = /^image\/[a-z0-9.+-]+$/;

/** In letters of Base64. With a larger picture the phone prints an empty page. */
const LARGEST_PICTURE = 10_000_000;
/** Of larger ones, as cameras take them, four papers are more than a slow connection sends in five minutes. */
const LIGHT_PICTURE = 2_000_000;
/** 200 dots to the inch on a sheet of A4. */
const REDRAWN_HEIGHT = 2400;

async function printableAddress(uri: string, mimeType: string | undefined, base64: string) {
  const asTaken = `data:${IMAGE_TYPE.test(mimeType ?? "") ? mimeType : "image/jpeg"};base64,${base64}`;
  const prints = isPrintable(base64) && base64.length <= LARGEST_PICTURE;
  if (prints && base64.length <= LIGHT_PICTURE) return asTaken;
  try {
    return await redrawPicture(uri, REDRAWN_HEIGHT);
  } catch (error) {
    // An old phone may lack the memory for it.
    if (prints) return asTaken;
    throw error;
  }
}

/** A tall picture becomes narrower rather than go on overleaf. */
const pictureOnPage = (address: string) => `<!doctype html>
<html>
<head><style>
  body { margin: 0; padding: 0; background: #fff; display: flex; justify-content: center; align-items: center }
  img { width: 100%; height: auto; max-height: ${A4.height - 2}pt; object-fit: contain }
</style></head>
<body><img src="${address}"></body>
</html>`;

/** Lets the learner choose a photo or a PDF, and makes a PDF of it. Null when she changes her mind. */
export async function prepareDocument(
  requirement: ArraigoRequirement,
  onChosen?: () => void,
): Promise<ArraigoAttachment | null> {
  const file = await pickDocument(["image/*", "application/pdf"]);
  if (!file) return null;
  onChosen?.();

  let pdfUri = file.uri;
  let pdfBase64 = await readFileBase64(file.uri);
  if (!isPdf(pdfBase64)) {
    pdfUri = await printToPdf(pictureOnPage(await printableAddress(file.uri, file.mimeType, pdfBase64)));
    pdfBase64 = await readFileBase64(pdfUri);
  }
  return {
    requirementId: requirement.id,
    requirementTitle: requirement.title,
    originalName: file.name || `documento-${Date.now()}`,
    pdfUri,
    pdfBase64,
    createdAt: Date.now(),
  };
}
