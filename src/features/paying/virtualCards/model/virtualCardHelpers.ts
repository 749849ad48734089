import { i18n } from '@/core/i18n/i18n';
import { isRecord } from '@/core/utils/isRecord';
import type { Underwriting } from '@/features/stores/storeDirectory/model/types';
import type { CardPreference, PurchaseRequest, VirtualCard } from './types';

// The card's programme

/** The token of the shopper's lasting card in a programme, or an empty text. */
export function findVirtualCardToken(
  underwriting: Underwriting | null | undefined,
  programToken: string | undefined,
): string {
  const program = underwriting?.program_statuses?.find(
    ({ program_token }) => !!program_token && program_token === programToken,
  );
  return program?.virtual_card_token || '';
}

// Payment plans of the card

type Preferences = readonly CardPreference[];

const priorityOf = (preferences: Preferences, product: CardPreference['product_type']) =>
  preferences.find(({ product_type }) => product_type === product)?.priority;

export const isPayInFourVCPaymentPlan = (preferences: Preferences): boolean =>
  priorityOf(preferences, 'vorpla-payinfour') === 1;

export const isPayInOneVCPaymentPlan = (preferences: Preferences): boolean =>
  priorityOf(preferences, 'vorpla-payinfull') === 1;

/** Pay in four is tried first, and paying in full when that is declined. */
export const isApprovalAssistEnabled = (preferences: Preferences): boolean =>
  isPayInFourVCPaymentPlan(preferences) && priorityOf(preferences, 'vorpla-payinfull') === 2;

/** Sorts the list itself. */
export const sortVCPaymentPlans = (preferences: CardPreference[]): CardPreference[] =>
  preferences.sort((one, other) => one.priority - other.priority);

// Approved amounts

/** The last instalment takes what the division leaves over. */
export function getEstimatedPaymentPlanValues(amountInCents: number, numberOfPayments?: number): number[] {
  const count = numberOfPayments === 1 || numberOfPayments === 5 ? numberOfPayments : 4;
  const part = Math.floor(amountInCents / count);
  const parts = Array<number>(count).fill(part);
  parts[count - 1] = amountInCents - part * (count - 1);
  return parts;
}

export const calculatePurchaseRequestsTotal = (
  requests: readonly Partial<Pick<PurchaseRequest, 'available_amount_in_cents'>>[],
): number => requests.reduce((total, request) => total + (request.available_amount_in_cents ?? 0), 0);

export const calculateOnDemandPurchaseRequestsTotal = calculatePurchaseRequestsTotal;

export const itemIsSingleUseCardPR = (item: { virtual_card?: Pick<VirtualCard, 'card_type'> }): boolean =>
  item.virtual_card?.card_type === 'single_use';

/** The feature decides for all amounts alike. */
export const prIsOnDemandPR = (_item: unknown, onDemandFeature: boolean): boolean => onDemandFeature;

// How cards are written

const inGroupsOfFour = (text: string) => text.replace(/(.{4})(?=.)/g, '$1 ');

export const formatCardNumber = (number: string): string => inGroupsOfFour(number.replace(/\D/g, ''));

/** Numbers of gift cards may hold letters. */
export const formatGiftCardCardNumber = (number: string): string => inGroupsOfFour(number);

/** "1230" is December 2030. */
export const formatExpirationDate = (expiry: unknown): string =>
  typeof expiry === 'string' && expiry.length === 4
    ? `${expiry.slice(0, 2)}/${expiry.slice(2)}`
    : 'Invalid date';

// The checkout page

/** Plain messages of the page. */
export const PURCHASE_REQUEST_SUCCESS = 'purchase_request_success';
export const PURCHASE_REQUEST_IN_PROGRESS = 'purchase_request_in_progress';
export const CHECKOUT_PROCESS_FAILED = 'checkout_process_failed';

/** Adds the app's language to the address, which may have a query already. */
export const localizeCheckoutUrl = (url: string): string =>
  i18n.locale ? `${url}${url.includes('?') ? '&' : '?'}locale=${i18n.locale}` : url;

/** The shopper joined a plan. */
export const checkIfCheckoutJSONDataIsSubscriptionJoin = (message: unknown): boolean =>
  isRecord(message) && 'productName' in message && message.status === 'success';

/** A card was made. */
export const checkIfCheckoutJSONDataIsOnDemand = (
  message: unknown,
): message is { cardToken?: string; event?: string; cardType?: string } =>
  isRecord(message) && 'cardToken' in message;
