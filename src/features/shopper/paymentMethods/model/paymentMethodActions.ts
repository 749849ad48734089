/*
 * Defines the Redux actions through which payment methods are loaded, changed, removed and
 * charged, and by which the stored balance is read and filled. Most operations come as a request
 * and then a success or a failure, and paymentMethodReducer turns these into state. Requests carry
 * their input either as plain fields beside the type or under `payload`, so a reader has to look
 * where that creator puts it. Some requests also carry callbacks for the caller; the reducer
 * doesn't store them. Two operations, the charge of instalments and the load of the balance, have
 * a third outcome, "unconfirmed", which must not be handled as a refusal.
 */
import { defineAction, withPayload } from '@/core/utils/defineAction';
import type { RequestFailure } from '@/core/utils/errors';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { OpenBalanceLoad } from './balanceHelpers';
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
  VorplaBalanceAccount,
  VorplaBalanceConfiguration,
  VorplaBalanceLoad,
  VorplaBalanceLoadIntent,
  VorplaBalanceMovements,
} from './types';

// The saved methods

/** With an order's uuid: the methods that may pay that order. The defaults stay the shopper's. */
export const getPaymentMethodsRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_PAYMENT_METHODS_REQUEST',
  (orderUUID?: string) => ({
    orderUUID,
  }),
);
/**
 * The bare type string, by which the reducer registers this request.
 */
export const GET_PAYMENT_METHODS_REQUEST = getPaymentMethodsRequest.type;
/**
 * The reducer lays `response` over an empty set of methods, so it has to be the full answer and
 * not a change to the last one. The flag travels beside it because it isn't part of that response.
 */
export const getPaymentMethodsSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_PAYMENT_METHODS_SUCCESS',
  (response: PaymentMethodsResponse, isFirstTimeAddingCard: boolean) => ({
    payload: { response, isFirstTimeAddingCard },
  }),
);
/**
 * What it means depends on what came before: with lists already in the state they are marked as
 * outdated, without them the status becomes "error".
 */
export const getPaymentMethodsFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_PAYMENT_METHODS_FAILURE',
  withPayload<RequestFailure>(),
);

/** All that the payment-methods page opens with. */
export const getInitialPaymentData = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_INITIAL_PAYMENT_DATA_REQUEST',
);
/**
 * Turns on `initialPaymentDataLoaded`, which stays on through later loads until the whole state is
 * reset.
 */
export const getInitialPaymentDataSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_INITIAL_PAYMENT_DATA_SUCCESS',
);
export const getInitialPaymentDataFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_INITIAL_PAYMENT_DATA_FAILURE',
);

// The defaults

/** `onSuccess` or `onFailure` is called once, as soon as the change itself is answered. */
type DefaultRequest = (
  accountToken: string,
  onSuccess?: () => void,
  /** Leaves out the alert of a success. A failure is always shown. */
  hideDropdownAlert?: boolean,
  shouldWaitForAddCardSuccess?: boolean,
  /**
   * Only for first payments, and only with `shouldWaitForAddCardSuccess`: called when the shop, which depends
   * on that default, has ended loading again.
   */
  onAllAsyncOperationsComplete?: () => void,
  onFailure?: () => void,
) => {
  /**
   * The reducer reads it straight from the action, not from a payload, and keeps it in
   * `pendingDefaults` until `defaultChangeEnded` names the same token.
   */
  accountToken: string;
  onSuccess?: () => void;
  hideDropdownAlert?: boolean;
  shouldWaitForAddCardSuccess?: boolean;
  onAllAsyncOperationsComplete?: () => void;
  onFailure?: () => void;
};
/**
 * Shared by the requests for the first and the scheduled default, so both take their arguments in
 * the same order. They are positional: a caller that wants only `onFailure` has to pass undefined
 * for the four between it and the token.
 */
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
export const setDefaultAccountRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/SET_DEFAULT_ACCOUNT_REQUEST',
  (accountToken: string, onSuccess?: () => void, onFailure?: () => void) => ({
    accountToken,
    onSuccess,
    onFailure,
  }),
);
/**
 * Names no token, and the reducer only ends the loading. The new default reaches the state with
 * the next answer that holds the methods.
 */
export const setDefaultAccountSuccess = defineAction('PAYMENT_METHOD_MANAGEMENT/SET_DEFAULT_ACCOUNT_SUCCESS');
/**
 * May come without a reason. The reducer ends the loading and doesn't store the failure.
 */
export const setDefaultAccountFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/SET_DEFAULT_ACCOUNT_FAILURE',
  withPayload<RequestFailure | undefined>(),
);

/** The method of the first instalments. */
export const setDefaultFirstPaymentAccountRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/SET_DEFAULT_FIRST_ACCOUNT_REQUEST',
  defaultRequest,
);
/**
 * The reducer files the token of this request under the kind "first".
 */
export const SET_DEFAULT_FIRST_ACCOUNT_REQUEST = setDefaultFirstPaymentAccountRequest.type;
/** The method of the later instalments. */
export const setDefaultSchedPaymentAccountRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/SET_DEFAULT_SCHED_ACCOUNT_REQUEST',
  defaultRequest,
);
/**
 * The reducer files the token of this request under the kind "scheduled", apart from "first", so
 * both changes may wait side by side.
 */
export const SET_DEFAULT_SCHED_ACCOUNT_REQUEST = setDefaultSchedPaymentAccountRequest.type;

/** The back end has answered a change of a default. What it took shows at once, before the methods are loaded again. */
export const defaultChangeEnded = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/DEFAULT_CHANGE_ENDED',
  withPayload<{ kind: DefaultKind; token: string; isChanged: boolean }>(),
);

/**
 * Needs no token, as there is one scheduled default at a time. Its progress is kept in a status of
 * its own.
 */
export const removeDefaultScheduledPaymentMethodRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_REQUEST',
  (hideDropdownAlert?: boolean, onEnd?: (isRemoved: boolean) => void) => ({ hideDropdownAlert, onEnd }),
);
/**
 * The reducer empties `default_payment_method` at once. The method itself stays in the lists.
 */
export const removeDefaultScheduledPaymentMethodSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_SUCCESS',
);
/**
 * The words end up in the same message field as those of `removePaymentMethodFailure`.
 */
export const removeDefaultScheduledPaymentMethodFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_FAILURE',
  withPayload<string>(),
);
/**
 * Sets only the status back to "idle". The message of a refusal stays until
 * `clearRemovePaymentMethodFailureErrorMessage` is sent.
 */
export const clearRemoveDefaultScheduledPaymentMethodStatus = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CLEAR_REMOVE_DEFAULT_SCHEDULED_PAYMENT_METHOD_STATUS',
);

/**
 * Concerns one order, unlike the request above, which takes away the shopper's own default.
 */
export const removeOrderScheduledPaymentMethodRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_ORDER_SCHEDULED_PAYMENT_METHOD_REQUEST',
  (orderUUID: string) => ({ payload: { orderUUID } }),
);
/**
 * Only the status changes: the shopper's defaults and lists stay as they are.
 */
export const removeOrderScheduledPaymentMethodSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_ORDER_SCHEDULED_PAYMENT_METHOD_SUCCESS',
);
/**
 * The reducer notes that it failed but doesn't keep the words, so who shows them must take them
 * from the action.
 */
export const removeOrderScheduledPaymentMethodFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_ORDER_SCHEDULED_PAYMENT_METHOD_FAILURE',
  withPayload<string>(),
);

// Removing. A success names the token of what is gone.

export const disableBankAccount = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/DISABLE_BANK_ACCOUNT_REQUEST',
  (token: string) => ({ token }),
);
/**
 * The token is what the reducer uses to take the account out of the lists and out of both
 * defaults, without a new load.
 */
export const disableBankAccountSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/DISABLE_BANK_ACCOUNT_SUCCESS',
  withPayload<string>(),
);
export const disableBankAccountFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/DISABLE_BANK_ACCOUNT_FAILURE',
  withPayload<RequestFailure | undefined>(),
);

/** Why a method could not be removed. */
export type RemovalRefusal =
  'card_as_downpayment_error' | 'card_is_first_installment_in_active_order' | 'default';

/**
 * `onFailure` gets a code to branch on, while `removePaymentMethodFailure` carries a text to show.
 * The two aren't interchangeable.
 */
export const removePaymentMethod = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_PAYMENT_METHOD_REQUEST',
  (
    token: string,
    onSuccess?: () => void,
    hideDropdownAlert?: boolean,
    onFailure?: (reason: RemovalRefusal) => void,
  ) => ({ token, onSuccess, hideDropdownAlert, onFailure }),
);
/**
 * Handled just like `disableBankAccountSuccess`: the token disappears from the lists and the
 * defaults.
 */
export const removePaymentMethodSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_PAYMENT_METHOD_SUCCESS',
  withPayload<string>(),
);
/** The words for the shopper. */
export const removePaymentMethodFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/REMOVE_PAYMENT_METHOD_FAILURE',
  withPayload<string>(),
);
/**
 * Empties the message that a refused removal left, including one about the scheduled default.
 */
export const clearRemovePaymentMethodFailureErrorMessage = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CLEAR_REMOVE_PAYMENT_METHOD_FAILURE_ERROR_MESSAGE',
);

// Bank accounts

export const getManualAccountAdditionForm = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_MANUAL_ACCOUNT_ADDITION_FORM_REQUEST',
  (countryCode?: string) => ({ countryCode }),
);
/**
 * The form also decides about consent: `mustAgreeToDebits` reads its `require_pad` first and looks
 * at the shopper's country only when that is missing.
 */
export const getManualAccountAdditionFormSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_MANUAL_ACCOUNT_ADDITION_FORM_SUCCESS',
  withPayload<ManualAccountAdditionForm>(),
);
/**
 * Raises a flag and leaves a form that came earlier in place.
 */
export const getManualAccountAdditionFormFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_MANUAL_ACCOUNT_ADDITION_FORM_FAILURE',
  withPayload<RequestFailure | undefined>(),
);

/** "unconfirmed": the accounts may have been added all the same. */
export type NewBankFailure = 'bank_not_supported' | 'unconfirmed';

/** The accounts of a finished bank link. `onError` may get no reason. */
export const postBankItem = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/POST_BANK_ITEM_REQUEST',
  (
    item: BankItemRequest,
    onSuccess?: (accounts: NewBankAccount[]) => void,
    onError?: (reason?: NewBankFailure) => void,
  ) => ({ item, onSuccess, onError }),
);
/**
 * Replaces the accounts of the former link, which the request has already emptied.
 */
export const postBankItemSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/POST_BANK_ITEM_SUCCESS',
  withPayload<NewBankAccount[]>(),
);
/**
 * Holds either the failure of the request or one of the codes of `NewBankFailure`. The reducer
 * stores it unchanged, so its readers have to tell the string from the object.
 */
export const postBankItemFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/POST_BANK_ITEM_FAILURE',
  withPayload<RequestFailure | NewBankFailure>(),
);

export const getBankProviderConfig = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_BANK_PROVIDER_CONFIG_REQUEST',
  (providerId: string) => ({
    providerId,
  }),
);
/**
 * The state has room for one configuration: that of another provider replaces it.
 */
export const getBankProviderConfigSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_BANK_PROVIDER_CONFIG_SUCCESS',
  withPayload<BankProviderConfig>(),
);

/**
 * Raises the same loading flag as a change of the primary account.
 */
export const getPadAgreementHtmlData = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_PAD_AGREEMENT_HTML_REQUEST',
);
/**
 * The text stays in the state until another answer or a reset replaces it.
 */
export const getPadAgreementHtmlDataSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_PAD_AGREEMENT_HTML_SUCCESS',
  withPayload<string>(),
);
/**
 * Ends the loading only. An agreement that was loaded before stays.
 */
export const getPadAgreementHtmlDataFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_PAD_AGREEMENT_HTML_FAILURE',
  withPayload<RequestFailure>(),
);

// What a new card needs

export const getbillingAddresses = defineAction('PAYMENT_METHOD_MANAGEMENT/GET_BILLING_ADDRESSES_REQUEST');
/**
 * An empty list is a full answer: the status becomes "done", which tells "has none" from "not
 * known yet".
 */
export const getbillingAddressesSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_BILLING_ADDRESSES_SUCCESS',
  withPayload<AddressRecord[]>(),
);
/**
 * Carries no reason. Addresses that came earlier stay in the state, but their status turns to
 * "error".
 */
export const getbillingAddressesFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_BILLING_ADDRESSES_FAILURE',
);
/**
 * Puts the status back to "initial" as well, so the next request counts as a first load and shows
 * as "inProgress".
 */
export const resetBillingAddresses = defineAction('PAYMENT_METHOD_MANAGEMENT/RESET_BILLING_ADDRESSES');

/** A token that serves for one card. */
export const getAccountCreationToken = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_ACCOUNT_CREATION_TOKEN_REQUEST',
);
/**
 * Kept until the next request for a token, which drops it before the new one arrives.
 */
export const getAccountCreationTokenSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_ACCOUNT_CREATION_TOKEN_SUCCESS',
  withPayload<string>(),
);

/**
 * The card travels in the payload, and the reducer stores none of it: it only clears the last
 * result and error.
 */
export const onboardMethodFiAccountRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/ONBOARD_METHOD_FI_ACCOUNT_REQUEST',
  withPayload<MethodFiCard>(),
);
export const onboardMethodFiAccountSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/ONBOARD_METHOD_FI_ACCOUNT_SUCCESS',
  withPayload<Record<string, unknown>>(),
);
export const onboardMethodFiAccountFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/ONBOARD_METHOD_FI_ACCOUNT_FAILURE',
  withPayload<RequestFailure>(),
);

// Paying instalments now

export const createPayNowIntentRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CREATE_PAY_NOW_INTENT_REQUEST',
  (installment_uuids: string[], orderUUID: string) => ({ payload: { installment_uuids, orderUUID } }),
);
/**
 * The reducer pairs this intent with the instalments that the request named, so the request has to
 * come first.
 */
export const createPayNowIntentSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CREATE_PAY_NOW_INTENT_SUCCESS',
  withPayload<PayNowIntent>(),
);
/**
 * The instalments of the request stay in the state beside the error.
 */
export const createPayNowIntentFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CREATE_PAY_NOW_INTENT_FAILURE',
  withPayload<RequestFailure>(),
);

/**
 * The reducer compares the UUID with the intent it holds. If they match, it remembers the
 * instalments as being charged; while another charge runs, it ignores the request.
 */
export const capturePayNowIntentRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CAPTURE_PAY_NOW_INTENT_REQUEST',
  (payNowIntentUUID: string, payNowAmountData: PayNowAmountData) => ({
    payload: { payNowIntentUUID, payNowAmountData },
  }),
);
/**
 * The string is the payment's status, or `ALREADY_PAID` when only the order could tell.
 */
export const capturePayNowIntentSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CAPTURE_PAY_NOW_INTENT_SUCCESS',
  withPayload<string>(),
);
/**
 * The `code` matters: with `UNCONFIRMED` the reducer keeps the charge as open, with other codes it
 * lets the instalments go.
 */
export const capturePayNowIntentFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CAPTURE_PAY_NOW_INTENT_FAILURE',
  withPayload<RequestFailure>(),
);
/** In place of a payment's status: the order tells that it is paid, the answer to the charge is lost. */
export const ALREADY_PAID = 'already_paid';
/** The code of a charge that nobody knows the outcome of. */
export const UNCONFIRMED = 'unconfirmed';
/** A screen that shows the result of a payment forgets it when it opens and when it closes. */
export const clearPayNow = defineAction('PAYMENT_METHOD_MANAGEMENT/CLEAR_PAY_NOW');

// Stored balance

export const getVorplaBalanceRequest = defineAction('PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_REQUEST');
/**
 * Sets the balance alone. The list of movements has its own request, whose answer brings a balance
 * too.
 */
export const getVorplaBalanceSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_SUCCESS',
  withPayload<VorplaBalanceAccount>(),
);
/**
 * The last known balance stays in the state, with the status "error" beside it.
 */
export const getVorplaBalanceFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_FAILURE',
  withPayload<RequestFailure>(),
);

export const getVorplaBalanceConfigurationRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_CONFIGURATION_REQUEST',
);
export const getVorplaBalanceConfigurationSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_CONFIGURATION_SUCCESS',
  withPayload<VorplaBalanceConfiguration>(),
);
/**
 * Sets a flag that the next request takes back. A configuration loaded before is kept.
 */
export const getVorplaBalanceConfigurationFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_CONFIGURATION_FAILURE',
  withPayload<RequestFailure>(),
);

/**
 * The amount is in whole cents: 25 dollars are 2500.
 */
export const createVorplaBalanceLoadIntentRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CREATE_VORPLA_BALANCE_LOAD_INTENT_REQUEST',
  (amount_in_cents: number) => ({ payload: { amount_in_cents } }),
);
/**
 * Taken only while the load is "idle". An intent that arrives once a charge is under way is
 * dropped.
 */
export const createVorplaBalanceLoadIntentSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CREATE_VORPLA_BALANCE_LOAD_INTENT_SUCCESS',
  withPayload<VorplaBalanceLoadIntent>(),
);
/**
 * Turns the load to "notStarted", which is not a refused charge: no confirmation was sent.
 */
export const createVorplaBalanceLoadIntentFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CREATE_VORPLA_BALANCE_LOAD_INTENT_FAILURE',
  withPayload<RequestFailure>(),
);

/**
 * Sets the load to "sending". Until an outcome arrives, a request for a new intent leaves the
 * state untouched.
 */
export const confirmVorplaBalanceLoadIntentRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CONFIRM_VORPLA_BALANCE_LOAD_INTENT_REQUEST',
  withPayload<VorplaBalanceLoad>(),
);
/**
 * Also closes the open load, provided that it belongs to the intent just confirmed.
 */
export const confirmVorplaBalanceLoadIntentSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CONFIRM_VORPLA_BALANCE_LOAD_INTENT_SUCCESS',
  withPayload<Record<string, unknown>>(),
);
/** Nobody knows whether the money has moved. */
export const confirmVorplaBalanceLoadIntentUnconfirmed = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CONFIRM_VORPLA_BALANCE_LOAD_INTENT_UNCONFIRMED',
  withPayload<OpenBalanceLoad>(),
);
/** Nothing was charged. The back end's own words, when it sent some. */
export const confirmVorplaBalanceLoadIntentFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/CONFIRM_VORPLA_BALANCE_LOAD_INTENT_FAILURE',
  withPayload<string | null>(),
);

/**
 * Pages count from 0, and the reducer takes a missing page as 0. Page 0 starts the list anew,
 * later pages are added to it.
 */
export const getVorplaBalanceTransactionsRequest = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_TRANSACTIONS_REQUEST',
  (page?: number, pageSize?: number) => ({ page, pageSize }),
);
/**
 * Holds the movements of one page and the balance. It doesn't say which page it is; the reducer
 * relies on the page it noted at the request.
 */
export const getVorplaBalanceTransactionsSuccess = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_TRANSACTIONS_SUCCESS',
  withPayload<VorplaBalanceMovements>(),
);
/**
 * The movements loaded so far stay, so the same page can be asked for again.
 */
export const getVorplaBalanceTransactionsFailure = defineAction(
  'PAYMENT_METHOD_MANAGEMENT/GET_VORPLA_BALANCE_TRANSACTIONS_FAILURE',
  withPayload<RequestFailure>(),
);

/**
 * Puts the whole state back to its start, including the notes on a charge or a load whose outcome
 * is open.
 */
export const resetPaymentMethodManagementState = defineAction('PAYMENT_METHOD_MANAGEMENT/RESET_STATE');
