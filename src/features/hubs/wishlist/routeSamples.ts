/*
 * Supplies the list screen's sample parameter: the first group that the back end answers for the
 * current shopper.
 */
import type { WishlistsPage } from '@/features/stores/products/model/productTypes';
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  WishlistScreen: async (read) => ({
    wishlist: (await read<WishlistsPage>('/product-directory/v1/wishlists/groups')).wishlist_groups[0],
  }),
};
