import { useRouter, type Href } from "expo-router";
import { useCallback } from "react";

/** Back to the screen before; to `hub` when the page was opened by its address. */
export function useGoBack(hub: Href = "/") {
  const router = useRouter();
  return useCallback(() => {
    if (router.canGoBack()) router.back();
    else router.replace(hub);
  }, [router, hub]);
}
