/*
 * Turns calls about virtual cards, phone wallets, store programmes, approved amounts and cash
 * payments into HTTP requests. Nothing is stored, caught or retried here, so failures reach the
 * caller. Calls given `ok` accept status 200 alone; those without a rule of their own leave that
 * to the HTTP client. Ids in a path pass through `encode`. Token activation has its own base
 * address through `cardService`, while the other calls use the client's.
 */
import { phonePlatform } from '@/platform/device';
import { ConfigMap } from '@/core/config/configMap';
import { del, get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { CheckoutObject } from '@/features/paying/purchaseRequestCheckout/model/types';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import type { UsageType } from './inStoreSlice';
import type {
  AndroidProvisioningData,
  AppleProvisioningData,
  CardEntry,
  CardPreference,
  CashPayConfirmation,
  CashPayEligibility,
  CpmStoreDetails,
  FraudReport,
  PaymentBarcode,
  ProgramData,
  Provision,
  PurchaseRequest,
  StoreLocation,
  VirtualCardPurchaseRequest,
  WalletTokenQuery,
} from './types';

/**
 * An id with a slash or question mark would otherwise change the path: 'a/b' becomes 'a%2Fb'.
 */
const encode = encodeURIComponent;
/** For calls where the back end means 200 only. */
const ok = accept(http.StatusOK);
/**
 * A function, so that the address is read from the current configuration at each call and not once
 * at import.
 */
const cardService = () => ({ baseURL: ConfigMap.getCurrent().urls.vorplaVirtualCardAPI, ...ok });

// The lasting card

export const onboardCard = (program_token: string, provision?: Provision) =>
  post<Underwriting>(`/v2/virtualcard/onboard?platform=${phonePlatform}`, { provision, program_token });

/**
 * The result sits in the body's own `data` and may be a list, a single entry or nothing, so the
 * caller has to cope with all three.
 */
export async function getVorplaCard(): Promise<CardEntry[] | CardEntry | undefined> {
  // Suspended cards count as well as active ones, and the limit keeps the answer to one card.
  const query = 'cardType=multi_use&fetchCardHolderData=true&states=active,suspended&sortDir=DESC&limit=1';
  const { data } = await get<{ data?: CardEntry[] | CardEntry }>(`/v2/virtualcard/cards?${query}`, ok);
  return data.data;
}

/** Locks the card. */
export const disableVC = (program_token: string, virtual_card_token: string) =>
  post('/v2/virtualcard/disable-card', { program_token, virtual_card_token }, ok);
/** Unlocks it. */
export const enableVC = (program_token: string, virtual_card_token: string) =>
  post('/v2/virtualcard/enable-card', { program_token, virtual_card_token }, ok);
export const reportFraudVC = (report: FraudReport) => post('/v2/virtualcard/report-fraud', report, ok);

export const setCardPreferences = (program_token: string, card_preferences: CardPreference[]) =>
  post('/v3/vorpla-card/set-card-preference', { program_token, card_preferences }, ok);

/**
 * A body without preferences gives an empty list, so callers can loop over it unchecked.
 */
export async function getCardPreferences(programToken: string): Promise<CardPreference[]> {
  const path = `/v3/vorpla-card/${encode(programToken)}/fetch-card-preferences`;
  const { data } = await get<{ card_preferences?: CardPreference[] }>(path, ok);
  return data.card_preferences ?? [];
}

// The phone's wallet

function walletQuery(query: WalletTokenQuery): string {
  // Apple's nonce and signature go together or not at all: with either missing, no field is chosen
  // and the query stays empty.
  const fields =
    query.wallet_type === 'ANDROID_PAY'
      ? (['wallet_type', 'wallet_account_id', 'device_id'] as const)
      : query.wallet_type === 'APPLE_PAY' && query.nonce && query.nonce_signature
        ? (['wallet_type', 'nonce', 'nonce_signature'] as const)
        : [];
  // A plus sign in a signature could be read as a space if it weren't encoded. A missing Android
  // id isn't left out but goes as an empty value, `device_id=`.
  const pairs = fields.map((field) => `${field}=${encode(query[field] ?? '')}`);
  // Account 'a b' and device 'd1' give
  // `?wallet_type=ANDROID_PAY&wallet_account_id=a%20b&device_id=d1`. Without fields the question
  // mark goes too.
  return pairs.length ? `?${pairs.join('&')}` : '';
}

export async function getWalletToken(query: WalletTokenQuery): Promise<string> {
  const { data } = await get<{
    android_pay_token_reference_id?: string;
    apple_pay_token_reference_id?: string;
  }>(
    `/v1/card/user/programs/${encode(query.program_token)}/token-activation${walletQuery(query)}`,
    cardService(),
  );
  // Each wallet has its own field in the answer. A type other than 'ANDROID_PAY' reads Apple's,
  // even when `walletQuery` added no parameters.
  const token =
    query.wallet_type === 'ANDROID_PAY'
      ? data.android_pay_token_reference_id
      : data.apple_pay_token_reference_id;
  // An empty string tells that no token came, so callers must test for that and not for undefined.
  return token ?? '';
}

/**
 * The data is posted just as it is given, so its shape is up to the caller.
 */
export const sendTokenData = (tokenData: object) =>
  post('/v1/card/token-activation/auto', tokenData, cardService());

/**
 * The token goes out twice: encoded in the path, and as it is in the body.
 */
export const resolveDecisionYellow = (data: { program_token: string }) =>
  post(`/v1/card/user/programs/${encode(data.program_token)}/resolve-yellow`, data, cardService());

/** The back end takes the parameters of this phone's wallet only. */
const walletRequest = (provision: Provision | undefined) => ({
  provision_type: provision?.provision_type,
  ...(phonePlatform === 'android'
    ? { android_pay_params: provision?.android_pay_params }
    : { apple_pay_params: provision?.apple_pay_params }),
});

/** The data that the wallet takes in place of the card's number. The path names the card. */
export const provisionCardOnDemand = (cardToken: string, provision: Provision | undefined) =>
  post<AppleProvisioningData | AndroidProvisioningData>(
    `/v2/virtualcard/${encode(cardToken)}/provision`,
    walletRequest(provision),
  );

/** Prepares the lasting card, which the back end finds by itself. */
export const onProvisionCard = (_programToken: string, provision: Provision) =>
  post(`/v2/virtualcard/provision?platform=${phonePlatform}`, walletRequest(provision));

// Programmes and stores

export const getUserCPMs = async (): Promise<CpmStoreDetails[]> =>
  (await get<CpmStoreDetails[]>(`/v1/cpm/store-details?platform=${phonePlatform}`, ok)).data;

/** Joins a store's programme. */
export const signup = async (body: { cpm_code: string }): Promise<ProgramData> =>
  (await post<ProgramData>('/v1/cpm/signup', body, ok)).data;

/**
 * The position may be lacking but the postal code may not, since the search falls back on it.
 */
type Place = { lat?: number | null; lng?: number | null; postalCode: string; distance: number };

/**
 * The distance is in miles and goes out as a whole number: 10.4 is rounded to 10 and sent as 11,
 * and 10.5 is sent as 12.
 */
export async function getStoreLocations({ lat, lng, postalCode, distance }: Place): Promise<StoreLocation[]> {
  // The latitude alone decides. Undefined, null and -1 count as no position, while 0 is a place on
  // the equator and is sent.
  const place = lat === undefined || lat === null || lat === -1 ? { postalCode } : { lat, lng };
  // One mile more, so that what rounding cuts off is found too.
  const body = { distance_in_miles: Math.round(distance) + 1, ...place };
  return (await post<StoreLocation[]>('/v1/cpm/nearby-stores', body, ok)).data;
}

// Approved amounts and their cards

export async function getPurchaseRequests(): Promise<PurchaseRequest[]> {
  // Doesn't ask for the amounts' cards; `getPurchaseRequestsOnDemand` does.
  const { data } = await get<{ purchase_requests?: PurchaseRequest[] }>(
    '/api/v1/virtualcard/purchase-request?statuses=approved',
    ok,
  );
  return data.purchase_requests ?? [];
}

export async function getPurchaseRequestsOnDemand(
  withNumbers = false,
): Promise<VirtualCardPurchaseRequest[]> {
  // `withNumbers` is written out as 'true' or 'false'. It is false by default, so the holder's
  // data is asked for only when a caller wants it.
  const query = [
    'statuses=approved',
    'include_virtual_card=true',
    `include_vc_card_holder_data=${withNumbers}`,
    'include_store_details=true',
    'exclude_inactive_vc_pr=true',
  ];
  const { data } = await get<VirtualCardPurchaseRequest[] | null>(
    `/v2/virtualcard/purchase-requests?${query.join('&')}`,
  );
  // A null body becomes an empty list.
  return data || [];
}

/** One card with its number. */
export async function getOnDemandCardDetails(token: string): Promise<CardEntry> {
  // The holder's data is what brings the number; the amount and the store are switched off.
  const query = 'fetchCardHolderData=true&includePurchaseRequest=false&includeStoreDetails=false';
  return (await get<CardEntry>(`/v2/virtualcard/card/${encode(token)}?${query}`)).data;
}

/**
 * Says nothing to the back end about the amount's card, unlike the call below.
 */
export const deletePurchaseRequest = (uuid: string) =>
  del(`/api/v1/virtualcard/purchase-request/${encode(uuid)}`, ok);
/** Ends the amount's card too. */
export const deletePurchaseRequestOnDemand = (uuid: string) =>
  del(`/api/v1/virtualcard/purchase-request/${encode(uuid)}?terminateVirtualCard=true`, ok);

/**
 * The part of the body that both kinds of checkout share. The amount is in cents, so 25 dollars go
 * in as 2500, and the one financing option is fixed here for both.
 */
const newCheckout = (total_original_currency_amount_in_cents: number, currency_code: string) => ({
  total_original_currency_amount_in_cents,
  description: '',
  success_url: '',
  currency_code,
  financing_options: ['4-pay-biweekly'],
});

export const createPurchaseRequestCheckout = async (cents: number, currencyCode: string) =>
  (await post<CheckoutObject>('/v3/api/checkout/create-vc', newCheckout(cents, currencyCode), ok)).data;

/**
 * Posts to another path than `createPurchaseRequestCheckout` and adds the usage type and the
 * store, which may be undefined.
 */
export async function createOnDemandPRCheckout(
  cents: number,
  currencyCode: string,
  usage_type: UsageType,
  associated_merchant_uuid?: string,
) {
  const body = { ...newCheckout(cents, currencyCode), associated_merchant_uuid, usage_type };
  return (await post<CheckoutObject>('/v3/api/checkout/create-pr', body, ok)).data;
}

/** The smallest amount to ask for, in cents; it may differ by store. */
export async function getMinimumPurchaseRequestAmountInCents(merchantUUID?: string): Promise<number> {
  // Without an id, or with an empty one, the path names no store and has no slash at its end.
  const store = merchantUUID ? `/${encode(merchantUUID)}` : '';
  // An empty body may arrive as '' and becomes 0, so callers can reckon with the result.
  return (await get<number | ''>(`/v3/api/checkout/min-pr-amount${store}`)).data || 0;
}

// Paying instalments in cash

/** 201 without a denial is a yes. */
export const getCashPayEligibility = async (installment_uuids: string[]) =>
  (await post<CashPayEligibility>('/v1/cash-pay/', { installment_uuids }, accept(http.StatusCreated))).data;

/**
 * The path says which request the barcode is for, so the body is empty.
 */
export const getPaymentBarcodeData = async (requestUUID: string) =>
  (await post<PaymentBarcode>(`/v1/cash-pay/${encode(requestUUID)}/barcode`, {})).data;

/**
 * A GET without a body: request and barcode are both named in the path, each encoded by itself.
 */
export const confirmCashPayment = async (requestUUID: string, barcodeUUID: string) =>
  (await get<CashPayConfirmation>(`/v1/cash-pay/${encode(requestUUID)}/barcode/${encode(barcodeUUID)}`)).data;
