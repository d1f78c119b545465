/** Runs a page's script with stand-ins for the page, the recogniser and the app. */
export function openPage(html: string, { recogniser = true } = {}) {
  const elements: Record<string, any> = {};
  const posted: unknown[] = [];
  const heard: any = { start: jest.fn(), stop: jest.fn() };
  const page = {
    document: {
      body: { classList: { add() {}, remove() {} } },
      getElementById: (id: string) => (html.includes(`id="${id}"`) ? (elements[id] ??= { style: {} }) : null),
    },
    window: {
      scrollTo: () => {},
      ReactNativeWebView: { postMessage: (text: string) => posted.push(JSON.parse(text)) },
      webkitSpeechRecognition: recogniser
        ? function () {
            return heard;
          }
        : undefined,
    },
  };
  const script = html.slice(html.indexOf("<script>") + 8, html.indexOf("</script>"));
  new Function(...Object.keys(page), script)(...Object.values(page));
  const hear = (...texts: string[]) =>
    heard.onresult({ resultIndex: 0, results: texts.map((transcript) => [{ transcript }]) });
  return { elements, posted, heard, hear };
}
