import { QueryClient, useQuery, type UseQueryOptions } from "@tanstack/react-query";

/** Here and not in a provider: the start does without this code, only the screens that load something fetch it. */
const client = new QueryClient({
  defaultOptions: {
    // The browser's word on being offline is not trusted: a request that waits for it would show a spinner for ever.
    // What came is kept until the app ends, for the next visit without a connection.
    queries: { networkMode: "always", retry: 1, refetchOnWindowFocus: false, gcTime: Infinity },
  },
});

/**
 * Loads something from outside, for a `LoadedView`. What came before under the same key shows at once while it is
 * asked for again. A key names all that the answer depends on; for a learner's own data that is the uid too.
 * `load` rejects when it fails, and gives null, never undefined, for nothing.
 */
export const useLoaded = <Data>(
  key: readonly unknown[],
  load: () => Promise<Data>,
  options?: Pick<UseQueryOptions<Data>, "enabled" | "staleTime" | "placeholderData">,
) => useQuery({ queryKey: key, queryFn: load, ...options }, client);

/** Asks anew for all whose keys begin like this: something has changed them. */
export const invalidateLoaded = (...key: unknown[]) => void client.invalidateQueries({ queryKey: key });
