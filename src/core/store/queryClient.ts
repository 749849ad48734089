import { QueryCache, QueryClient } from '@tanstack/react-query';
import { isUnanswered, reportUnexpected } from '@/core/utils/errors';

/** Server data of the newer features. Changes go through `useChange`. */
export const queryClient = new QueryClient({
  queryCache: new QueryCache({ onError: reportUnexpected }),
  defaultOptions: {
    queries: {
      // Else a query waits offline, neither loading nor failed.
      networkMode: 'always',
      refetchOnReconnect: true,
      retry: (failures, error) => failures < 1 && isUnanswered(error),
      staleTime: 30_000,
    },
    mutations: {
      // Else a change begun offline is sent when the line returns, long after its screen has gone.
      networkMode: 'always',
      retry: false,
      // Finished changes leave the memory soon, because what was sent may hold a card number. With 0, React
      // Query would check a running change whose screen has gone in an endless loop of timers.
      gcTime: 1000,
    },
  },
});

let signOuts = 0;

/** Whenever a session ends. */
export function forgetServerData(): void {
  signOuts += 1;
  queryClient.clear();
}

/** Asked before a request; its answer tells afterwards whether the shopper who began it is still here. */
export function noteShopper(): () => boolean {
  const before = signOuts;
  return () => signOuts === before;
}
