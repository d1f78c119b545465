import http from "node:http";
import type { AddressInfo } from "node:net";

/** Stands in every document that the embedded cloud hands out, and only once. */
const MARK = '"createTime":';

/** Stands before the embedded cloud and counts the documents that a browser reads there. A count costs one as well. */
export async function startCountingProxy(cloudPort: number) {
  const read = { documents: 0, latest: 0 };
  const count = (more: number) => {
    read.documents += more;
    if (more) read.latest = Date.now();
  };

  const server = http.createServer((request, response) => {
    const { method, url: path = "" } = request;
    // Uncompressed, as it is read on the way.
    const headers = { ...request.headers, "accept-encoding": "identity" };
    const onward = http.request({ host: "127.0.0.1", port: cloudPort, method, path, headers }, (answer) => {
      response.writeHead(answer.statusCode!, answer.headers);
      answer.pipe(response);
      answer.on("error", () => response.destroy());
      if (path.includes(":runAggregationQuery")) count(1);
      if (!/Listen|:runQuery|:batchGet/.test(path)) return;
      let rest = "";
      answer.setEncoding("utf8").on("data", (data: string) => {
        const text = rest + data;
        count(text.split(MARK).length - 1);
        rest = text.slice(1 - MARK.length);
      });
    });
    onward.on("error", () => response.destroy());
    response.on("close", () => onward.destroy());
    request.pipe(onward);
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return {
    address: `http://localhost:${(server.address() as AddressInfo).port}`,
    read,
    close() {
      server.closeAllConnections();
      server.close();
    },
  };
}
