import { WAIT_MS } from "@/waiting";

const FONT_SHEET = /@import url\("([^"]+)"\);|<link rel="stylesheet" href="([^"]+)">/;

async function answers(sheet: string): Promise<boolean> {
  const stop = new AbortController();
  const timer = setTimeout(() => stop.abort(), WAIT_MS.webFont);
  try {
    const reply = await fetch(sheet, { signal: stop.signal });
    // The fonts themselves may lie on another server.
    const [, font] = (await reply.text()).match(/url\(["']?(http[^"')]+)/) ?? [];
    return reply.ok && (!font || (await fetch(font, { method: "HEAD", signal: stop.signal })).ok);
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * The page without its web font when that can't be had now. A server that takes the call and says nothing would keep
 * the printing waiting for ever.
 */
export async function withReachableFont(html: string): Promise<string> {
  const [rule, imported, linked] = html.match(FONT_SHEET) ?? [];
  if (!rule) return html;
  return (await answers(imported ?? linked.replaceAll("&amp;", "&"))) ? html : html.replace(rule, "");
}
