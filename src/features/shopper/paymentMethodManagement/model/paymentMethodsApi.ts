/*
 * Wraps each back-end call about a shopper's payment methods in a small function: saved methods,
 * cards, bank accounts, paying instalments now and the stored balance. The functions keep no state
 * and mostly return the client's promise as it is, so the caller reads the status and the body.
 * Card calls go to a host of their own through onCardApi, and the partner's calls narrow the
 * accepted status through createdOnly. At the end, getInitialPaymentData combines three of the
 * calls and reduces each answer to its body.
 */
import { phonePlatform } from '@/platform/device';
import { appIds } from '@/core/config/appIds';
import { ConfigMap } from '@/core/config/configMap';
import { del, get, post, put } from '@/core/http/client';
import { http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import type { AddressRecord } from '@/features/shopper/address/model/types';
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
  PayNowAmountData,
  PayNowIntent,
  PaymentMethodsResponse,
  VorplaBalanceAccount,
  VorplaBalanceConfiguration,
  VorplaBalanceLoadIntent,
} from './types';

/** Answers come as they are: what counts as a success differs from caller to caller. */

const encode = encodeURIComponent;
/**
 * Shared by three calls that differ in verb and suffix: a PUT with a token sets the default, a
 * bare DELETE removes it, and a DELETE with order_uuid concerns that order alone.
 */
const PRIMARY_ACCOUNT = '/v1/customer/customer-dashboard/profiles/primary-account';
/**
 * A function and not a constant, so the configuration is read at each call and not once when the
 * module loads.
 */
const onCardApi = () => ({ baseURL: ConfigMap.getCurrent().urls.vorplaCardAPI });

// Saved methods

export const getPaymentMethods = (orderUUID?: string) =>
  get<PaymentMethodsResponse>(
    `/v3/users/payment-methods?dashboard_settings=true${orderUUID ? `&order_uuid=${encode(orderUUID)}` : ''}`,
  );

/** For the later instalments. */
export const setDefaultAccount = (token: string) => put(`${PRIMARY_ACCOUNT}/${encode(token)}`, {});

/** For the first instalment. */
export const setFirstPayment = (token: string) => put('/v1/shopper/payment-method/primary-down', { token });

/**
 * Takes no argument on purpose: this address without an order means the general default.
 */
export const removeDefaultScheduledPaymentMethod = () => del(PRIMARY_ACCOUNT);

/**
 * Being async, it turns the guard's throw into a rejected promise, so callers handle it like a
 * failed request.
 */
export async function removeOrderScheduledPaymentMethod(orderUUID: string) {
  // Without an order the call would remove the shopper's general default.
  if (!orderUUID) throw new Error('No order to remove the payment method of');
  // The query is all that separates this request from removeDefaultScheduledPaymentMethod, so it
  // must not be dropped.
  return del(`${PRIMARY_ACCOUNT}?order_uuid=${encode(orderUUID)}`);
}

/**
 * The back end takes a list of tokens; the single one is wrapped in an array.
 */
export const disableBankAccounts = (token: string) =>
  put('/v2/users/me/disable-accounts', { account_tokens: [token] });

/**
 * Deletion is an update that sets a flag, hence PUT and not DELETE. The token is part of the path,
 * so it is encoded: a slash in it becomes %2F and can't split the path.
 */
export const deletePaymentMethod = (token: string) =>
  put(`/v1/customer/customer-dashboard/accounts/${encode(token)}`, { deleted: true });

/**
 * The answer is a list of addresses, even though the name speaks of one.
 */
export const getUserBillingAddress = () => get<AddressRecord[]>('/v3/customer/dashboard/billing-address');

// Cards

const cardLocale = () => ({ 'es-US': 'es', 'fr-CA': 'fr' })[currentLocale()] ?? 'en';

/** With `withLocale` a refusal comes in the shopper's language. */
export const postCardPaymentMethod = (
  card: CardPaymentMethodRequest,
  isRenewal = false,
  withLocale = false,
) =>
  post<CardPaymentMethodResponse>(
    (isRenewal ? '/v1/card/verification/new-expiration' : '/v1/card/') +
      (withLocale ? `?locale=${cardLocale()}` : ''),
    card,
    onCardApi(),
  );

/**
 * The pan travels in the request body, so it does not become part of the URL.
 */
export const retrieveCardProviderData = (pan: string) =>
  post<CardProviderData>('/v1/card/bin-info', { pan }, onCardApi());

export const getAccountCreationToken = () =>
  get<{ account_creation_token: string }>('/v2/users/me/account-creation-token');

// Bank accounts

export const getManualAccountAdditionForm = (countryCode = '') =>
  get<ManualAccountAdditionForm>(
    `/v1/shopper/accounts/international/login-form${countryCode ? `?countryCode=${encode(countryCode)}` : ''}`,
  );

/**
 * The parameter names double as the keys of the request body through shorthand properties.
 * Renaming one here changes what is sent.
 */
export const submitManualAccountAdditionForm = (
  fields: ManualAccountAdditionForm['fields'],
  account_types: ManualAccountAdditionForm['account_types'],
  currencies: string[],
  country_code: string,
  require_pad: boolean,
) =>
  post('/v1/shopper/accounts/account/create', {
    fields,
    account_types,
    currencies,
    country_code,
    require_pad,
  });

/**
 * The token goes in the body here, so it needs no encoding, unlike the calls that put it in the
 * path.
 */
export const verifyBankAccount = (token: string, microdeposit: Microdeposit) =>
  put('/v2/shopper/payment-method/verify/microdeposits', { token, microdeposit });

/** The bank link leads back to the web page of the payment methods on iOS, to the app itself elsewhere. */
export function getBankProviderConfig(providerId: string, product: 'auth' | 'identity' = 'auth') {
  // A finished name=value pair. The value is encoded because the iOS one is itself a URL: its
  // "://" becomes "%3A%2F%2F" and stays inside this one parameter.
  const way =
    phonePlatform === 'ios'
      ? `redirect_uri=${encode(`${ConfigMap.getCurrent().urls.customerDashboard}/payment-methods`)}`
      : `android_package_name=${encode(appIds.googlePackageName)}`;
  // way goes in as it is, since its value is encoded already; a second pass would turn each % into
  // %25.
  return get<BankProviderConfig>(
    `/v4/bank-provider/config?provider_id=${encode(providerId)}&${way}&product=${product}`,
  );
}

/**
 * The new accounts come as a list under account, so the caller has to pick from it.
 */
export const postBankItem = (item: BankItemRequest) =>
  post<{ account: NewBankAccount[] }>('/v1/bank-provider/item', item);

/**
 * Takes the same body as submitPadAgreementCA; only the path differs, which there runs through
 * /shopper.
 */
export const submitPadAgreement = (agreement: { account_token: string }) =>
  post('/v1/accounts/account/pad', agreement);
export const submitPadAgreementCA = (agreement: { account_token: string }) =>
  post('/v1/shopper/accounts/account/pad', agreement);

/**
 * Pairs with submitPadAgreement, as getPadAgreementHtmlCA does with submitPadAgreementCA; text and
 * consent should come from the same pair of paths.
 */
export const getPadAgreementHtml = (language: string) =>
  get<{ agreement: string }>(`/v1/accounts/agreement?language=${encode(language)}`);
export const getPadAgreementHtmlCA = (language: string) =>
  get<{ agreement: string }>(`/v1/shopper/accounts/agreement?language=${encode(language)}`);

// Paying instalments now

export const createPayNowIntent = (installment_uuids: string[]) =>
  post<PayNowIntent>('/v1/pay-now/', { installment_uuids });

/**
 * The intent comes from createPayNowIntent, which has to be called first. Of the amount data only
 * payment_methods is sent.
 */
export async function capturePayNowIntent(intentUUID: string, { payment_methods }: PayNowAmountData) {
  // An empty id would otherwise give the path /v1/pay-now//charge.
  if (!intentUUID) throw new Error('No pay-now intent to charge');
  return post<{ payment_status: string }>(`/v1/pay-now/${encode(intentUUID)}/charge`, { payment_methods });
}

// Stored balance

export const getVorplaBalance = () => get<VorplaBalanceAccount>('/vorpla-balance/account');
/**
 * Reads the settings of the balance, while getVorplaBalance reads the account itself.
 */
export const getVorplaBalanceConfiguration = () => get<VorplaBalanceConfiguration>('/vorpla-balance/config');

/**
 * The amount is sent unconverted, so the caller must pass cents: 25.00 is 2500. It starts a load
 * that confirmVorplaBalanceLoadIntent completes.
 */
export const createVorplaBalanceLoadIntent = (amount_in_cents: number) =>
  post<VorplaBalanceLoadIntent>('/vorpla-balance/load/start', { amount_in_cents });

/**
 * Second step of a load: it names the intent, the method that pays and the fee, which is in cents
 * as well.
 */
export const confirmVorplaBalanceLoadIntent = (
  balance_load_intent_uuid: string,
  payment_method_token: string,
  fee_amount_in_cents: number,
) =>
  post<Record<string, unknown>>('/vorpla-balance/load/confirm', {
    balance_load_intent_uuid,
    payment_method_token,
    fee_amount_in_cents,
  });

/**
 * Uses the path of getVorplaBalance; include_updates and the paging values make the difference.
 * Pages count from 0.
 */
export const getVorplaBalanceTransactions = (page = 0, pageSize = 10) =>
  get<VorplaBalanceAccount>('/vorpla-balance/account', {
    params: { include_updates: true, page, page_size: pageSize },
  });

// Cards of the card-onboarding partner

const createdOnly = { validateStatus: (status: number) => status === http.StatusCreated };

/**
 * createdOnly accepts StatusCreated alone, so even an ordinary OK does not pass as a success here.
 */
export const generateMethodFiOpalToken = () =>
  post<{ token: string }>('/method-gateway/v1/opal-token', {}, createdOnly);

/**
 * Renames the camelCase fields to the snake_case keys of the request and applies the same strict
 * status rule as generateMethodFiOpalToken.
 */
export const onboardMethodFiAccount = ({ accountID, accountCreationToken, source }: MethodFiCard) =>
  post<Record<string, unknown>>(
    '/method-gateway/v1/onboard-card',
    { account_id: accountID, account_creation_token: accountCreationToken, source },
    createdOnly,
  );

// The payment-methods page

const bodyOf = <T>({ status, data }: { status: number; data: T }): T | [] =>
  status === http.StatusOK ? data : [];

/** What the payment-methods page opens with. All of it, or a rejection. */
export async function getInitialPaymentData() {
  // The three requests run side by side, and the first to reject rejects the whole. The names on
  // the left must keep the order of the calls.
  const [paymentMethods, userBillingAddress, bankProviderConfig] = await Promise.all([
    getPaymentMethods(),
    getUserBillingAddress(),
    getBankProviderConfig('1'),
  ]);
  // bodyOf passes a body on for StatusOK alone and gives [] for another status that did not
  // reject. Readers must therefore expect an empty array even where the config object would stand.
  return {
    paymentMethods: bodyOf(paymentMethods),
    userBillingAddress: bodyOf(userBillingAddress),
    bankProviderConfig: bodyOf(bankProviderConfig),
  };
}
