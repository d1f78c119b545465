import type { IncomingMessage } from "node:http";
import { Refusal } from "../http";
import { isFromThisMachine } from "../thisMachine";
import type { Accounts } from "./accounts";
import type { Claims, TokenSigner } from "./tokens";

/** Who asks: a signed-in account, a guest, or the owner of this machine, whom no rule binds. */
export interface Caller {
  claims?: Claims;
  isOwner: boolean;
}

/** Finds out who asks from the words after `Authorization:`. */
export class Callers {
  constructor(
    private readonly tokens: TokenSigner,
    private readonly accounts: Accounts,
  ) {}

  identify(request: IncomingMessage, authorization = request.headers.authorization): Caller {
    const token = authorization?.replace(/^(Bearer|Firebase) /, "");
    if (!token) return { isOwner: false };
    if (token === "owner" && isFromThisMachine(request)) return { isOwner: true };
    const claims = this.tokens.verify("identity", token);
    if (!claims || !this.accounts.get(claims.sub)) throw new Refusal("UNAUTHENTICATED", "The token is not valid");
    return { claims, isOwner: false };
  }
}
