const START_OF_PICTURE = 0xffda;
const EXIF = { marker: 0xffe1, word: 0x45786966 };
const LITTLE_ENDIAN = 0x4949;
const ORIENTATION = 0x0112;

/** How a camera held its JPEG, as the picture itself says: 1 is upright, 3 upside down, up to 8 with mirrored ones. */
export function jpegTurn(picture: ArrayBuffer): number {
  const view = new DataView(picture);
  try {
    for (let part = 2; view.getUint16(part) !== START_OF_PICTURE; part += 2 + view.getUint16(part + 2)) {
      if (view.getUint16(part) !== EXIF.marker || view.getUint32(part + 4) !== EXIF.word) continue;
      const start = part + 10;
      const little = view.getUint16(start) === LITTLE_ENDIAN;
      const list = start + view.getUint32(start + 4, little);
      for (let left = view.getUint16(list, little), entry = list + 2; left > 0; left--, entry += 12)
        if (view.getUint16(entry, little) === ORIENTATION) return view.getUint16(entry + 8, little);
    }
  } catch {
    // Cut short, or not as the rules have it.
  }
  return 1;
}
