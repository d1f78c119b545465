import { useState } from "react";

import type { LongList } from "@/engines/community/longList";

import { useLive, type Live } from "./useLive";

/** What a list does when its end comes near. */
export type More = { hasMore: boolean; load: () => void; isLoading: boolean; isError: boolean };

type Opened<Item extends { id: string }> = { about: string; list: LongList<Item> };
type Progress = { of?: object; isLoading: boolean; isError: boolean };

const AT_REST: Progress = { isLoading: false, isError: false };

/** Follows the beginning of a list that may be long, as `useLive` does. `more` brings the next page into it. */
export function useLongList<Item extends { id: string }>(
  about: string | undefined,
  open: (about: string) => LongList<Item>,
): Live<Item[]> & { more: More } {
  const [opened, setOpened] = useState<Opened<Item>>();
  if (about && opened?.about !== about) setOpened({ about, list: open(about) });

  const list = opened?.about === about ? opened?.list : undefined;
  const live = useLive<Item[]>(list && about, (_, deliver, fail) => list!.listen(deliver, fail));

  const [latest, setProgress] = useState(AT_REST);
  const { isLoading, isError } = latest.of === list ? latest : AT_REST;

  function load() {
    if (!list?.hasMore || isLoading) return;
    setProgress({ of: list, isLoading: true, isError: false });
    list.loadMore().then(
      () => setProgress({ of: list, isLoading: false, isError: false }),
      (error) => {
        console.warn("Error loading the next page:", error);
        setProgress({ of: list, isLoading: false, isError: true });
      },
    );
  }

  return { ...live, more: { hasMore: list?.hasMore ?? false, load, isLoading, isError } };
}
