/*
 * Follows up on what a checkout page did once the app has to find out for itself. A joined plan
 * reloads what a member sees. A failed page starts a search for an order that was placed after
 * all; if one turns up, the shopper gets a snack bar and the lists it changes are requested again.
 */
import { call, delay, put, select } from 'typed-redux-saga';
import { i18n } from '@/core/i18n/i18n';
import { LATE_LOOKS_MS } from '@/core/store/lateLooks';
import { takeEveryRequest, takeLatestRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { reloadSpendingPower } from '@/features/paying/amounts/model/reloadSpendingPower';
import {
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { getOrderDetails, refreshOrderRequest } from '@/features/paying/orders/model/orderActions';
import { selectOpenOrderUUID } from '@/features/paying/orders/model/orderSelectors';
import { reloadForMember } from '@/features/paying/plans/model/joinSagas';
import { getPremiumPlansRequest } from '@/features/paying/plans/model/vorplaPremiumSlice';
import { checkoutPageFailed, markPlanAsJoined, planJoinedOnPage } from './checkoutActions';
import { findPlacedCheckout } from './checkoutApi';
import { Namespace } from './checkoutConstants';

/**
 * put only sends the request for the plans: reloadForMember starts without waiting for their
 * answer.
 */
function* reloadWithPlans() {
  yield* put(getPremiumPlansRequest());
  yield* reloadForMember();
}

/**
 * Looks once after each pause and stops at the first order found; undefined means that the pauses
 * ran out. A rejected look goes to reportUnexpected instead of throwing into the saga.
 */
export function* findLateOrder(uuid: string) {
  for (const pause of LATE_LOOKS_MS) {
    yield* delay(pause);
    const checkout = yield* call(() => findPlacedCheckout(uuid).catch(reportUnexpected));
    if (checkout) return checkout;
  }
  return undefined;
}

/** Tells the shopper before they ask for the same again. */
function* watchLateOrder({ payload: uuid }: ReturnType<typeof checkoutPageFailed>) {
  const checkout = yield* findLateOrder(uuid);
  if (!checkout) return;
  const amount = i18n.formatCents(checkout.total_user_currency_amount_in_cents);
  if (checkout.namespace === Namespace.SplitOrder) {
    const text = i18n.t('payLater.payLaterSuccessfulSplitTitleWithoutNumber', { orderTotal: amount });
    yield* put(setGlobalSnackBar({ text }));
    yield* put(refreshOrderRequest());
    // Read after the search, as the shopper may have opened or closed an order during the pauses.
    const openOrder = yield* select(selectOpenOrderUUID);
    if (openOrder) yield* put(getOrderDetails(openOrder));
    return;
  }
  yield* put(setGlobalSnackBar({ text: i18n.t('checkout.placedLate', { amount }) }));
  // Both lists fill the same field of the state: the other one would take this one's amounts away.
  const isMultiUse = checkout.namespace === Namespace.MultiUseCard;
  // A MultiUseCard checkout requests getPurchaseRequestsRequest, other kinds the on-demand list.
  // Split orders have returned above.
  yield* put(isMultiUse ? getPurchaseRequestsRequest() : getOnDemandPurchaseRequestsRequest());
  yield* reloadSpendingPower();
}

export const purchaseRequestCheckoutSagas = [
  takeLatestRequest(markPlanAsJoined, reloadForMember),
  takeLatestRequest(planJoinedOnPage, reloadWithPlans),
  takeEveryRequest(checkoutPageFailed, watchLateOrder),
];
