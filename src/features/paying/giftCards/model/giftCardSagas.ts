/*
 * Runs the work behind gift card requests: buying a card, fetching it once it is paid for, marking
 * it used and sharing it. A purchase ends in a token or a failure; the token is put as
 * `getGiftCardTokenSuccess`, which starts both the polling for the card here and the sending of a
 * present in `sendPresentSaga`. Purchases and shares go through `sendOnce` with a look-up that can
 * find out whether a request without an answer took effect. The sagas share the `giftCard` state
 * and read it again after waiting, because the shopper may have moved on by then.
 */
import { call, delay, put, select, take } from 'typed-redux-saga';
import { fromDate } from '@/platform/calendar/days';
import { causeOf } from '@/core/http/failureCause';
import { sendOnce } from '@/core/http/sendOnce';
import { whileSending } from '@/core/http/sending';
import { http } from '@/core/http/status';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import {
  takeChanges,
  takeEveryRequest,
  takeLatestRequest,
  takeOneRequest,
  takeUntilReset,
  watchRequest,
} from '@/core/store/watchRequest';
import { reportUnexpected, statusOf } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { reloadSpendingPower } from '@/features/paying/amounts/model/reloadSpendingPower';
import { checkoutIdOf } from '@/features/paying/checkout/model/checkoutLinks';
import { findLateOrder } from '@/features/paying/checkout/model/purchaseRequestCheckoutSagas';
import { signedInCheckoutUrl } from '@/features/stores/storeDirectory/model/signedInCheckoutUrl';
import * as actions from './giftCardActions';
import * as api from './giftCardApi';
import { PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE } from './giftCardConstants';
import { centsOnCard, purchaseRefusalOf } from './giftCardHelpers';
import { selectGiftCard, selectLoadingPurchase } from './giftCardSelectors';
import * as slice from './giftCardSlice';
import { sendPresentSaga, tellWhoLeft } from './presentSaga';
import type { GiftCardPurchase } from './types';

/**
 * Iterations count from 0, so a card is asked for at most 12 times.
 */
const LAST_TRY = 11;
/**
 * Waits 2, 4, 6 and then 8 seconds at a time. The 11 pauses after iterations 0 to 10 come to 76
 * seconds, requests not counted.
 */
const pauseAfter = (iteration: number) => Math.min(2000 * (iteration + 1), 8000);

/**
 * Builds the failure action with its text already translated, so `buy` can return it and the
 * caller only has to put it.
 */
const ending = (outcome: actions.PurchaseWithoutCard['outcome'], key: TextKey) =>
  actions.addGiftCardFailure({ outcome, message: i18n.t(key) });

/** Sends the purchase once. After a lost answer, a card of that amount which wasn't there before is this one. */
async function buy(purchase: GiftCardPurchase): Promise<{ token: string } | ReturnType<typeof ending>> {
  const cardsOfStore = () =>
    api.getGiftCardsPaginated({ showUsed: true, showAvailable: true, merchantUUID: purchase.merchant_uuid });
  // This list must be fetched before the purchase is sent, as it is the only way to tell a new
  // card from an old one of the same amount. If fetching fails, the purchase still goes ahead, but
  // the look-up can then prove nothing.
  const before = await cardsOfStore().catch(reportUnexpected);
  const sent = await sendOnce({
    send: () => api.addNewGiftCard(purchase),
    lookUp: async () => {
      // Without the earlier list, an old card of the same amount could pass for the new one, so
      // nothing counts as found.
      if (!before) return false;
      const cards = await cardsOfStore();
      // With card A of 2500 cents there before and a purchase of 2500, a list of A and B gives B:
      // A matches the amount but is in `before`. A new card of 3000 wouldn't match either.
      return cards.find(
        (card) => centsOnCard(card) === purchase.amount && !before.some(({ uuid }) => uuid === card.uuid),
      );
    },
  });
  if (sent.kind === 'done') {
    // A card found by the look-up gives its uuid as the token, since cards are fetched by either
    // in the same way. An empty token counts as unconfirmed, because there would be nothing to
    // fetch the card with.
    const token = 'found' in sent ? sent.found.uuid : sent.answer;
    return token ? { token } : ending('unconfirmed', 'sagas.errorGettingGiftCard');
  }
  // A refusal with its own explanation takes precedence over the general texts below, whichever
  // way the sending failed.
  const refusal = purchaseRefusalOf(sent.error);
  if (refusal) return actions.addGiftCardFailure(refusal);
  return sent.kind === 'refused'
    ? ending('refused', 'sagas.genericError')
    : ending('unconfirmed', 'sagas.failedRequest');
}

/**
 * Stays running until the purchase has ended, not just until it was sent.
 */
function* addGiftCardSaga(purchase: ReturnType<typeof actions.addGiftCardRequest>) {
  const { ReviewGiftCardCheckoutWebViewSuccess, ReviewGiftCardCheckoutWebViewEnd } = GAEventCatalog.GiftCards;
  const about = { storeID: purchase.storeId ?? 0, checkoutMethod: `${purchase.method}-native` };
  const result = yield* call(() => whileSending(() => buy(purchase)));
  if ('token' in result) tell(() => ReviewGiftCardCheckoutWebViewSuccess(about));
  // Sent for failed purchases too, and before the check below, so that leaving the purchase
  // doesn't drop it.
  tell(() => ReviewGiftCardCheckoutWebViewEnd(about));
  // The shopper has left this purchase. Its card will be in the wallet, and must not pass for the next one's.
  if (!(yield* select(selectLoadingPurchase))) return;
  if (!('token' in result)) {
    // The store's cards are loaded again, as an unconfirmed purchase may have left a card that the
    // loaded list lacks.
    yield* put(actions.getMerchantAvailableGiftCardsRequest(purchase.merchant_uuid));
    yield* put(result);
    return;
  }
  // Iteration 0 marks a first attempt: `sendPresentSaga` reacts to it alone and ignores the
  // retries.
  yield* put(actions.getGiftCardTokenSuccess(result.token, 0));
  // Until the card is there, another press would buy a second one.
  yield* take([
    actions.addGiftCardSuccess.type,
    actions.addGiftCardFailure.type,
    actions.resetPurchaseView.type,
  ]);
}

/**
 * Retries by putting its own trigger again with the next iteration, so each attempt is a new run
 * of this saga.
 */
function* getGiftCardFromTokenSaga({
  giftCardToken,
  iteration,
}: ReturnType<typeof actions.getGiftCardTokenSuccess>) {
  try {
    yield* put(actions.addGiftCardSuccess(yield* call(api.getGiftCardFromToken, giftCardToken)));
  } catch (error) {
    reportUnexpected(error);
    // Only a 404 means that the card may still be coming. Other errors end the wait at once,
    // though with `onItsWay`, because the purchase itself went through.
    if (statusOf(error) !== http.StatusNotFound)
      yield* put(ending('onItsWay', 'sagas.giftCardAssetsNotFound'));
    else if (iteration >= LAST_TRY) yield* put(ending('onItsWay', 'sagas.troubleAccessingGiftCard'));
    else {
      yield* delay(pauseAfter(iteration));
      yield* put(actions.getGiftCardTokenSuccess(giftCardToken, iteration + 1));
    }
  }
}

/**
 * After a checkout failed or was left open, looks for up to 30 seconds whether the purchase went through
 * after all. If so, it tells the shopper and loads the card, so that they don't buy a second one.
 */
function* checkoutFailedSaga({ checkoutId }: ReturnType<typeof actions.checkoutFailed>) {
  const checkout = yield* findLateOrder(checkoutId);
  if (!checkout) return;
  const amount = i18n.formatCents(checkout.total_user_currency_amount_in_cents);
  yield* put(setGlobalSnackBar({ text: i18n.t('checkoutGC.boughtLate', { amount }) }));
  yield* reloadSpendingPower();
  // Read only now, as the shopper may have opened another checkout during the search.
  const { checkoutUrl } = yield* select((state: RootState) => state.giftCard);
  // If that checkout is still the current one, its card is fetched as in a normal purchase.
  // Otherwise only the wallet's list is loaded, so that the late card isn't taken for the newer
  // purchase's.
  if (checkoutIdOf(checkoutUrl ?? '') === checkoutId)
    yield* put(actions.getGiftCardTokenSuccess(checkout.completion?.gift_card_uuid ?? ''));
  else
    yield* put(
      actions.getPurchasedGiftCardsRequest({
        showUsed: false,
        showAvailable: true,
        limit: PAGINATED_GIFT_CARDS_LIMIT_AT_ONCE,
      }),
    );
}

type Mark = ReturnType<typeof actions.updateGiftCardRequest>;

/**
 * Changes of a card's "used" switch are sent one after the other (`takeChanges`). Each sends what the switch
 * shows by then, not what it showed when it was pressed.
 */
function* updateGiftCardSaga({ gift_card_uuid: uuid }: Mark) {
  // Read when this change's turn comes: if the switch was pressed on and then off while an earlier
  // change was being sent, this sends off. Without a wish for the card there is nothing to send.
  const markUsed = yield* select((state: RootState) => state.giftCard.usedWishes[uuid]);
  if (markUsed === undefined) return;
  try {
    yield* call(api.updateGiftCard, markUsed, uuid);
    yield* put(actions.updateGiftCardSuccess(uuid, markUsed));
  } catch (error) {
    reportUnexpected(error);
    // Names the value that failed as well as the card, since the shopper may have chosen another
    // one meanwhile.
    yield* put(actions.updateGiftCardFailure(uuid, markUsed));
    const text = `${i18n.t('giftCards.markFailed')} ${adviceFor(causeOf(error))}`;
    yield* put(setGlobalSnackBar({ text, duration: 4000 }));
  }
}

type Share = ReturnType<typeof actions.shareGCRequest>;

/**
 * After a lost answer, the card itself shows whether it was shared: its `share_email` must equal
 * the recipient's, ignoring case. A card without one doesn't match.
 */
function* shareGiftCardSaga({ payload }: Share) {
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.putShareGiftCard(payload),
      lookUp: async () =>
        (await api.getGiftCardFromToken(payload.giftCardId)).share_email?.toLowerCase() ===
        payload.recipientEmail.toLowerCase(),
    }),
  );
  // The card may be in neither loaded list; the store's name in the message is then empty.
  const card = yield* select((state: RootState) => selectGiftCard(state, payload.giftCardId));
  const named = { name: payload.recipientName, merchantLegalName: card?.merchant_doing_business_as ?? '' };
  if (sent.kind === 'done') {
    yield* put(actions.shareGCSuccess(payload));
    // Days of presents are days in UTC: in an American evening the first of them is tomorrow.
    const isToday = payload.sendDate.slice(0, 10) <= fromDate(new Date());
    // A day already past also reads as sent today, because the comparison is `<=`.
    const text = i18n.t(isToday ? 'sharingGC.sentToday' : 'sharingGC.sentOnItsDay', named);
    tellWhoLeft('success', 'sharingGC.successSentGC.gcSent', text);
    return;
  }
  const isUnsure = sent.kind === 'unconfirmed';
  // Put for refused and unconfirmed sendings alike, as `sendPresentSaga` waits for a success or
  // failure of this card. The flag keeps the two apart, so that an unsure shopper is told to check
  // the wallet first.
  yield* put(actions.shareGCFailure(payload.giftCardId, isUnsure));
  if (isUnsure)
    tellWhoLeft(
      'error',
      'sharingGC.failureSentGC.unconfirmed',
      i18n.t('sharingGC.failureSentGC.checkWallet'),
    );
  else tellWhoLeft('error', 'sharingGC.failureSentGC.gcCouldntSent', i18n.t('sharingGC.keptInWallet', named));
}

/**
 * `getGiftCardTokenSuccess` has two watchers on purpose: one fetches the card and the other waits
 * for it to send it as a present. Switch changes are keyed by card and value, shares by card
 * alone.
 */
export const giftCardSagas = [
  takeChanges(
    actions.updateGiftCardRequest,
    (mark: Mark) => `${mark.gift_card_uuid} ${mark.available}`,
    updateGiftCardSaga,
  ),
  takeOneRequest(actions.addGiftCardRequest, addGiftCardSaga),
  watchRequest(
    actions.getPurchasedGiftCardsRequest,
    api.getGiftCardsPaginated,
    actions.getPurchasedGiftCardsSuccess,
    actions.getPurchasedGiftCardsFailure,
  ),
  watchRequest(
    actions.getUsedGiftCardsRequest,
    api.getGiftCardsPaginated,
    actions.getUsedGiftCardsSuccess,
    actions.getUsedGiftCardsFailure,
  ),
  takeLatestRequest(actions.getGiftCardTokenSuccess, getGiftCardFromTokenSaga),
  takeEveryRequest(actions.getGiftCardTokenSuccess, sendPresentSaga),
  watchRequest(
    slice.getGiftCardMerchantDetailsRequest,
    api.getGiftCardMerchantDetails,
    slice.getGiftCardMerchantDetailsSuccess,
    slice.getGiftCardMerchantDetailsFailure,
  ),
  watchRequest(
    actions.createGCCheckoutRequest,
    async (checkout) => signedInCheckoutUrl(await api.createGiftCardCheckout(checkout)),
    actions.createGCCheckoutSuccess,
    actions.createGCCheckoutFailure,
    takeUntilReset(actions.resetPurchaseView, actions.clearCheckoutUrl),
  ),
  takeEveryRequest(actions.checkoutFailed, checkoutFailedSaga),
  takeChanges(actions.shareGCRequest, (share: Share) => share.payload.giftCardId, shareGiftCardSaga),
  watchRequest(
    actions.getMerchantAvailableGiftCardsRequest,
    api.getGiftCardsPaginated,
    actions.getMerchantAvailableGiftCardsSuccess,
    actions.getMerchantAvailableGiftCardsFailure,
  ),
  watchRequest(
    slice.getGiftCardProviderStatuesRequest,
    api.getGiftCardProviderStatues,
    slice.getGiftCardProviderStatuesSuccess,
    slice.getGiftCardProviderStatuesFailure,
  ),
  watchRequest(
    actions.getOrderGiftCardRequest,
    ({ orderUUID }) => api.getGiftCardByOrderUUID(orderUUID),
    (card, { orderUUID }) => actions.getOrderGiftCardSuccess(card, orderUUID),
    () => actions.getOrderGiftCardFailure(),
  ),
];
