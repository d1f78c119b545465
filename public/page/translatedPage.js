// A browser that translates the page puts a <font> in place of each of the app's texts. The app still changes and
// removes its own texts, and puts others before them: this finds the <font> that stands for each.
{
  const { insertBefore, removeChild } = Node.prototype;
  const translations = new WeakMap();
  const shown = (node, parent) =>
    [node, translations.get(node)].find((found) => found && found.parentNode === parent) || null;
  const news = new MutationObserver((changes) => {
    for (const { target } of changes) {
      const translation = translations.get(target);
      if (translation && !target.parentNode) translation.replaceWith(target);
    }
  });
  new MutationObserver((changes) => {
    for (const { removedNodes, addedNodes, previousSibling, nextSibling } of changes) {
      const translation = [addedNodes[0], previousSibling, nextSibling].find((node) => node?.nodeName === "FONT");
      if (!translation || removedNodes[0]?.nodeType !== Node.TEXT_NODE) continue;
      translations.set(removedNodes[0], translation);
      news.observe(removedNodes[0], { characterData: true });
    }
  }).observe(document, { childList: true, subtree: true });
  Node.prototype.removeChild = function (node) {
    const found = shown(node, this);
    if (found) removeChild.call(this, found);
    return node;
  };
  Node.prototype.insertBefore = function (node, next) {
    return insertBefore.call(this, node, shown(next, this));
  };
}
