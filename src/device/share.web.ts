import type { ShareFile, ShareText } from "./share.types";

export const shareFile: ShareFile = async (address, { name }) => {
  const link = document.createElement("a");
  link.href = address;
  link.download = name;
  link.click();
};

/** Desktop browsers have no share sheet; there the text becomes an e-mail. */
export const shareText: ShareText = async (text, title) => {
  if (!navigator.share) {
    window.location.href = `mailto:?subject=${encodeURIComponent(title)}&body=${encodeURIComponent(text)}`;
    return;
  }
  try {
    await navigator.share({ text, title });
  } catch (error) {
    // Closing the sheet is no failure.
    if ((error as Error).name !== "AbortError") throw error;
  }
};
