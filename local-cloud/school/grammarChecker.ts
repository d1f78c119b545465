import { writtenText } from "../door/messages";
import { Refusal, listBody, readForm, route } from "../http";
import { Apart } from "../limits/apart";
import { Turns } from "../limits/turns";
import { callerAddress } from "../thisMachine";
import type { Match } from "./spelling";

/** As long a text as the public service takes. */
const longestText = 20_000;

/** It holds the dictionary, which takes seconds to read, and a made-up word can take a second. */
const speller = new Apart<Match[]>(require.resolve("./spelling"));
const checking = new Turns(1, 30);
const patience = 20_000;

/** Stands in for a LanguageTool service: Spanish spelling only. */
export const grammarCheckerRoutes = [
  route("POST", /^\/v2\/check$/, async ({ request }) => {
    const { text } = await readForm(request, writtenText, listBody);
    if (text.length > longestText) throw new Refusal("PAYLOAD_TOO_LARGE", `More than ${longestText} letters`);
    const check = () => speller.work(text, patience);
    return { matches: await checking.take(callerAddress(request), check) };
  }),
];
