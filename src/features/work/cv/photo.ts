import { readFileBase64 } from "@/device/fileBytes";
import type { pickDocument } from "@/device/pickDocument";
import { isPrintable, redrawPicture } from "@/device/pictures";
import type { CvRecord } from "@/engines/cv/record";

/** Five times as many points as the CV has room for: more than a printer shows. */
const PRINTED_HEIGHT = 800;
/** In letters of Base64. No picture of that height takes as many. */
const LARGE = 1_000_000;

type Picked = NonNullable<Awaited<ReturnType<typeof pickDocument>>>;

/** Whole, a camera's picture makes every letter of the CV slow to store, and a PDF that no mailbox takes. */
export async function readPhoto({ uri, mimeType }: Picked): Promise<string> {
  const base64 = await readFileBase64(uri);
  return isPrintable(base64) && base64.length < LARGE
    ? `data:${mimeType || "image/jpeg"};base64,${base64}`
    : redrawPicture(uri, PRINTED_HEIGHT);
}

/** An earlier version of the app has stored what the camera took. */
export async function withSmallPhoto(cv: CvRecord): Promise<CvRecord> {
  const { foto = "" } = cv.personal;
  if (foto.length < LARGE) return cv;
  try {
    return { ...cv, personal: { ...cv.personal, foto: await redrawPicture(foto, PRINTED_HEIGHT) } };
  } catch (error) {
    console.warn("The photo stays in full size:", error);
    return cv;
  }
}
