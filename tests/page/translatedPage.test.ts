/** @jest-environment jsdom */
import { act, createElement as element, Fragment } from "react";

import "../../public/page/translatedPage";

const { createRoot } = jest.requireActual("react-dom/client");

/** As browsers do: each text makes way for a <font> with its translation. */
function translate() {
  const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  const found: Text[] = [];
  while (texts.nextNode()) found.push(texts.currentNode as Text);
  for (const text of found.filter(({ parentNode }) => parentNode!.nodeName !== "FONT")) {
    const translation = document.createElement("font");
    translation.textContent = text.data.toUpperCase();
    text.replaceWith(translation);
  }
}

test("the app goes on changing a page that its browser translates", async () => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const root = createRoot(document.body);
  const show = async (...texts: string[]) => {
    await act(async () => root.render(texts.map((text) => element(Fragment, { key: text[0] }, text))));
    const shown = document.body.textContent;
    translate();
    // The browser tells of its changes a moment later.
    await Promise.resolve();
    return shown;
  };
  await show("casa ", "mesa ");
  expect(await show("casa nueva ", "mesa ")).toBe("casa nueva MESA ");
  expect(await show("silla ", "casa nueva ", "mesa ")).toBe("silla CASA NUEVA MESA ");
  expect(await show("silla ", "mesa ")).toBe("SILLA MESA ");
});
