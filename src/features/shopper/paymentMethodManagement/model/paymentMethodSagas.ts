/*
 * Loads what the payment screens need: saved methods, billing address, bank provider config, the
 * form for adding an account by hand, the debit agreement and a token. A request action starts a
 * saga, which calls the API and puts a success or failure action for the store. The sagas lean on
 * each other through actions: when the combined first load fails, it asks for the saved methods
 * alone. The exported list joins these watchers with those of the neighbouring saga modules.
 */
import { call, put } from 'typed-redux-saga';
import { ConfigMap } from '@/core/config/configMap';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { takeLatestRequest, watchRequest } from '@/core/store/watchRequest';
import { showError } from '@/core/utils/alertHelper';
import { describeFailure, reportUnexpected } from '@/core/utils/errors';
import { getVorplaUpStatusRequest } from '@/features/shopper/vorplaUp/model/vorplaUpActions';
import { bankItemSagas } from './bankItemSagas';
import { changeSagas } from './changeSagas';
import { downPaymentSagas } from './downPaymentSagas';
import { payNowSagas } from '@/features/paying/orderManagementV2/model/paying/payNowSagas';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';
import { checkIsFirstTimeAddingCard } from './paymentMethodUtils';
import { storedBalanceSagas } from './storedBalanceSagas';

function* getPaymentMethodsSaga({ orderUUID }: ReturnType<typeof actions.getPaymentMethodsRequest>) {
  try {
    const { data } = yield* call(api.getPaymentMethods, orderUUID);
    // Settled before the success action, which carries the answer along with the methods.
    const isFirst = yield* call(checkIsFirstTimeAddingCard, data.cards);
    yield* put(actions.getPaymentMethodsSuccess(data, isFirst));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getPaymentMethodsFailure(describeFailure(error)));
    // Ends the saga here, so a failed load doesn't ask for the credit-building status.
    return;
  }
  // A bank account as the default raises the credit-building limit.
  yield* put(getVorplaUpStatusRequest());
}

/**
 * One call brings three answers, and the final success is put after all three are in the store. An
 * error on the way leads to the fallback in the catch.
 */
function* getInitialPaymentDataSaga() {
  try {
    const initial = yield* call(api.getInitialPaymentData);
    const { paymentMethods, userBillingAddress, bankProviderConfig } = initial;
    // An array here stands for an answer without a body. Throwing sends it down the same path as a
    // failed call, before anything is stored.
    if (Array.isArray(paymentMethods)) throw new Error('The payment methods came without a body');
    const isFirst = yield* call(checkIsFirstTimeAddingCard, paymentMethods.cards);
    yield* put(actions.getPaymentMethodsSuccess(paymentMethods, isFirst));
    yield* put(actions.getbillingAddressesSuccess(userBillingAddress));
    // The config is treated more mildly than the methods: an array becomes an empty object and the
    // load goes on.
    yield* put(
      actions.getBankProviderConfigSuccess(Array.isArray(bankProviderConfig) ? {} : bankProviderConfig),
    );
    yield* put(actions.getInitialPaymentDataSuccess());
  } catch (error) {
    captureException(error);
    // Put before the fallback request, so the combined load is marked as failed whatever becomes
    // of the methods on their own.
    yield* put(actions.getInitialPaymentDataFailure());
    // The saved methods can be shown without the rest.
    yield* put(actions.getPaymentMethodsRequest());
  }
}

function* getManualAccountAdditionFormSaga({
  countryCode,
}: ReturnType<typeof actions.getManualAccountAdditionForm>) {
  try {
    const { status, data } = yield* call(api.getManualAccountAdditionForm, countryCode);
    // A call that returns without throwing may still have another status than 200. That counts as
    // a failure too, but without the description that a thrown error brings.
    yield* put(
      status === http.StatusOK
        ? actions.getManualAccountAdditionFormSuccess(data)
        : actions.getManualAccountAdditionFormFailure(),
    );
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getManualAccountAdditionFormFailure(describeFailure(error)));
  }
}

/**
 * Has no catch of its own, so an error goes up to the watcher that started it. The token saga
 * below works the same way.
 */
function* getBankProviderConfigSaga({ providerId }: ReturnType<typeof actions.getBankProviderConfig>) {
  const { data } = yield* call(api.getBankProviderConfig, providerId);
  yield* put(actions.getBankProviderConfigSuccess(data));
}

function* getPadAgreementHtmlSaga() {
  // Canadian users have an agreement endpoint of their own. Both take the locale and answer with
  // the same agreement field.
  const load = ConfigMap.isUserCA() ? api.getPadAgreementHtmlCA : api.getPadAgreementHtml;
  try {
    const { data } = yield* call(load, currentLocale());
    yield* put(actions.getPadAgreementHtmlDataSuccess(data.agreement));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getPadAgreementHtmlDataFailure(describeFailure(error)));
    // Besides the failure in the store the shopper gets a message, which the other loads here
    // don't show.
    showError(i18n.t('errorGettingPadAgreement'));
  }
}

function* getAccountCreationTokenSaga() {
  const { data } = yield* call(api.getAccountCreationToken);
  yield* put(actions.getAccountCreationTokenSuccess(data.account_creation_token));
}

/**
 * An action without an entry here starts nothing. Simple loads are written inline as a fetch with
 * its success and failure actions; a billing answer without data becomes an empty list. The entry
 * for getPaymentMethodsRequest also serves the fallback of the first load.
 */
export const paymentMethodSagas = [
  takeLatestRequest(actions.getPaymentMethodsRequest, getPaymentMethodsSaga),
  takeLatestRequest(actions.getInitialPaymentData, getInitialPaymentDataSaga),
  takeLatestRequest(actions.getManualAccountAdditionForm, getManualAccountAdditionFormSaga),
  takeLatestRequest(actions.getBankProviderConfig, getBankProviderConfigSaga),
  takeLatestRequest(actions.getPadAgreementHtmlData, getPadAgreementHtmlSaga),
  watchRequest(
    actions.getbillingAddresses,
    async () => (await api.getUserBillingAddress()).data || [],
    actions.getbillingAddressesSuccess,
    () => actions.getbillingAddressesFailure(),
  ),
  takeLatestRequest(actions.getAccountCreationToken, getAccountCreationTokenSaga),
  watchRequest(
    actions.onboardMethodFiAccountRequest,
    async (card) => (await api.onboardMethodFiAccount(card)).data,
    actions.onboardMethodFiAccountSuccess,
    (error: unknown) => actions.onboardMethodFiAccountFailure(describeFailure(error)),
  ),
  ...changeSagas,
  ...downPaymentSagas,
  ...bankItemSagas,
  ...payNowSagas,
  ...storedBalanceSagas,
];
