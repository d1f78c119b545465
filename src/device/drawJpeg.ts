import { manipulateAsync, SaveFormat } from "expo-image-manipulator";

import type { DrawJpeg } from "./drawJpeg.types";

export const drawJpeg: DrawJpeg = async (address, quality, size) => {
  const drawn = await manipulateAsync(address, size ? [{ resize: size }] : [], {
    format: SaveFormat.JPEG,
    compress: quality,
  });
  return drawn.uri;
};
