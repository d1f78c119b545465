import { useEffect, useEffectEvent } from "react";
import { FlatList } from "react-native";

import { MoreView } from "./MoreView";
import type { PagedListProps } from "./PagedList.types";

/** A list from above, which brings its next page when its end comes near. */
export function PagedList<Item extends { id: string }>(props: PagedListProps<Item>) {
  const { data, more, renderItem, empty, style } = props;
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => id}
      // What stands in a row may ask the cloud for more.
      windowSize={5}
      contentContainerStyle={style}
      ListEmptyComponent={empty}
      ListFooterComponent={<MoreView of={more} />}
      renderItem={({ item, index }) => (
        <>
          {renderItem(item)}
          {index === data.length - 1 ? <End onDrawn={more.onEndReached} /> : null}
        </>
      )}
    />
  );
}

/** Is drawn with the last row. `FlatList` itself overlooks who comes to the end quickly. */
function End({ onDrawn }: { onDrawn: () => void }) {
  const tell = useEffectEvent(onDrawn);
  useEffect(() => tell(), []);
  return null;
}
