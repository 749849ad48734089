/*
 * Runs the server work behind the lasting card: issuing it or preparing it for a wallet, locking
 * it, reporting fraud, and the simpler loads around it. A simple load is declared as a request, an
 * api call and two outcome actions, while the flows with several steps have generators of their
 * own. Results leave as actions for the reducers; locking and fraud reports also show an alert and
 * record an analytics event. After a change to the card these flows ask for its details again, so
 * that the state ends with what the server holds.
 */
import { isAxiosError } from 'axios';
import { call, put } from 'typed-redux-saga';
import { causeOf } from '@/core/http/failureCause';
import { sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { takeLatestRequest, watchRequest } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { reportUnexpected } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getUnderwriting } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import * as actions from './inStoreActions';
import {
  getIssuedCardProvisioningFailure,
  getIssuedCardProvisioningRequest,
  getIssuedCardProvisioningSuccess,
} from './inStoreSlice';
import * as api from './virtualCardApi';

/**
 * The action that a creator returns, so that a saga's parameter follows the creator's payload.
 * `never[]` lets a creator with any parameters match.
 */
type Request<Creator extends (...args: never[]) => unknown> = ReturnType<Creator>;

/**
 * The widest search that is sent: a request for 80 miles goes out as 50, one for 10 stays 10.
 */
const FARTHEST_STORE_MILES = 50;

/** Locking and reporting are refused with a list of errors. */
function failureCode(error: unknown): string {
  // Without an answer, with a body that isn't a list, with an empty list or with a code that isn't
  // text, the result is 'unknown_error'. A body of `[{ code: 'x' }]` gives 'x'; later entries are
  // ignored.
  const body: unknown = isAxiosError(error) ? error.response?.data : undefined;
  const code: unknown = Array.isArray(body) ? body[0]?.code : undefined;
  return typeof code === 'string' && code ? code : 'unknown_error';
}

const alert = (kind: 'success' | 'error', title: TextKey, text = '') =>
  AlertHelper.show(kind, i18n.t(title), text);

/** Issues the card at sign-up; later it only prepares the card that is there for the phone's wallet. */
function* issueCard(request: Request<typeof actions.onboardCardRequest>) {
  const { virtualCardToken, programToken, isSignUp, provision, shouldGetCard } = request;
  try {
    const response = isSignUp
      ? yield* call(api.onboardCard, programToken, provision)
      : yield* call(api.provisionCardOnDemand, virtualCardToken, provision);
    if (!isSignUp) yield* put(getIssuedCardProvisioningRequest());
    // A call that didn't throw can still have failed: only these two statuses count as success.
    // There is no error to pass on here, so the failure action carries its default.
    if (response.status !== http.StatusOK && response.status !== http.StatusCreated) {
      if (!isSignUp) yield* put(getIssuedCardProvisioningFailure());
      yield* put(actions.onboardCardFailure());
      return;
    }
    if (shouldGetCard) yield* put(actions.vorplaCardDetailsRequest());
    if (!isSignUp) yield* put(getIssuedCardProvisioningSuccess());
    yield* put(getUnderwriting());
    // Only the sign-up answer is read for a decision. Passing undefined makes the reducer keep the
    // limits it has.
    yield* put(actions.onboardCardSuccess(isSignUp ? api.readDecision(response.data) : undefined));
  } catch (error) {
    reportUnexpected(error);
    // A thrown error, such as a timeout, doesn't prove that the server did nothing, so the
    // underwriting is loaded again here too.
    yield* put(getUnderwriting());
    yield* put(actions.onboardCardFailure(error));
  }
}

/** Whether the card is locked must never be guessed: after a lost answer it is asked for. */
const changeLock = (isLocking: boolean, programToken: string, vcToken: string) =>
  sendOnce({
    send: () => (isLocking ? api.disableVC : api.enableVC)(programToken, vcToken),
    // Tells whether the card is in the wanted state. Any state but 'ACTIVE' counts as locked: for
    // 'SUSPENDED' this is true when locking and false when unlocking. Without a card it is false
    // both ways.
    lookUp: async () => {
      const card = (await api.getVorplaCard())[0]?.virtual_card;
      return !!card && isLocking === (card.state !== 'ACTIVE');
    },
  });

function* lockUnlockVCard(request: Request<typeof actions.lockUnlockVCRequest>) {
  const { card_alive: isLocking, programToken, vcToken } = request;
  const events = GAEventCatalog.InStore.VirtualCard;
  const sent = yield* call(changeLock, isLocking, programToken, vcToken);
  if (sent.kind !== 'done') {
    yield* put(actions.lockUnlockVCFailure(failureCode(sent.error)));
    // An unconfirmed change may have happened, so it gets a text of its own instead of "failed".
    // With `isMissing` set it is told like a refusal.
    const isUnknown = sent.kind === 'unconfirmed' && !sent.isMissing;
    if (isUnknown) alert('error', isLocking ? 'lockUnconfirmed' : 'unLockUnconfirmed');
    else if (isLocking) alert('error', 'lockFailed');
    else alert('error', 'unLockFailed', adviceFor(causeOf(sent.error)));
    if (isLocking) events.LockFail();
    else events.UnLockFail();
    return;
  }
  // The card shows its new state even if it can't be loaded again.
  yield* put(actions.lockUnlockVCSuccess(isLocking));
  // This load also ends the busy state: the lock request raised `loadingCardData`, and the success
  // action above doesn't lower it.
  yield* put(actions.vorplaCardDetailsRequest());
  alert('success', isLocking ? 'lockSuccess' : 'unLockSuccess');
  if (isLocking) events.LockSuccess();
  else events.UnLockSuccess();
}

function* reportFraud({ data }: Request<typeof actions.reportFraudRequest>) {
  const events = GAEventCatalog.InStore.VirtualCard;
  try {
    yield* call(api.reportFraudVC, data);
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.reportFraudFailure(failureCode(error)));
    alert('error', 'reportError', adviceFor(causeOf(error)));
    events.ReportFraudFail();
    return;
  }
  // Stands after the try, so that nothing from here on can be told to the shopper as a failed
  // report.
  yield* put(actions.reportFraudSuccess());
  // The back end may have suspended the card, which only a load after its answer shows.
  yield* put(actions.vorplaCardDetailsRequest());
  alert('success', 'reportSuccess');
  events.ReportFraudSuccess();
}

/**
 * The entries with an arrow function unwrap the action first, because their api calls take the
 * bare payload. The generators are bound by type string, the simple loads by creator.
 */
export const vorplaCardSagas = [
  takeLatestRequest(actions.ONBOARD_CARD_REQUEST, issueCard),
  watchRequest(
    actions.vorplaCardDetailsRequest,
    api.getVorplaCard,
    actions.vorplaCardDetailsSuccess,
    actions.vorplaCardDetailsFailure,
  ),
  watchRequest(
    actions.sendWalletToken,
    ({ tokenData }) => api.sendTokenData(tokenData),
    actions.sendWalletTokenSuccess,
    actions.sendWalletTokenFailure,
  ),
  watchRequest(
    actions.getWalletToken,
    ({ tokenData }) => api.getWalletToken(tokenData),
    actions.getWalletTokenSuccess,
    actions.getWalletTokenFailure,
  ),
  watchRequest(
    actions.resolveYellowPath,
    ({ data }) => api.resolveDecisionYellow(data),
    actions.resolveYellowPathSuccess,
    actions.resolveYellowPathFailure,
  ),
  watchRequest(
    actions.retrieveUserCPMRequest,
    api.getUserCPMs,
    actions.retrieveUserCPMSuccess,
    actions.retrieveUserCPMFailure,
  ),
  watchRequest(
    actions.getStoreLocationsRequest,
    (place) => api.getStoreLocations({ ...place, distance: Math.min(place.distance, FARTHEST_STORE_MILES) }),
    actions.getStoreLocationsSuccess,
    actions.getStoreLocationsFailure,
  ),
  takeLatestRequest(actions.TOGGLE_LOCK_VC_REQUEST, lockUnlockVCard),
  takeLatestRequest(actions.REPORT_FRAUD_REQUEST, reportFraud),
];
