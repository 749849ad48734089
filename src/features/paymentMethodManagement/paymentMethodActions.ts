import { createAction } from '@reduxjs/toolkit';
import type { AddressRecord } from '@/features/menu/address/types';
import type {
  BankItemRequest,
  BankProviderConfig,
  DefaultKind,
  ManualAccountAdditionForm,
  MethodFiCard,
  NewBankAccount,
  PayNowAmountData,
  PayNowIntent,
  PaymentMethodsResponse,
  RequestFailure,
  VorplaBalanceAccount,
  VorplaBalanceConfiguration,
  VorplaBalanceLoad,
  VorplaBalanceLoadIntent,
} from './types';

const PREFIX = 'PAYMENT_METHOD_MANAGEMENT';
const named = <P = void>(name: string) => createAction<P>(`${PREFIX}/${name}`);

/** A request that carries its arguments as fields of the action. */
function request<Name extends string, Args extends unknown[], Fields extends object>(
  name: Name,
  fields: (...args: Args) => Fields,
) {
  const type = `${PREFIX}/${name}` as const;
  return Object.assign((...args: Args) => ({ type, ...fields(...args) }), { type });
}

// The saved methods

/** With an order's uuid: the methods that may pay that order. They replace the general defaults in the state. */
export const getPaymentMethodsRequest = request('GET_PAYMENT_METHODS_REQUEST', (orderUUID?: string) => ({
  orderUUID,
}));
export const GET_PAYMENT_METHODS_REQUEST = getPaymentMethodsRequest.type;
export const getPaymentMethodsSuccess = createAction(
  `${PREFIX}/GET_PAYMENT_METHODS_SUCCESS`,
  (response: PaymentMethodsResponse, isFirstTimeAddingCard: boolean) => ({
    payload: { response, isFirstTimeAddingCard },
  }),
);
export const getPaymentMethodsFailure = named<RequestFailure>('GET_PAYMENT_METHODS_FAILURE');

/** All that the payment-methods page opens with. */
export const getInitialPaymentData = named('GET_INITIAL_PAYMENT_DATA_REQUEST');
export const getInitialPaymentDataSuccess = named('GET_INITIAL_PAYMENT_DATA_SUCCESS');
export const getInitialPaymentDataFailure = named('GET_INITIAL_PAYMENT_DATA_FAILURE');

// The defaults

/** `onSuccess` or `onFailure` is called once, as soon as the change itself is answered. */
type DefaultRequest = (
  accountToken: string,
  onSuccess?: () => void,
  /** Leaves out the alert of a success. A failure is always shown. */
  hideDropdownAlert?: boolean,
  shouldWaitForAddCardSuccess?: boolean,
  /** With the option before it: when the shop is loaded again for the changed shopper. */
  onAllAsyncOperationsComplete?: () => void,
  onFailure?: () => void,
) => {
  accountToken: string;
  onSuccess?: () => void;
  hideDropdownAlert?: boolean;
  shouldWaitForAddCardSuccess?: boolean;
  onAllAsyncOperationsComplete?: () => void;
  onFailure?: () => void;
};
const defaultRequest: DefaultRequest = (
  accountToken,
  onSuccess,
  hideDropdownAlert,
  shouldWaitForAddCardSuccess,
  onAllAsyncOperationsComplete,
  onFailure,
) => ({
  accountToken,
  onSuccess,
  hideDropdownAlert,
  shouldWaitForAddCardSuccess,
  onAllAsyncOperationsComplete,
  onFailure,
});

/** The primary account, where there is one default for everything. */
export const setDefaultAccountRequest = request(
  'SET_DEFAULT_ACCOUNT_REQUEST',
  (accountToken: string, onSuccess?: () => void, onFailure?: () => void) => ({
    accountToken,
    onSuccess,
    onFailure,
  }),
);
export const setDefaultAccountSuccess = named('SET_DEFAULT_ACCOUNT_SUCCESS');
export const setDefaultAccountFailure = named<RequestFailure | undefined>('SET_DEFAULT_ACCOUNT_FAILURE');

/** The method of the first instalments. */
export const setDefaultFirstPaymentAccountRequest = request(
  'SET_DEFAULT_FIRST_ACCOUNT_REQUEST',
  defaultRequest,
);
export const SET_DEFAULT_FIRST_ACCOUNT_REQUEST = setDefaultFirstPaymentAccountRequest.type;
/** The method of the later instalments. */
export const setDefaultSchedPaymentAccountRequest = request(
  'SET_DEFAULT_SCHED_ACCOUNT_REQUEST',
  defaultRequest,
);
export const SET_DEFAULT_SCHED_ACCOUNT_REQUEST = setDefaultSchedPaymentAccountRequest.type;

/** The back end has answered a change of a default. What it took shows at once, before the methods are loaded again. */
export const defaultChangeEnded = named<{ kind: DefaultKind; token: string; isChanged: boolean }>(
  'DEFAULT_CHANGE_ENDED',
);

export const removeDefaultScheduledPaymentMethodRequest = request(
  'REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_REQUEST',
  (hideDropdownAlert?: boolean) => ({ hideDropdownAlert }),
);
export const removeDefaultScheduledPaymentMethodSuccess = named(
  'REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_SUCCESS',
);
export const removeDefaultScheduledPaymentMethodFailure = named<string>(
  'REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_FAILURE',
);
export const clearRemoveDefaultScheduledPaymentMethodStatus = named(
  'CLEAR_REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_STATUS',
);

export const removeOrderScheduledPaymentMethodRequest = createAction(
  `${PREFIX}/REMOVE_ORDER_SCHEDULED_PAYMENT_METHOD_REQUEST`,
  (orderUUID: string) => ({ payload: { orderUUID } }),
);
export const removeOrderScheduledPaymentMethodSuccess = named(
  'REMOVE_ORDER_SCHEDULED_PAYMENT_METHOD_SUCCESS',
);
export const removeOrderScheduledPaymentMethodFailure = named<string>(
  'REMOVE_ORDER_SCHEDULED_PAYMENT_METHOD_FAILURE',
);

// Removing. A success names the token of what is gone.

export const disableBankAccount = request('DISABLE_BANK_ACCOUNT_REQUEST', (token: string) => ({ token }));
export const disableBankAccountSuccess = named<string>('DISABLE_BANK_ACCOUNT_SUCCESS');
export const disableBankAccountFailure = named<RequestFailure | undefined>('DISABLE_BANK_ACCOUNT_FAILURE');

/** Why a method could not be removed. */
export type RemovalRefusal =
  'card_as_downpayment_error' | 'card_is_first_installment_in_active_order' | 'default';

export const removePaymentMethod = request(
  'REMOVE_PAYMENT_METHOD_REQUEST',
  (
    token: string,
    onSuccess?: () => void,
    hideDropdownAlert?: boolean,
    onFailure?: (reason: RemovalRefusal) => void,
  ) => ({ token, onSuccess, hideDropdownAlert, onFailure }),
);
export const removePaymentMethodSuccess = named<string>('REMOVE_PAYMENT_METHOD_SUCCESS');
/** The words for the shopper. */
export const removePaymentMethodFailure = named<string>('REMOVE_PAYMENT_METHOD_FAILURE');
export const clearRemovePaymentMethodFailureErrorMessage = named(
  'CLEAR_REMOVE_PAYMENT_METHOD_FAILURE_ERROR_MESSAGE',
);

// Bank accounts

export const getManualAccountAdditionForm = request(
  'GET_MANUAL_ACCOUNT_ADDITION_FORM_REQUEST',
  (countryCode?: string) => ({ countryCode }),
);
export const getManualAccountAdditionFormSuccess = named<ManualAccountAdditionForm>(
  'GET_MANUAL_ACCOUNT_ADDITION_FORM_SUCCESS',
);
export const getManualAccountAdditionFormFailure = named<RequestFailure | undefined>(
  'GET_MANUAL_ACCOUNT_ADDITION_FORM_FAILURE',
);

/** The accounts of a finished bank link. `onError` gets "bank_not_supported", or no reason. */
export const postBankItem = request(
  'POST_BANK_ITEM_REQUEST',
  (
    item: BankItemRequest,
    onSuccess?: (accounts: NewBankAccount[]) => void,
    onError?: (reason?: 'bank_not_supported') => void,
  ) => ({ item, onSuccess, onError }),
);
export const postBankItemSuccess = named<NewBankAccount[]>('POST_BANK_ITEM_SUCCESS');
export const postBankItemFailure = named<RequestFailure | 'bank_not_supported'>('POST_BANK_ITEM_FAILURE');

export const getBankProviderConfig = request('GET_BANK_PROVIDER_CONFIG_REQUEST', (providerId: string) => ({
  providerId,
}));
export const getBankProviderConfigSuccess = named<BankProviderConfig>('GET_BANK_PROVIDER_CONFIG_SUCCESS');

export const getPadAgreementHtmlData = named('GET_PAD_AGREEMENT_HTML_REQUEST');
export const getPadAgreementHtmlDataSuccess = named<string>('GET_PAD_AGREEMENT_HTML_SUCCESS');
export const getPadAgreementHtmlDataFailure = named<RequestFailure>('GET_PAD_AGREEMENT_HTML_FAILURE');

// What a new card needs

export const getbillingAddresses = named('GET_BILLING_ADDRESSES_REQUEST');
export const getbillingAddressesSuccess = named<AddressRecord[]>('GET_BILLING_ADDRESSES_SUCCESS');
export const getbillingAddressesFailure = named('GET_BILLING_ADDRESSES_FAILURE');
export const resetBillingAddresses = named('RESET_BILLING_ADDRESSES');

/** A token that serves for one card. */
export const getAccountCreationToken = named('GET_ACCOUNT_CREATION_TOKEN_REQUEST');
export const getAccountCreationTokenSuccess = named<string>('GET_ACCOUNT_CREATION_TOKEN_SUCCESS');

export const onboardMethodFiAccountRequest = named<MethodFiCard>('ONBOARD_METHOD_FI_ACCOUNT_REQUEST');
export const onboardMethodFiAccountSuccess = named<Record<string, unknown>>(
  'ONBOARD_METHOD_FI_ACCOUNT_SUCCESS',
);
export const onboardMethodFiAccountFailure = named<RequestFailure>('ONBOARD_METHOD_FI_ACCOUNT_FAILURE');

// Paying instalments now

export const createPayNowIntentRequest = createAction(
  `${PREFIX}/CREATE_PAY_NOW_INTENT_REQUEST`,
  (installment_uuids: string[], orderUUID: string) => ({ payload: { installment_uuids, orderUUID } }),
);
export const createPayNowIntentSuccess = named<PayNowIntent>('CREATE_PAY_NOW_INTENT_SUCCESS');
export const createPayNowIntentFailure = named<RequestFailure>('CREATE_PAY_NOW_INTENT_FAILURE');

export const capturePayNowIntentRequest = createAction(
  `${PREFIX}/CAPTURE_PAY_NOW_INTENT_REQUEST`,
  (payNowIntentUUID: string, payNowAmountData: PayNowAmountData) => ({
    payload: { payNowIntentUUID, payNowAmountData },
  }),
);
export const capturePayNowIntentSuccess = named<string>('CAPTURE_PAY_NOW_INTENT_SUCCESS');
export const capturePayNowIntentFailure = named<RequestFailure>('CAPTURE_PAY_NOW_INTENT_FAILURE');
/** In place of a payment's status: the order tells that it is paid, the answer to the charge is lost. */
export const ALREADY_PAID = 'already_paid';
/** The code of a charge that nobody knows the outcome of. */
export const UNCONFIRMED = 'unconfirmed';
/** A screen that shows the result of a payment forgets it when it opens and when it closes. */
export const clearPayNow = named('CLEAR_PAY_NOW');

// Stored balance

export const getVorplaBalanceRequest = named('GET_VORPLA_BALANCE_REQUEST');
export const getVorplaBalanceSuccess = named<VorplaBalanceAccount>('GET_VORPLA_BALANCE_SUCCESS');
export const getVorplaBalanceFailure = named<RequestFailure>('GET_VORPLA_BALANCE_FAILURE');

export const getVorplaBalanceConfigurationRequest = named('GET_VORPLA_BALANCE_CONFIGURATION_REQUEST');
export const getVorplaBalanceConfigurationSuccess = named<VorplaBalanceConfiguration>(
  'GET_VORPLA_BALANCE_CONFIGURATION_SUCCESS',
);
export const getVorplaBalanceConfigurationFailure = named<RequestFailure>(
  'GET_VORPLA_BALANCE_CONFIGURATION_FAILURE',
);

export const createVorplaBalanceLoadIntentRequest = createAction(
  `${PREFIX}/CREATE_VORPLA_BALANCE_LOAD_INTENT_REQUEST`,
  (amount_in_cents: number) => ({ payload: { amount_in_cents } }),
);
export const createVorplaBalanceLoadIntentSuccess = named<VorplaBalanceLoadIntent>(
  'CREATE_VORPLA_BALANCE_LOAD_INTENT_SUCCESS',
);
export const createVorplaBalanceLoadIntentFailure = named<RequestFailure>(
  'CREATE_VORPLA_BALANCE_LOAD_INTENT_FAILURE',
);

export const confirmVorplaBalanceLoadIntentRequest = named<VorplaBalanceLoad>(
  'CONFIRM_VORPLA_BALANCE_LOAD_INTENT_REQUEST',
);
export const confirmVorplaBalanceLoadIntentSuccess = named<Record<string, unknown>>(
  'CONFIRM_VORPLA_BALANCE_LOAD_INTENT_SUCCESS',
);
/** The back end's own words, when it sent some. */
export const confirmVorplaBalanceLoadIntentFailure = named<string | null>(
  'CONFIRM_VORPLA_BALANCE_LOAD_INTENT_FAILURE',
);

export const getVorplaBalanceTransactionsRequest = request(
  'GET_VORPLA_BALANCE_TRANSACTIONS_REQUEST',
  (page?: number, pageSize?: number) => ({ page, pageSize }),
);
export const getVorplaBalanceTransactionsSuccess = named<VorplaBalanceAccount>(
  'GET_VORPLA_BALANCE_TRANSACTIONS_SUCCESS',
);
export const getVorplaBalanceTransactionsFailure = named<RequestFailure>(
  'GET_VORPLA_BALANCE_TRANSACTIONS_FAILURE',
);

export const resetPaymentMethodManagementState = named('RESET_STATE');
