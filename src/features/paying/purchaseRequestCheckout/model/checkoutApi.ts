/*
 * Holds the checkout's calls to the back end, from loading an order through loan terms, promos and
 * accounts to placing it. Each function translates the app's names into the back end's fields and
 * returns the promise, so failures reach the caller. Most answers pass through body, which makes
 * an empty one undefined; the list getters go on to make that an empty list. An order is
 * authorised with decideAuth and placed with finalizeCheckout, both fed from the same
 * OrderRequest.
 */
import { get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { SubscriptionProduct } from '@/features/paying/vorplaPremium/model/types';
import { SOURCE_CHECKOUT } from './checkoutConstants';
import type {
  AcceptedAddon,
  CheckoutAccounts,
  CheckoutObject,
  CheckoutPaymentMethod,
  CheckoutPromo,
  CheckoutSpend,
  DeviceData,
  Disclosure,
  DisclosureEvent,
  FinalizeAnswer,
  LoanDocuments,
  LoanTermsAnswer,
  PromoAnswer,
  ServiceFee,
} from './types';

const CHECKOUT = '/v3/api/checkout';
/**
 * In milliseconds: five minutes for loan terms, three for placing the order, and twenty seconds
 * for a look-up.
 */
const LOAN_TERMS_TIMEOUT = 300_000;
const FINALIZE_TIMEOUT = 180_000;
const LOOK_UP_TIMEOUT = 20_000;

/**
 * For calls where only status 200 counts as success. Calls without it leave that to the client's
 * own rule.
 */
const ok = accept(http.StatusOK);
/**
 * Escapes a value before it enters a URL, so that 'a/b' becomes 'a%2Fb' and stays one path
 * segment.
 */
const id = encodeURIComponent;

/** Where the back end sent no body, the client hands over an empty text. */
const body = async <Body>(answer: Promise<{ data: Body | '' }>) => (await answer).data || undefined;

/**
 * Returns the data as it came, without body, so callers get no undefined for an empty answer.
 */
export const getCheckout = async (uuid: string, timeout?: number) =>
  (
    await get<CheckoutObject>(`${CHECKOUT}/${id(uuid)}?inside_popup=false&inside_iframe=false`, {
      ...ok,
      timeout,
    })
  ).data;

/** The checkout, if its order was placed. For whoever waits, so it doesn't take long. */
export async function findPlacedCheckout(uuid: string): Promise<CheckoutObject | undefined> {
  // A failed or late look-up rejects; it doesn't pass for an order that wasn't placed.
  const checkout = await getCheckout(uuid, LOOK_UP_TIMEOUT);
  return checkout.completion && checkout;
}

export const inspectCheckout = (uuid: string) =>
  body(
    post<{ next_steps?: string[]; user_verification_options?: string[] }>(
      `${CHECKOUT}/inspect/${id(uuid)}`,
      {},
      ok,
    ),
  );

/**
 * Shared by requestLoanTerms, which passes null for the disclosures, and decideAuth, which passes
 * an empty list.
 */
const underwritingMetadata = (device: DeviceData, accepted_disclosure_ids: string[] | null) => ({
  blackbox: device.blackbox,
  accertify_blackbox: device.accertifyBlackbox,
  source: SOURCE_CHECKOUT,
  front_end_retry_times: device.scriptRetryTimes,
  accepted_disclosure_ids,
  device_transaction_id: device.deviceTransactionID,
});

export const requestLoanTerms = (device: DeviceData, uuid: string) =>
  body(
    post<LoanTermsAnswer>(
      `${CHECKOUT}/decide-loan-terms/${id(uuid)}`,
      { ignore_loan_term_selection: false, underwriting_metadata: underwritingMetadata(device, null) },
      { ...ok, timeout: LOAN_TERMS_TIMEOUT },
    ),
  );

export const setLoanTerm = (loan_term_uuid: string, checkout_uuid: string) =>
  post(`${CHECKOUT}/set-loan-term`, { checkout_uuid, loan_term_uuid });

export type DocumentsRequest = { checkoutUUID: string; lender: string; externalID: string; types: string[] };

/**
 * Each type is escaped before joining, so the commas between them stay separators: 'a b' and 'c'
 * give types=a%20b,c.
 */
export const fetchDisclosures = ({ checkoutUUID, lender, externalID, types }: DocumentsRequest) =>
  body(
    get<LoanDocuments>(
      `${CHECKOUT}/${id(checkoutUUID)}/disclosures/${id(lender)}/${id(externalID)}?types=${types.map(id).join(',')}`,
      ok,
    ),
  );

export const createDisclosureEvent = ({ disclosure_type }: Disclosure, event: DisclosureEvent) =>
  post(`/v1/disclosure/user/v2/${id(disclosure_type)}/${event}`, {});

export const getServiceFee = async ({
  checkoutUUID,
  subscriptionAdded,
}: {
  checkoutUUID: string;
  subscriptionAdded: boolean;
}) =>
  (
    await get<ServiceFee>(
      `${CHECKOUT}/${id(checkoutUUID)}/service-fee?subscription_added=${subscriptionAdded}`,
    )
  ).data;

export type PromoRequest = { checkoutUUID: string; code?: string; promoUUID?: string };

/**
 * Serves applying and removing alike. A promo is named by its code or its UUID, and JSON omits the
 * one left undefined.
 */
const promoBody = ({ checkoutUUID, code, promoUUID }: PromoRequest) => ({
  checkout_uuid: checkoutUUID,
  promo_code: code,
  opt_in_promo_uuid: promoUUID,
});

export const requestApplyPromo = (promo: PromoRequest) =>
  body(post<PromoAnswer>(`${CHECKOUT}/apply-promo`, promoBody(promo)));

export const requestRemovePromo = (promo: PromoRequest) => post(`${CHECKOUT}/delete-promo`, promoBody(promo));

export const getPromos = async (uuid: string) =>
  (await body(get<CheckoutPromo[]>(`${CHECKOUT}/promos/${id(uuid)}`, ok))) ?? [];

/**
 * Two cases end in an empty list: no body at all, and a body without applied_spends.
 */
export const getSpends = async (uuid: string) =>
  (await body(get<{ applied_spends?: CheckoutSpend[] }>(`${CHECKOUT}/${id(uuid)}/spends`, ok)))
    ?.applied_spends ?? [];

export const getPaymentMethods = async (uuid: string) =>
  (await body(get<CheckoutPaymentMethod[]>(`${CHECKOUT}/${id(uuid)}/payment-methods`, ok))) ?? [];

/** One of the two. An empty account for the later payments means none yet. */
export type AccountChoice =
  { down_payment_account_uuid: string } | { scheduled_payment_account_uuid: string };

/**
 * Spreading accounts sends just the key that the caller chose, so the other account goes
 * unmentioned in the request.
 */
export const updateCheckoutAccounts = ({
  accounts,
  checkoutUUID,
}: {
  accounts: AccountChoice;
  checkoutUUID: string;
}) =>
  body(put<CheckoutAccounts>(`${CHECKOUT}/payment-account`, { ...accounts, checkout_uuid: checkoutUUID }));

export const getUpsellSubscriptionProducts = async (language: string) =>
  (await body(get<SubscriptionProduct[]>(`/v1/subscription/v1/products/upsell?locale=${id(language)}`))) ??
  [];

/**
 * The checkout's UUID travels in the metadata, which ties the new subscription to this order.
 */
export const joinUpsellSubscription = ({
  productID,
  planID,
  checkoutUUID,
}: {
  productID: string;
  planID: string;
  checkoutUUID: string;
}) =>
  post('/v1/subscription/v1/users/me/subscription', {
    product_id: productID,
    plan_id: planID,
    metadata: { checkout_uuid: checkoutUUID, source: SOURCE_CHECKOUT },
  });

/** An order as the shopper saw it when they pressed the button. */
export type OrderRequest = {
  /**
   * finalizeCheckout sends every field of this type; decideAuth needs only the checkout, the
   * spends choice and the add-ons. Passing both the same object keeps the order placed equal to
   * the one authorised.
   */
  checkoutUUID: string;
  downPaymentAccountToken: string;
  scheduledPaymentAccountToken: string;
  skipApplyingVorplaSpends: boolean;
  acceptedAddOns: AcceptedAddon[];
  subscriptionAdded: boolean;
  useVorplaBalance: boolean;
  usableVorplaBalance: number;
  joinsLumivo: boolean;
};

/**
 * Accepts 200, 202 and 204. A 204 carries no body, so the result may be undefined, and callers
 * must not take a missing underwriting_result for an approval.
 */
export const decideAuth = (order: OrderRequest, device: DeviceData) =>
  body(
    post<{ underwriting_result?: { is_approved?: boolean } }>(
      `${CHECKOUT}/decide-auth`,
      {
        checkout_uuid: order.checkoutUUID,
        underwriting_metadata: underwritingMetadata(device, []),
        skip_applying_spends: order.skipApplyingVorplaSpends,
        accepted_add_ons: order.acceptedAddOns,
      },
      accept(http.StatusOK, http.StatusAccepted, http.StatusNoContent),
    ),
  );

/**
 * A timeout here doesn't tell whether the order went through, as the back end may still finish it;
 * findPlacedCheckout can answer that.
 */
export const finalizeCheckout = (order: OrderRequest) =>
  body(
    post<FinalizeAnswer>(
      `${CHECKOUT}/finalize`,
      {
        checkout_uuid: order.checkoutUUID,
        payment_account_token: order.downPaymentAccountToken,
        scheduled_payment_account_token: order.scheduledPaymentAccountToken,
        skip_applying_spends: order.skipApplyingVorplaSpends,
        accepted_add_ons: order.acceptedAddOns,
        subscription_added: order.subscriptionAdded,
        use_balance: order.useVorplaBalance,
        usable_vorpla_balance: order.usableVorplaBalance,
        joined_lumivo: order.joinsLumivo,
      },
      { timeout: FINALIZE_TIMEOUT },
    ),
  );
