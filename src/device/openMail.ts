import { Linking } from "react-native";

type Mail = { to: string; subject: string; body: string };

/** Hands a finished message to the person's mail program, where they send it. */
export async function openMail({ to, subject, body }: Mail): Promise<void> {
  const text = body.replace(/\n/g, "\r\n");
  const address = `mailto:${to}?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(text)}`;
  // A browser would otherwise open an empty tab for it; a phone knows no second argument.
  const links: { openURL: (url: string, target?: string) => Promise<unknown> } = Linking;
  await links.openURL(address, "_self");
}
