/*
 * Holds the shopper's gift cards and the one purchase that may be under way, in a single flat
 * state. The wallet part pages through purchased and used cards, which share one list, and keeps
 * the cards of the current store apart. The purchase part follows a stack of views and an outcome
 * that goes from paid to bought, or to one of the endings without a card. The parts meet when a
 * bought card arrives: it always enters the wallet, but touches the purchase only while that still
 * waits for it. A new purchase must begin with a reset, which leaves the wallet alone.
 */
import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';
import * as actions from './giftCardActions';
import { PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE } from './giftCardConstants';
import type { GiftCard, GiftCardPurchaseView, Present } from './types';

type Purchase = {
  /** Oldest first; the last is the one that is shown. */
  purchaseViewStack: GiftCardPurchaseView[];
  /**
   * Repeats the top of the stack, or is empty when the stack is. Whatever changes the one must
   * change the other.
   */
  purchaseViewCurrentView: GiftCardPurchaseView;
  giftCardAmountInCents?: number;
  selectedPaymentMethodToken?: string;
  selectedDownPaymentMethodToken?: string;
  selectedGiftCardId?: string;
  /**
   * Doubles as a lock: while it is set, a further addGiftCardRequest leaves the state as it is.
   */
  loadingPurchase: boolean;
  checkoutUrl?: string;
  hasCheckoutFailed: boolean;
  /** For whom the card is, unless the shopper keeps it. */
  present?: Present;
  /** "paid" lasts while the card is being fetched. */
  purchaseOutcome?: 'paid' | 'bought' | actions.PurchaseWithoutCard['outcome'];
  /** The card of this very purchase: the only one that may be sent as its present. */
  boughtGiftCardId?: string;
  /** Missing until that is known. */
  wasPresentSent?: boolean;
  failedPurchaseMessage: string;
  /**
   * Comes from a failed attempt and outlives the start of the next one, so that the retry can be
   * sent with it.
   */
  retryIdentifier: string;
  includeBlogLink: boolean;
};

/**
 * The undefined fields are spelled out because spreading overwrites only keys that are present;
 * without them an old outcome would survive. The retry identifier is left out on purpose, as
 * clearing an outcome must not lose it.
 */
const noOutcome = {
  purchaseOutcome: undefined,
  boughtGiftCardId: undefined,
  wasPresentSent: undefined,
  failedPurchaseMessage: '',
  includeBlogLink: false,
} satisfies Partial<Purchase>;

/**
 * Every field of a purchase needs its empty value here, since a reset spreads this over the state.
 * A field that is missing would leak into the next purchase.
 */
const noPurchase: Purchase = {
  ...noOutcome,
  purchaseViewStack: [],
  purchaseViewCurrentView: '',
  giftCardAmountInCents: undefined,
  selectedPaymentMethodToken: undefined,
  selectedDownPaymentMethodToken: undefined,
  selectedGiftCardId: undefined,
  loadingPurchase: false,
  checkoutUrl: undefined,
  hasCheckoutFailed: false,
  present: undefined,
  retryIdentifier: '',
};

const initialState = {
  ...noPurchase,
  giftCards: [] as GiftCard[],
  purchasedGiftCardsLoading: false,
  initialPurchasedGiftCardsLoaded: false,
  purchasedGiftCardsFailed: false,
  purchasedGiftCardsOffset: 0,
  canLoadMorePurchasedGiftCards: false,
  usedGiftCardsLoading: false,
  initialUsedGiftCardsLoaded: false,
  usedGiftCardsFailed: false,
  usedGiftCardsOffset: 0,
  canLoadMoreUsedGiftCards: false,
  /** Whose cards `merchantGiftCards` are. */
  merchantUUID: '',
  merchantGiftCards: [] as GiftCard[],
  merchantGiftCardsLoading: false,
  /** They have come: a store without cards isn't one whose cards couldn't be loaded. */
  areMerchantGiftCardsKnown: false,
  orderGiftCards: {} as Record<string, GiftCard | undefined>,
  /** What "used" switches show while the back end hasn't confirmed it, by card. */
  usedWishes: {} as Record<string, boolean | undefined>,
  /** Which cards were sent, or couldn't be, until a screen has acted on it. */
  sharedGCStatus: {} as Record<string, boolean | undefined>,
  /** The card whose sending failed last may have been sent all the same. */
  isFailedShareUnsure: false,
};

type GiftCardState = typeof initialState;
type Builder = ActionReducerMapBuilder<GiftCardState>;

/**
 * A card that came again replaces the held one and moves to the end: [a, b] joined with a newer b
 * and c gives [a, b, c] with the newer b. Pages that overlap thus cause no doubles.
 */
const joined = (held: GiftCard[], cards: GiftCard[]) => [
  ...held.filter(({ uuid }) => !cards.some((card) => card.uuid === uuid)),
  ...cards,
];

/**
 * A card may be in both lists as separate objects, and a change has to reach each of them. Inside
 * a reducer these are drafts, so writing to them changes the state even though the array around
 * them is new.
 */
const copiesOf = (state: GiftCardState, uuid: string) =>
  [...state.giftCards, ...state.merchantGiftCards].filter((card) => card.uuid === uuid);

function settleWish(
  { usedWishes }: GiftCardState,
  mark: ReturnType<typeof actions.updateGiftCardFailure | typeof actions.updateGiftCardSuccess>,
) {
  // Only the answer to the latest wish clears it. If a card is switched to used and quickly back,
  // the first answer finds the wish already at false and leaves it, so the switch doesn't jump;
  // the second one removes it.
  if (usedWishes[mark.gift_card_uuid] === mark.available) delete usedWishes[mark.gift_card_uuid];
}

const listActions = {
  purchased: [
    actions.getPurchasedGiftCardsRequest,
    actions.getPurchasedGiftCardsSuccess,
    actions.getPurchasedGiftCardsFailure,
  ],
  used: [actions.getUsedGiftCardsRequest, actions.getUsedGiftCardsSuccess, actions.getUsedGiftCardsFailure],
} as const;

/** The list's name comes twice, as its fields have it in their middle and at their start. */
function addList(builder: Builder, List: 'Purchased' | 'Used', list: 'purchased' | 'used') {
  // The order of request, success and failure in the table is what gives these three their
  // meaning.
  const [asked, arrived, failed] = listActions[list];
  builder
    .addCase(asked, (state, { offset = 0 }) => {
      state[`${list}GiftCardsLoading`] = true;
      state[`${list}GiftCardsFailed`] = false;
      // The offset is set from the request, not just advanced, so asking from 0 starts the list's
      // paging over.
      state[`${list}GiftCardsOffset`] = offset;
    })
    .addCase(arrived, (state, { giftCards }) => {
      // Both lists land in the same array, where a card's available field tells used ones from the
      // rest.
      state.giftCards = joined(state.giftCards, giftCards);
      state[`${list}GiftCardsLoading`] = false;
      state[`${list}GiftCardsOffset`] += giftCards.length;
      state[`initial${List}GiftCardsLoaded`] = true;
      // A full page of 10 suggests another. With exactly 20 cards, the second page still says
      // there is more, and the empty third one ends it.
      state[`canLoadMore${List}GiftCards`] = giftCards.length >= PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE;
    })
    .addCase(failed, (state) => {
      state[`${list}GiftCardsLoading`] = false;
      // The offset stays at the page that failed, so the same page can be asked for again.
      state[`${list}GiftCardsFailed`] = true;
    });
}

function addWallet(builder: Builder) {
  addList(builder, 'Purchased', 'purchased');
  addList(builder, 'Used', 'used');
  builder
    .addCase(actions.getMerchantAvailableGiftCardsRequest, (state, { merchantUUID }) => {
      // Reloading the same store keeps its cards on show. For another store they are dropped at
      // once, or its shopper could be warned of an unused card that belongs elsewhere.
      if (state.merchantUUID !== merchantUUID) {
        state.merchantGiftCards = [];
        state.areMerchantGiftCardsKnown = false;
      }
      state.merchantUUID = merchantUUID;
      state.merchantGiftCardsLoading = true;
    })
    .addCase(actions.getMerchantAvailableGiftCardsSuccess, (state, { giftCards }) => {
      // Replaces the list instead of joining it, because the answer is the store's whole set and
      // cards that are no longer available must go.
      state.merchantGiftCards = giftCards;
      state.areMerchantGiftCardsKnown = true;
      state.merchantGiftCardsLoading = false;
    })
    .addCase(actions.getMerchantAvailableGiftCardsFailure, (state) => {
      // Whether the cards are known isn't touched: a first load that fails leaves it false, while
      // a failed reload keeps the cards it had.
      state.merchantGiftCardsLoading = false;
    })
    .addCase(actions.receiveGiftCard, (state, { giftCard }) => {
      state.giftCards = joined(state.giftCards, [giftCard]);
    })
    .addCase(actions.getOrderGiftCardSuccess, (state, { giftCard, orderUUID }) => {
      state.orderGiftCards[orderUUID] = giftCard;
    })
    .addCase(actions.updateGiftCardRequest, (state, { gift_card_uuid, available: markUsed }) => {
      // The card itself waits for the back end's answer. Until then only the wish differs, so a
      // failure needs no undoing on the card.
      state.usedWishes[gift_card_uuid] = markUsed;
    })
    .addCase(actions.updateGiftCardSuccess, (state, mark) => {
      // Negated because the action's field means "mark as used": true makes the card unavailable.
      for (const card of copiesOf(state, mark.gift_card_uuid)) card.available = !mark.available;
      // The list that it has left is one shorter at the back end: its next page begins one earlier.
      const offset = mark.available ? 'purchasedGiftCardsOffset' : 'usedGiftCardsOffset';
      // After 20 loaded cards, marking one as used sets the offset to 19; asking on from 20 would
      // skip the card that moved up. The floor of 0 covers a card marked before its list was
      // loaded.
      state[offset] = Math.max(0, state[offset] - 1);
      settleWish(state, mark);
    })
    .addCase(actions.updateGiftCardFailure, settleWish)
    .addCase(actions.shareGCRequest, (state, { payload }) => {
      // Forgets the previous result, so that a screen waiting for this attempt doesn't act on the
      // last one.
      delete state.sharedGCStatus[payload.giftCardId];
    })
    .addCase(actions.shareGCSuccess, (state, { payload }) => {
      // The recipient is written to the cards only once the sending has succeeded.
      for (const card of copiesOf(state, payload.giftCardId)) {
        card.share_name = payload.recipientName;
        card.share_email = payload.recipientEmail;
        card.share_message = payload.shareMessage;
        card.share_send_date = payload.sendDate;
      }
      state.sharedGCStatus[payload.giftCardId] = true;
    })
    .addCase(actions.shareGCFailure, (state, { giftCardId, isUnsure }) => {
      // False says that the sending failed, while a missing entry says that there is no result to
      // act on.
      state.sharedGCStatus[giftCardId] = false;
      state.isFailedShareUnsure = isUnsure;
    })
    .addCase(actions.resetShareGCStatus, (state, { giftCardId }) => {
      delete state.sharedGCStatus[giftCardId];
    });
}

/**
 * Handlers here either change the draft or return a new state, as Immer allows only one of the
 * two. Order matters for a present: createGCCheckoutRequest clears it, and so does an
 * addGiftCardRequest that isn't locked out, so buyAsPresent has to follow them. The end of a
 * present counts only if it concerns the card that this purchase bought.
 */
function addPurchase(builder: Builder) {
  builder
    .addCase(actions.updatePurchaseView, (state, view) => {
      // Changing the amount dispatches the same view again, which must not add a step. From the
      // amount to the terms the stack grows from one to two, and a single step back returns to the
      // amount.
      if (state.purchaseViewStack.at(-1) !== view.currentView) state.purchaseViewStack.push(view.currentView);
      state.purchaseViewCurrentView = view.currentView;
      // What the action leaves out is written as undefined rather than kept. An update without a
      // card id thus also clears the selected card.
      state.giftCardAmountInCents = view.amountInCents;
      state.loadingPurchase = view.loadingPurchase;
      state.selectedPaymentMethodToken = view.paymentMethodToken;
      state.selectedDownPaymentMethodToken = view.downPaymentMethodToken;
      state.selectedGiftCardId = view.selectedGiftCardId;
    })
    .addCase(actions.restorePreviousPurchaseView, (state) => {
      state.purchaseViewStack.pop();
      // Popping the last view, or an already empty stack, gives the empty view. The amount and
      // payment methods aren't touched.
      state.purchaseViewCurrentView = state.purchaseViewStack.at(-1) ?? '';
    })
    .addCase(actions.resetPurchaseView, (state) => ({ ...state, ...noPurchase }))
    .addCase(actions.createGCCheckoutRequest, (state) => ({
      ...state,
      ...noOutcome,
      checkoutUrl: undefined,
      hasCheckoutFailed: false,
      present: undefined,
    }))
    .addCase(actions.buyAsPresent, (state, { payload: present }) => ({ ...state, present }))
    .addCase(actions.presentEnded, (state, { giftCardId, wasPresentSent }) =>
      state.boughtGiftCardId === giftCardId ? { ...state, wasPresentSent } : state,
    )
    .addCase(actions.createGCCheckoutSuccess, (state, { checkoutUrl }) => ({ ...state, checkoutUrl }))
    .addCase(actions.createGCCheckoutFailure, (state) => ({ ...state, hasCheckoutFailed: true }))
    .addCase(actions.clearCheckoutUrl, (state) => ({ ...state, checkoutUrl: undefined }))
    .addCase(actions.addGiftCardRequest, (state) =>
      state.loadingPurchase ? state : { ...state, ...noOutcome, present: undefined, loadingPurchase: true },
    )
    .addCase(actions.getGiftCardTokenSuccess, (state, { iteration }) => {
      // Only the first request for the card marks the purchase as paid. If later ones did so too,
      // a card still being fetched for an abandoned purchase would turn a freshly reset one into
      // "paid".
      if (iteration === 0) Object.assign(state, noOutcome, { purchaseOutcome: 'paid' });
      state.purchasedGiftCardsLoading = true;
    })
    .addCase(actions.addGiftCardSuccess, (state, { giftCard }) => {
      state.giftCards = joined(state.giftCards, [giftCard]);
      state.purchasedGiftCardsLoading = false;
      // A card that comes after its purchase was left is in the wallet, but isn't the next purchase's.
      if (state.purchaseOutcome !== 'paid') return;
      // The store's own list gets the card as well, so the next purchase there knows of it without
      // a reload.
      state.merchantGiftCards = joined(state.merchantGiftCards, [giftCard]);
      state.purchaseOutcome = 'bought';
      state.boughtGiftCardId = giftCard.uuid;
      state.loadingPurchase = false;
      // The attempt has succeeded, so its identifier must not go along with the next purchase.
      state.retryIdentifier = '';
      // Only a shopper still at the checkout is taken to the card. On any other view the purchase
      // is marked as bought, but the page stays.
      if (state.purchaseViewCurrentView !== 'review_purchase_giftCard') return;
      // No step leads back from the card to its checkout.
      state.purchaseViewStack = ['confirm_purchase_giftCard'];
      state.purchaseViewCurrentView = 'confirm_purchase_giftCard';
      state.selectedGiftCardId = giftCard.uuid;
    })
    .addCase(
      actions.addGiftCardFailure,
      (state, { outcome, message, retryIdentifier = '', includeBlogLink = false }) => {
        state.purchasedGiftCardsLoading = false;
        // News that the card is on its way matters only to a purchase that still waits for it.
        // Once that was reset or has ended, the message would appear on the wrong one.
        if (outcome === 'onItsWay' && state.purchaseOutcome !== 'paid') return;
        // The defaults overwrite what was held: an ending without a retry identifier clears the
        // old one. Releasing loadingPurchase lets a new request through.
        Object.assign(state, {
          purchaseOutcome: outcome,
          failedPurchaseMessage: message,
          retryIdentifier,
          includeBlogLink,
          loadingPurchase: false,
        });
      },
    );
}

/**
 * Each action may have its case in just one of the two parts, as createReducer throws when a type
 * is added twice.
 */
export const giftCardReducer = createReducer(initialState, (builder) => {
  addWallet(builder);
  addPurchase(builder);
});
