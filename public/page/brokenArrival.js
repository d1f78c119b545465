// A weak connection may break the app's code off. The page begins anew once the browser has kept all of it.
addEventListener(
  "error",
  ({ target: { defer, src } }) => {
    const retry = () =>
      fetch(src)
        .then((reply) => reply.blob())
        .then(
          () => location.reload(),
          () => setTimeout(retry, 3000),
        );
    if (defer) setTimeout(retry, 3000);
  },
  true,
);
