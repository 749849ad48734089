import { QueryClient } from '@tanstack/react-query';

/** Server data of the newer features. Cleared whenever a session ends. */
export const queryClient = new QueryClient({
  defaultOptions: { queries: { retry: 1, staleTime: 30_000 }, mutations: { retry: false } },
});
