import type { ComponentProps } from 'react';
import type { VirtualCardPurchaseRequest } from '../model/types';
import { ManageCardDetailBottomSheet } from './ManageCardDetailBottomSheet';
import { useSingleUseCardActions } from '../model/useSingleUseCardActions';

type Props = Pick<ComponentProps<typeof ManageCardDetailBottomSheet>, 'flow' | 'isCancelOnly'> & {
  cardPR: VirtualCardPurchaseRequest;
  isVisible: boolean;
  setIsVisible: (isVisible: boolean) => void;
  /** Gets the store that the card is tied to. Without it there is no button to shop. */
  onShopPress?: (merchantUUID?: string) => void;
};

/** A single-use card's sheet that loads, cancels and pushes the card by itself. Give it the card's uuid as its key. */
export function SingleUseCardSheet({ setIsVisible, onShopPress, ...sheet }: Props) {
  const actions = useSingleUseCardActions(sheet.cardPR, setIsVisible);
  const hide = () => setIsVisible(false);
  return (
    <ManageCardDetailBottomSheet
      {...sheet}
      {...actions}
      fetchCardDetails
      onCloseModal={hide}
      onKeepCardActive={hide}
      hideShopButton={!onShopPress}
      onShopPress={() => {
        hide();
        onShopPress?.(sheet.cardPR.purchase_request.merchant_association?.display_merchant_uuid);
      }}
    />
  );
}
