import type { DrawJpeg } from "./drawJpeg.types";
import { LARGEST_CANVAS } from "./largestCanvas";

export const drawJpeg: DrawJpeg = async (address, quality, { width = Infinity, height = Infinity } = {}) => {
  const image = new Image();
  image.src = address;
  await image.decode();
  const { naturalWidth, naturalHeight } = image;
  const largest = Math.sqrt(LARGEST_CANVAS / (naturalWidth * naturalHeight));
  const scale = Math.min(1, width / naturalWidth, height / naturalHeight, largest);

  const canvas = document.createElement("canvas");
  Object.assign(canvas, { width: Math.round(naturalWidth * scale), height: Math.round(naturalHeight * scale) });
  const pen = canvas.getContext("2d")!;
  pen.imageSmoothingQuality = "high";
  pen.fillStyle = "#fff";
  pen.fillRect(0, 0, canvas.width, canvas.height);
  pen.drawImage(image, 0, 0, canvas.width, canvas.height);
  const drawn = await new Promise<Blob | null>((done) => canvas.toBlob(done, "image/jpeg", quality));
  if (!drawn) throw new Error("The browser couldn't draw the picture");
  return URL.createObjectURL(drawn);
};
