import { useState, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { useGiftCardAmount } from '../amount/useGiftCardAmount';
import { resetPurchaseView } from '../model/giftCardActions';
import { selectCurrentView, selectIsProviderDown } from '../model/giftCardSelectors';
import { getGiftCardProviderStatuesRequest } from '../model/giftCardSlice';
import {
  useNewOrderTotalPurchaseGiftCard,
  useShowPurchaseAnotherGiftCardConfirmDialog,
  useUpdatePurchase,
} from '../model/amountHooks';
import { useStartCheckout } from '../common/purchaseHooks';
import type { BuyingFor } from '../options/PurchasingGiftCardOptions';
import type { GiftCardCheckoutMethod, GiftCardPurchaseView } from '../model/types';

type Road = {
  checkoutMethod: GiftCardCheckoutMethod;
  currentPage: string;
  version: 'v1' | 'v2';
  buyingFor?: BuyingFor;
};

/** The steps that buying a card for oneself has on every road: the provider's outage, the amount, the checkout. */
export function usePurchase(
  merchant: GiftCardMerchant,
  { checkoutMethod, currentPage, version, buyingFor }: Road,
) {
  const dispatch = useAppDispatch();
  const view = useAppSelector(selectCurrentView);
  const update = useUpdatePurchase();
  const show = (next: GiftCardPurchaseView, cardId?: string) => update({ view: next, cardId });
  const amount = useGiftCardAmount(merchant);
  const { merchant_uuid: uuid, id: storeId } = merchant;

  const isDown = useAppSelector((state) => selectIsProviderDown(state, uuid));
  const [isOutageAccepted, setOutageAccepted] = useState(false);
  const isOutageDue = isDown && !isOutageAccepted;
  useEffect(() => {
    dispatch(getGiftCardProviderStatuesRequest(uuid));
  }, [dispatch, uuid]);
  // The news may come when the amount is asked for already.
  useWhenTrue(isDown, () => {
    if (isOutageDue && view === 'new_purchase_giftCard') show('giftcard_provider_status_outages');
  });

  const start = useStartCheckout({
    merchant,
    amountInCents: amount.cents,
    checkoutMethod,
    storeId,
    currentPage,
    version,
  });
  const mayBuyAtOnce = useNewOrderTotalPurchaseGiftCard(amount.cents, amount.check);
  const askFirst = useShowPurchaseAnotherGiftCardConfirmDialog();
  const checkOut = () => {
    start(amount.denomination);
    show('review_purchase_giftCard');
  };

  const about = { storeID: storeId, merchantName: merchant.name, current_page: currentPage };
  // For the events of the terms and the amount. In the online flow they leave out `checkoutMethod` and
  // `buyingFor`, and say `v2` whichever design is shown.
  const road =
    checkoutMethod === 'online-webview'
      ? ({ version: 'v2' } as const)
      : { version, checkoutMethod, buyingFor };
  return {
    view,
    amount,
    show,
    askForAmount: () => show(isOutageDue ? 'giftcard_provider_status_outages' : 'new_purchase_giftCard'),
    acceptOutage() {
      setOutageAccepted(true);
      show('new_purchase_giftCard');
    },
    forgetOutage: () => setOutageAccepted(false),
    showTerms() {
      GAEventCatalog.GiftCards.CheckoutGiftCardAcknowledgedTerms({ ...about, ...road });
      show('terms_and_conditions_giftCard');
    },
    showHowToUse() {
      const currentView = checkoutMethod === 'online-webview' ? undefined : 'how_to_use_giftCard';
      GAEventCatalog.GiftCards.GiftCardHowToUsePressed({ ...about, checkoutMethod, currentView });
      show('how_to_use_giftCard');
    },
    buy() {
      GAEventCatalog.GiftCards.EnterGiftCardCheckoutAmount({
        ...about,
        ...road,
        checkoutAmount: String(amount.cents),
      });
      if (mayBuyAtOnce(askFirst(checkOut))) checkOut();
    },
  };
}

/** Forgets the last purchase when a screen opens, and answers true once it has: until then the state is the old one's. */
export function useFreshPurchase(): boolean {
  const dispatch = useAppDispatch();
  const [isFresh, setFresh] = useState(false);
  useOnMount(() => {
    dispatch(resetPurchaseView());
    setFresh(true);
  });
  return isFresh;
}
