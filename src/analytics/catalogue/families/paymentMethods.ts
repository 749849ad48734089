/*
 * Builds the loggers the app calls when shoppers manage payment methods: adding a bank or card,
 * choosing methods for a down payment, and changing saved ones. A family function returns a fresh
 * object of loggers, and small local builders fix the step name so that callers pass just the data
 * that varies. Several loggers share one event name and differ in the step field alone. The bank
 * link's Event takes two paths from one call: an analytics event and a post to the service's own
 * endpoint, both shaped by linkEvent.
 */
import { ConfigMap } from '@/core/config/configMap';
import { post } from '@/core/http/client';
import type { Fields } from '../../events/fields';
import { sendableFields } from '../../events/fields';
import { type Id, type Member, type Text, bare, event, inTurn } from '../event';
import { Events } from '../events';
import { names } from '../names';
import { ofUuid } from './shared';

/**
 * These names are read back as P.SUCCESS and so on in the family below, and their values leave the
 * app in the step field.
 */
const PLAID_BANK_ADD_PROCESS = names('BANNER_SHOWN', 'SUCCESS', 'ERROR', 'CANCELLED', 'EXIT');

/**
 * Four of these steps carry more than their name: SESSION_START and SESSION_OPEN take a source,
 * VERIFICATION an account id and ERROR a message.
 */
const METHODFI_CARD_ADD_PROCESS = names(
  'SESSION_START',
  'TOKEN_REQUEST',
  'SESSION_OPEN',
  'VERIFICATION',
  'ONBOARDING',
  'SUCCESS',
  'ERROR',
  'CANCELLED',
  'EXIT',
);

/**
 * The seven steps go out under the single name DOWN_PAYMENT_EVENT, so the step value is what tells
 * them apart.
 */
const DOWN_PAYMENT_STEP = names(
  'DOWN_PAYMENT_SET_DOWN_PAYMENT_METHOD_MANUALLY',
  'DOWN_PAYMENT_SET_DOWN_PAYMENT_METHOD_FAILED',
  'DOWN_PAYMENT_FIRST_PAYMENTS_MODAL_SHOWN',
  'DOWN_PAYMENT_SET_SCHEDULED_METHOD_MANUALLY',
  'DOWN_PAYMENT_SET_SCHEDULED_METHOD_FAILED',
  'DOWN_PAYMENT_SCHEDULED_PAYMENTS_MODAL_SHOWN',
  'DOWN_PAYMENT_PAYMENT_METHODS_PAGE_VIEWED',
);

/**
 * Leaves the app as the provider field of the posted record, so it has to agree with what the
 * endpoint expects.
 */
const PLAID = 1;

/**
 * The metadata is spread first so that event_name and tag win over keys of the same name in it:
 * metadata { tag: 'x', bank: 'b' } keeps bank but gets the region as tag. Missing metadata adds
 * nothing. The region is read on each call, so an event carries the one in force when it is
 * logged.
 */
const linkEvent = (eventName?: Text, metadata?: Fields) => ({
  ...metadata,
  event_name: eventName,
  tag: ConfigMap.getCurrent().meta.region,
});

/** The service's own record of what happens in the bank link. It may fail: the link goes on. */
const tellBankProvider: Member<[eventName?: Text, metadata?: Fields]> = (eventName, metadata) => {
  // The provider is added after sendableFields has run, so it replaces a provider that came in
  // with the metadata.
  const record = { ...sendableFields(linkEvent(eventName, metadata)), provider: PLAID };
  // The request is not awaited, so the caller goes on before an answer arrives. The catch turns a
  // rejected request into undefined; without it a failed post would surface as an unhandled
  // rejection.
  post('/v1/bank-provider/events', record).catch(() => undefined);
};

export const paymentMethodManagementFamily = () => {
  const P = PLAID_BANK_ADD_PROCESS;
  const M = METHODFI_CARD_ADD_PROCESS;
  const D = DOWN_PAYMENT_STEP;
  const plaid = (step: string) => event(Events.ADD_PLAID_BANK, () => ({ step }));
  const methodFi = (step: string) => event(Events.ADD_METHODFI_CARD, () => ({ step }));
  // The first mapper ignores the source, but its parameter gives the logger its argument type. The
  // analytics mapper sends it, and || replaces an empty text as well as a missing one:
  // SessionStart('') reports source 'mobile_app'.
  const methodFiFrom = (step: string) =>
    event(Events.ADD_METHODFI_CARD, (_source?: Text) => ({ step }), {
      analytics: (source) => ({ step, source: source || 'mobile_app' }),
    });
  const downPayment = (step: string) => event(Events.DOWN_PAYMENT_EVENT, () => ({ step }));
  // Used for the set and failed steps, where the caller's token goes out as uuid; the modal and
  // page views use downPayment and take no argument.
  const downPaymentWith = (step: string) =>
    event(Events.DOWN_PAYMENT_EVENT, (token?: Id) => ({ uuid: token, step }));

  return {
    PaymentMethodAddButtonPressed: event(Events.ADD_PAYMENT_INFO_BUTTON_PRESS),
    PaymentMethodDeleted: event(Events.PAYMENT_METHOD_DELETED, ofUuid),
    PaymentMethodPrimary: event(Events.PAYMENT_METHOD_PRIMARY, ofUuid),
    AddNewAddressPressed: event(Events.ADD_NEW_ADDRESS_PRESSED),
    DisableBankAccount: event(Events.DISABLE_BANK_ACCOUNT_PRESSED, ofUuid),
    VerifyBankAccountSuccess: event(Events.VERIFY_BANK_ACCOUNT_SUCCESS),
    CardAddedSuccessfully: event(Events.CARD_ADDED_SUCESSFULLY),
    AddingBankStarted: event(Events.ADDING_BANK_ACCOUNT_STARTED),
    BankAccountAddedSuccessfully: event(Events.BANK_ACCOUNT_ADDED_SUCESSFULLY),
    ErrorAddingBankAccount: event(Events.ERROR_ADDING_BANK_ACCOUNT),
    PaymentMethodPrimaryDenied: event(Events.PRIMARY_PAYMENT_METHOD_DENIED),
    RescheduleFuturePaymentsSet: event(Events.RESCHEDULE_FUTURE_PAYMENTS_SET, ofUuid),
    PaymentMethodAdded: event(Events.PAYMENT_METHOD_ADDED),
    ErrorAddingCard: event(Events.ERROR_ADDING_CARD),
    SelectBankOptionPressed: event(Events.SELECT_BANK_OPTION_PRESSED),
    AddBankManuallyPressed: event(Events.ADD_BANK_MANUALLY_PRESSED),

    Plaid: {
      BannerShown: plaid(P.BANNER_SHOWN),
      Success: plaid(P.SUCCESS),
      Error: plaid(P.ERROR),
      Cancelled: plaid(P.CANCELLED),
      Exit: plaid(P.EXIT),
      Event: inTurn<[eventName?: Text, metadata?: Fields]>(
        event(Events.PLAID_EVENT, linkEvent),
        tellBankProvider,
      ),
    },

    MethodFi: {
      SessionStart: methodFiFrom(M.SESSION_START),
      TokenRequest: methodFi(M.TOKEN_REQUEST),
      SessionOpen: methodFiFrom(M.SESSION_OPEN),
      Verification: event(Events.ADD_METHODFI_CARD, (_accountId?: Id) => ({ step: M.VERIFICATION }), {
        // The account id is sent in the analytics mapping alone; the main mapping accepts it and
        // leaves it out.
        analytics: (accountId) => ({ step: M.VERIFICATION, account_id: accountId }),
      }),
      Onboarding: methodFi(M.ONBOARDING),
      Success: methodFi(M.SUCCESS),
      Error: event(Events.ADD_METHODFI_CARD, (message?: Text) => ({ step: M.ERROR, error_message: message })),
      Cancelled: methodFi(M.CANCELLED),
      Exit: methodFi(M.EXIT),
    },

    PlaidInterstitial: {
      InterstitialPrivacyPolicyPressed: bare(Events.PLAID_INTERSTITIAL_PRIVACY_POLICY_PRESSED),
      InterstitialShown: event(Events.PLAID_INTERSTITIAL_SHOWN),
      InterstitialContinuePressed: event(Events.PLAID_INTERSTITIAL_CONTINUE_PRESSED),
      InterstitialTermsPressed: event(Events.PLAID_INTERSTITIAL_TERMS_PRESSED),
      InterstitialSuccess: event(Events.PLAID_INTERSTITIAL_SUCCESS),
      InterstitialCancelPressed: event(Events.PLAID_INTERSTITIAL_CANCEL_PRESSED),
    },

    DownPayment: {
      FirstSet: downPaymentWith(D.DOWN_PAYMENT_SET_DOWN_PAYMENT_METHOD_MANUALLY),
      FirstSetFailed: downPaymentWith(D.DOWN_PAYMENT_SET_DOWN_PAYMENT_METHOD_FAILED),
      FirstModalViewed: downPayment(D.DOWN_PAYMENT_FIRST_PAYMENTS_MODAL_SHOWN),
      SchedSet: downPaymentWith(D.DOWN_PAYMENT_SET_SCHEDULED_METHOD_MANUALLY),
      SchedSetFailed: downPaymentWith(D.DOWN_PAYMENT_SET_SCHEDULED_METHOD_FAILED),
      SchedModalViewed: downPayment(D.DOWN_PAYMENT_SCHEDULED_PAYMENTS_MODAL_SHOWN),
      PageViewed: downPayment(D.DOWN_PAYMENT_PAYMENT_METHODS_PAGE_VIEWED),
    },
  };
};

export const paymentMethodManagementV2Family = () => ({
  SetNewDefaultPressed: event(Events.SET_NEW_DEFAULT_PRESSED),
  AddPaymentMethodPressed: event(Events.ADD_PAYMENT_METHOD_PRESSED),
  SetupPaymentMethodPressed: event(Events.SETUP_PAYMENT_METHOD_PRESSED),
});
