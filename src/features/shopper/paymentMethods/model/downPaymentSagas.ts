/*
 * Makes a card the default for first payments and refreshes the shop afterwards. The saga marks
 * the store as loading, sends the change and reports the outcome. On success it starts a
 * background job that has the spending limit decided anew, reloads the shop and, if the caller
 * asked for it, waits for the initial data before calling back.
 */
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { selectIsOnDemand } from '@/core/flags/featureFlags';
import { selectHasAccertifyCheck } from '@/core/flags/questions';
import { inBackground, takeChanges } from '@/core/store/watchRequest';
import { showError, showSuccess } from '@/core/utils/alertHelper';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { postDevicePrint } from '@/features/shopper/auth/model/fraudCheck';
import { loadUnderwriting } from '@/features/stores/storeDirectory/model/configuration/configurationSagas';
import { reloadShop } from '@/features/stores/storeDirectory/model/home/reloadShop';
import {
  LOAD_INITIAL_DATA_FAILURE,
  LOAD_INITIAL_DATA_SUCCESS,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import * as shop from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import {
  defaultChangeEnded,
  getPaymentMethodsRequest,
  setDefaultFirstPaymentAccountRequest,
} from './paymentMethodActions';
import { changeMethods, explainNotMade } from './methodChange';
import { isAddingPaymentMethod } from './paymentMethodManagementSlice';
import * as api from './paymentMethodsApi';

type Request = ReturnType<typeof setDefaultFirstPaymentAccountRequest>;

const UNDERWRITING_TRIES = 2;
const DECISION_MS = 1000;

/** Whoever has a card for first payments may spend more: the service decides anew. */
function* decideAgain() {
  // An error here is reported and swallowed, so the pause and the two cohort requests below still
  // run.
  try {
    if (yield* select(selectIsOnDemand)) {
      yield* call(postDevicePrint, yield* select(selectHasAccertifyCheck), 'signup' as const);
    } else {
      yield* call(loadUnderwriting, UNDERWRITING_TRIES);
    }
  } catch (error) {
    captureException(error);
  }
  // Runs on both paths and gives the decision a second before the cohort groups are requested.
  yield* delay(DECISION_MS);
  yield* put(shop.getCohortGroupsRequest());
  yield* put(shop.getCohortGroupTagsRequest());
}

/** The shop differs with what the shopper may spend. */
function* reloadForLimit({ shouldWaitForAddCardSuccess, onAllAsyncOperationsComplete }: Request) {
  yield* put(shop.clearStoreSearch());
  // The decision is handed over as a function, so reloadShop determines when it runs.
  yield* reloadShop({ decide: decideAgain, isAddingMethod: true });
  // Both the flag and the callback are needed; with either missing, the job ends without waiting.
  if (shouldWaitForAddCardSuccess && onAllAsyncOperationsComplete) {
    // Either outcome ends the wait, so the callback means that loading has finished, not that it
    // succeeded.
    yield* race([take(LOAD_INITIAL_DATA_SUCCESS), take(LOAD_INITIAL_DATA_FAILURE)]);
    tell(onAllAsyncOperationsComplete);
  }
}

function* setDefaultFirstPaymentAccountSaga(request: Request) {
  const { accountToken, onSuccess, hideDropdownAlert, onFailure } = request;
  const { DownPayment } = GAEventCatalog.PaymentMethodManagement;
  yield* put(isAddingPaymentMethod('loading'));
  const { isMade, failure } = yield* changeMethods({
    send: () => api.setFirstPayment(accountToken),
    isMadeIn: ({ default_down_payment_method: method }) => method?.token === accountToken,
  });
  // The loading mark set above is replaced by 'error' here, before the caller's onFailure runs.
  if (!isMade) {
    yield* put(defaultChangeEnded({ kind: 'first', token: accountToken, isChanged: false }));
    DownPayment.FirstSetFailed(accountToken);
    showError(explainNotMade('errorDownDefaultPaymentMethod', failure));
    yield* put(isAddingPaymentMethod('error'));
    tell(onFailure);
    return;
  }
  yield* put(defaultChangeEnded({ kind: 'first', token: accountToken, isChanged: true }));
  yield* put(getPaymentMethodsRequest());
  // Called as soon as the default is changed; a caller that needs the reloaded shop must use
  // onAllAsyncOperationsComplete instead.
  tell(onSuccess);
  DownPayment.FirstSet(accountToken);
  if (!hideDropdownAlert) showSuccess('downDefaultPaymentMethodChanged');
  // Takes seconds, and must not hold up the next change.
  yield* inBackground(() => reloadForLimit(request));
}

export const downPaymentSagas = [
  takeChanges(
    setDefaultFirstPaymentAccountRequest,
    ({ accountToken }: Request) => accountToken,
    setDefaultFirstPaymentAccountSaga,
  ),
];
