import { useState } from 'react';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { ManageCardDetailBottomSheet } from '@/features/paying/virtualCards/singleUse/ManageCardDetailBottomSheet';
import { useSingleUseCardActions } from '@/features/paying/virtualCards/model/useSingleUseCardActions';
import { useHasProductUrl } from './useShoppingFlow';

type Props = { card: VirtualCardPurchaseRequest; isCancelOnly: boolean; onClose: () => void };

/** A single-use card whose details the sheet below has loaded, and goes on showing. */
export function ManageSingleUseCard({ card, isCancelOnly, onClose }: Props) {
  const isProduct = useHasProductUrl();
  // Hidden and not closed: the phone's wallet takes its place for a while.
  const [isShown, setShown] = useState(true);
  const actions = useSingleUseCardActions(card, setShown);
  return (
    <ManageCardDetailBottomSheet
      {...actions}
      isVisible={isShown}
      cardPR={card}
      isCancelOnly={isCancelOnly}
      fetchCardDetails={false}
      hideShopButton
      flow={isProduct ? 'od_shopping_marketplace' : undefined}
      onCloseModal={onClose}
      onKeepCardActive={onClose}
    />
  );
}
