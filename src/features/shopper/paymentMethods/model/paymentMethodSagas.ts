/*
 * Loads the saved payment methods and what the payment page needs around them, and turns each
 * outcome into a success or failure action for the reducers. The exported list ties request
 * actions to these loads and takes in the neighbouring lists for changes, down payments, bank
 * links, instalment payments and the stored balance. Control passes between loads through actions:
 * the initial load, when it fails, requests the methods on their own.
 */
import { call, put, select } from 'typed-redux-saga';
import { ConfigMap } from '@/core/config/configMap';
import { captureException } from '@/platform/crashReporting';
import { causeOf } from '@/core/http/failureCause';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest, watchRequest } from '@/core/store/watchRequest';
import { showError } from '@/core/utils/alertHelper';
import { describeFailure, reportUnexpected } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { bankItemSagas } from './bankItemSagas';
import { changeSagas } from './changeSagas';
import { downPaymentSagas } from './downPaymentSagas';
import { payNowSagas } from '@/features/paying/orders/model/paying/payNowSagas';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';
import { checkIsFirstTimeAddingCard } from './paymentMethodUtils';
import { storedBalanceSagas } from './storedBalanceSagas';

/** For an order the back end names that order's method as the default. The shopper's own stay. */
function* loadMethodsSaga(orderUUID?: string) {
  const methods = yield* call(api.getPaymentMethods, orderUUID);
  if (!orderUUID) return methods;
  // Read after the order's answer has come, so a default that changed during the call is the one
  // that is kept.
  const known = yield* select((state: RootState) => state.paymentMethodManagement);
  // Before the first successful load the state holds no defaults to rely on, so a second request
  // without the order fetches them. If that request fails, the whole load fails in the caller's
  // `catch`.
  const { default_payment_method, default_down_payment_method } =
    known.paymentMethodsStatus === 'done' ? known : yield* call(api.getPaymentMethods);
  // The defaults come after the spread and so replace the ones named for the order; the lists and
  // flags remain the order's.
  return { ...methods, default_payment_method, default_down_payment_method };
}

function* getPaymentMethodsSaga({ orderUUID }: ReturnType<typeof actions.getPaymentMethodsRequest>) {
  try {
    const methods = yield* call(loadMethodsSaga, orderUUID);
    // Worked out before the `put`, so that the methods and this answer reach the reducer in one
    // action.
    const isFirst = yield* call(checkIsFirstTimeAddingCard, methods.cards);
    yield* put(actions.getPaymentMethodsSuccess(methods, isFirst));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getPaymentMethodsFailure(describeFailure(error)));
    // Without this return the credit-building status would be requested after a failed load too.
    return;
  }
  // A bank account as the default raises the credit-building limit.
  yield* put(getVorplaUpStatusRequest());
}

function* getInitialPaymentDataSaga() {
  try {
    const initial = yield* call(api.getInitialPaymentData);
    const { paymentMethods, userBillingAddress, bankProviderConfig } = initial;
    const isFirst = yield* call(checkIsFirstTimeAddingCard, paymentMethods.cards);
    yield* put(actions.getPaymentMethodsSuccess(paymentMethods, isFirst));
    yield* put(actions.getbillingAddressesSuccess(userBillingAddress));
    yield* put(actions.getBankProviderConfigSuccess(bankProviderConfig));
    // Comes last, so whoever waits for the page's data to be loaded finds methods, addresses and
    // bank configuration already in the state.
    yield* put(actions.getInitialPaymentDataSuccess());
  } catch (error) {
    captureException(error);
    // An error in any step above ends here. The fallback request then runs through
    // `getPaymentMethodsSaga`, which reports its own success or failure.
    yield* put(actions.getInitialPaymentDataFailure());
    // The saved methods can be shown without the rest.
    yield* put(actions.getPaymentMethodsRequest());
  }
}

function* getPadAgreementHtmlSaga() {
  // Chosen on each request, not once at start-up, so it follows the country of the current user.
  const load = ConfigMap.isUserCA() ? api.getPadAgreementHtmlCA : api.getPadAgreementHtml;
  try {
    // The inner `yield*` finishes first, so the success action is created only once the text has
    // arrived.
    yield* put(actions.getPadAgreementHtmlDataSuccess(yield* call(load, currentLocale())));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getPadAgreementHtmlDataFailure(describeFailure(error)));
    // Joins a fixed sentence about the agreement with advice that depends on the cause of the
    // failure.
    showError(`${i18n.t('errorGettingPadAgreement')} ${adviceFor(causeOf(error))}`);
  }
}

function* getAccountCreationTokenSaga() {
  const { account_creation_token } = yield* call(api.getAccountCreationToken);
  yield* put(actions.getAccountCreationTokenSuccess(account_creation_token));
}

/**
 * Loads that only fetch and store name a request action, an API call and the actions for both
 * outcomes; those with more steps have a saga. A new load must be added here or to one of the
 * spread lists to be part of this export.
 */
export const paymentMethodSagas = [
  takeLatestRequest(actions.getPaymentMethodsRequest, getPaymentMethodsSaga),
  takeLatestRequest(actions.getInitialPaymentData, getInitialPaymentDataSaga),
  watchRequest(
    actions.getManualAccountAdditionForm,
    ({ countryCode }) => api.getManualAccountAdditionForm(countryCode),
    actions.getManualAccountAdditionFormSuccess,
    (error: unknown) => actions.getManualAccountAdditionFormFailure(describeFailure(error)),
  ),
  watchRequest(
    actions.getBankProviderConfig,
    ({ providerId }) => api.getBankProviderConfig(providerId),
    actions.getBankProviderConfigSuccess,
    // A failure leaves no token: the bank-link button then shows an error when pressed and asks for one.
    () => actions.getBankProviderConfigSuccess({}),
  ),
  takeLatestRequest(actions.getPadAgreementHtmlData, getPadAgreementHtmlSaga),
  watchRequest(
    actions.getbillingAddresses,
    api.getUserBillingAddress,
    actions.getbillingAddressesSuccess,
    () => actions.getbillingAddressesFailure(),
  ),
  takeLatestRequest(actions.getAccountCreationToken, getAccountCreationTokenSaga),
  watchRequest(
    actions.onboardMethodFiAccountRequest,
    api.onboardMethodFiAccount,
    actions.onboardMethodFiAccountSuccess,
    (error: unknown) => actions.onboardMethodFiAccountFailure(describeFailure(error)),
  ),
  ...changeSagas,
  ...downPaymentSagas,
  ...bankItemSagas,
  ...payNowSagas,
  ...storedBalanceSagas,
];
