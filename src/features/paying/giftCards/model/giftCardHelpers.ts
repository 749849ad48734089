/*
 * Turns what the back end says about gift cards into what the screens show: titles of terms,
 * pictures, values with their currency, and the reasons for a refused purchase. The functions
 * change none of their arguments and keep no state. Amounts arrive as decimal strings, which are
 * formatted as they are for one card but added up in whole cents. Error answers are read with more
 * suspicion, as their shape is checked step by step.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { isHttpClientError } from '@/core/utils/errors';
import { isRecord } from '@/core/utils/isRecord';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { PurchaseWithoutCard } from './giftCardActions';
import { DETAILS_TITLE, HOW_TO_USE_TITLE, TERMS_CONDITION_TITLE } from './giftCardConstants';
import type { GiftCard, GiftCardProviderStatus, GiftCardTerm } from './types';

/**
 * The underscores must go first: "marketing_how_to_use" becomes "marketing how to use", and only
 * then does the prefix with its space match, leaving "how to use".
 */
export const rewriteTermTitles = (title: string): string =>
  title.replaceAll('_', ' ').replaceAll('marketing ', '');

const termTitles: Record<string, TextKey | undefined> = {
  [DETAILS_TITLE]: 'accordions.title.details',
  [HOW_TO_USE_TITLE]: 'accordions.title.howToUse',
  [TERMS_CONDITION_TITLE]: 'accordions.title.termsCondition',
};

/** The back end's titles are English. Those that every card has are shown in the shopper's language. */
export function termTitleOf(term: string): string {
  // The lookup needs the exact spelling, capitals included. Any title outside the table is shown
  // as it came.
  const key = termTitles[term];
  return key ? i18n.t(key) : term;
}

/**
 * Uses || so that an empty address falls through to the next picture, and two empty ones give
 * undefined.
 */
export const giftCardImageOf = (merchant?: Pick<Store, 'gift_card_image_url' | 'gift_card_image_webp_url'>) =>
  merchant?.gift_card_image_webp_url || merchant?.gift_card_image_url || undefined;

/**
 * Case is ignored here, unlike in the table of translated titles.
 */
export const termsAndConditionsOf = (terms: GiftCardTerm[]): GiftCardTerm | undefined =>
  terms.find(({ title }) => title.toLowerCase() === TERMS_CONDITION_TITLE.toLowerCase());

const symbols: Record<string, string | undefined> = { USD: '$', CAD: '$' };
/**
 * An unlisted currency gets no symbol, so its amount stands as a bare number.
 */
export const currencySymbolOf = (code: string): string => symbols[code] ?? '';

/** With as many decimals as the back end sent. */
export function amountOnCard({ currency, amount }: Pick<GiftCard, 'currency' | 'amount'>): string {
  // "25.00" gives 2 decimals, "25.5" gives 1 and "25" gives 0.
  const precision = amount.split('.')[1]?.length ?? 0;
  return i18n.toCurrency(Number(amount), { unit: currencySymbolOf(currency), precision });
}

export const isGiftedCard = (card: GiftCard): boolean => !!card.share_email;

/** What a card is said to hold: a used one nothing, a present what was given. */
export const shownValueOf = (card: GiftCard, isGifted: boolean): string =>
  amountOnCard(card.available || isGifted ? card : { ...card, amount: '0' });

/**
 * Rounding is needed because the product of floats can fall short: 19.99 * 100 is
 * 1998.9999999999998, which must count as 1999.
 */
export const centsOnCard = (card: GiftCard): number => Math.round(Number(card.amount) * 100);

/** In dollars, of the cards that aren't used. */
export const getTotalPurchaseAmount = (cards: GiftCard[]): number =>
  cards.reduce((cents, card) => cents + (card.available ? centsOnCard(card) : 0), 0) / 100;

export const isProviderOutagesStatusDown = (provider?: GiftCardProviderStatus): boolean =>
  provider?.status === 'DOWN';

/**
 * The keys are typed as unknown so that an unchecked sub_code can be looked up directly; whatever
 * isn't listed gets the generic text.
 */
const notApproved = new Map<unknown, TextKey>([
  ['unpaid_user_rescheduled_payment', 'sagas.notApprovedError.unpaidUserRescheduledPayment'],
  ['over_max_merchant_open_order_count', 'sagas.notApprovedError.overMaxMerchantOpenOrderCount'],
  ['exceeds_new_customer_order_threshold', 'sagas.notApprovedError.exceedsNewCustomerOrderThreshold'],
  ['exceeded_max_open_orders', 'sagas.notApprovedError.exceededMaxOpenOrders'],
]);

/** What a purchase's error answer says, if it is one of the back end's own. */
export function purchaseRefusalOf(error: unknown): PurchaseWithoutCard | undefined {
  // The expected body is an array whose first entry holds the code. A failure without a response,
  // or with another body, ends as undefined.
  const body: unknown = isHttpClientError(error) ? error.response?.data : undefined;
  const entry: unknown = Array.isArray(body) ? body[0] : undefined;
  if (!isRecord(entry)) return undefined;
  const retry = typeof entry.retry_identifier === 'string' ? entry.retry_identifier : '';
  const refused = (key: TextKey, retryIdentifier: string, includeBlogLink = false): PurchaseWithoutCard => ({
    outcome: 'refused',
    message: i18n.t(key),
    retryIdentifier,
    includeBlogLink,
  });
  // An unknown code gives undefined rather than a refusal, since "refused" is what lets a screen
  // offer to buy again. An authorization error drops the retry identifier, so a later try doesn't
  // carry it.
  switch (entry.code) {
    case 'not_approved_error':
      return refused(
        notApproved.get(entry.sub_code) ?? 'sagas.notApprovedError.notApprovedGeneric',
        retry,
        entry.sub_code === 'exceeds_new_customer_order_threshold',
      );
    case 'bad_input_error':
      return refused('sagas.badInputError', retry);
    case 'provider_error':
      return refused('sagas.providerError', retry);
    case 'authorization_error':
      return refused('sagas.authorizationError', '');
    default:
      return undefined;
  }
}
