import { shareAsync } from "expo-sharing";
import { Share } from "react-native";

import type { ShareFile, ShareText } from "./share.types";

export const shareFile: ShareFile = (address, { dialogTitle, mimeType }) =>
  shareAsync(address, { dialogTitle, mimeType, UTI: mimeType === "application/pdf" ? "com.adobe.pdf" : undefined });

export const shareText: ShareText = async (message, title) => {
  await Share.share({ message, title }, { dialogTitle: title });
};
