import { defineAction, withPayload } from '@/core/utils/defineAction';
import { describeFailure } from '@/core/utils/errors';
import type {
  GiftCard,
  GiftCardCheckoutRequest,
  GiftCardPage,
  GiftCardPurchase,
  GiftCardPurchaseView,
  GiftCardShare,
  Present,
} from './types';

const named = <Name extends string>(name: Name) => `GIFT_CARD_MANAGEMENT/${name}` as const;
const page = (asked: GiftCardPage) => asked;
const cards = (giftCards: GiftCard[]) => ({ giftCards });
const failure = (error?: unknown) => ({ error: describeFailure(error) });

// The wallet. The next page is asked for with the list's offset in the state.

export const getPurchasedGiftCardsRequest = defineAction(named('GET_PURCHASED_GIFT_CARDS_REQUEST'), page);
export const getPurchasedGiftCardsSuccess = defineAction(named('GET_PURCHASED_GIFT_CARDS_SUCCESS'), cards);
export const getPurchasedGiftCardsFailure = defineAction(named('GET_PURCHASED_GIFT_CARDS_FAILURE'), failure);

export const getUsedGiftCardsRequest = defineAction(named('GET_USED_GIFT_CARDS_REQUEST'), page);
export const getUsedGiftCardsSuccess = defineAction(named('GET_USED_GIFT_CARDS_SUCCESS'), cards);
export const getUsedGiftCardsFailure = defineAction(named('GET_USED_GIFT_CARDS_FAILURE'), failure);

export const getMerchantAvailableGiftCardsRequest = defineAction(
  named('GET_MERCHANT_AVAILABLE_GIFT_CARDS_REQUEST'),
  (merchantUUID: string) => ({ merchantUUID, showUsed: false, showAvailable: true }),
);
export const getMerchantAvailableGiftCardsSuccess = defineAction(
  named('GET_MERCHANT_AVAILABLE_GIFT_CARDS_SUCCESS'),
  cards,
);
export const getMerchantAvailableGiftCardsFailure = defineAction(
  named('GET_MERCHANT_AVAILABLE_GIFT_CARDS_FAILURE'),
  failure,
);

/** One card that was asked for by itself. */
export const receiveGiftCard = defineAction(named('RECEIVE_GIFT_CARD'), (giftCard: GiftCard) => ({
  giftCard,
}));

export const getOrderGiftCardRequest = defineAction(
  named('GET_ORDER_GIFT_CARD_REQUEST'),
  (orderUUID: string) => ({ orderUUID }),
);
export const getOrderGiftCardSuccess = defineAction(
  named('GET_ORDER_GIFT_CARD_SUCCESS'),
  (giftCard: GiftCard, orderUUID: string) => ({ giftCard, orderUUID }),
);
export const getOrderGiftCardFailure = defineAction(named('GET_ORDER_GIFT_CARD_FAILURE'));

/** Whatever its name says, `available` holds whether the card is to be marked used. */
const mark = (gift_card_uuid: string, markUsed: boolean) => ({ gift_card_uuid, available: markUsed });
export const updateGiftCardRequest = defineAction(
  named('UPDATE_GIFT_CARD_REQUEST'),
  (markUsed: boolean, uuid: string) => mark(uuid, markUsed),
);
export const updateGiftCardSuccess = defineAction(named('UPDATE_GIFT_CARD_SUCCESS'), mark);
export const updateGiftCardFailure = defineAction(named('UPDATE_GIFT_CARD_FAILURE'), mark);

// Buying

export const createGCCheckoutRequest = defineAction(
  named('CREATE_GIFT_CARD_CHECKOUT_REQUEST'),
  withPayload<GiftCardCheckoutRequest>(),
);
export const createGCCheckoutSuccess = defineAction(
  named('CREATE_GIFT_CARD_CHECKOUT_SUCCESS'),
  (checkoutUrl: string) => ({ checkoutUrl }),
);
export const createGCCheckoutFailure = defineAction(named('CREATE_GIFT_CARD_CHECKOUT_FAILURE'), failure);
export const clearCheckoutUrl = defineAction('GIFT_CARD_MANAGMENT/CLEAR_CHECKOUT_URL');

export const addGiftCardRequest = defineAction(
  named('ADD_GIFT_CARD_REQUEST'),
  (purchase: GiftCardPurchase) => purchase,
);
/** It is paid: the card is asked for until the provider has issued it. */
export const getGiftCardTokenSuccess = defineAction(
  named('GET_GIFT_CARD_TOKEN_SUCCESS'),
  (giftCardToken: string, iteration: number = 0) => ({ giftCardToken, iteration }),
);
export const addGiftCardSuccess = defineAction(named('ADD_GIFT_CARD_SUCCESS'), (giftCard: GiftCard) => ({
  giftCard,
}));

export type PurchaseWithoutCard = {
  /** Only after "refused" may a screen call it a failure, or offer to buy again. */
  outcome: 'refused' | 'unconfirmed' | 'onItsWay';
  message: string;
  retryIdentifier?: string;
  includeBlogLink?: boolean;
};
export const addGiftCardFailure = defineAction(
  named('ADD_GIFT_CARD_FAILURE'),
  (ending: PurchaseWithoutCard) => ending,
);

/** Carries the whole purchase: callers pass on what they don't change. */
export const updatePurchaseView = defineAction(
  named('UPDATE_PURCHASE_VIEW'),
  (
    currentView: GiftCardPurchaseView,
    amountInCents?: number,
    loadingPurchase: boolean = false,
    paymentMethodToken?: string,
    downPaymentMethodToken?: string,
    selectedGiftCardId?: string,
  ) => ({
    currentView,
    amountInCents,
    loadingPurchase,
    paymentMethodToken,
    downPaymentMethodToken,
    selectedGiftCardId,
  }),
);
export const restorePreviousPurchaseView = defineAction(named('RESTORE_PREVIOUS_PURCHASE_VIEW'));
/** Begins every new purchase. */
export const resetPurchaseView = defineAction(named('RESET_PURCHASE_VIEW'));

/** The checkout's page has given up, and nothing shows as bought so far. */
export const checkoutFailed = defineAction(named('CHECKOUT_FAILED'), (checkoutId: string) => ({
  checkoutId,
}));

// Giving

const ofCard = (giftCardId: string) => ({ giftCardId });
/** What is being bought is sent to them as soon as it has come. */
export const buyAsPresent = defineAction(named('BUY_AS_PRESENT'), withPayload<Present>());
export const presentEnded = defineAction(
  named('PRESENT_ENDED'),
  (giftCardId: string, wasPresentSent: boolean) => ({ giftCardId, wasPresentSent }),
);
export const shareGCRequest = defineAction(named('SHARE_GIFT_CARD_REQUEST'), withPayload<GiftCardShare>());
export const shareGCSuccess = defineAction(named('SHARE_GIFT_CARD_SUCCESS'), withPayload<GiftCardShare>());
export const shareGCFailure = defineAction(
  named('SHARE_GIFT_CARD_FAILURE'),
  (giftCardId: string, isUnsure: boolean) => ({ giftCardId, isUnsure }),
);
export const resetShareGCStatus = defineAction(named('RESET_SHARE_GIFT_CARD_STATUS'), ofCard);
