import { useEffect, useEffectEvent, useState } from 'react';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { reportUnexpected } from '@/core/utils/errors';
import { setCurrentBottomsheetLoginView } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import { LoginWithBottomSheetViews } from '@/features/shopper/auth/model/steps';
import { getPaymentMethods } from '@/features/shopper/paymentMethods/model/paymentMethodsApi';

/** After a sign-in: leads on to the card form, if the account has no card. Answers the function that starts it. */
export function useCardOffer({ onNoNeed }: { onNoNeed: () => void }): () => void {
  const dispatch = useAppDispatch();
  // An account that isn't complete yet can't hold a card.
  const isFullAccount = useIsStandardUser();
  const [isAsking, setIsAsking] = useState(false);
  const goOn = useEffectEvent((needsCard: boolean) => {
    setIsAsking(false);
    if (needsCard && isFullAccount)
      dispatch(setCurrentBottomsheetLoginView(LoginWithBottomSheetViews.ADD_CARD_VIEW));
    else onNoNeed();
  });

  useEffect(() => {
    if (!isAsking) return undefined;
    let isWanted = true;
    void getPaymentMethods()
      .then(({ cards }) => cards.length === 0)
      .catch((error: unknown) => {
        // The sign-in has worked; a card can be added later.
        reportUnexpected(error);
        return false;
      })
      .then((needsCard) => isWanted && goOn(needsCard));
    return () => {
      isWanted = false;
    };
  }, [isAsking]);

  return () => {
    dispatch(setCurrentBottomsheetLoginView(LoginWithBottomSheetViews.LOADING_VIEW));
    setIsAsking(true);
  };
}
