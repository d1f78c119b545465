import { Fragment, useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";

import { MoreView } from "./MoreView";
import type { PagedListProps } from "./PagedList.types";

const DRAWN_AT_ONCE = 10;
const NEAR_PX = 1500;

/**
 * A list from above, which brings its next page when its end comes near. In a browser `FlatList` loses its place once a
 * row has grown.
 */
export function PagedList<Item extends { id: string }>(props: PagedListProps<Item>) {
  const { data, more, renderItem, empty, style } = props;
  const view = useRef<HTMLDivElement>(null);
  const end = useRef<HTMLDivElement>(null);
  const [drawn, setDrawn] = useState(DRAWN_AT_ONCE);

  const goOn = useEffectEvent(() => {
    if (drawn < data.length) setDrawn(drawn + DRAWN_AT_ONCE);
    else more.onEndReached();
  });
  useEffect(() => {
    const observer = new IntersectionObserver((news) => news.at(-1)!.isIntersecting && goOn(), {
      root: view.current,
      rootMargin: `${NEAR_PX}px`,
    });
    observer.observe(end.current!);
    return () => observer.disconnect();
    // It tells of changes only, and the end may still be near after a page has come.
  }, [drawn, data.length]);

  return (
    <div ref={view} style={{ display: "flex", flexDirection: "column", flex: 1, minHeight: 0, overflowY: "auto" }}>
      <View style={[{ flexShrink: 0 }, style]}>
        {data.length
          ? data.slice(0, drawn).map((item) => <Fragment key={item.id}>{renderItem(item)}</Fragment>)
          : empty}
        <MoreView of={more} />
      </View>
      <div ref={end} style={{ height: 1, flexShrink: 0 }} />
    </div>
  );
}
