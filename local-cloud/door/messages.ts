import { parseForm, parseJson } from "../http";
import { list, made, matching, object, oneOf, record, such, text, flag, unused } from "./reader";
import type { Read } from "./reader";

/** What accounts, files and the school's services take. */

// Accounts

const email = made(matching(/^[^\s@]+@[^\s@]+\.[^\s@.]+$/, "INVALID_EMAIL"), (address) => address.toLowerCase());
const password = matching(/./s, "MISSING_PASSWORD");
const tooWeak = "WEAK_PASSWORD : Password should be at least 6 characters";
export const newPassword = such(password, ({ length }) => length >= 6, tooWeak);

/** Taken away with `null`. */
const profileText = (given: unknown) => (given === null ? undefined : text(given));
const profile = { "displayName?": profileText, "photoUrl?": profileText };
/** The account's own token; the machine's owner names the account. */
const whose = { "idToken?": text, "localId?": text };
const client = unused("returnSecureToken", "clientType");

const googlePerson = object({ sub: matching(/./), "email?": email, "name?": text, "picture?": text });
export type GooglePerson = Read<typeof googlePerson>;

/** Google's own token, or for trials the plain JSON of what it would say. It says more than is of use here. */
const googleToken = made(text, (token) => {
  const json = token.startsWith("{") ? token : Buffer.from(token.split(".")[1] ?? "", "base64url").toString();
  return googlePerson(JSON.parse(JSON.stringify(parseJson(json), ["sub", "email", "name", "picture"])));
});
const identity = object({
  providerId: matching(/^google\.com$/, "OPERATION_NOT_ALLOWED"),
  id_token: googleToken,
  ...unused("access_token", "nonce"),
});

export const signUp = object({ ...client, ...profile, email, password: newPassword });
export const signInWithPassword = object({ ...client, email, password });
export const signInWithIdp = object({
  ...client,
  ...unused("requestUri", "returnIdpCredential", "autoCreate"),
  postBody: made(text, (form) => identity(parseForm(form)).id_token),
});
export const ownAccount = object(whose);
export const accountChanges = object({
  ...client,
  ...whose,
  ...profile,
  "email?": email,
  "password?": newPassword,
  "disableUser?": flag,
});
export const authUri = object(unused("identifier", "continueUri"));
export const mailOrder = object({
  ...client,
  requestType: matching(/^PASSWORD_RESET$/, "OPERATION_NOT_ALLOWED"),
  email,
});
export const renewal = object({ grant_type: oneOf("refresh_token"), refresh_token: text });

/** From the school's own pages, which name what is wrong in their own words. */
export const resetForm = object({ code: text, password: text });
export const deletionForm = object({ email: text, password: text, "sure?": text });

// Files

export const fileChanges = object({
  "contentType?": matching(/^[ -~]+$/),
  /** As in a real project: short texts by name. It stays in the memory. */
  "metadata?": such(record(text), (custom) => JSON.stringify(custom).length <= 8192),
  ...unused("name", "md5Hash", "cacheControl", "contentDisposition", "contentEncoding", "contentLanguage"),
});
export const newFile = made(fileChanges, ({ contentType = "application/octet-stream", metadata: custom }) => ({
  contentType,
  custom,
}));

// The school

/** What a learner typed, on one line where it stands in a letter's head. */
const lines = (given: unknown) => (given === undefined ? "" : text(given).trim().slice(0, 10_000));
const line = made(lines, (typed) => typed.replace(/\s+/g, " ").slice(0, 500));
const person = { name: line, email: line, phone: line };
export type Person = Read<typeof person>;
const paper = object({
  requirementTitle: line,
  pdfBase64: text,
  ...unused("requirementId", "originalName", "pdfUri", "createdAt"),
});

export const dossier = object({
  ...person,
  message: lines,
  arraigoTypeTitle: line,
  "attachments?": such(list(paper), ({ length }) => length <= 12, "No caben más de 12 documentos."),
  "missingMandatory?": list(line, 50),
  ...unused("arraigoTypeId"),
});
export const appointment = object({ ...person, appointmentType: line, date: line, time: line, notes: lines });

const shortText = such(text, ({ length }) => length > 0 && length <= 512);
export const pushRegistration = object({ userId: shortText, pushToken: shortText });
const pushMessage = object({
  to: shortText,
  title: text,
  body: text,
  "data?": record(text),
  ...unused("sound", "channelId", "priority"),
});
export type PushMessage = Read<typeof pushMessage>;
/** One, or a list of them. */
export const pushMessages = made((given) => [given].flat(), list(pushMessage, 100));

export const handwriting = object({ imageBase64: text, expectedText: text, ...unused("exerciseId", "userId") });
export const writtenText = object({ text, ...unused("language") });
