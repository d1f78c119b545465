import { File, Paths } from "expo-file-system";
import { shareAsync } from "expo-sharing";
import { Share } from "react-native";

import type { ShareFile, ShareText } from "./share.types";

/** The receiving app shows the file's own name: one that was made in passing has a random one. */
async function named(address: string, name: string) {
  const file = new File(address);
  if (file.name === name) return address;
  const copy = new File(Paths.cache, name);
  await file.copy(copy, { overwrite: true });
  return copy.uri;
}

export const shareFile: ShareFile = async (address, { name, dialogTitle, mimeType }) =>
  shareAsync(await named(address, name), {
    dialogTitle,
    mimeType,
    UTI: mimeType === "application/pdf" ? "com.adobe.pdf" : undefined,
  });

export const shareText: ShareText = async (message, title) => {
  await Share.share({ message, title }, { dialogTitle: title });
};
