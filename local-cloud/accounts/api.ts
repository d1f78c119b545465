import { randomUUID } from "node:crypto";
import { Refusal, readForm, readJson, sendJson } from "../http";
import type { Call, Route } from "../http";
import { addressForLinks, callerAddress, isFromThisMachine } from "../thisMachine";
import type { Account, Accounts, GooglePerson } from "./accounts";
import type { Callers } from "./callers";
import type { Outbox } from "./outbox";
import { hashing } from "./passwords";
import { resetMail } from "./resetPage";
import type { TokenSigner } from "./tokens";

const tokenLifetime = 3600;
const resetLifetime = 3600;

const refuse = (code: string) => new Refusal("INVALID_ARGUMENT", code);

/** The sign-in service as Firebase's client library speaks to it. */
export function accountRoutes(accounts: Accounts, tokens: TokenSigner, callers: Callers, outbox: Outbox): Route[] {
  function signedIn(account: Account, provider: string) {
    const now = Math.floor(Date.now() / 1000);
    const idToken = tokens.sign("identity", {
      sub: account.id,
      user_id: account.id,
      email: account.email,
      email_verified: account.emailVerified,
      name: account.displayName,
      picture: account.photoUrl,
      session: account.session,
      iat: now,
      exp: now + tokenLifetime,
      jti: randomUUID(),
      firebase: { sign_in_provider: provider },
    });
    const refreshToken = tokens.sign("renewal", { sub: account.id, session: account.session, provider });
    return { localId: account.id, email: account.email, idToken, refreshToken, expiresIn: String(tokenLifetime) };
  }

  /** The account that a request is about: its own, or any when the machine's owner asks. */
  function subject(call: Call, body: any): { account: Account; provider: string; isOwner: boolean } {
    const claims = typeof body.idToken === "string" ? tokens.verify("identity", body.idToken) : undefined;
    const isOwner = !claims && callers.identify(call.request).isOwner;
    const id = claims?.sub ?? (isOwner ? String(body.localId) : undefined);
    if (id === undefined) throw refuse("INVALID_ID_TOKEN");
    const account = accounts.get(id);
    if (!account) throw refuse("USER_NOT_FOUND");
    if (account.disabled && !isOwner) throw refuse("USER_DISABLED");
    if (claims && claims.session !== account.session) throw refuse("TOKEN_EXPIRED");
    return { account, provider: claims?.firebase.sign_in_provider ?? "password", isOwner };
  }

  const methods: Record<string, (body: any, call: Call) => unknown> = {
    async signUp(body, { request }) {
      if (!body.email && !body.password) throw refuse("ADMIN_ONLY_OPERATION");
      const isHere = isFromThisMachine(request);
      return signedIn(await accounts.signUp(body.email, body.password, isHere, body.displayName), "password");
    },

    async signInWithPassword(body, { request }) {
      const account = await accounts.signIn(body.email, body.password, callerAddress(request));
      return { ...signedIn(account, "password"), displayName: account.displayName, registered: true };
    },

    signInWithIdp(body, { request }) {
      const form = new URLSearchParams(body.postBody);
      if (form.get("providerId") !== "google.com") throw refuse("OPERATION_NOT_ALLOWED");
      const person = readGoogleToken(form.get("id_token") ?? "");
      const entry = accounts.signInWithGoogle(person, isFromThisMachine(request));
      if (entry === "refused") return { needConfirmation: true, email: person.email };
      const { account, isNew } = entry;
      return {
        ...signedIn(account, "google.com"),
        providerId: "google.com",
        federatedId: `https://accounts.google.com/${person.sub}`,
        displayName: account.displayName,
        photoUrl: account.photoUrl,
        emailVerified: account.emailVerified,
        rawUserInfo: JSON.stringify({ ...person, id: person.sub }),
        isNewUser: isNew,
      };
    },

    lookup: (body, call) => ({ users: [describe(subject(call, body).account)] }),

    async update(body, call) {
      const { account, provider, isOwner } = subject(call, body);
      const isProven = provider === "password" || account.emailVerified;
      // A password or another address would make the account the stranger's who only says that it is his.
      if (!isProven && (body.email ?? body.password) !== undefined) throw refuse("CREDENTIAL_TOO_OLD_LOGIN_AGAIN");
      const removed: string[] = body.deleteAttribute ?? [];
      if (body.email !== undefined) accounts.setEmail(account.id, body.email);
      if (body.password !== undefined) await accounts.setPassword(account.id, body.password);
      if (body.displayName !== undefined || removed.includes("DISPLAY_NAME"))
        accounts.change(account.id, { displayName: body.displayName });
      if (body.photoUrl !== undefined || removed.includes("PHOTO_URL"))
        accounts.change(account.id, { photoUrl: body.photoUrl });
      if (isOwner && typeof body.disableUser === "boolean") accounts.change(account.id, { disabled: body.disableUser });
      const changed = accounts.get(account.id)!;
      return { ...describe(changed), ...signedIn(changed, provider) };
    },

    delete(body, call) {
      accounts.delete(subject(call, body).account.id);
      return {};
    },

    /** Strangers do not learn here which addresses have an account: as in a new project, the list is empty. */
    createAuthUri: () => ({ signinMethods: [] }),

    sendOobCode(body, call) {
      if (body.requestType !== "PASSWORD_RESET") throw refuse("OPERATION_NOT_ALLOWED");
      const account = accounts.findByEmail(body.email);
      if (!account) throw refuse("EMAIL_NOT_FOUND");
      const exp = Math.floor(Date.now() / 1000) + resetLifetime;
      const code = tokens.sign("reset", { sub: account.id, session: account.session, exp });
      outbox.put(account.email!, resetMail(`${addressForLinks(call.request)}/reset-password?code=${code}`));
      return { email: account.email };
    },
  };

  return [
    {
      method: "POST",
      path: /^\/identitytoolkit\.googleapis\.com\/v1\/accounts:(\w+)$/,
      async answer(call) {
        const [name] = call.params;
        if (!Object.hasOwn(methods, name)) throw refuse("OPERATION_NOT_ALLOWED");
        const body = await readJson(call.request);
        sendJson(call.response, await hashing.take(callerAddress(call.request), async () => methods[name](body, call)));
      },
    },
    {
      method: "POST",
      path: /^\/securetoken\.googleapis\.com\/v1\/token$/,
      async answer({ request, response }) {
        const form = await readForm(request);
        const ticket = tokens.verify("renewal", form.get("refresh_token") ?? "");
        if (!ticket) throw refuse("INVALID_REFRESH_TOKEN");
        const account = accounts.get(ticket.sub);
        if (!account) throw refuse("USER_NOT_FOUND");
        if (account.disabled) throw refuse("USER_DISABLED");
        if (account.session !== ticket.session) throw refuse("TOKEN_EXPIRED");
        const { idToken, refreshToken, expiresIn } = signedIn(account, ticket.provider ?? "password");
        sendJson(response, {
          id_token: idToken,
          access_token: idToken,
          refresh_token: refreshToken,
          expires_in: expiresIn,
          token_type: "Bearer",
          user_id: account.id,
        });
      },
    },
    {
      method: "DELETE",
      path: /^\/emulator\/v1\/projects\/[^/]+\/accounts$/,
      answer({ request, response }) {
        if (!callers.identify(request).isOwner) throw new Refusal("PERMISSION_DENIED", "Only for the owner");
        accounts.clear();
        sendJson(response, {});
      },
    },
  ];
}

/** Google's own token, or for trials the plain JSON of what it would say. */
function readGoogleToken(token: string): GooglePerson {
  try {
    const plain = token.startsWith("{") ? token : Buffer.from(token.split(".")[1], "base64url").toString();
    const { sub, email, name, picture } = JSON.parse(plain);
    if (typeof sub === "string" && sub) return { sub, email, name, picture };
  } catch {
    // Refused below, like a token without an identity.
  }
  throw refuse("INVALID_IDP_RESPONSE");
}

function describe(account: Account) {
  const { id, email, emailVerified, displayName, photoUrl, google } = account;
  const providers = [];
  if (account.password) providers.push({ providerId: "password", email, federatedId: email, rawId: email });
  if (google) {
    const person = { email: google.email, federatedId: google.id, rawId: google.id, displayName, photoUrl };
    providers.push({ providerId: "google.com", ...person });
  }
  return {
    localId: id,
    email,
    emailVerified,
    displayName,
    photoUrl,
    disabled: account.disabled,
    providerUserInfo: providers,
    lastLoginAt: String(account.lastLoginAt),
    createdAt: String(account.createdAt),
  };
}
