const LIMIT_MS = 15_000;

/**
 * While the client waits for the answer to a transaction it does nothing else, without end: one that a weak connection
 * has lost would be the last of chats, forum and progress until the app opens anew. Broken off, it is tried again.
 */
export function limitCommits() {
  const { open } = XMLHttpRequest.prototype;
  XMLHttpRequest.prototype.open = function (...request: Parameters<typeof open>) {
    open.apply(this, request);
    if (!`${request[1]}`.includes("/documents:commit")) return;
    const timer = setTimeout(() => this.abort(), LIMIT_MS);
    this.addEventListener("loadend", () => clearTimeout(timer));
  };
}
