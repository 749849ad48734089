/*
 * Ties the requests for spends, codes and offers to calls of the service and puts their outcome
 * into the store. Plain loads are described by a watcher alone; the code, the guest's total and
 * the offers have sagas, since they do more than keep an answer. Redeeming compares the available
 * spends before and after sending, so that a lost answer can still be settled. It ends with a new
 * load of those spends, whatever the outcome.
 */
import { call, put, select } from 'typed-redux-saga';
import { captureMessage } from '@/platform/crashReporting';
import { sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest, takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { describeFailure, refusalOf, reportUnexpected } from '@/core/utils/errors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { addStoresFromExternalSource } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { localizeStatusMessages } from './localizeStatusMessages';
import type { AppliedPromoCode, Spend } from './types';
import * as actions from './vorplaSpendActions';
import * as api from './vorplaSpendApi';
import * as promo from './vorplaSpendPromoSlice';

/** The lists are drawn as they come, so an answer that is none counts as empty. */
function listOf<Item>(body: Item[]): Item[] {
  if (Array.isArray(body)) return body;
  captureMessage('The spends are no list');
  return [];
}

/**
 * Shared by the watcher and by `redeem`, so both take a body that is no list as empty. A failed
 * request still throws.
 */
const loadEarnings = async () => listOf((await api.getSpendEarnings()).data);

/** "2026-03-14T18:00:00Z" as a code's answer writes it: "03/14/26". */
const asExpiryDate = (time: string) => `${time.slice(5, 7)}/${time.slice(8, 10)}/${time.slice(2, 4)}`;

/**
 * Gives a found spend the shape of the service's own answer. It carries no `frontend_messaging`,
 * so a success told this way comes without one.
 */
const asApplied = (spend: Spend): AppliedPromoCode => ({
  vorpla_spend_amount: spend.remaining_amount_in_cents,
  vorpla_spend_expiry_date: asExpiryDate(spend.expires_at),
});

/** Sends the code once. After a lost answer, a spend that wasn't there before is the code's. */
async function redeem(request: promo.PromoCodeRequest): Promise<AppliedPromoCode | { status: string }> {
  // Must come before sending, or the code's spend couldn't be told from older ones: with a and b
  // before and a, b and c after, c is the code's. If this read fails, the code is sent all the
  // same, but the look afterwards finds nothing rather than claim an old spend.
  const before = await loadEarnings().catch(reportUnexpected);
  const sent = await sendOnce({
    send: async () => (await api.applyPromoCode(request)).data,
    lookUp: async () => {
      if (!before) return false;
      return (await loadEarnings()).find(({ token }) => !before.some((spend) => spend.token === token));
    },
  });
  // Done has two forms: a spend found by the look, or the service's own answer. Both leave here in
  // one shape.
  if (sent.kind === 'done') return 'found' in sent ? asApplied(sent.found) : sent.answer;
  // A refusal carries its reason, such as "promo_code_used", in `err_message`. A lost request has
  // none, and an empty or non-text one counts as none too, so the status is never empty.
  const { err_message: status } = refusalOf(sent.error).body;
  return { status: typeof status === 'string' && status ? status : 'unknown_status' };
}

function* applyPromoCodeSaga({ payload }: ReturnType<typeof promo.applyPromoCodeRequest>) {
  const result = yield* call(redeem, payload);
  // A refusal comes back as a value, and its `status` field is what tells it from a success.
  if ('status' in result) {
    yield* put(promo.applyPromoCodeFailure(result.status));
    // Read only now, because the shopper may have left while the code was on its way. Whoever
    // stayed sees the failure on the page and gets no snack bar.
    const isLeft = yield* select((state: RootState) => state.vorplaSpendPromoSlice.isLeft);
    if (isLeft) yield* put(setGlobalSnackBar({ text: localizeStatusMessages(result.status) }));
  } else {
    yield* put(
      promo.applyPromoCodeSuccess({
        amount: result.vorpla_spend_amount,
        expirationDate: result.vorpla_spend_expiry_date,
        frontend_messaging: result.frontend_messaging,
      }),
    );
  }
  // Also after a refusal: "used already" may tell of a try whose answer was lost.
  yield* put(actions.getVorplaSpendsEarningRequest());
}

function* getGuestTotalAvailableSpendSaga() {
  try {
    const { status, data } = yield* call(api.getGuestSpendSummary);
    // Any other status that doesn't throw puts no action, neither a total nor a failure.
    if (status === http.StatusOK) yield* put(actions.getGuestSpendSummarySuccess(data.total_amount_in_cents));
  } catch (error) {
    reportUnexpected(error);
    // The guest's total has no failure of its own: it shares the one of the available spends.
    yield* put(actions.getVorplaSpendsEarningFailure(describeFailure(error)));
  }
}

function* getVorplaSpendStoreOffersSaga() {
  try {
    const { data: stores } = yield* call(api.getSpendOffers);
    // The page of a store's offers finds the store there.
    yield* put(addStoresFromExternalSource(stores));
    yield* put(promo.getVorplaSpendOffersSuccess(stores));
  } catch (error) {
    reportUnexpected(error);
    yield* put(promo.getVorplaSpendOffersFailure());
  }
}

/**
 * The code goes through `takeOneRequest`, unlike the reads, because it changes something at the
 * service: pressed twice, it must still count once. The recent action is unwrapped from its inner
 * `data`, so success may carry undefined when there is no news.
 */
export const spendSagaWatchers = [
  watchRequest(
    actions.getVorplaSpendsRequest,
    async () => listOf((await api.getSpendHistory()).data),
    actions.getVorplaSpendsSuccess,
    (error: unknown) => actions.getVorplaSpendsFailure(describeFailure(error)),
  ),
  watchRequest(
    actions.getVorplaSpendsEarningRequest,
    loadEarnings,
    actions.getVorplaSpendsEarningSuccess,
    (error: unknown) => actions.getVorplaSpendsEarningFailure(describeFailure(error)),
  ),
  takeLatestRequest(actions.getGuestSpendSummaryRequest, getGuestTotalAvailableSpendSaga),
  takeOneRequest(promo.applyPromoCodeRequest, applyPromoCodeSaga),
  takeLatestRequest(promo.getVorplaSpendOffersRequest, getVorplaSpendStoreOffersSaga),
  watchRequest(
    promo.getTotalVorplaSpendRequest,
    async () => (await api.getTotalVorplaSpend()).data,
    promo.getTotalVorplaSpendSuccess,
    promo.getTotalVorplaSpendFailure,
  ),
  watchRequest(
    promo.getRecentActionWithEvidenceRequest,
    async () => (await api.getRecentActionWithEvidence()).data.data,
    promo.getRecentActionWithEvidenceSuccess,
    promo.getRecentActionWithEvidenceFailure,
  ),
];
