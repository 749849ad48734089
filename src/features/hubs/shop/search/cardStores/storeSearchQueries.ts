/*
 * Fetches stores page by page for a term, a code and a pill, and returns them as one flat list.
 * Everything that varies the result by argument or store state is in the query key, so a change of
 * pill starts a list of its own.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { ConfigMap } from '@/core/config/configMap';
import { useAppSelector } from '@/core/store/hooks';
import { convertASCIICharacter } from '@/core/utils/general';
import { selectIsBof } from '@/features/shopper/profile/model/profileSelectors';
import { fetchStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import { STORE_LIMIT_AT_ONCE } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import type { Pill } from './storeSearchHelpers';

/** A list of its own: the shop tab may have a search open, whose results must stay. */
export function useSingleUseStores(code: string, search: string, pill?: Pill) {
  const isFraudOrBlockListed = useAppSelector(selectIsBof);
  return useInfiniteQuery({
    queryKey: ['single-use-stores', code, search, pill, isFraudOrBlockListed],
    queryFn: ({ pageParam }) =>
      fetchStores(
        convertASCIICharacter(search),
        code,
        STORE_LIMIT_AT_ONCE,
        pageParam,
        isFraudOrBlockListed,
        pill === 'vorpla-partner' ? 'online' : undefined,
        false,
        false,
        pill === 'deals',
        pill === 'premium',
        pill === 'lumivo',
        ConfigMap.isUserCA(),
      ),
    initialPageParam: 1,
    // A short page is the last. Pages count from 1, so after two full ones the third is asked for;
    // a full final page costs one more request.
    getNextPageParam: (last, pages) => (last.length < STORE_LIMIT_AT_ONCE ? undefined : pages.length + 1),
    // Drops stores repeated across pages, which would give the list duplicate keys. Ids 7, 8 and
    // then 8, 9 become 7, 8, 9, with 8 in its first place but holding the later copy.
    select: ({ pages }) => [...new Map(pages.flat().map((one) => [one.id, one])).values()],
  });
}
