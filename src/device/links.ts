import { openBrowserAsync } from "expo-web-browser";

/** Shows a page of the web without leaving the app; a browser opens it beside. */
export async function openInApp(address: string): Promise<void> {
  await openBrowserAsync(address);
}
