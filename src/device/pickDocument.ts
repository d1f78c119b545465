import { getDocumentAsync } from "expo-document-picker";

type PickedDocument = { uri: string; name?: string; mimeType?: string };

export async function pickDocument(types: string[]): Promise<PickedDocument | null> {
  try {
    const picked = await getDocumentAsync({ type: types, copyToCacheDirectory: true, base64: false });
    return picked.assets?.[0] ?? null;
  } catch (error) {
    // An old phone takes a while to show its files, and is tapped again.
    if ((error as { code?: string }).code === "ERR_PICKING_IN_PROGRESS") return null;
    throw error;
  }
}
