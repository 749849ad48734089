import { useEffect, useRef, useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { useCancelAmount } from '@/features/paying/cardTab/model/useCancelAmount';
import { usePushToWallet } from './usePushToWallet';
import type { VirtualCardPurchaseRequest } from './types';

const WALLET_LEAVES_MS = 1000;

/** What the owner of a card's details does for them: the phone's wallet, and cancelling. `setIsShown` hides and shows them. */
export function useSingleUseCardActions(
  cardPR: VirtualCardPurchaseRequest,
  setIsShown: (isShown: boolean) => void,
) {
  const { uuid, issuer_token: token } = cardPR.purchase_request;
  const shownPan = useAppSelector(
    (state) => (state.inStoreSlice.allCardDetails[token] ?? cardPR).virtual_card.card_holder_data?.pan,
  );
  // The wallet of iOS asks for the card after its details have gone.
  const [pushedPan, setPushedPan] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wallet = usePushToWallet({
    token: cardPR.virtual_card.vorpla_virtual_card_token,
    pan: shownPan ?? pushedPan,
    onLeave: () => setIsShown(false),
    onAdded: () => {
      setPushedPan('');
      timer.current = setTimeout(() => setIsShown(true), WALLET_LEAVES_MS);
    },
  });
  const { cancelAmount, isCancelling } = useCancelAmount(() => setIsShown(false));

  return {
    addToGooglePay: wallet.addToGooglePay,
    addToApplePay: () => {
      setPushedPan(shownPan ?? '');
      wallet.addToApplePay();
    },
    isLoading: isCancelling,
    onCancelCard: () => cancelAmount(uuid),
  };
}
