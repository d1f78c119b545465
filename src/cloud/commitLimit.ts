import { WAIT_MS } from "@/waiting";

/**
 * While the client waits for the answer to a transaction it does nothing else, without end: one that a weak connection
 * has lost would be the last of chats, forum and progress until the app opens anew. Broken off, it is tried again, and
 * gets more time: a very slow connection may need it.
 */
export function limitCommits() {
  const { open } = XMLHttpRequest.prototype;
  let limit = WAIT_MS.request;
  XMLHttpRequest.prototype.open = function (...request: Parameters<typeof open>) {
    open.apply(this, request);
    if (!`${request[1]}`.includes("/documents:commit")) return;
    const timer = setTimeout(() => this.abort(), limit);
    this.addEventListener("loadend", () => {
      clearTimeout(timer);
      limit = this.status ? WAIT_MS.request : 2 * WAIT_MS.request;
    });
  };
}
