/*
 * Turns operations on cards, stores, checkouts and cash payments into HTTP calls. Where the answer
 * matters, answerOf passes it through a reader built from record, list, listOf or inField; the
 * other calls hand back the client's promise. Configuration is read at the moment of a call, and
 * no state is kept between calls. Failures are left to the callers, such as the sagas, which
 * decide whether to look up what a lost answer did.
 */
import { phonePlatform } from '@/platform/device';
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, inField, list, listOf, optional, type Read, record, text } from '@/core/http/answer';
import { del, get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { isRecord } from '@/core/utils/isRecord';
import { checkoutObject } from '@/features/paying/checkout/model/checkoutApi';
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
 * Applied to tokens and UUIDs before they enter a path, so that a slash or question mark inside
 * one can't change the address.
 */
const encode = encodeURIComponent;
/** For calls where the back end means 200 only. */
const ok = accept(http.StatusOK);
/**
 * A function and not a constant, so that the base address is taken from the configuration that is
 * current when the call is made. The accepted status comes along with it.
 */
const cardService = () => ({ baseURL: ConfigMap.getCurrent().urls.vorplaVirtualCardAPI, ...ok });

const cardEntry = record<CardEntry>();
/** A single card may come without a list around it. */
const cardEntries: Read<CardEntry[]> = (sent) =>
  isRecord(sent) ? [cardEntry(sent)] : listOf(cardEntry)(sent);

// The lasting card

export const onboardCard = (program_token: string, provision?: Provision) =>
  post(`/v2/virtualcard/onboard?platform=${phonePlatform}`, { provision, program_token });

/** What issuing the card answered; also without one the card is issued. */
export const readDecision = optional(record<Underwriting>());

/**
 * Asks for one multi-use card at most, active or suspended, and still answers a list. A lone
 * object in `data` is wrapped by cardEntries, so callers handle one shape only.
 */
export function getVorplaCard(): Promise<CardEntry[]> {
  const query = 'cardType=multi_use&fetchCardHolderData=true&states=active,suspended&sortDir=DESC&limit=1';
  return answerOf(get(`/v2/virtualcard/cards?${query}`, ok), inField('data', cardEntries));
}

/** Locks the card. */
export const disableVC = (program_token: string, virtual_card_token: string) =>
  post('/v2/virtualcard/disable-card', { program_token, virtual_card_token }, ok);
/** Unlocks it. */
export const enableVC = (program_token: string, virtual_card_token: string) =>
  post('/v2/virtualcard/enable-card', { program_token, virtual_card_token }, ok);
export const reportFraudVC = (report: FraudReport) => post('/v2/virtualcard/report-fraud', report, ok);

/**
 * The list carries the priorities: the sagas send one plan at 1, or two plans at 1 and 2.
 */
export const setCardPreferences = (program_token: string, card_preferences: CardPreference[]) =>
  post('/v3/vorpla-card/set-card-preference', { program_token, card_preferences }, ok);

/**
 * Serves two purposes in the sagas: filling the store, and finding out whether a change of
 * preferences arrived after its answer was lost.
 */
export const getCardPreferences = (programToken: string) =>
  answerOf(
    get(`/v3/vorpla-card/${encode(programToken)}/fetch-card-preferences`, ok),
    inField('card_preferences', list<CardPreference>),
  );

// The phone's wallet

function walletQuery(query: WalletTokenQuery): string {
  // Apple's fields are used only when nonce and nonce_signature are both filled. With one of them
  // missing, or with another wallet type, the list is empty.
  const fields =
    query.wallet_type === 'ANDROID_PAY'
      ? (['wallet_type', 'wallet_account_id', 'device_id'] as const)
      : query.wallet_type === 'APPLE_PAY' && query.nonce && query.nonce_signature
        ? (['wallet_type', 'nonce', 'nonce_signature'] as const)
        : [];
  // A missing field is still sent, with nothing after the equals sign: an Android query without a
  // device ends in `device_id=`.
  const pairs = fields.map((field) => `${field}=${encode(query[field] ?? '')}`);
  // The question mark belongs to the result, so the caller can append it to a path as it is, also
  // when there are no fields.
  return pairs.length ? `?${pairs.join('&')}` : '';
}

export function getWalletToken(query: WalletTokenQuery): Promise<string> {
  const path = `/v1/card/user/programs/${encode(query.program_token)}/token-activation${walletQuery(query)}`;
  // The wallet also decides which field of the answer is read: ANDROID_PAY leads to
  // android_pay_token_reference_id, anything else to apple_pay_token_reference_id.
  const wallet = query.wallet_type === 'ANDROID_PAY' ? 'android_pay' : 'apple_pay';
  return answerOf(get(path, cardService()), inField(`${wallet}_token_reference_id`, text));
}

export const sendTokenData = (tokenData: object) =>
  post('/v1/card/token-activation/auto', tokenData, cardService());

/**
 * The token is needed twice, encoded in the path and unchanged in the body.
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

/**
 * Leaves the answer unread; getProvisioningData makes this same call and reads it. Without a
 * provision the wallet's fields are undefined.
 */
export const provisionCardOnDemand = (cardToken: string, provision: Provision | undefined) =>
  post(`/v2/virtualcard/${encode(cardToken)}/provision`, walletRequest(provision));

/** What the wallet takes in place of the card's number. */
export const getProvisioningData = (cardToken: string, provision: Provision) =>
  answerOf(
    provisionCardOnDemand(cardToken, provision),
    record<AppleProvisioningData | AndroidProvisioningData>(),
  );

/** Prepares the lasting card, which the back end finds by itself. */
export const onProvisionCard = (_programToken: string, provision: Provision) =>
  post(`/v2/virtualcard/provision?platform=${phonePlatform}`, walletRequest(provision));

// Programmes and stores

export const getUserCPMs = () =>
  answerOf(get(`/v1/cpm/store-details?platform=${phonePlatform}`, ok), listOf(record<CpmStoreDetails>()));

/** Joins a store's programme. */
export const signup = (body: { cpm_code: string }) =>
  answerOf(post('/v1/cpm/signup', body, ok), record<ProgramData>({ cpm_name: text, cpm_steps: list }));

const storeLocation = record<StoreLocation>({
  store: text,
  dba: text,
  address: text,
  city: text,
  state: text,
  postal_code: text,
});

/**
 * A place is given by coordinates or by postal code; the distance is in miles.
 */
type Place = { lat?: number; lng?: number; postalCode: string; distance: number };

/**
 * A distance of 10.4 rounds to 10 and is sent as 11, while 10.6 is sent as 12.
 */
export function getStoreLocations({ lat, lng, postalCode, distance }: Place): Promise<StoreLocation[]> {
  // `lat` decides for the pair: undefined and -1 both mean that there is no position, and then the
  // postal code is sent instead. The two kinds of place are never sent together.
  const place = lat === undefined || lat === -1 ? { postalCode } : { lat, lng };
  // One mile more, so that what rounding cuts off is found too.
  const body = { distance_in_miles: Math.round(distance) + 1, ...place };
  return answerOf(post('/v1/cpm/nearby-stores', body, ok), listOf(storeLocation));
}

// Approved amounts and their cards

export const getPurchaseRequests = () =>
  answerOf(
    get('/api/v1/virtualcard/purchase-request?statuses=approved', ok),
    inField('purchase_requests', listOf(record<PurchaseRequest>())),
  );

/**
 * The flag is written into the query either way, as true or false. By default the cards come
 * without their holders' data, which is enough for looking up whether an amount still exists.
 */
export function getPurchaseRequestsOnDemand(withNumbers = false): Promise<VirtualCardPurchaseRequest[]> {
  const query = [
    'statuses=approved',
    'include_virtual_card=true',
    `include_vc_card_holder_data=${withNumbers}`,
    'include_store_details=true',
    'exclude_inactive_vc_pr=true',
  ];
  // The answer itself is the list here, unlike in getPurchaseRequests, which finds it under
  // `purchase_requests`.
  return answerOf(
    get(`/v2/virtualcard/purchase-requests?${query.join('&')}`),
    listOf(record<VirtualCardPurchaseRequest>()),
  );
}

/** One card with its number. */
export function getOnDemandCardDetails(token: string): Promise<CardEntry> {
  // The purchase request and the store are declined, so whoever needs them has to take them from
  // the list of amounts.
  const query = 'fetchCardHolderData=true&includePurchaseRequest=false&includeStoreDetails=false';
  return answerOf(get(`/v2/virtualcard/card/${encode(token)}?${query}`), cardEntry);
}

/**
 * Sends no word about a card. The sagas use it for amounts without a card of their own, and the
 * next method for the others.
 */
export const deletePurchaseRequest = (uuid: string) =>
  del(`/api/v1/virtualcard/purchase-request/${encode(uuid)}`, ok);
/** Ends the amount's card too. */
export const deletePurchaseRequestOnDemand = (uuid: string) =>
  del(`/api/v1/virtualcard/purchase-request/${encode(uuid)}?terminateVirtualCard=true`, ok);

/**
 * Common to both checkout calls, so that they offer the same financing. The amount is in cents:
 * 25.00 goes in as 2500.
 */
const newCheckout = (total_original_currency_amount_in_cents: number, currency_code: string) => ({
  total_original_currency_amount_in_cents,
  description: '',
  success_url: '',
  currency_code,
  financing_options: ['4-pay-biweekly'],
});

export const createPurchaseRequestCheckout = (cents: number, currencyCode: string) =>
  answerOf(post('/v3/api/checkout/create-vc', newCheckout(cents, currencyCode), ok), checkoutObject);

export function createOnDemandPRCheckout(
  cents: number,
  currencyCode: string,
  usage_type: UsageType,
  associated_merchant_uuid?: string,
) {
  // Without a store, associated_merchant_uuid is undefined, and JSON leaves such a field out.
  const body = { ...newCheckout(cents, currencyCode), associated_merchant_uuid, usage_type };
  return answerOf(post('/v3/api/checkout/create-pr', body, ok), checkoutObject);
}

/** The smallest amount to ask for, in cents; it may differ by store. */
export function getMinimumPurchaseRequestAmountInCents(merchantUUID?: string): Promise<number> {
  // Without a store the segment is dropped together with its slash, and the path ends at
  // min-pr-amount.
  const store = merchantUUID ? `/${encode(merchantUUID)}` : '';
  // A missing answer counts as 0, so no minimum applies; a number sent as text, such as "500",
  // becomes 500.
  return answerOf(get(`/v3/api/checkout/min-pr-amount${store}`), (sent) => Number(sent ?? 0));
}

// Paying instalments in cash

/** 201 without a denial is a yes. */
export const getCashPayEligibility = (installment_uuids: string[]) =>
  answerOf(
    post('/v1/cash-pay/', { installment_uuids }, accept(http.StatusCreated)),
    record<CashPayEligibility>(),
  );

/**
 * The body is empty because the path already names the request.
 */
export const getPaymentBarcodeData = (requestUUID: string) =>
  answerOf(post(`/v1/cash-pay/${encode(requestUUID)}/barcode`, {}), record<PaymentBarcode>());

/**
 * The barcode sits below its request in the path, so both UUIDs are needed, each encoded by
 * itself.
 */
export const confirmCashPayment = (requestUUID: string, barcodeUUID: string) =>
  answerOf(
    get(`/v1/cash-pay/${encode(requestUUID)}/barcode/${encode(barcodeUUID)}`),
    record<CashPayConfirmation>({ status_code: text }),
  );
