/*
 * Returns a function that says in the snack bar that a list's deletion was refused or remains
 * unconfirmed; explainFailure gets both wordings, the list's name and the kind of failure to make
 * the text from.
 */
import { useAppDispatch } from '@/core/store/hooks';
import { explainFailure, type NotDone } from '@/core/utils/failureAdvice';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';

export function useSayNotDeleted() {
  const dispatch = useAppDispatch();
  return (sent: NotDone, { name: listName }: WishlistGroup) => {
    const texts = {
      refused: 'editWishlistFlow.delete.failed',
      unconfirmed: 'editWishlistFlow.delete.unconfirmed',
    } as const;
    dispatch(setGlobalSnackBar({ text: explainFailure(sent, texts, { listName }), duration: 4000 }));
  };
}
