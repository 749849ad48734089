/*
 * Turns what the shopper has entered into requests to the store: one for the checkout page, one
 * for sending a card. Both hooks read the profile while rendering and return a function for the
 * press, which dispatches and doesn't wait for an outcome.
 */
import { useGiftCardRedesignFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import { createGCCheckoutRequest, shareGCRequest } from '../model/giftCardActions';
import { sendTimeOf } from '../sharing/giftDayHelpers';
import type {
  Denomination,
  GiftCard,
  GiftCardCheckoutMethod,
  Present,
  SendGiftCardValues,
} from '../model/types';

type Checkout = {
  merchant: GiftCardMerchant;
  /**
   * Goes into the request unchanged, so 25.00 has to come as 2500.
   */
  amountInCents: number;
  /** With it the start is logged, with the three after it. */
  checkoutMethod?: GiftCardCheckoutMethod;
  storeId?: number;
  currentPage?: string;
  version?: 'v1' | 'v2';
};

/** Asks for the checkout page. A fixed value is a product of its own, with its own id. */
export function useStartCheckout({
  merchant,
  amountInCents,
  checkoutMethod,
  storeId,
  currentPage,
  version,
}: Checkout) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  // Only the denomination is given at the press. The amount and the merchant are those of the last
  // render, so a caller has to render with the new amount before it starts.
  return (denomination?: Denomination) => {
    if (checkoutMethod) {
      GAEventCatalog.GiftCards.ReviewGiftCardCheckoutWebViewStart({
        storeID: storeId,
        checkoutMethod,
        version,
        current_page: currentPage,
        currentView: 'review_purchase_giftCard',
      });
    }
    // The profile may not be there, and its fields are then undefined. With `||`, an empty id of
    // the denomination also falls back to the merchant's own.
    dispatch(
      createGCCheckoutRequest({
        amount: amountInCents,
        currency_code: merchant.currency_code,
        requires_billing_info: false,
        customer: {
          first_name: profile?.first_name,
          last_name: profile?.last_name,
          phone_number: profile?.phone,
          email: profile?.email,
          verified: profile?.email_verified,
        },
        gift_card_specific_data: {
          gift_card_merchant_uuid: denomination?.merchant_uuid || merchant.merchant_uuid,
        },
      }),
    );
  };
}

/**
 * The form's `message` becomes `shareMessage`, and the chosen day goes through `sendTimeOf`.
 */
export const presentOf = ({
  recipientName,
  recipientEmail,
  message,
  sendDate,
}: SendGiftCardValues): Present => ({
  recipientName,
  recipientEmail,
  shareMessage: message,
  sendDate: sendTimeOf(sendDate),
});

/** The send function answers whether it has asked for the card to be sent. */
export function useSendGiftCard(giftCard: GiftCard | undefined) {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  return (values: SendGiftCardValues): boolean => {
    // Without the card or the profile nothing is dispatched, and the caller learns it from the
    // `false`.
    if (!giftCard || !profile) return false;
    dispatch(shareGCRequest({ ...presentOf(values), giftCardId: giftCard.uuid }));
    return true;
  };
}

/** Which design an event comes from. */
export const useDesignVersion = () => (useGiftCardRedesignFeature() ? 'v2' : 'v1');
