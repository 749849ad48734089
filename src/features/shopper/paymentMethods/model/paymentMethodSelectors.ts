/*
 * Gives screens and sagas read access to the payment-method slice of the root state. Most
 * selectors come from `field` and return the stored value itself, so an unchanged field keeps its
 * reference and causes no needless render. The few below them combine fields or search across all
 * kinds of methods.
 */
import type { RootState } from '@/core/store/rootReducer';
import { allMethodsOf } from './paymentMethodHelpers';
import type { PaymentMethodManagementState } from './paymentMethodReducer';

/**
 * Fixes the field name first and takes the state later. `Name` stays the exact key, so
 * `field('cards')` returns the type of `cards` and not a union of all fields, and a misspelt name
 * doesn't compile.
 */
const field =
  <Name extends keyof PaymentMethodManagementState>(name: Name) =>
  (state: RootState): PaymentMethodManagementState[Name] =>
    state.paymentMethodManagement[name];

export const selectPaymentCards = field('cards');
export const selectBanks = field('bank_accounts');
export const selectPrepaidCards = field('prepaid_cards');
export const selectDefaultMethod = field('default_payment_method');
export const selectDownDefaultMethod = field('default_down_payment_method');
export const selectAvailableDownPaymentMethods = field('available_accounts_for_down_payment');
export const selectAvailableSchedPaymentMethods = field('available_accounts_for_scheduled_payment');
export const selectCanRemoveSavedPaymentMethods = field('can_remove_saved_payment_methods');
export const selectCanRemoveLastPaymentMethod = field('can_remove_last_payment_method');
export const selectHasOutstandingPayments = field('has_outstanding_payments');
export const selectHasDisabledAccounts = field('has_disabled_accounts');
/**
 * A failed reload can leave this at 'done' with the earlier methods in place, so 'done' alone
 * doesn't mean that the list is current.
 */
export const selectPaymentMethodsStatus = field('paymentMethodsStatus');
export const selectAreMethodsOutdated = field('areMethodsOutdated');
export const selectAreMethodsRefreshing = field('areMethodsRefreshing');
/**
 * Holds a choice while its change is under way, such as `{ scheduled: token }`, and is empty again
 * afterwards.
 */
export const selectPendingDefaults = field('pendingDefaults');
export const selectIsGenericLoading = field('isGenericLoading');
export const selectBillingAddresses = field('billingAddresses');
export const selectBillingAddressesStatus = field('billingAddressesStatus');
export const selectAccountCreationToken = field('accountCreationToken');
export const selectManualLoginForm = field('manualLoginForm');
export const selectHasManualLoginFormFailed = field('hasManualLoginFormFailed');
export const selectBankProviderConfig = field('bankProviderConfig');
export const selectVorplaAccounts = field('vorplaAccounts');
export const selectNewBankError = field('newBankAcctError');
export const selectInitialPaymentDataLoaded = field('initialPaymentDataLoaded');
export const selectPadAgreementHtml = field('padAgreementHtml');
export const selectPayNowIntent = field('payNowIntentData');
export const selectPayNowIntentError = field('payNowIntentError');
/**
 * Stays null after a refused charge; the reason is then in `payNowCaptureError`.
 */
export const selectPayNowStatus = field('payNowPaymentStatus');
export const selectPayNowError = field('payNowCaptureError');
export const selectIsPayingIntent = field('isCapturingPayNowIntent');
export const selectOpenPayNowCharge = field('openPayNowCharge');
export const selectVorplaBalance = field('vorplaBalanceAccount');

/** Cards and bank accounts. Prepaid cards don't count. */
export const selectNumberOfPaymentMethods = (state: RootState): number =>
  selectPaymentCards(state).length + selectBanks(state).length;

/** None of any kind, as far as the back end's last answer is to be trusted. */
export const selectHasNoPaymentMethod = (state: RootState): boolean =>
  selectPaymentMethodsStatus(state) === 'done' &&
  !selectAreMethodsOutdated(state) &&
  allMethodsOf(state.paymentMethodManagement).length === 0;

/**
 * Gives 0 both for an empty balance and when there is no account or amount yet, so 0 alone doesn't
 * prove that an account exists.
 */
export const selectVorplaBalanceInCents = (state: RootState) =>
  selectVorplaBalance(state)?.available_balance_in_cents ?? 0;

/**
 * Undefined when no saved method has the token, for example after its removal, so callers must
 * handle a missing method.
 */
export const selectMethodOfToken = (state: RootState, token: string | undefined) =>
  allMethodsOf(state.paymentMethodManagement).find((method) => method.token === token);
