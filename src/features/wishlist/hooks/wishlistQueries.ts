import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useIsWishlistsEnabled } from '@/core/flags/featureFlags';
import { tell } from '@/core/utils/tell';
import { getWishlistDetails } from '@/features/storeDirectory/products/productsApi';
import type { WishlistDetails } from '@/features/storeDirectory/products/productTypes';

type Page = { uuid?: string; page?: number; limit?: number };

const keyOf = ({ uuid, page, limit }: Page) => ['wishlist-details', uuid, page, limit];

/** `onSuccess` hears of every fetch, but not of a cached answer that is shown again. */
export function useGetWishlistDetails({
  onSuccess,
  ...asked
}: Page & { onSuccess?: (details: WishlistDetails) => void }) {
  const isEnabled = useIsWishlistsEnabled();
  return useQuery({
    queryKey: keyOf(asked),
    queryFn: async () => {
      const details = await getWishlistDetails({ ...asked, uuid: asked.uuid ?? '' });
      tell(() => onSuccess?.(details));
      return details;
    },
    enabled: isEnabled && !!asked.uuid,
  });
}

export function useInvalidateGetWishlistDetailsQuery(asked: Page) {
  const client = useQueryClient();
  return () => client.invalidateQueries({ queryKey: keyOf(asked) });
}
