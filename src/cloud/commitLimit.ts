import { WAIT_MS } from "@/waiting";

/**
 * The client waits without end for an answer that a weak connection has lost, and asks for nothing else. Broken off, it
 * tries again; as the connection may only be slow, with more time.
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
