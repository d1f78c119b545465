import { Asset } from "expo-asset";
import { File } from "expo-file-system";
import { startActivityAsync } from "expo-intent-launcher";
import { Linking, Platform } from "react-native";

const READ_PERMISSION = 1;

/** Shows a document that the app brings along in the phone's own viewer. Fails when there is none. */
export async function openBundledDocument(document: number | string, type: string): Promise<void> {
  const asset = await Asset.fromModule(document).downloadAsync();
  const address = asset.localUri ?? asset.uri;
  if (!address) throw new Error("No se encontró la ruta del PDF");
  // Another app may not read our files by their path.
  if (Platform.OS === "android" && address.startsWith("file:")) {
    const data = new File(address).contentUri;
    await startActivityAsync("android.intent.action.VIEW", { data, type, flags: READ_PERMISSION }).catch((error) => {
      // Tapped again before the viewer was there.
      if (error.code !== "E_ACTIVITY_ALREADY_STARTED") throw error;
    });
  } else {
    await Linking.openURL(address);
  }
}
