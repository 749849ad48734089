/*
 * Connects the spend actions to the server: `spendSagaWatchers` pairs each request with its call
 * and the actions for its outcome. Most pairs only pass an answer on. Redeeming a code does more:
 * it compares the spends before and after when an answer is lost, tells a shopper who has left
 * about a refusal, and then reloads the earnings. News of a rewarded action is checked against a
 * stored note, which is written when its modal is hidden.
 */
import { call, put, select } from 'typed-redux-saga';
import { sendOnce } from '@/core/http/sendOnce';
import { storedText } from '@/core/storage/storedText';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest, takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { describeFailure, refusalOf, reportUnexpected } from '@/core/utils/errors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { addStoresFromExternalSource } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { localizeStatusMessages } from './localizeStatusMessages';
import type { AppliedPromoCode, RecentAction, Spend } from './types';
import * as actions from './vorplaSpendActions';
import * as api from './vorplaSpendApi';
import * as promo from './vorplaSpendPromoSlice';

/** "2026-03-14T18:00:00Z" as a code's answer writes it: "03/14/26". */
const asExpiryDate = (time: string) => `${time.slice(5, 7)}/${time.slice(8, 10)}/${time.slice(2, 4)}`;

/**
 * Gives a spend found by lookup the shape of a direct answer, so the saga needn't know which of
 * the two it got.
 */
const asApplied = (spend: Spend): AppliedPromoCode => ({
  vorpla_spend_amount: spend.remaining_amount_in_cents,
  vorpla_spend_expiry_date: asExpiryDate(spend.expires_at),
});

/** Sends the code once. After a lost answer, a spend that wasn't there before is the code's. */
async function redeem(request: promo.PromoCodeRequest): Promise<AppliedPromoCode | { status: string }> {
  // Must come before the code is sent, or the new spend would already be in the list. A failure
  // here is reported and doesn't stop the code; it only leaves nothing to compare with.
  const before = await api.getSpendEarnings().catch(reportUnexpected);
  const sent = await sendOnce({
    send: () => api.applyPromoCode(request),
    lookUp: async () => {
      // Without the earlier list, no spend can be told to be new.
      if (!before) return false;
      const now = await api.getSpendEarnings();
      // Tokens A and B before, A, B and C now: C is the code's. With no new token this gives
      // undefined.
      return now.find(({ token }) => !before.some((spend) => spend.token === token));
    },
  });
  // 'found' in the result means that the lookup settled it; otherwise the server's own answer is
  // passed on as it came.
  if (sent.kind === 'done') return 'found' in sent ? asApplied(sent.found) : sent.answer;
  const { err_message: status } = refusalOf(sent.error).body;
  // A missing, empty or non-text status becomes 'unknown_status', so the failure always has a
  // message key. An empty one would look like no error in the state.
  return { status: typeof status === 'string' && status ? status : 'unknown_status' };
}

function* applyPromoCodeSaga({ payload }: ReturnType<typeof promo.applyPromoCodeRequest>) {
  const result = yield* call(redeem, payload);
  if ('status' in result) {
    yield* put(promo.applyPromoCodeFailure(result.status));
    // Read only now, not when the request began, because the shopper may have left in between. If
    // the sheet or page is still open, it shows the refusal itself.
    const isLeft = yield* select((state: RootState) => state.vorplaSpendPromoSlice.isLeft);
    if (isLeft) yield* put(setGlobalSnackBar({ text: localizeStatusMessages(result.status) }));
  } else {
    yield* put(
      promo.applyPromoCodeSuccess({
        amount: result.vorpla_spend_amount ?? 0,
        expirationDate: result.vorpla_spend_expiry_date ?? '',
        frontend_messaging: result.frontend_messaging,
      }),
    );
  }
  // Also after a refusal: "used already" may tell of a try whose answer was lost.
  yield* put(actions.getVorplaSpendsEarningRequest());
}

function* getVorplaSpendStoreOffersSaga() {
  try {
    const stores = yield* call(api.getSpendOffers);
    // The page of a store's offers finds the store there.
    yield* put(addStoresFromExternalSource(stores));
    // Comes after the stores were added to the directory, so that a store can be opened as soon as
    // the list shows it.
    yield* put(promo.getVorplaSpendOffersSuccess(stores));
  } catch (error) {
    reportUnexpected(error);
    yield* put(promo.getVorplaSpendOffersFailure());
  }
}

const [getToldAction, setToldAction] = storedText('toldSpendAction');
/**
 * An action is known by its amount and message together, as in [500,"Thanks"]. Changing this
 * format makes the stored note match nothing, and the last action would be told once more.
 */
const asNoted = ({ spend_amount, message }: RecentAction) => JSON.stringify([spend_amount, message]);

/** Nothing once the shopper has been told of it. */
async function loadNews(): Promise<RecentAction | undefined> {
  const action = await api.getRecentActionWithEvidence();
  // The stored note is read only when there is an action at all.
  return action && asNoted(action) !== (await getToldAction()) ? action : undefined;
}

/**
 * Runs when the modal is hidden. The reducer has handled that action by then but kept the told
 * one, so it is still there to be noted. A load that found nothing leaves the old note alone.
 */
function* noteToldAction() {
  const { recentActionWithEvidence: told } = yield* select((state: RootState) => state.vorplaSpendPromoSlice);
  if (told) yield* call(setToldAction, asNoted(told));
}

export const spendSagaWatchers = [
  watchRequest(
    actions.getVorplaSpendsRequest,
    api.getSpendHistory,
    actions.getVorplaSpendsSuccess,
    (error: unknown) => actions.getVorplaSpendsFailure(describeFailure(error)),
  ),
  watchRequest(
    actions.getVorplaSpendsEarningRequest,
    api.getSpendEarnings,
    actions.getVorplaSpendsEarningSuccess,
    (error: unknown) => actions.getVorplaSpendsEarningFailure(describeFailure(error)),
  ),
  watchRequest(
    actions.getGuestSpendSummaryRequest,
    api.getGuestSpendSummary,
    actions.getGuestSpendSummarySuccess,
    (error: unknown) => actions.getVorplaSpendsEarningFailure(describeFailure(error)),
  ),
  takeOneRequest(promo.applyPromoCodeRequest, applyPromoCodeSaga),
  takeLatestRequest(promo.getVorplaSpendOffersRequest, getVorplaSpendStoreOffersSaga),
  watchRequest(
    promo.getTotalVorplaSpendRequest,
    api.getTotalVorplaSpend,
    promo.getTotalVorplaSpendSuccess,
    promo.getTotalVorplaSpendFailure,
  ),
  watchRequest(
    promo.getRecentActionWithEvidenceRequest,
    loadNews,
    promo.getRecentActionWithEvidenceSuccess,
    promo.getRecentActionWithEvidenceFailure,
  ),
  takeLatestRequest(promo.hideActionEvidenceModal, noteToldAction),
];
