import { NO_RECOGNISER, UNHEARD } from "@/content/practice/speaking";
import { GRAMMAR_LESSONS } from "@/content/robot";
import { DIALOG_CLOSING, HABLAR_WEB_UI, WITHOUT_VOICE } from "@/content/robot/screenTexts";
import { inBreaths } from "@/device/inBreaths";
import { escapeText, scriptValue } from "@/device/pageScript";
import { listening } from "@/engines/speech/listening";
import { TRANSLATION_URL } from "@/settings";
import type { SupportLanguage } from "@/ui/supportLanguage";

import { teachersLanguage } from "../language";
import type { DialogSessionContext, GuidedDialog } from "../types";
import { conversation, type PageData, type PageParts } from "./conversation";
import { encodeForScript } from "./encode";
import { highlighting } from "./highlighting";
import { STYLE } from "./look";
import { teachersVoice } from "./teachersVoice";
import { translations } from "./translations";

const PARTS: PageParts = { teachersLanguage, highlighting, translations, inBreaths, teachersVoice, listening };
const PARTS_SOURCE = Object.entries(PARTS).map(([name, part]) => `${name}: ${part}`);

const HIGHLIGHT = Object.fromEntries(GRAMMAR_LESSONS.map(({ id, highlight }) => [id, highlight]));

/** Answers the start button until the conversation does, also if that never comes to life. */
const SAFETY_NET = `
(function () {
  function show(id, text) { document.getElementById(id).textContent = text; }
  window.__startDialog = function () { show("status", "Handler base: script sin init"); };
  window.onerror = function (message, source, line, column) {
    show("warning", "Error JS: " + message + " (" + line + ":" + column + ")");
  };
  show("status", "Bootstrap OK");
})();`;

const EARLY_START = `
var say = function (id, text) { document.getElementById(id).textContent = text; };
try {
  say('status', 'Click OK');
  if (window.__startDialog) { say('status', 'Iniciando...'); window.__startDialog(); }
  else say('status', 'Sin handler (scripts=' + (document.scripts ? document.scripts.length : 'n/a') + ')');
} catch (e) { say('warning', 'Start error: ' + e.message); }`.replace(/\s+/g, " ");

/**
 * The page that holds the conversation: shows and speaks each question, listens and answers. `lang` is the
 * language of the lines beside the Spanish ones, which the dialogues bring in their Arabic fields.
 */
export function buildDialogHtml(
  dialogs: readonly GuidedDialog[],
  context: DialogSessionContext,
  lang: SupportLanguage,
): string {
  const ui = HABLAR_WEB_UI[lang];
  const text = (key: keyof typeof ui) => escapeText(ui[key]);
  const support = `class="support" lang="${lang}" dir="${lang === "ar" ? "rtl" : "ltr"}"`;
  const data: PageData = {
    dialogs: encodeForScript(dialogs),
    context: encodeForScript(context),
    copy: encodeForScript(ui),
    supportLang: lang,
    translationUrl: TRANSLATION_URL,
    highlight: HIGHLIGHT,
    closing: DIALOG_CLOSING,
    unheard: { es: UNHEARD.es, support: UNHEARD[lang] },
    withoutVoice: WITHOUT_VOICE[lang],
    noRecogniser: NO_RECOGNISER[lang],
  };
  return `<!DOCTYPE html>
<html lang="es" translate="no">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${text("titleEs")}</title>
<style>${STYLE}</style>
</head>
<body>
<main>
<div id="heading">
  <h1>🗣️ ${text("titleEs")}</h1>
  <div id="titleSupport" ${support}>${text("titleSupport")}</div>
</div>
<div id="place">
  <div class="progress"><span id="dialogProgress">Diálogo 1 de ${dialogs.length}</span> · <span id="stepProgress">Frase 1</span></div>
  <div id="progressSupport" ${support}></div>
</div>
<div id="teacher">
  <div class="robot" aria-hidden="true">
    <div class="antenna"><i></i></div>
    <div id="teacherFace"><div class="screen"><i></i><i></i></div><div id="botMouth"><i></i><i></i><i></i><i></i><i></i></div></div>
    <div id="feedbackFace"></div>
  </div>
  <div id="botStatus">Listo para empezar</div>
</div>
<section class="card">
  <h2>${text("currentDialog")}</h2>
  <div id="botPrompt">Preparando...</div>
  <div id="botPromptSupport" ${support} hidden></div>
</section>
<section class="phrase">
  <h2>📢 ${text("sayThisPhrase")}</h2>
  <div id="userPhrase">...</div>
  <div id="userPhraseSupport" ${support} hidden></div>
  <div id="userPhrasePronLabel" hidden>🔤 Pronunciación en letras árabes</div>
  <div id="userPhrasePronAr" lang="ar" dir="rtl" hidden></div>
</section>
<div id="hint" class="note" hidden></div>
<div id="resultHint" class="note" role="status" hidden></div>
<div id="finalMessage" hidden></div>
<div id="controls">
  <button id="startDialog" type="button" onclick="${EARLY_START}">▶️ ${text("startDialog")}</button>
  <div id="voiceControls">
    <button id="start" type="button">🎤 ${text("respond")}</button>
    <button id="stop" type="button">⏹️ ${text("stop")}</button>
  </div>
  <button id="nextDialog" type="button" hidden>➡️ ${text("nextDialog")}</button>
</div>
<button id="resetDialog" type="button">🔁 ${text("resetDialog")}</button>
<div id="status" role="status">Esperando JS...</div>
<div id="warning" role="alert"></div>
<div id="voiceHelp" ${support} hidden></div>
</main>
<script>${SAFETY_NET}</script>
<script>
try {
  (${conversation})({ ${PARTS_SOURCE.join(", ")} }, ${scriptValue(data)});
} catch (e) {
  document.getElementById("warning").textContent = "Script crash: " + ((e && e.message) || e);
}
</script>
</body>
</html>`;
}
