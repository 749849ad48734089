/*
 * Reads gift card state for views and sagas, and derives lists and single cards from it. Cards
 * live in two lists, the shopper's own and those of one store, and the look-up by uuid searches
 * both. The filtered lists are memoised and build on each other, so they are recomputed only when
 * their source list changes. Values about a particular store are checked against the store they
 * were loaded for, so that one store's answer isn't shown for another.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { RootState } from '@/core/store/rootReducer';
import { isProviderOutagesStatusDown } from './giftCardHelpers';
import type { GiftCard } from './types';

/**
 * Holds available and used cards together; the selectors below split them by `available`.
 */
export const selectGiftCards = (state: RootState) => state.giftCard.giftCards;
export const selectMerchantGiftCards = (state: RootState) => state.giftCard.merchantGiftCards;
export const selectFailedPurchaseMessage = (state: RootState) => state.giftCard.failedPurchaseMessage;
export const selectRetryIdentifier = (state: RootState) => state.giftCard.retryIdentifier;
export const selectIncludeBlogLink = (state: RootState) => state.giftCard.includeBlogLink;
export const selectCurrentView = (state: RootState) => state.giftCard.purchaseViewCurrentView;
/**
 * `addGiftCardSaga` reads this once its request has ended: if it is no longer set, the shopper has
 * left and the result is dropped.
 */
export const selectLoadingPurchase = (state: RootState) => state.giftCard.loadingPurchase;
export const selectGiftCardAmountInCents = (state: RootState) => state.giftCard.giftCardAmountInCents;
export const selectPaymentMethodToken = (state: RootState) => state.giftCard.selectedPaymentMethodToken;
export const selectDownPaymentMethodToken = (state: RootState) =>
  state.giftCard.selectedDownPaymentMethodToken;
export const selectInitialPurchasedGiftCardsLoaded = (state: RootState) =>
  state.giftCard.initialPurchasedGiftCardsLoaded;
export const selectInitialUsedGiftCardsLoaded = (state: RootState) =>
  state.giftCard.initialUsedGiftCardsLoaded;
export const selectPurchasedGiftCardsLoading = (state: RootState) => state.giftCard.purchasedGiftCardsLoading;
export const selectUsedGiftCardsLoading = (state: RootState) => state.giftCard.usedGiftCardsLoading;
export const selectPurchasedGiftCardsOffset = (state: RootState) => state.giftCard.purchasedGiftCardsOffset;
export const selectUsedGiftCardsOffset = (state: RootState) => state.giftCard.usedGiftCardsOffset;
export const selectCanLoadMorePurchasedGiftCards = (state: RootState) =>
  state.giftCard.canLoadMorePurchasedGiftCards;
export const selectCanLoadMoreUsedGiftCards = (state: RootState) => state.giftCard.canLoadMoreUsedGiftCards;
/**
 * Comes from `giftCardSlice`, a separate part of the state from the `giftCard` that the selectors
 * above read.
 */
export const selectMerchantGiftCardDetails = (state: RootState) =>
  state.giftCardSlice.merchantGiftCardDetails;

/**
 * `filter` makes a new array, so `sort` doesn't reorder the one in the store. Times are compared
 * as text, which gives the right order only while they share one sortable format.
 */
const newestFirst = (available: boolean) => (cards: GiftCard[]) =>
  cards
    .filter((card) => card.available === available)
    .sort((a, b) => b.creation_time.localeCompare(a.creation_time));

/**
 * Without memoising, every call would return a new array and make its subscribers render again.
 */
export const selectPurchasedGiftCards = createSelector([selectGiftCards], newestFirst(true));
export const selectUsedGiftCards = createSelector([selectGiftCards], newestFirst(false));
/** A card that was given away stays available, but is its recipient's to spend. */
export const selectAvailableGiftCardsForMerchant = createSelector([selectMerchantGiftCards], (cards) =>
  newestFirst(true)(cards.filter((card) => !card.share_email)),
);
/**
 * Available cards come first, each group newest first. The whole isn't sorted by time: a card used
 * today still follows an available one from last year.
 */
export const selectPurchasedAndUsedGiftCards = createSelector(
  [selectPurchasedGiftCards, selectUsedGiftCards],
  (purchased, used) => [...purchased, ...used],
);

/** Whether it is known which cards of this store the shopper has. */
export function selectMerchantCardsStatus({ giftCard }: RootState, merchantUUID: string): RequestStatus {
  // Must come before the check below: right after a switch from store A to B, the state may still
  // describe A, and its `done` would be wrong for B. A store that was never requested also reads
  // as in progress.
  if (giftCard.merchantUUID !== merchantUUID || giftCard.merchantGiftCardsLoading) return 'inProgress';
  // Reached only for the right store with no loading under way, so unknown cards here mean an
  // error, not an empty wallet.
  return giftCard.areMerchantGiftCardsKnown ? 'done' : 'error';
}

/** The card that this purchase paid for, once it has come. */
export const selectBoughtGiftCard = (state: RootState) =>
  selectGiftCards(state).find(({ uuid }) => uuid === state.giftCard.boughtGiftCardId);

/** What a card's "used" switch shows: the shopper's choice at once, and the old state again if that is refused. */
export const selectIsMarkedUsed = (state: RootState, card: GiftCard): boolean =>
  state.giftCard.usedWishes[card.uuid] ?? !card.available;

/**
 * The shopper's own list wins if a card is in both. An undefined uuid matches no card and gives
 * undefined.
 */
export const selectGiftCard = (state: RootState, uuid: string | undefined): GiftCard | undefined =>
  selectGiftCards(state).find((card) => card.uuid === uuid) ??
  selectMerchantGiftCards(state).find((card) => card.uuid === uuid);

/** The card that the purchase's last view shows. */
export const selectSelectedGiftCard = (state: RootState) =>
  selectGiftCard(state, state.giftCard.selectedGiftCardId);

/**
 * A status loaded for another store counts as not down, and so the provider is presumed up until
 * this store's own status is known.
 */
export const selectIsProviderDown = ({ giftCardSlice: slice }: RootState, merchantUUID: string): boolean =>
  slice.providerOf === merchantUUID && isProviderOutagesStatusDown(slice.providerGiftCardStatues);

export const selectMerchantOfGiftCards = (state: RootState) => state.giftCard.merchantUUID;
