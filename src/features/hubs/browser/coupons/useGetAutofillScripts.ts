import { useQuery } from '@tanstack/react-query';
import { getAutofillScripts } from '@/features/stores/storeDirectory/model/storeDirectoryApi';

const FRESH_FOR_MS = 60_000;

/** The back end's scripts that press, read and type in a store's page, by name. */
export const useGetAutofillScripts = (names: readonly string[], isNeeded: boolean) =>
  useQuery({
    queryKey: ['autofill-scripts', names],
    queryFn: () => getAutofillScripts([...names]),
    staleTime: FRESH_FOR_MS,
    enabled: isNeeded,
  });
