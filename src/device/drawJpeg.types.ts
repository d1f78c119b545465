/** Draws a picture anew, upright and as a JPEG, and gives its address. Of a size, one side is named; the other follows. */
export type DrawJpeg = (
  address: string,
  quality: number,
  size?: { width?: number; height?: number },
) => Promise<string>;
