import { ActivityIndicator } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { theme } from '@/components/styles/theme';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useAddProductsToWishlist, useDeleteProductsFromWishlist } from '../model/wishlistChanges';
import { useSayListFailed } from './useSayListFailed';

export type Membership = {
  list: WishlistGroup;
  productId: number;
  isMarked: boolean;
  /** Once the back end has said so. */
  onMarked: (isMarked: boolean) => void;
};

/** One product in or out of one list. Each has its own request, so that several can be pressed one right after the other. */
export function useListMembership({ list, productId, isMarked, onMarked }: Membership) {
  const sayFailed = useSayListFailed();
  const onError = (error: Error) => sayFailed(list.name, error);
  const add = useAddProductsToWishlist({ onSuccess: () => onMarked(true), onError });
  const remove = useDeleteProductsFromWishlist({ onSuccess: () => onMarked(false), onError });
  const { successAction, action } = theme.colors;
  return {
    toggle: () => (isMarked ? remove : add).mutate({ productIds: [productId], wishlistId: list.id }),
    mark:
      add.isPending || remove.isPending ? (
        <ActivityIndicator size={26} color={action} aria-hidden />
      ) : (
        <MaterialIcon
          name={isMarked ? 'check-circle' : 'add-circle-outline'}
          size={26}
          color={isMarked ? successAction : action}
        />
      ),
  };
}
