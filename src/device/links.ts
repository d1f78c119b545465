import { openBrowserAsync } from "expo-web-browser";
import { Linking } from "react-native";

/** Shows a page of the web without leaving the app; a browser opens it beside. */
export async function openInApp(address: string): Promise<void> {
  await openBrowserAsync(address);
}

export const isWebAddress = (address: string) => /^https?:\/\//i.test(address);

/**
 * Hands a web page to the browser, a number ("tel:…") to the dialler, an address ("mailto:…") to the mail program.
 * Nothing else opens, as some addresses come from outside. Tells whether it opened.
 */
export async function openExternal(address: string): Promise<boolean> {
  if (!isWebAddress(address) && !/^(tel|mailto):/.test(address)) return false;
  // A browser would otherwise open an empty tab for a number; a phone knows no second argument.
  const links: { openURL: (url: string, target?: string) => Promise<unknown> } = Linking;
  try {
    await links.openURL(address, isWebAddress(address) ? "_blank" : "_self");
    return true;
  } catch (error) {
    console.warn("No se pudo abrir un enlace:", error);
    return false;
  }
}

type Mail = { to: string; subject: string; body: string };

/** Hands a finished message to the learner's mail program, where she sends it. Tells whether it opened. */
export function openMail({ to, subject, body }: Mail): Promise<boolean> {
  const text = body.replace(/\n/g, "\r\n");
  return openExternal(`mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(text)}`);
}
