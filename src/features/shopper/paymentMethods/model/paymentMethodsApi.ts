/*
 * Turns each payment task of the app into one HTTP call: a function builds the path and body,
 * sends them through the shared client, and `answerOf` passes the answer to a reader that gives it
 * its type. Card entry and card lookup go to a separate base URL through `onCardApi`; the other
 * calls use the client's own. Values placed in a path or query are encoded first. Paying now and
 * loading the stored balance take two calls in order: the first yields an intent, and its uuid
 * goes into the second.
 */
import { phonePlatform } from '@/platform/device';
import { appIds } from '@/core/config/appIds';
import { ConfigMap } from '@/core/config/configMap';
import {
  answerOf,
  inField,
  list,
  listOf,
  optional,
  type Read,
  record,
  text,
  orEmpty,
} from '@/core/http/answer';
import { del, get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import { isRecord } from '@/core/utils/isRecord';
import { readAddresses } from '@/features/shopper/address/model/addressApi';
import type {
  BankItemRequest,
  BankProviderConfig,
  CardPaymentMethodRequest,
  CardPaymentMethodResponse,
  CardProviderData,
  ManualAccountAdditionForm,
  MethodFiCard,
  Microdeposit,
  NewBankAccount,
  PaymentMethodAccount,
  PayNowAmountData,
  PayNowIntent,
  PaymentMethodsResponse,
  VorplaBalanceAccount,
  VorplaBalanceConfiguration,
  VorplaBalanceLoadIntent,
  VorplaBalanceMovements,
} from './types';

/** Changes without an answer to read hand back the response: what counts as a success differs from caller to caller. */

const encode = encodeURIComponent;
/**
 * Three changes share this path: a put with a token appended sets the default, a bare delete
 * clears the general one, and a delete with `order_uuid` clears that of one order.
 */
const PRIMARY_ACCOUNT = '/v1/customer/customer-dashboard/profiles/primary-account';
/**
 * A function, not a constant, so the configuration is read at each call and not once when the
 * module loads.
 */
const onCardApi = () => ({ baseURL: ConfigMap.getCurrent().urls.vorplaCardAPI });

/** Of a change that has been made, nothing more is demanded. */
const whatever: Read<Record<string, unknown>> = (sent) => (isRecord(sent) ? sent : {});

// Saved methods

const namedMethod = record<PaymentMethodAccount>({
  account_short_id: text,
  display_name: text,
  card_name: text,
  institution_name: text,
  issuer_name: text,
});
/** Nobody pays with a method that has no name. */
const method: Read<PaymentMethodAccount> = (sent) => {
  // `||` passes over empty strings too: with `display_name` '' and `card_name` 'Everyday Debit'
  // the result is named 'Everyday Debit'. The institution's name comes last, whatever it holds.
  const one = namedMethod(sent);
  return { ...one, display_name: one.display_name || one.card_name || one.institution_name };
};
/**
 * The lists and the two defaults below share one reader, so a default carries the same filled-in
 * name as its entry in a list.
 */
const methods = listOf(method);
const savedMethods = record<PaymentMethodsResponse>({
  cards: methods,
  bank_accounts: methods,
  prepaid_cards: methods,
  default_payment_method: optional(method),
  default_down_payment_method: optional(method),
  available_accounts_for_down_payment: methods,
  available_accounts_for_scheduled_payment: methods,
});

/**
 * Without an order, or with an empty string, the `order_uuid` parameter is left out altogether and
 * is not sent empty.
 */
export const getPaymentMethods = (orderUUID?: string) =>
  answerOf(
    get(
      `/v3/users/payment-methods?dashboard_settings=true${orderUUID ? `&order_uuid=${encode(orderUUID)}` : ''}`,
    ),
    savedMethods,
  );

/** For the later instalments. */
export const setDefaultAccount = (token: string) => put(`${PRIMARY_ACCOUNT}/${encode(token)}`, {});

/** For the first instalment. */
export const setFirstPayment = (token: string) => put('/v1/shopper/payment-method/primary-down', { token });

/**
 * Takes no order on purpose: the bare path means the shopper's general default. For a single order
 * use `removeOrderScheduledPaymentMethod`.
 */
export const removeDefaultScheduledPaymentMethod = () => del(PRIMARY_ACCOUNT);

/**
 * Being async, it reports a missing order as a rejected promise, as a failed request would be, and
 * not as a throw at the call.
 */
export async function removeOrderScheduledPaymentMethod(orderUUID: string) {
  // Without an order the call would remove the shopper's general default.
  if (!orderUUID) throw new Error('No order to remove the payment method of');
  return del(`${PRIMARY_ACCOUNT}?order_uuid=${encode(orderUUID)}`);
}

/**
 * The endpoint takes a list, so the single token is wrapped in one.
 */
export const disableBankAccounts = (token: string) =>
  put('/v2/users/me/disable-accounts', { account_tokens: [token] });

/**
 * The removal is an update that marks the account as deleted, not an HTTP delete.
 */
export const deletePaymentMethod = (token: string) =>
  put(`/v1/customer/customer-dashboard/accounts/${encode(token)}`, { deleted: true });

export const getUserBillingAddress = () =>
  answerOf(get('/v3/customer/dashboard/billing-address'), readAddresses);

// Cards

const cardLocale = () => ({ 'es-US': 'es', 'fr-CA': 'fr' })[currentLocale()] ?? 'en';

/** With `withLocale` a refusal comes in the shopper's language. */
export const postCardPaymentMethod = (
  card: CardPaymentMethodRequest,
  isRenewal = false,
  withLocale = false,
) =>
  answerOf(
    post(
      (isRenewal ? '/v1/card/verification/new-expiration' : '/v1/card/') +
        (withLocale ? `?locale=${cardLocale()}` : ''),
      card,
      { ...onCardApi(), ...accept(http.StatusCreated) },
    ),
    record<CardPaymentMethodResponse>(),
  );

/**
 * The card number travels in the body of a post, although this only looks something up, so it
 * doesn't become part of a URL.
 */
export const retrieveCardProviderData = (pan: string) =>
  answerOf(post('/v1/card/bin-info', { pan }, onCardApi()), record<CardProviderData>());

export const getAccountCreationToken = () =>
  answerOf(get('/v2/users/me/account-creation-token'), record<{ account_creation_token: string }>());

// Bank accounts

export const getManualAccountAdditionForm = (countryCode = '') =>
  answerOf(
    get(
      `/v1/shopper/accounts/international/login-form${countryCode ? `?countryCode=${encode(countryCode)}` : ''}`,
      accept(http.StatusOK),
    ),
    record<ManualAccountAdditionForm>({ fields: list, account_types: list, currencies: list }),
  );

/**
 * Takes the same types that `getManualAccountAdditionForm` reads, so the entries of that form can
 * go back in the same shape with their `value` filled in.
 */
export const submitManualAccountAdditionForm = (
  fields: ManualAccountAdditionForm['fields'],
  account_types: ManualAccountAdditionForm['account_types'],
  currencies: string[],
  country_code: string,
  require_pad: boolean | undefined,
) =>
  post('/v1/shopper/accounts/account/create', {
    fields,
    account_types,
    currencies,
    country_code,
    require_pad,
  });

export const verifyBankAccount = (token: string, microdeposit: Microdeposit) =>
  put('/v2/shopper/payment-method/verify/microdeposits', { token, microdeposit });

/** The bank link leads back to the web page of the payment methods on iOS, to the app itself elsewhere. */
export function getBankProviderConfig(
  providerId: string,
  product: 'auth' | 'identity' = 'auth',
): Promise<BankProviderConfig> {
  // Exactly one of the two parameters is sent. Their values are encoded here: the slash before
  // `payment-methods`, for one, becomes %2F.
  const way =
    phonePlatform === 'ios'
      ? `redirect_uri=${encode(`${ConfigMap.getCurrent().urls.customerDashboard}/payment-methods`)}`
      : `android_package_name=${encode(appIds.googlePackageName)}`;
  // `way` goes in as it is, because it is already a finished name=value pair; encoding it again
  // would spoil its equals sign and its escapes.
  const path = `/v4/bank-provider/config?provider_id=${encode(providerId)}&${way}&product=${product}`;
  // `token` is optional in the result, so a caller has to check for it before opening the bank
  // link.
  return answerOf(get(path), orEmpty(record<BankProviderConfig>()));
}

/**
 * The field `account` holds a list despite its singular name, as one bank link can bring several
 * `account_ids`.
 */
export const postBankItem = (item: BankItemRequest) =>
  answerOf(post('/v1/bank-provider/item', item), inField('account', list<NewBankAccount>));

export const submitPadAgreement = (agreement: { account_token: string }) =>
  post('/v1/accounts/account/pad', agreement);
/**
 * Same body as `submitPadAgreement`, but under /v1/shopper. `getPadAgreementHtmlCA` reads its text
 * under the same prefix, so the text shown and the consent sent should come from the same pair.
 */
export const submitPadAgreementCA = (agreement: { account_token: string }) =>
  post('/v1/shopper/accounts/account/pad', agreement);

/**
 * Resolves to the bare string in `agreement`, not to the object around it.
 */
export const getPadAgreementHtml = (language: string) =>
  answerOf(get(`/v1/accounts/agreement?language=${encode(language)}`), inField('agreement', text));
export const getPadAgreementHtmlCA = (language: string) =>
  answerOf(get(`/v1/shopper/accounts/agreement?language=${encode(language)}`), inField('agreement', text));

// Paying instalments now

export const createPayNowIntent = (installment_uuids: string[]) =>
  answerOf(
    post('/v1/pay-now/', { installment_uuids }),
    record<PayNowIntent>({ fees: list, available_payment_methods: list }),
  );

/** Answers what became of the payment, where the back end says so. */
export async function capturePayNowIntent(intentUUID: string, { payment_methods }: PayNowAmountData) {
  // An empty uuid would give the path /v1/pay-now//charge. The check rejects before any request
  // goes out.
  if (!intentUUID) throw new Error('No pay-now intent to charge');
  const path = `/v1/pay-now/${encode(intentUUID)}/charge`;
  return answerOf(post(path, { payment_methods }), inField('payment_status', text));
}

// Stored balance

export const getVorplaBalance = () =>
  answerOf(get('/vorpla-balance/account'), record<VorplaBalanceAccount>());

export const getVorplaBalanceConfiguration = () =>
  answerOf(get('/vorpla-balance/config'), record<VorplaBalanceConfiguration>());

/**
 * The amount is in whole cents, 2500 for 25.00. The `uuid` of the answer is what
 * `confirmVorplaBalanceLoadIntent` needs next.
 */
export const createVorplaBalanceLoadIntent = (amount_in_cents: number) =>
  answerOf(post('/vorpla-balance/load/start', { amount_in_cents }), record<VorplaBalanceLoadIntent>());

/**
 * Read with `whatever`, so a success with an unexpected body gives an empty object. A stricter
 * reader could make a load that went through look like a failed one.
 */
export const confirmVorplaBalanceLoadIntent = (
  balance_load_intent_uuid: string,
  payment_method_token: string,
  fee_amount_in_cents: number,
) =>
  answerOf(
    post('/vorpla-balance/load/confirm', {
      balance_load_intent_uuid,
      payment_method_token,
      fee_amount_in_cents,
    }),
    whatever,
  );

/**
 * Asks the same path as `getVorplaBalance`; `include_updates` adds the movements. Pages count from
 * 0, so a call without arguments gets the first ten.
 */
export const getVorplaBalanceTransactions = (page = 0, pageSize = 10) =>
  answerOf(
    get('/vorpla-balance/account', { params: { include_updates: true, page, page_size: pageSize } }),
    record<VorplaBalanceMovements>({ updates: list }),
  );

// Cards of the card-onboarding partner

const created = accept(http.StatusCreated);

export const generateMethodFiOpalToken = () =>
  answerOf(post('/method-gateway/v1/opal-token', {}, created), record<{ token: string }>());

/**
 * Renames the fields to those of the endpoint. `accountCreationToken` goes out as
 * `account_creation_token`, the name under which `getAccountCreationToken` receives one.
 */
export const onboardMethodFiAccount = ({ accountID, accountCreationToken, source }: MethodFiCard) =>
  answerOf(
    post(
      '/method-gateway/v1/onboard-card',
      { account_id: accountID, account_creation_token: accountCreationToken, source },
      created,
    ),
    whatever,
  );

// The payment-methods page

/** What the payment-methods page opens with. All of it, or a rejection. */
export async function getInitialPaymentData() {
  // The three requests run side by side, and the names on the left must keep the order of the
  // calls. The first rejection rejects the whole, while the other requests run on with their
  // results dropped.
  const [paymentMethods, userBillingAddress, bankProviderConfig] = await Promise.all([
    getPaymentMethods(),
    getUserBillingAddress(),
    getBankProviderConfig('1'),
  ]);
  return { paymentMethods, userBillingAddress, bankProviderConfig };
}
