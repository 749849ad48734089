import { useEffect } from 'react';
import { logContentCardImpression, onContentCardsUpdated } from '@/platform/engagement';
import { useAppDispatch } from '@/core/store/hooks';
import { setContentCards } from '@/features/stores/storeDirectory/model/storeDirectorySlice';

/** Follows the partner's cards into the state, for as long as the app runs. */
export function useUpdateBrazeContentCards(): void {
  const dispatch = useAppDispatch();
  useEffect(
    () =>
      onContentCardsUpdated((cards) => {
        if (!cards?.length) return;
        for (const { id } of cards) logContentCardImpression(id);
        dispatch(setContentCards(cards));
      }),
    [dispatch],
  );
}
