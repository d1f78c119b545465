import { Asset } from "expo-asset";

export async function openBundledDocument(document: number | string, _type: string): Promise<void> {
  const { uri } = Asset.fromModule(document);
  if (!uri) throw new Error("No se encontró la ruta del PDF");
  window.open(uri, "_blank", "noopener");
}
