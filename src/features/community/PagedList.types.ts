import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import type { More } from "./useLongList";

export type PagedListProps<Item> = {
  data: Item[];
  more: More;
  renderItem: (item: Item) => ReactElement;
  /** Stands in the place of a list that has nothing yet. */
  empty: ReactElement;
  style?: StyleProp<ViewStyle>;
};
