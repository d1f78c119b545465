import { useState } from "react";

import type { LongList } from "@/engines/community/longList";

import { useLive, type Live } from "./useLive";

export type More = {
  hasMore: boolean;
  isLoading: boolean;
  isError: boolean;
  load: () => void;
  /** Loads as well, but leaves another try after a failure to the learner. */
  onEndReached: () => void;
};

type Progress = { of?: object; isLoading: boolean; isError: boolean };

const AT_REST: Progress = { isLoading: false, isError: false };

/** Follows the beginning of one of the `keptLists`, as `useLive` does. `more` brings the next page into it. */
export function useLongList<Item extends { id: string }>(
  about: string | undefined,
  open: (about: string) => LongList<Item>,
  failure = "Error loading a list:",
): Live<Item[]> & { more: More } {
  const list = about ? open(about) : undefined;
  const live = useLive<Item[]>(about, (about, deliver, fail) =>
    open(about).listen(deliver, (error) => {
      console.warn(failure, error);
      fail(error);
    }),
  );

  const [latest, setProgress] = useState(AT_REST);
  const { isLoading, isError } = latest.of === list ? latest : AT_REST;

  function load() {
    if (!list?.hasMore || list.isLoading) return;
    setProgress({ of: list, isLoading: true, isError: false });
    list.loadMore().then(
      () => setProgress({ of: list, isLoading: list.isLoading, isError: false }),
      (error) => {
        console.warn(failure, error);
        setProgress({ of: list, isLoading: false, isError: true });
      },
    );
  }

  // A card that is drawn again finds what was there.
  const data = live.data ?? list?.latest;
  const onEndReached = () => (isError ? undefined : load());
  return { ...live, data, more: { hasMore: list?.hasMore ?? false, isLoading, isError, load, onEndReached } };
}
