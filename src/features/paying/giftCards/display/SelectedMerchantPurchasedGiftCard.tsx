/*
 * Shows a purchased card in full under a heading about completing the purchase, which a gifted
 * card goes without.
 */
import { i18n } from '@/core/i18n/i18n';
import { ViewHeading } from '@/components/layout/ViewHeading';
import { isGiftedCard } from '../model/giftCardHelpers';
import type { CardViewProps } from './DisplayGiftCardWithInfos';
import { ViewGiftCardWithAccordions } from './ViewGiftCardWithAccordions';

/** A card that is about to be spent. */
export function SelectedMerchantPurchasedGiftCard(props: Omit<CardViewProps, 'isGifted'>) {
  // Worked out from the card, hence its absence from the props. The uuid as key remounts the view
  // for another card, so no local state carries over.
  const isGifted = isGiftedCard(props.giftCard);
  return (
    <>
      {!isGifted && (
        <ViewHeading
          title={i18n.t('checkoutGC.confirmPurchaseGC.completePurchase')}
          text={i18n.t('checkoutGC.confirmPurchaseGC.useGCAtCheckout')}
        />
      )}
      <ViewGiftCardWithAccordions key={props.giftCard.uuid} {...props} isGifted={isGifted} />
    </>
  );
}
