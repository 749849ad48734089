/*
 * Carries out what the slice's request actions ask for: a saga or watched call goes to the API,
 * and its outcome returns to the store as a success or failure action. Changes of preferences and
 * cancellations go through sendOnce, which gets a look-up for the case that the answer is lost;
 * only the kind 'done' counts as success. After such a change the affected data is requested anew
 * instead of being edited in place. The exported list binds each request to its handler, and the
 * wrapper chosen there sets how requests of one kind relate to each other.
 */
import { isAxiosError } from 'axios';
import { call, put, race, select, take } from 'typed-redux-saga';
import { ConfigMap } from '@/core/config/configMap';
import { selectGetsSingleUseCard, selectIsSingleUseMode } from '@/core/flags/featureFlags';
import { isNotFound, sendOnce } from '@/core/http/sendOnce';
import type { RootState } from '@/core/store/rootReducer';
import { askAgainLater } from '@/core/store/lateLooks';
import {
  inBackground,
  takeEveryRequest,
  takeLatestRequest,
  takeUntilReset,
  watchRequest,
} from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { reloadSpendingPower } from '@/features/paying/amounts/model/reloadSpendingPower';
import { setCheckout } from '@/features/paying/checkout/model/checkoutActions';
import type { CheckoutObject } from '@/features/paying/checkout/model/types';
import { signedInCheckoutUrl } from '@/features/stores/storeDirectory/model/signedInCheckoutUrl';
import { vorplaCardSagas } from './cardSagas';
import { selectSingleUseCards } from './inStoreSelectors';
import * as slice from './inStoreSlice';
import type { CardPreference } from './types';
import * as api from './virtualCardApi';
import { isApprovalAssistEnabled, isPayInOneVCPaymentPlan } from './virtualCardHelpers';

// The payment plan of the lasting card

const payInFour: CardPreference = { priority: 1, product_type: 'vorpla-payinfour' };
/**
 * Priority 1 is for paying in full as the only plan; enableApprovalAssist sends a copy with
 * priority 2.
 */
const payInFull: CardPreference = { priority: 1, product_type: 'vorpla-payinfull' };

/** After a lost answer the preferences are looked up: the card may charge whole amounts by now. */
const changePreferences = (programToken: string, wanted: CardPreference[]) =>
  sendOnce({
    send: () => api.setCardPreferences(programToken, wanted),
    // True means that the change has arrived. The lists are compared by two facts, paying in one
    // and approval assist, so order doesn't matter. If pay in four alone was wanted and the card
    // still holds both plans, approval assist is true on one side and false on the other, and the
    // change counts as not made.
    lookUp: async () => {
      const held = await api.getCardPreferences(programToken);
      return [isPayInOneVCPaymentPlan, isApprovalAssistEnabled].every((isOn) => isOn(held) === isOn(wanted));
    },
  });

function* setCardPaymentPlans({ payload }: ReturnType<typeof slice.setCardPaymentPlanRequest>) {
  const { enabledPlan, programToken, onSuccess } = payload;
  // One plan is sent alone, so choosing a plan here also means having no approval assist. Any
  // value but 'pay-in-one' stands for pay in four.
  const preference = enabledPlan === 'pay-in-one' ? payInFull : payInFour;
  const sent = yield* call(changePreferences, programToken, [preference]);
  // An unconfirmed change is reported as a failure too, and onSuccess isn't called.
  if (sent.kind !== 'done') {
    yield* put(slice.setCardPaymentPlanFailure());
    return;
  }
  // The reload is requested before success is announced, so it is already asked for when onSuccess
  // runs.
  yield* put(slice.getCardPreferencesRequest({ programToken }));
  yield* put(slice.setCardPaymentPlanSuccess());
  onSuccess?.();
}

function* enableApprovalAssist({ payload }: ReturnType<typeof slice.setApprovalAssistEnableRequest>) {
  const { enabled, programToken } = payload;
  // These are the priorities that isApprovalAssistEnabled looks for, 1 and 2. The spread makes a
  // copy, because changing payInFull itself would alter what setCardPaymentPlans sends.
  const preferences = enabled ? [payInFour, { ...payInFull, priority: 2 }] : [payInFour];
  const sent = yield* call(changePreferences, programToken, preferences);
  if (sent.kind !== 'done') {
    yield* put(slice.setApprovalAssistEnableFailure());
    return;
  }
  // The store's approvalAssistEnabled is worked out from the plans that this loads, not from
  // `enabled`.
  yield* put(slice.getCardPreferencesRequest({ programToken }));
  yield* put(slice.setApprovalAssistEnableSuccess());
}

// Approved amounts

/**
 * Whether the amount has a card of its own, which ends with the amount. The lasting card has to outlive its amounts, and
 * members of Lumivo may hold both kinds.
 */
const hasOwnCard = (state: RootState, uuid: string): boolean =>
  selectGetsSingleUseCard(state) ||
  (selectIsSingleUseMode(state) &&
    selectSingleUseCards(state).some((card) => card.purchase_request.uuid === uuid));

/** After a lost answer the amount is looked for: one that is gone was cancelled, and gives its money back once. */
const cancelAmount = (uuid: string, endsCard: boolean) =>
  sendOnce({
    // A second deletion of the same amount may find nothing, which is why isNotFound is given as
    // the sign of a possible repeat.
    send: () => (endsCard ? api.deletePurchaseRequestOnDemand(uuid) : api.deletePurchaseRequest(uuid)),
    lookUp: async () => {
      // The on-demand list wraps each amount in a card entry, so it is unwrapped to let both lists
      // be searched alike.
      const amounts = endsCard
        ? (await api.getPurchaseRequestsOnDemand()).map((card) => card.purchase_request)
        : await api.getPurchaseRequests();
      // An empty list gives true as well: when no approved amount is left, this one is gone too.
      return amounts.every((amount) => amount.uuid !== uuid);
    },
    mayBeRepeat: isNotFound,
  });

/** Loads the amounts anew, so that a cancelled one is no longer offered, and the spending power that it gave back. */
function* reloadAmounts(endsCard: boolean) {
  // Each kind of amount has its own list in the slice, so the reload has to follow the choice made
  // for the deletion. The put only starts that load; the spending power doesn't wait for its
  // result.
  yield* put(endsCard ? slice.getOnDemandPurchaseRequestsRequest() : slice.getPurchaseRequestsRequest());
  yield* reloadSpendingPower();
}

function* deletePurchaseRequest({ payload: uuid }: ReturnType<typeof slice.deletePurchaseRequestRequest>) {
  // Read once, before the call, and used to the end. Deletion, look-up and reload must agree on
  // the kind of amount, and asking again later could give another answer once the cards in the
  // store have changed.
  const endsCard = yield* select(hasOwnCard, uuid);
  const sent = yield* call(cancelAmount, uuid, endsCard);
  if (sent.kind !== 'done') {
    yield* put(slice.deletePurchaseRequestFailure());
    // Without confirmation the amount may be gone after all, so the lists are loaded again later
    // although a failure was reported. Other failures cause no reload.
    if (sent.kind === 'unconfirmed') yield* inBackground(() => askAgainLater(() => reloadAmounts(endsCard)));
    return;
  }
  yield* put(slice.deletePurchaseRequestSuccess());
  yield* reloadAmounts(endsCard);
}

/**
 * Builds the saga for both kinds of checkout, which differ only in the call and in the two closing
 * actions. `done` receives the address to open, not the checkout itself.
 */
const createCheckout = <Payload>(
  create: (payload: Payload) => Promise<CheckoutObject>,
  done: (url: string) => { type: string },
  failed: () => { type: string },
) =>
  function* ({ payload }: { type: string; payload: Payload }) {
    let checkout: CheckoutObject;
    try {
      // Only the creation is inside the try. The catch returns, so below it `checkout` is sure to
      // be set.
      checkout = yield* call(create, payload);
    } catch (error) {
      reportUnexpected(error);
      yield* put(failed());
      return;
    }
    // Whoever opens the checkout finds it in the state.
    yield* put(setCheckout(checkout));
    const address = yield* call(signedInCheckoutUrl, checkout.checkout_url);
    // Without an address there is nothing to open, so this counts as a failure, although the
    // checkout stays in the state.
    yield* put(address ? done(address) : failed());
  };

// Single cards

/** Several cards may load side by side. A card that nobody shows any more leaves no number behind. */
function* getCardDetails({ payload: token }: ReturnType<typeof slice.getCardDetailsRequest>) {
  // The token has to match, so clearing card A leaves the loading of card B alone. A new request
  // for the same card ends this run as well, and the newer one delivers the details.
  const endsThis = (action: { type: string; payload?: unknown }) =>
    (slice.clearCardDetails.match(action) || slice.getCardDetailsRequest.match(action)) &&
    action.payload === token;
  try {
    // The race drops whichever side loses, so details that arrive after the card was cleared never
    // reach the store. `ended` is undefined when the details came first.
    const { cardDetails, ended } = yield* race({
      cardDetails: call(api.getOnDemandCardDetails, token),
      ended: take(endsThis),
    });
    if (!ended) yield* put(slice.getCardDetailsSuccess({ cardDetails, token }));
  } catch (error) {
    reportUnexpected(error);
    // The failure names its card, since others may still be loading.
    yield* put(slice.getCardDetailsFailure(token));
  }
}

/** Every watcher of the shopper's cards. */
export const virtualCardSagaList = [
  ...vorplaCardSagas,
  takeLatestRequest(slice.setApprovalAssistEnableRequest, enableApprovalAssist),
  watchRequest(
    slice.getCardPreferencesRequest,
    ({ programToken }) => api.getCardPreferences(programToken),
    (paymentPlans) =>
      slice.getCardPreferencesSuccess({
        approvalAssistEnabled: isApprovalAssistEnabled(paymentPlans),
        paymentPlans,
      }),
    () => slice.getCardPreferencesFailure(),
  ),
  takeLatestRequest(slice.setCardPaymentPlanRequest, setCardPaymentPlans),
  watchRequest(
    slice.getPurchaseRequestsRequest,
    api.getPurchaseRequests,
    slice.getPurchaseRequestsSuccess,
    () => slice.getPurchaseRequestsFailure(),
  ),
  takeLatestRequest(slice.deletePurchaseRequestRequest, deletePurchaseRequest),
  takeUntilReset(slice.setUserSeenPurchaseRequestCheckout)(
    slice.createPurchaseRequestCheckoutRequest,
    createCheckout(
      ({ amountInCents, currencyCode }: slice.CheckoutRequest) =>
        api.createPurchaseRequestCheckout(amountInCents, currencyCode),
      slice.createPurchaseRequestCheckoutSuccess,
      slice.createPurchaseRequestCheckoutFailure,
    ),
  ),
  takeUntilReset(slice.setUserSeenPurchaseRequestCheckout)(
    slice.createOnDemandPRCheckoutRequest,
    createCheckout(
      ({ amountInCents, currencyCode, usage_type, associatedMerchantUUID }: slice.OnDemandCheckoutRequest) =>
        api.createOnDemandPRCheckout(amountInCents, currencyCode, usage_type, associatedMerchantUUID),
      slice.createOnDemandPRCheckoutSuccess,
      slice.createOnDemandPRCheckoutFailure,
    ),
  ),
  watchRequest(
    slice.getOnDemandPurchaseRequestsRequest,
    // Canadian shoppers see the numbers of all their cards in the list.
    () => api.getPurchaseRequestsOnDemand(ConfigMap.isUserCA()),
    slice.getOnDemandPurchaseRequestsSuccess,
    () => slice.getOnDemandPurchaseRequestsFailure(),
  ),
  takeEveryRequest(slice.getCardDetailsRequest, getCardDetails),
  watchRequest(
    slice.getOnDemandProvisionCardRequest,
    ({ vcToken, provision }) => api.getProvisioningData(vcToken, provision),
    slice.getOnDemandProvisionCardSuccess,
    () => slice.getOnDemandProvisionCardFailure(),
  ),
  watchRequest(
    slice.getCashPayEligibilityRequest,
    ({ installmentUUIDs }) => api.getCashPayEligibility(installmentUUIDs),
    (answer) =>
      answer.cash_pay_request_denial
        ? slice.getCashPayEligibilityFailure(answer)
        : slice.getCashPayEligibilitySuccess(answer),
    (error: unknown) =>
      slice.getCashPayEligibilityFailure((isAxiosError(error) ? error.response?.data : undefined) || null),
  ),
  watchRequest(
    slice.getPaymentBarcodeDataRequest,
    ({ requestUUID }) => api.getPaymentBarcodeData(requestUUID),
    slice.getPaymentBarcodeDataSuccess,
    () => slice.getPaymentBarcodeDataFailure(),
    takeUntilReset(slice.resetPaymentBarcodeData),
  ),
  watchRequest(
    slice.confirmCashPaymentRequest,
    ({ requestUUID, barcodeUUID }) => api.confirmCashPayment(requestUUID, barcodeUUID),
    slice.confirmCashPaymentSuccess,
    () => slice.confirmCashPaymentFailure(),
    takeUntilReset(slice.resetConfirmCashPaymentStatus),
  ),
];
