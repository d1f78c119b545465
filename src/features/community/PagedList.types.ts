import type { ReactElement } from "react";
import type { StyleProp, ViewStyle } from "react-native";

import type { More } from "./useLongList";

export type PagedListProps<Item> = {
  data: Item[];
  more: More;
  renderItem: (item: Item) => ReactElement;
  empty: ReactElement;
  style?: StyleProp<ViewStyle>;
};
