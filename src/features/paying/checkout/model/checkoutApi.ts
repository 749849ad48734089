/*
 * Talks to the back end about a checkout: each function builds one request, and most read the
 * answer through a parser, so callers get typed data. The parsers for accounts, loan terms and
 * spends are defined once and reused wherever an answer contains them. An order is described by
 * one OrderRequest, which decideAuth uses to ask for approval and finalizeCheckout to place it;
 * only a literal true counts as approval. No state is kept here, and the order of the calls is
 * left to the caller.
 */
import { answerOf, inField, list, listOf, optional, record, text, orEmpty } from '@/core/http/answer';
import { get, post, put } from '@/core/http/client';
import { lookUpInTime } from '@/core/http/lookUpInTime';
import { accept, http } from '@/core/http/status';
import { isRecord } from '@/core/utils/isRecord';
import { subscriptionProduct } from '@/features/paying/plans/model/subscriptionApi';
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
  LoanTerm,
  LoanTermsAnswer,
  LoanTermsMetadata,
  PromoAnswer,
  ServiceFee,
} from './types';

const CHECKOUT = '/v3/api/checkout';
/**
 * Deciding on terms may take longest, 300_000 against 180_000 for placing the order. Calls that
 * set no timeout of their own get what the client gives them.
 */
const LOAN_TERMS_TIMEOUT = 300_000;
const FINALIZE_TIMEOUT = 180_000;

/**
 * For requests where StatusOK is the one status that counts as success; decideAuth lists more of
 * them for itself.
 */
const ok = accept(http.StatusOK);
/**
 * Identifiers go into paths and queries, so they are encoded first: 'a/b' becomes 'a%2Fb' and
 * can't add a segment to the path.
 */
const id = encodeURIComponent;

/**
 * Used for the whole checkout and for the answer of updateCheckoutAccounts, so both read the
 * account fields in the same way.
 */
const accounts = {
  paying_account_uuid: text,
  down_payment_account_uuid: text,
  scheduled_payment_account_uuid: text,
};
export const checkoutObject = record<CheckoutObject>({
  ...accounts,
  merchant_name: text,
  disclosures: list,
  available_add_ons: list,
});
const loanTerm = record<LoanTerm>({ plan: record<LoanTerm['plan']>({ installments: list }) });
const spends = listOf(record<CheckoutSpend>({ expires_at: text }));

export const getCheckout = (uuid: string) =>
  answerOf(get(`${CHECKOUT}/${id(uuid)}?inside_popup=false&inside_iframe=false`, ok), checkoutObject);

/** The checkout, if its order was placed. For whoever waits, so it doesn't take long. */
export async function findPlacedCheckout(uuid: string): Promise<CheckoutObject | undefined> {
  // A lookup that rejects makes this promise reject too. So undefined means that the checkout was
  // read and has no completion, not that reading it failed.
  const checkout = await lookUpInTime(() => getCheckout(uuid));
  return checkout.completion && checkout;
}

export const inspectCheckout = (uuid: string) =>
  answerOf(
    post(`${CHECKOUT}/inspect/${id(uuid)}`, {}, ok),
    orEmpty(
      record<{ next_steps: string[]; user_verification_options: string[] }>({
        next_steps: list,
        user_verification_options: list,
      }),
    ),
  );

/**
 * The disclosure ids are a required argument because the callers differ: requestLoanTerms sends
 * null and decideAuth an empty list. Both stay in the JSON, whereas undefined would drop the
 * field.
 */
const underwritingMetadata = (device: DeviceData, accepted_disclosure_ids: string[] | null) => ({
  blackbox: device.blackbox,
  accertify_blackbox: device.accertifyBlackbox,
  source: SOURCE_CHECKOUT,
  front_end_retry_times: device.scriptRetryTimes,
  accepted_disclosure_ids,
  device_transaction_id: device.deviceTransactionID,
});

/**
 * Spreading `ok` keeps the accepted status and adds the longer timeout beside it; passing the
 * timeout alone would lose the status rule.
 */
export const requestLoanTerms = (device: DeviceData, uuid: string) =>
  answerOf(
    post(
      `${CHECKOUT}/decide-loan-terms/${id(uuid)}`,
      { ignore_loan_term_selection: false, underwriting_metadata: underwritingMetadata(device, null) },
      { ...ok, timeout: LOAN_TERMS_TIMEOUT },
    ),
    orEmpty(
      record<LoanTermsAnswer>({
        available_installment_plans: listOf(loanTerm),
        next_steps: list,
        underwriting_response_metadata: optional(
          record<LoanTermsMetadata>({ declines: list, selected_loan_term: optional(loanTerm) }),
        ),
      }),
    ),
  );

/**
 * The answer isn't parsed, so callers should rely on no more than success or failure.
 */
export const setLoanTerm = (loan_term_uuid: string, checkout_uuid: string) =>
  post(`${CHECKOUT}/set-loan-term`, { checkout_uuid, loan_term_uuid });

type DocumentsRequest = { checkoutUUID: string; lender: string; externalID: string; types: string[] };

/**
 * Several documents come in one request. Each type is encoded before joining, so the commas
 * between them stay separators: ['tila', 'loan-agreement'] gives types=tila,loan-agreement.
 */
export const fetchDisclosures = ({ checkoutUUID, lender, externalID, types }: DocumentsRequest) =>
  answerOf(
    get(
      `${CHECKOUT}/${id(checkoutUUID)}/disclosures/${id(lender)}/${id(externalID)}?types=${types.map(id).join(',')}`,
      ok,
    ),
    orEmpty(record<LoanDocuments>()),
  );

/**
 * Only the type of the disclosure is sent; its other fields play no part.
 */
export const createDisclosureEvent = ({ disclosure_type }: Disclosure, event: DisclosureEvent) =>
  post(`/v1/disclosure/user/v2/${id(disclosure_type)}/${event}`, {});

export const getServiceFee = ({
  checkoutUUID,
  subscriptionAdded,
}: {
  checkoutUUID: string;
  subscriptionAdded: boolean;
}) =>
  answerOf(
    get(`${CHECKOUT}/${id(checkoutUUID)}/service-fee?subscription_added=${subscriptionAdded}`),
    record<ServiceFee>(),
  );

type PromoRequest = { checkoutUUID: string; code?: string; promoUUID?: string };

/**
 * Serialising to JSON drops undefined fields, so a promo given by code sends no opt_in_promo_uuid,
 * and one given by uuid sends no promo_code.
 */
const promoBody = ({ checkoutUUID, code, promoUUID }: PromoRequest) => ({
  checkout_uuid: checkoutUUID,
  promo_code: code,
  opt_in_promo_uuid: promoUUID,
});

export const requestApplyPromo = (promo: PromoRequest) =>
  answerOf(
    post(`${CHECKOUT}/apply-promo`, promoBody(promo)),
    orEmpty(record<PromoAnswer>({ applied_spends: spends })),
  );

/**
 * Builds its body as requestApplyPromo does, so the request that applied a promo can also remove
 * it.
 */
export const requestRemovePromo = (promo: PromoRequest) => post(`${CHECKOUT}/delete-promo`, promoBody(promo));

export const getPromos = (uuid: string) =>
  answerOf(get(`${CHECKOUT}/promos/${id(uuid)}`, ok), listOf(record<CheckoutPromo>()));

/**
 * These come wrapped in an `applied_spends` field, unlike promos and payment methods, which are
 * read as bare lists.
 */
export const getSpends = (uuid: string) =>
  answerOf(get(`${CHECKOUT}/${id(uuid)}/spends`, ok), inField('applied_spends', spends));

export const getPaymentMethods = (uuid: string) =>
  answerOf(
    get(`${CHECKOUT}/${id(uuid)}/payment-methods`, ok),
    listOf(record<CheckoutPaymentMethod>({ institution_name: text, account_short_id: text })),
  );

/** One of the two. An empty account for the later payments means none yet. */
export type AccountChoice =
  { down_payment_account_uuid: string } | { scheduled_payment_account_uuid: string };

/**
 * Only the chosen account's field is sent. The other must stay absent and not be sent empty,
 * because an empty account has a meaning of its own.
 */
export const updateCheckoutAccounts = (choice: AccountChoice, checkout_uuid: string) =>
  answerOf(
    put(`${CHECKOUT}/payment-account`, { ...choice, checkout_uuid }),
    optional(record<CheckoutAccounts>(accounts)),
  );

export const getUpsellSubscriptionProducts = (language: string) =>
  answerOf(get(`/v1/subscription/v1/products/upsell?locale=${id(language)}`), listOf(subscriptionProduct));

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
  checkoutUUID: string;
  /**
   * Sent as payment_account_token, and by finalizeCheckout alone; decideAuth sends neither
   * account.
   */
  downPaymentAccountToken: string;
  scheduledPaymentAccountToken: string;
  /**
   * Sent by both decideAuth and finalizeCheckout, as are the add-ons. Use the same OrderRequest
   * for both calls, or the approval is for something other than what is placed.
   */
  skipApplyingVorplaSpends: boolean;
  acceptedAddOns: AcceptedAddon[];
  subscriptionAdded: boolean;
  useVorplaBalance: boolean;
  /**
   * Sent whether or not useVorplaBalance is true.
   */
  usableVorplaBalance: number;
  joinsLumivo: boolean;
};

/** Whether the order may be placed. */
export const decideAuth = (order: OrderRequest, device: DeviceData) =>
  answerOf(
    post(
      `${CHECKOUT}/decide-auth`,
      {
        checkout_uuid: order.checkoutUUID,
        underwriting_metadata: underwritingMetadata(device, []),
        skip_applying_spends: order.skipApplyingVorplaSpends,
        accepted_add_ons: order.acceptedAddOns,
      },
      accept(http.StatusOK, http.StatusAccepted, http.StatusNoContent),
    ),
    inField(
      'underwriting_result',
      inField('is_approved', (sent) => sent === true),
    ),
  );

/**
 * An answer that isn't a record gives undefined instead of an error, so undefined is a success
 * without details. A timeout, on the other hand, doesn't show whether the order went through;
 * findPlacedCheckout can look that up.
 */
export const finalizeCheckout = (order: OrderRequest) =>
  answerOf(
    post(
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
    // The order is placed, whatever is said of it.
    (sent): FinalizeAnswer | undefined => (isRecord(sent) ? sent : undefined),
  );
