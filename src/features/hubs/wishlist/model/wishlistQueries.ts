import { useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { useIsWishlistsEnabled } from '@/core/flags/featureFlags';
import { getWishlistDetails } from '@/features/stores/products/model/productsApi';

const keyOf = (uuid: string) => ['wishlist-details', uuid];

/** One list's products, page by page. A reload fetches every page that is held, so the shopper keeps their place. */
export function useGetWishlistDetails({ uuid }: { uuid: string }) {
  const isEnabled = useIsWishlistsEnabled();
  return useInfiniteQuery({
    queryKey: keyOf(uuid),
    queryFn: ({ pageParam }) => getWishlistDetails({ uuid, page: pageParam }),
    initialPageParam: 1,
    getNextPageParam: ({ page, total_pages }) => (page < total_pages ? page + 1 : undefined),
    select: ({ pages }) => ({
      products: pages.flatMap(({ products }) => products),
      productIds: pages[0].product_ids,
    }),
    enabled: isEnabled && !!uuid,
  });
}

/** After a change. A load that is under way is dropped: its answer may be from before. */
export function useInvalidateGetWishlistDetailsQuery({ uuid }: { uuid: string }) {
  const client = useQueryClient();
  return async () => {
    await client.cancelQueries({ queryKey: keyOf(uuid) });
    await client.invalidateQueries({ queryKey: keyOf(uuid) });
  };
}
