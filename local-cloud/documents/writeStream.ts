import type { Access } from "./access";
import type { DocumentStore } from "./store";
import type { Send, Stream } from "./webChannels";

/** The client's queue of writes. */
export class WriteStream implements Stream {
  private answered = 0;

  constructor(
    private readonly store: DocumentStore,
    private readonly access: Access,
    private readonly send: Send,
  ) {}

  receive(message: any) {
    const streamToken = Buffer.from(String(++this.answered)).toString("base64");
    if (!message.writes) this.send({ streamId: "writes", streamToken });
    else this.send({ streamToken, ...this.store.commit(message.writes, this.access.guardWrite) });
  }

  close() {}
}
