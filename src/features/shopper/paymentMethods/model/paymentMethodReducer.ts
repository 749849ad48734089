/*
 * Holds what the app knows about the shopper's payment methods, the pay-now charge and the stored
 * balance, and changes it in answer to the actions of paymentMethodActions. A request usually
 * clears the last error or marks progress, and the success or failure after it stores the outcome.
 * Data that has arrived mostly outlives a failed reload, with a status or flag beside it. Two
 * notes, `openPayNowCharge` and `openBalanceLoad`, outlive the screens they came from, since money
 * may have moved without an answer. The helpers above the reducer change the Immer draft in place.
 */
import { createReducer } from '@reduxjs/toolkit';
import type { RequestStatus as LoadStatus } from '@/core/store/requestStatus';
import type { RequestFailure } from '@/core/utils/errors';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import { hasArrived, MOVEMENTS_A_PAGE, type OpenBalanceLoad } from './balanceHelpers';
import * as actions from './paymentMethodActions';
import type {
  BankProviderConfig,
  DefaultKind,
  ManualAccountAdditionForm,
  NewBankAccount,
  PayNowIntent,
  PaymentMethodsResponse,
  VorplaBalanceAccount,
  VorplaBalanceConfiguration,
  VorplaBalanceLoadIntent,
  VorplaBalanceMovements,
} from './types';

/**
 * Not to be mixed with the imported `LoadStatus`, whose words for like steps are "initial", "done"
 * and "error".
 */
export type RequestStatus = 'idle' | 'inProgress' | 'success' | 'failure';

/**
 * Has the shape of the payload of `createPayNowIntentRequest`, which is stored as it comes.
 */
type PayNowPayments = { installment_uuids: string[]; orderUUID: string };

export type PaymentMethodManagementState = PaymentMethodsResponse & {
  /** Whether the lists above hold an answer, or the first one failed to come. */
  paymentMethodsStatus: 'initial' | 'done' | 'error';
  /** The lists hold an answer, but a later one failed to come. */
  areMethodsOutdated: boolean;
  /** The lists hold an answer, and a later one is on its way. */
  areMethodsRefreshing: boolean;
  /** Tokens of the methods that were asked to become a default, until the back end has answered. */
  pendingDefaults: Partial<Record<DefaultKind, string>>;
  isFirstTimeAddingCard: boolean;
  /** The primary account is being changed, or the debit agreement loads. */
  isGenericLoading: boolean;
  billingAddresses: AddressRecord[];
  /**
   * Needed beside the list: "done" with no addresses means that there are none, "initial" that
   * nobody has asked.
   */
  billingAddressesStatus: LoadStatus;
  /**
   * Null from the moment a new one is asked for until it arrives, so a used token isn't picked up
   * again.
   */
  accountCreationToken: string | null;
  manualLoginForm: ManualAccountAdditionForm | null;
  hasManualLoginFormFailed: boolean;
  bankProviderConfig: BankProviderConfig | null;
  /** The accounts of the newest bank link. */
  vorplaAccounts: NewBankAccount[];
  /**
   * The empty string means no failure. Otherwise it is a failed request or one of the codes.
   */
  newBankAcctError: RequestFailure | actions.NewBankFailure | '';
  initialPaymentDataLoaded: boolean;
  padAgreementHtml: string | null;
  /**
   * Serves both the removal of a method and the removal of the scheduled default. Empty means
   * nothing to show.
   */
  removeAccountFailureErrorMessage: string;
  removeDefaultScheduledPaymentMethodStatus: RequestStatus;
  removeOrderScheduledPaymentMethodStatus: RequestStatus;
  payNowIntentData: PayNowIntent | null;
  /** What that intent is for. */
  payNowPayments: PayNowPayments | null;
  /** A charge that is on its way, or may have arrived: its instalments must not get an intent beside it. */
  openPayNowCharge: (PayNowPayments & { intent: PayNowIntent }) | null;
  payNowIntentError: RequestFailure | null;
  /**
   * Null until the charge of the intent above has ended well. May hold `ALREADY_PAID` in place of
   * a payment's status.
   */
  payNowPaymentStatus: string | null;
  payNowCaptureError: RequestFailure | null;
  /**
   * True from the request of a charge to its outcome. Clearing the screen doesn't end it.
   */
  isCapturingPayNowIntent: boolean;
  vorplaBalanceAccount: VorplaBalanceAccount | null;
  vorplaBalanceStatus: LoadStatus;
  vorplaBalanceConfiguration: VorplaBalanceConfiguration | null;
  vorplaBalanceLoadIntentData: VorplaBalanceLoadIntent | null;
  vorplaBalanceLoadConfirmation: Record<string, unknown> | null;
  /**
   * May be null after a refusal too, as the back end doesn't always send words. Only the status
   * tells that a load was refused.
   */
  vorplaBalanceLoadError: string | null;
  /**
   * A new intent starts at "idle" and goes to "notStarted" if it can't be made. Confirming it
   * leads to "sending", and from there to "loaded", "refused" or "unconfirmed".
   */
  vorplaBalanceLoadStatus: 'idle' | 'notStarted' | 'sending' | 'loaded' | 'refused' | 'unconfirmed';
  /** Loading its amount again takes its intent, which the back end charges only once. */
  openBalanceLoad: OpenBalanceLoad | null;
  hasVorplaBalanceConfigurationFailed: boolean;
  /** With the movements of all pages so far. */
  vorplaBalanceTransactions: VorplaBalanceMovements | null;
  /**
   * `askedPage` is noted at the request because the answer doesn't name its page. `nextPage` is
   * null before the first answer and after the last page.
   */
  vorplaBalancePaging: { status: RequestStatus; askedPage: number; nextPage: number | null };
  methodFiOnboarding: Record<string, unknown> | null;
  methodFiOnboardingError: RequestFailure | null;
};

/**
 * An account with nothing saved. Each answer is laid over it, so the defaults are listed here as
 * undefined on purpose: without these keys an old default would survive an answer that leaves it
 * out.
 */
export const noMethods: PaymentMethodsResponse = {
  cards: [],
  bank_accounts: [],
  prepaid_cards: [],
  default_payment_method: undefined,
  default_down_payment_method: undefined,
  available_accounts_for_down_payment: [],
  available_accounts_for_scheduled_payment: [],
  can_remove_saved_payment_methods: false,
  can_remove_last_payment_method: false,
  has_outstanding_payments: false,
  has_disabled_accounts: false,
};

/**
 * Also what a reset returns to.
 */
const initialState: PaymentMethodManagementState = {
  ...noMethods,
  paymentMethodsStatus: 'initial',
  areMethodsOutdated: false,
  areMethodsRefreshing: false,
  pendingDefaults: {},
  isFirstTimeAddingCard: false,
  isGenericLoading: false,
  billingAddresses: [],
  billingAddressesStatus: 'initial',
  accountCreationToken: null,
  manualLoginForm: null,
  hasManualLoginFormFailed: false,
  bankProviderConfig: null,
  vorplaAccounts: [],
  newBankAcctError: '',
  initialPaymentDataLoaded: false,
  padAgreementHtml: null,
  removeAccountFailureErrorMessage: '',
  removeDefaultScheduledPaymentMethodStatus: 'idle',
  removeOrderScheduledPaymentMethodStatus: 'idle',
  payNowIntentData: null,
  payNowPayments: null,
  openPayNowCharge: null,
  payNowIntentError: null,
  payNowPaymentStatus: null,
  payNowCaptureError: null,
  isCapturingPayNowIntent: false,
  vorplaBalanceAccount: null,
  vorplaBalanceStatus: 'initial',
  vorplaBalanceConfiguration: null,
  vorplaBalanceLoadIntentData: null,
  vorplaBalanceLoadConfirmation: null,
  vorplaBalanceLoadError: null,
  vorplaBalanceLoadStatus: 'idle',
  openBalanceLoad: null,
  hasVorplaBalanceConfigurationFailed: false,
  vorplaBalanceTransactions: null,
  vorplaBalancePaging: { status: 'idle', askedPage: 0, nextPage: null },
  methodFiOnboarding: null,
  methodFiOnboardingError: null,
};

type Draft = PaymentMethodManagementState;

/**
 * Ties a kind of default to its field in the state. Down payments are the "first" kind, the
 * general default is the "scheduled" one.
 */
const defaultFields = { first: 'default_down_payment_method', scheduled: 'default_payment_method' } as const;
/**
 * The same method may stand in several of these lists, so a removal has to go through them all.
 */
const listFields = [
  'cards',
  'bank_accounts',
  'prepaid_cards',
  'available_accounts_for_down_payment',
  'available_accounts_for_scheduled_payment',
] as const;

/** A removed method is offered no more, whether or not the lists can be loaded again. */
function forgetMethod(state: Draft, { payload: token }: { payload: string }): void {
  // A token that a list doesn't hold changes nothing there, so a repeated success does no harm.
  for (const list of listFields) state[list] = state[list].filter((method) => method.token !== token);
  // Without this a removed method would still be shown as a default after it has left the lists.
  for (const field of Object.values(defaultFields))
    if (state[field]?.token === token) state[field] = undefined;
}

/**
 * Makes the handler for one kind. The action is typed by hand because it is registered by its type
 * string, which tells TypeScript nothing about the fields.
 */
const awaitDefault =
  (kind: DefaultKind) => (state: Draft, request: { type: string; accountToken?: string }) => {
    // A second request of the same kind replaces the token of the first: the latest wish is the
    // one that is awaited.
    state.pendingDefaults[kind] = request.accountToken;
  };

/**
 * Leaves `isCapturingPayNowIntent` and `openPayNowCharge` alone. A screen may close while its
 * charge is still running, and that charge must not be forgotten with it.
 */
function clearPayNow(state: Draft): void {
  state.payNowIntentData = null;
  state.payNowPayments = null;
  state.payNowIntentError = null;
  state.payNowPaymentStatus = null;
  state.payNowCaptureError = null;
}

/**
 * Marks the running charge as ended. Returns whether it belongs to the pay-now intent that is still in the
 * state: only then is its outcome stored for the screen.
 */
function endCharge(state: Draft): boolean {
  state.isCapturingPayNowIntent = false;
  const uuid = state.openPayNowCharge?.intent.uuid;
  // The first half matters: with no open charge and no intent both sides would be undefined, and
  // so equal.
  return !!uuid && uuid === state.payNowIntentData?.uuid;
}

export const paymentMethodReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getPaymentMethodsSuccess, (state, { payload }) => {
      // A default that isn't named is none: the last one may have been removed elsewhere.
      Object.assign(state, noMethods, payload.response);
      state.isFirstTimeAddingCard = payload.isFirstTimeAddingCard;
      state.paymentMethodsStatus = 'done';
      state.areMethodsOutdated = false;
      state.areMethodsRefreshing = false;
    })
    .addCase(actions.GET_PAYMENT_METHODS_REQUEST, (state) => {
      state.areMethodsOutdated = false;
      // Only a reload counts as refreshing. During the first load the status is still "initial"
      // and this stays false.
      state.areMethodsRefreshing = state.paymentMethodsStatus === 'done';
      // After a failed first load the retry shows as loading again. "done" is left alone, so the
      // lists stay visible during a reload.
      if (state.paymentMethodsStatus === 'error') state.paymentMethodsStatus = 'initial';
    })
    .addCase(actions.getPaymentMethodsFailure, (state) => {
      state.areMethodsRefreshing = false;
      // Old lists are worth more than an error: they stay, marked as outdated. Only when there has
      // been no answer yet does the status become "error".
      if (state.paymentMethodsStatus === 'done') state.areMethodsOutdated = true;
      else state.paymentMethodsStatus = 'error';
    })
    .addCase(actions.getInitialPaymentData, (state) => {
      // Opening the page again takes back an earlier error, just as a request for the methods
      // does.
      if (state.paymentMethodsStatus === 'error') state.paymentMethodsStatus = 'initial';
    })
    .addCase(actions.getInitialPaymentDataSuccess, (state) => {
      state.initialPaymentDataLoaded = true;
    })

    .addCase(actions.SET_DEFAULT_FIRST_ACCOUNT_REQUEST, awaitDefault('first'))
    .addCase(actions.SET_DEFAULT_SCHED_ACCOUNT_REQUEST, awaitDefault('scheduled'))
    .addCase(actions.defaultChangeEnded, (state, { payload: { kind, token, isChanged } }) => {
      // If A and then B was chosen, the answer for A finds B waiting and leaves it; only the
      // answer for B ends the wait.
      if (state.pendingDefaults[kind] === token) delete state.pendingDefaults[kind];
      // Looks up the whole method, since the default fields hold a method and not a token.
      const method = [...state.cards, ...state.bank_accounts].find((one) => one.token === token);
      // A refused change leaves the default as it was, and so does a token that wasn't found.
      if (isChanged && method) state[defaultFields[kind]] = method;
    })
    .addCase(actions.setDefaultAccountRequest, (state) => {
      state.isGenericLoading = true;
    })
    .addCase(actions.setDefaultAccountSuccess, (state) => {
      state.isGenericLoading = false;
    })
    .addCase(actions.setDefaultAccountFailure, (state) => {
      state.isGenericLoading = false;
    })

    .addCase(actions.getPadAgreementHtmlData, (state) => {
      state.isGenericLoading = true;
    })
    .addCase(actions.getPadAgreementHtmlDataSuccess, (state, { payload }) => {
      state.padAgreementHtml = payload;
      state.isGenericLoading = false;
    })
    .addCase(actions.getPadAgreementHtmlDataFailure, (state) => {
      state.isGenericLoading = false;
    })

    .addCase(actions.postBankItem, (state) => {
      // The accounts of an earlier link must not pass for those of the new one while it is under
      // way.
      state.vorplaAccounts = [];
      state.newBankAcctError = '';
    })
    .addCase(actions.postBankItemSuccess, (state, { payload }) => {
      state.vorplaAccounts = payload;
    })
    .addCase(actions.postBankItemFailure, (state, { payload }) => {
      state.newBankAcctError = payload;
    })
    .addCase(actions.getManualAccountAdditionForm, (state) => {
      // Only the flag is taken back; a form that was loaded before can still be used.
      state.hasManualLoginFormFailed = false;
    })
    .addCase(actions.getManualAccountAdditionFormFailure, (state) => {
      state.hasManualLoginFormFailed = true;
    })
    .addCase(actions.getManualAccountAdditionFormSuccess, (state, { payload }) => {
      state.manualLoginForm = payload;
    })
    .addCase(actions.getBankProviderConfigSuccess, (state, { payload }) => {
      state.bankProviderConfig = payload;
    })

    .addCase(actions.disableBankAccountSuccess, forgetMethod)
    .addCase(actions.removePaymentMethodSuccess, forgetMethod)
    .addCase(actions.removePaymentMethodFailure, (state, { payload }) => {
      state.removeAccountFailureErrorMessage = payload;
    })
    .addCase(actions.clearRemovePaymentMethodFailureErrorMessage, (state) => {
      state.removeAccountFailureErrorMessage = '';
    })
    .addCase(actions.removeDefaultScheduledPaymentMethodRequest, (state) => {
      state.removeDefaultScheduledPaymentMethodStatus = 'inProgress';
    })
    .addCase(actions.removeDefaultScheduledPaymentMethodSuccess, (state) => {
      state.removeDefaultScheduledPaymentMethodStatus = 'success';
      // Done here so that the default is gone at once, without waiting for a new load of the
      // methods.
      state.default_payment_method = undefined;
    })
    .addCase(actions.removeDefaultScheduledPaymentMethodFailure, (state, { payload }) => {
      state.removeDefaultScheduledPaymentMethodStatus = 'failure';
      // The sheet of this removal reads its refusal there, too.
      state.removeAccountFailureErrorMessage = payload;
    })
    .addCase(actions.clearRemoveDefaultScheduledPaymentMethodStatus, (state) => {
      state.removeDefaultScheduledPaymentMethodStatus = 'idle';
    })
    .addCase(actions.removeOrderScheduledPaymentMethodRequest, (state) => {
      state.removeOrderScheduledPaymentMethodStatus = 'inProgress';
    })
    .addCase(actions.removeOrderScheduledPaymentMethodSuccess, (state) => {
      // No default is touched: the removal was about one order.
      state.removeOrderScheduledPaymentMethodStatus = 'success';
    })
    .addCase(actions.removeOrderScheduledPaymentMethodFailure, (state) => {
      state.removeOrderScheduledPaymentMethodStatus = 'failure';
    })

    .addCase(actions.getbillingAddressesSuccess, (state, { payload }) => {
      state.billingAddresses = payload;
      state.billingAddressesStatus = 'done';
    })
    .addCase(actions.getbillingAddresses, (state) => {
      // That there are none stays known while they are asked for again.
      if (state.billingAddressesStatus !== 'done') state.billingAddressesStatus = 'inProgress';
    })
    .addCase(actions.getbillingAddressesFailure, (state) => {
      // Overrides "done" as well, though the addresses of the earlier answer stay in the list.
      state.billingAddressesStatus = 'error';
    })
    .addCase(actions.resetBillingAddresses, (state) => {
      state.billingAddresses = [];
      state.billingAddressesStatus = 'initial';
    })
    // A token serves once: the last one is gone.
    .addCase(actions.getAccountCreationToken, (state) => {
      state.accountCreationToken = null;
    })
    .addCase(actions.getAccountCreationTokenSuccess, (state, { payload }) => {
      state.accountCreationToken = payload;
    })
    .addCase(actions.onboardMethodFiAccountRequest, (state) => {
      state.methodFiOnboarding = null;
      state.methodFiOnboardingError = null;
    })
    .addCase(actions.onboardMethodFiAccountSuccess, (state, { payload }) => {
      state.methodFiOnboarding = payload;
    })
    .addCase(actions.onboardMethodFiAccountFailure, (state, { payload }) => {
      state.methodFiOnboardingError = payload;
    })

    .addCase(actions.createPayNowIntentRequest, (state, { payload }) => {
      // Has to come before the next line, as it empties `payNowPayments` too.
      clearPayNow(state);
      state.payNowPayments = payload;
    })
    .addCase(actions.clearPayNow, clearPayNow)
    .addCase(actions.createPayNowIntentSuccess, (state, { payload }) => {
      state.payNowIntentData = payload;
    })
    .addCase(actions.createPayNowIntentFailure, (state, { payload }) => {
      // `payNowIntentData` is still null here, cleared by the request.
      state.payNowIntentError = payload;
    })
    .addCase(actions.capturePayNowIntentRequest, (state, { payload }) => {
      if (state.isCapturingPayNowIntent) return; // Its watcher drops it, too.
      const { payNowIntentData: intent, payNowPayments: payments } = state;
      state.payNowPaymentStatus = null;
      state.payNowCaptureError = null;
      // Set even when the intent isn't the one in the state: the charge runs all the same, and a
      // second one has to wait.
      state.isCapturingPayNowIntent = true;
      // The instalments are known only for the intent in the state. A charge of another intent is
      // run without a note of what it pays.
      const isKnown = payments && intent?.uuid === payload.payNowIntentUUID;
      state.openPayNowCharge = isKnown ? { ...payments, intent } : null;
    })
    .addCase(actions.capturePayNowIntentSuccess, (state, { payload }) => {
      // `endCharge` reads `openPayNowCharge`, so it must run before the next line empties it. If
      // the shopper has moved on to another intent, the status is dropped and doesn't show up on
      // the wrong screen.
      if (endCharge(state)) state.payNowPaymentStatus = payload;
      state.openPayNowCharge = null;
    })
    .addCase(actions.capturePayNowIntentFailure, (state, { payload }) => {
      if (endCharge(state)) state.payNowCaptureError = payload;
      // A clear refusal frees the instalments for a new intent. An unconfirmed charge stays open,
      // because it may have gone through.
      if (payload.code !== actions.UNCONFIRMED) state.openPayNowCharge = null;
    })

    .addCase(actions.getVorplaBalanceRequest, (state) => {
      state.vorplaBalanceStatus = 'inProgress';
    })
    .addCase(actions.getVorplaBalanceSuccess, (state, { payload }) => {
      state.vorplaBalanceAccount = payload;
      state.vorplaBalanceStatus = 'done';
    })
    .addCase(actions.getVorplaBalanceFailure, (state) => {
      // The last balance is kept; the status tells that it may be out of date.
      state.vorplaBalanceStatus = 'error';
    })
    .addCase(actions.getVorplaBalanceConfigurationSuccess, (state, { payload }) => {
      state.vorplaBalanceConfiguration = payload;
    })
    .addCase(actions.getVorplaBalanceConfigurationRequest, (state) => {
      state.hasVorplaBalanceConfigurationFailed = false;
    })
    .addCase(actions.getVorplaBalanceConfigurationFailure, (state) => {
      state.hasVorplaBalanceConfigurationFailed = true;
    })
    // The former intent is about another amount. A charge that is on its way keeps its own.
    .addCase(actions.createVorplaBalanceLoadIntentRequest, (state) => {
      // The intent must stay in place while it is charged: the success handler compares its UUID
      // with that of the open load.
      if (state.vorplaBalanceLoadStatus === 'sending') return;
      state.vorplaBalanceLoadIntentData = null;
      state.vorplaBalanceLoadStatus = 'idle';
    })
    .addCase(actions.createVorplaBalanceLoadIntentSuccess, (state, { payload }) => {
      // The status has moved on if a confirmation was sent in the meantime. A late intent would
      // then replace the one that is being charged.
      if (state.vorplaBalanceLoadStatus === 'idle') state.vorplaBalanceLoadIntentData = payload;
    })
    .addCase(actions.createVorplaBalanceLoadIntentFailure, (state) => {
      // Guarded like the success: a late failure must not cover up the outcome of a charge.
      if (state.vorplaBalanceLoadStatus === 'idle') state.vorplaBalanceLoadStatus = 'notStarted';
    })
    .addCase(actions.confirmVorplaBalanceLoadIntentRequest, (state) => {
      state.vorplaBalanceLoadStatus = 'sending';
      // The confirmation and the words of a former try would otherwise stand beside the new one.
      state.vorplaBalanceLoadConfirmation = null;
      state.vorplaBalanceLoadError = null;
    })
    .addCase(actions.confirmVorplaBalanceLoadIntentSuccess, (state, { payload }) => {
      state.vorplaBalanceLoadStatus = 'loaded';
      state.vorplaBalanceLoadConfirmation = payload;
      // An open load of another intent stays, since this success says nothing about it.
      if (state.openBalanceLoad?.intent.uuid === state.vorplaBalanceLoadIntentData?.uuid)
        state.openBalanceLoad = null;
    })
    .addCase(actions.confirmVorplaBalanceLoadIntentFailure, (state, { payload }) => {
      state.vorplaBalanceLoadStatus = 'refused';
      state.vorplaBalanceLoadError = payload;
    })
    .addCase(actions.confirmVorplaBalanceLoadIntentUnconfirmed, (state, { payload }) => {
      state.vorplaBalanceLoadStatus = 'unconfirmed';
      // Kept beyond this screen, so the same amount can take up the same intent instead of a
      // second charge.
      state.openBalanceLoad = payload;
    })
    .addCase(actions.getVorplaBalanceTransactionsRequest, (state, { page = 0 }) => {
      // `nextPage` and the movements so far stay as they are while the page loads.
      state.vorplaBalancePaging.status = 'inProgress';
      state.vorplaBalancePaging.askedPage = page;
    })
    .addCase(actions.getVorplaBalanceTransactionsSuccess, (state, { payload: { updates, ...balance } }) => {
      const { askedPage } = state.vorplaBalancePaging;
      // Page 0 starts afresh, so a reload doesn't double the list. Later pages go behind what is
      // there.
      const earlier = askedPage > 0 ? (state.vorplaBalanceTransactions?.updates ?? []) : [];
      // `balance` is the answer without its movements. The balance shown elsewhere is thus as new
      // as the list.
      state.vorplaBalanceAccount = balance;
      state.vorplaBalanceTransactions = { ...balance, updates: [...earlier, ...updates] };
      // A page that isn't full is the last one. After a full page 2 the next is 3; if page 3 comes
      // back empty, there is no next page.
      const nextPage = updates.length < MOVEMENTS_A_PAGE ? null : askedPage + 1;
      state.vorplaBalancePaging = { status: 'success', askedPage, nextPage };
      // The shopper sees it in the list: another load of that amount is meant as another one.
      if (askedPage === 0 && state.openBalanceLoad && hasArrived(state.openBalanceLoad, updates))
        state.openBalanceLoad = null;
    })
    .addCase(actions.getVorplaBalanceTransactionsFailure, (state) => {
      // `askedPage` and `nextPage` stay, and so do the movements of the earlier pages.
      state.vorplaBalancePaging.status = 'failure';
    })

    .addCase(actions.resetPaymentMethodManagementState, () => initialState),
);
