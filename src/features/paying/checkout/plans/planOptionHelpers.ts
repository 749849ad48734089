/*
 * Turns the loan offers and declines of a checkout into the cards of the plan chooser. splitOffers
 * sorts offers by lender and interest, getFormattedOptions builds the cards with their titles and
 * payment texts, and getDefaultOption picks a code from such a list of cards. The functions hold
 * no state and work on cents, leaving the formatting to the money function that is passed in. Some
 * texts depend on the neighbouring offers, so the whole list has to be passed at once.
 */
import { i18n } from '@/core/i18n/i18n';
import {
  Lenders,
  OfferSelectionPreference,
  ProductCode,
  productCodeTerm,
  ProductPriorities,
  ProductPrioritiesPrioritizeNoSelection,
  ProductPrioritiesPrioritizePI5,
} from '../model/checkoutConstants';
import { DeclineReason } from '../declineConstants';
import { feeOf } from '../money/scheduleHelpers';
import type { FormatMoney } from '../money/useFormatMoney';
import type { Decline, LoanTerm, LoanTermsMetadata } from '../model/types';

export const isInHouse = ({ underwriting_institution: lender }: LoanTerm) =>
  lender === Lenders.Vorpla || lender === Lenders.WebBank;

/** Offers of a lender that we don't know are in none of the lists. */
export function splitOffers(offers: LoanTerm[]) {
  // The partner's offers are divided by whether the APR is truthy, so an offer with an APR of 0
  // and one with no APR both land in trueZeroNonVorplaOffers.
  const ofPartner = offers.filter((offer) => offer.underwriting_institution === Lenders.Bread);
  return {
    vorplaOffers: offers.filter(isInHouse),
    nonVorplaOffers: ofPartner.filter((offer) => offer.plan.installment_plan.apr),
    trueZeroNonVorplaOffers: ofPartner.filter((offer) => !offer.plan.installment_plan.apr),
  };
}

/** One card of the chooser: an offer, a plan that was declined, or the way to the partner lender. */
export type FormattedOption = {
  /**
   * Not unique within a list: declined plans all carry the same pseudo code, so don't use it alone
   * as a key. Cards without an offer can't be looked up among the loan terms by this code.
   */
  code: string;
  title: string;
  text?: string;
  offer?: LoanTerm;
  decline?: { code: string; values: Record<string, string> };
};

const { Vorpla4PayBiweekly, WebBank4PayBiweekly } = ProductCode;
/**
 * Typed as plain strings so that includes accepts whatever code an offer carries.
 */
const SHORT_PLANS: string[] = [
  ProductCode.VorplaPayInFull,
  ProductCode.Vorpla2PayBiweekly,
  ProductCode.WebBank2PayBiweekly,
];

/**
 * Month ranges by merchant id. An id without an entry gets the default, so 69618 reads 3 to 18 and
 * an unlisted id reads 3 to 48.
 */
export const merchantMinMaxNumbers: Record<string, { minMonths: number; maxMonths: number }> = {
  193835: { minMonths: 3, maxMonths: 36 },
  69618: { minMonths: 3, maxMonths: 18 },
  default: { minMonths: 3, maxMonths: 48 },
};

/**
 * A missing count takes the plural text, as 1 alone selects the singular.
 */
export const countOfPayments = (count?: number) =>
  i18n.t(count === 1 ? 'checkout.onePayment' : 'checkout.payments', { count });

/**
 * Declines matter only when the shopper has little to choose from: no offer at all, or a single
 * one from SHORT_PLANS. One decline beside one short offer gives true; beside two offers it gives
 * false, even if both are short.
 */
export const includesPossibleDeclines = (offers: LoanTerm[] = [], declines: Decline[] = []) =>
  declines.length > 0 &&
  (offers.length === 0 || (offers.length === 1 && SHORT_PLANS.includes(offers[0].code)));

/**
 * The first code passes for one in-house lender, the second for both. A decline with any other
 * code, or from any other lender, gets no card.
 */
const shouldShowDecline = ({ lender, product_code }: Decline) =>
  (lender === Lenders.WebBank && product_code === WebBank4PayBiweekly) ||
  ((lender === Lenders.WebBank || lender === Lenders.Vorpla) && product_code === Vorpla4PayBiweekly);

/**
 * The service fee is paid with the first installment, so it is added there and nowhere else. An
 * adjusted offer of 4000 and then 2000 cents with a fee of 150 reads 4150 first and 2000 later.
 */
function getPaymentText(offer: LoanTerm, anyOfferHasServiceFee: boolean, money: FormatMoney): string {
  // The original amount wins over the current one where both are present. The zeros cover a plan
  // with fewer than two installments.
  const [first = 0, second = 0] = offer.plan.installments.map(
    (one) => one.original_amount_in_cents ?? one.amount_in_cents,
  );
  const fee = feeOf(offer.metadata?.service_fee);
  const feeText = fee ? `${i18n.t('checkout.withFee', { fee: money(fee) })}\u00a0` : '';
  if (offer.is_adjusted_offer)
    return feeText + i18n.t('checkout.adjustedPayments', { first: money(first + fee), later: money(second) });
  // Saying that a plan has no fee helps only where another plan has one. Adjusted offers have
  // returned by now and never get this remark.
  const noFeeText = anyOfferHasServiceFee ? `${i18n.t('checkout.withoutFee')} ` : '';
  return (feeText || noFeeText) + i18n.t('checkout.firstPayment', { amount: money(first + fee) });
}

type OnOffer = {
  offers: LoanTerm[];
  shouldShowMonthlyOption: boolean;
  termsMetadata?: LoanTermsMetadata;
  merchantId?: number;
};

/**
 * The order of the result is the order of the cards: offers as received, then declined plans, then
 * the monthly option. getDefaultOption relies on it to settle ties.
 */
export function getFormattedOptions(
  { offers, shouldShowMonthlyOption, termsMetadata, merchantId = 0 }: OnOffer,
  money: FormatMoney,
): FormattedOption[] {
  const declines = termsMetadata?.declines ?? [];
  const codes = [...offers.map((one) => one.code), ...declines.map((one) => one.product_code ?? '')];
  // Offers and declines are counted together, including declines that get no card. With one offer
  // and one decline of term 4 the count is 2, so the offer's title says 4 payments, whatever its
  // own number of installments is.
  const hasSeveralOfFour = codes.filter((code) => productCodeTerm[code] === 4).length > 1;
  const anyOfferHasServiceFee = offers.some((offer) => feeOf(offer.metadata?.service_fee) > 0);
  // When this is missing or 0, a decline for exceeding the limit keeps its plain reason code, so
  // the shopper isn't told of a spending power of nothing.
  const power = termsMetadata?.credit_limit?.available_credit_limit_in_cents;

  const options = offers.map((offer): FormattedOption => ({
    code: offer.code,
    title: countOfPayments(
      hasSeveralOfFour && productCodeTerm[offer.code] === 4
        ? 4
        : offer.plan.installment_plan.number_of_installments,
    ),
    text: getPaymentText(offer, anyOfferHasServiceFee, money),
    offer,
  }));
  // The condition picks the list to loop over: the declines worth showing, or an empty list that
  // skips the loop.
  for (const { reason, product_code = '' } of includesPossibleDeclines(offers, declines)
    ? declines.filter(shouldShowDecline)
    : []) {
    options.push({
      code: ProductCode.PseudoNoProductAvailable,
      title: i18n.t('checkout.unavailablePlan', { plan: countOfPayments(productCodeTerm[product_code]) }),
      decline:
        reason === DeclineReason.ExceedCreditLimit && power
          ? { code: 'insufficient_credit_limit_with_power', values: { spendingPower: money(power, false) } }
          : { code: reason || 'default', values: {} },
    });
  }
  if (shouldShowMonthlyOption) {
    const { minMonths, maxMonths } = merchantMinMaxNumbers[merchantId] ?? merchantMinMaxNumbers.default;
    options.push({
      code: ProductCode.PseudoMonthlyAvailable,
      title: i18n.t('checkout.longTerm'),
      text: i18n.t('checkout.longTermRange', { minMonths, maxMonths }),
    });
  }
  return options;
}

/**
 * A preference without an entry here falls back to ProductPriorities. getDefaultOption walks the
 * chosen list from the top and matches each part anywhere within a card's code, so an earlier part
 * beats an earlier card, and card order decides only between matches of the same part. With no
 * match the result is undefined.
 */
const priorities: Partial<Record<string, string[]>> = {
  [OfferSelectionPreference.PI5]: ProductPrioritiesPrioritizePI5,
  [OfferSelectionPreference.NoSelection]: ProductPrioritiesPrioritizeNoSelection,
};

/** The code that the chooser proposes, if any. */
export const getDefaultOption = (options: FormattedOption[], preference = '') =>
  (priorities[preference] ?? ProductPriorities).flatMap((part) =>
    options.filter(({ code }) => code.includes(part)),
  )[0]?.code;
