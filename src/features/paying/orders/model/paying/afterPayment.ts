import { call, delay, put, select } from 'typed-redux-saga';
import { selectIsOnDemand } from '@/core/flags/featureFlags';
import { inBackground } from '@/core/store/watchRequest';
import { reloadCreditStatus } from '@/features/paying/amounts/model/reloadSpendingPower';
import { BarocdePaymentStatusCode } from '@/features/paying/virtualCards/model/cardConstants';
import type { confirmCashPaymentSuccess } from '@/features/paying/virtualCards/model/inStoreSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getMissedPaymentsRequest } from '../orderActions';
import { getOrderTotalsRequest, getUpcomingPaymentsRequest, showRoktAd } from '../orderManagementSlice';
import { selectIsWarnedOfPayments } from '../orderSelectors';

const AD_DELAY_MS = 1000;

function* offerAfterwards() {
  yield* delay(AD_DELAY_MS);
  yield* put(showRoktAd());
}

/** A payment gives the shopper back what they can spend. Paying what was late also ends the warnings about it. */
function* reloadStanding() {
  yield* reloadCreditStatus();
  if (!(yield* select(selectIsWarnedOfPayments))) return;
  yield* put(getProfile());
  yield* put(getMissedPaymentsRequest(0, 0));
  yield* put(getUpcomingPaymentsRequest());
  const isOnDemand = yield* select(selectIsOnDemand);
  const profile = yield* select(selectProfile);
  if (profile?.program_token && !isOnDemand) yield* put(getUnderwriting());
}

/** What follows a payment by card, bank account or balance. */
export function* afterPayment() {
  yield* put(getOrderTotalsRequest());
  yield* call(reloadStanding);
  yield* inBackground(offerAfterwards);
}

/** The till is asked again and again; only its last answer means that the cash has arrived. */
export function* afterTillAnswered({ payload }: ReturnType<typeof confirmCashPaymentSuccess>) {
  if (payload.status_code === BarocdePaymentStatusCode.Success) yield* call(reloadStanding);
}
