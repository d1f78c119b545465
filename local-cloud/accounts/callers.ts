import type { IncomingMessage } from "node:http";
import { Refusal } from "../http";
import { callerAddress, isFromThisMachine } from "../thisMachine";
import type { Accounts } from "./accounts";
import type { Claims, TokenSigner } from "./tokens";

/** Who asks: a signed-in account, a guest, or the owner of this machine, whom no rule binds. */
export interface Caller {
  readonly claims?: Claims;
  isOwner: boolean;
  address: string;
}

/** Finds out who asks from the words after `Authorization:`. */
export class Callers {
  constructor(
    private readonly tokens: TokenSigner,
    private readonly accounts: Accounts,
  ) {}

  identify(request: IncomingMessage, authorization = request.headers.authorization): Caller {
    const token = authorization?.replace(/^(Bearer|Firebase) /, "");
    const address = callerAddress(request);
    if (!token) return { isOwner: false, address };
    if (token === "owner" && isFromThisMachine(request)) return { isOwner: true, address };
    const claims = this.tokens.verify("identity", token);
    // An open channel outlives the account and its password, but may do nothing more in its name.
    const current = () => {
      const account = claims && this.accounts.get(claims.sub);
      if (account && account.session === claims.session && !account.disabled) return claims;
      throw new Refusal("UNAUTHENTICATED", "The token is not valid");
    };
    current();
    return {
      isOwner: false,
      address,
      get claims() {
        return current();
      },
    };
  }

  checkOwner(request: IncomingMessage) {
    if (!this.identify(request).isOwner) throw new Refusal("PERMISSION_DENIED", "Only for the owner");
  }
}
