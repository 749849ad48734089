import { ConfigMap } from '@/core/config/configMap';
import { isBankAccount, isDebitOrCreditCard } from './accountTypeHelpers';
import type { ManualAccountAdditionForm, PaymentMethodAccount, PaymentMethodsResponse } from './types';

export enum CardExpirationStatus {
  Valid = 'valid',
  AboutToExpire = 'aboutToExpire',
  Expired = 'expired',
  /** There is no card. */
  Invalid = 'invalid',
}

type Account = PaymentMethodAccount | null | undefined;
type Expiry = Partial<Pick<PaymentMethodAccount, 'expiration_month' | 'expiration_year'>>;

export const formattedHiddenFullCardNumber = (lastDigits: string): string => `•••• •••• •••• ${lastDigits}`;
/** On one line: the blank doesn't break. */
export const formattedHiddenShortCardNumber = (lastDigits: string): string => `••••\u00a0${lastDigits}`;

const toInteger = (value: number | string | undefined): number => parseInt(String(value), 10);

/** "03/2027". */
export const formattedCardExpirationDate = (month: number | string, year: number | string): string =>
  `${String(toInteger(month)).padStart(2, '0')}/${toInteger(year)}`;

/** How long before its expiry month a card is shown as running out. */
const NOTICE_MONTHS = 2;

/** A card is out of date from the first day of its expiry month. What can't be read counts as valid. */
export function checkCardExpirationStatus(card: Expiry | null | undefined): CardExpirationStatus {
  if (!card) return CardExpirationStatus.Invalid;
  const month = toInteger(card.expiration_month);
  const year = toInteger(card.expiration_year);
  if (!(month >= 1 && month <= 12)) return CardExpirationStatus.Valid;
  const fullYear = year < 100 ? 2000 + year : year;
  const now = Date.now();
  if (now >= Date.UTC(fullYear, month - 1)) return CardExpirationStatus.Expired;
  if (now >= Date.UTC(fullYear, month - 1 - NOTICE_MONTHS)) return CardExpirationStatus.AboutToExpire;
  return CardExpirationStatus.Valid;
}

/** The form may have failed to load, but no Canadian account is debited without consent. */
export const mustAgreeToDebits = (form: ManualAccountAdditionForm | null | undefined): boolean =>
  form?.require_pad ?? ConfigMap.isUserCA();

export const isCardAccount = (account: Account): boolean => isDebitOrCreditCard(account);
export const isCreditOrDebitPMAccount = (account: Account): boolean =>
  isDebitOrCreditCard(account) && !account?.is_card_prepaid;
export const isBankPMAccount = (account: Account): boolean => isBankAccount(account);

/** A plain function, for all its name. */
export const useNumberOfPayments = (first?: unknown[], second?: unknown[]): number =>
  (first?.length ?? 0) + (second?.length ?? 0);

export const allMethodsOf = ({
  cards,
  prepaid_cards,
  bank_accounts,
}: Pick<PaymentMethodsResponse, 'cards' | 'prepaid_cards' | 'bank_accounts'>) => [
  ...cards,
  ...prepaid_cards,
  ...bank_accounts,
];

/** Stands among the accounts of a list: the shopper pays with cash at a store. */
export const PAY_IN_STORE = { key: 'pay-in-store' } as const;
export type PayInStoreOption = typeof PAY_IN_STORE;

export const isPayInStoreOption = (option: object | null | undefined): option is PayInStoreOption =>
  !!option && 'key' in option && option.key === PAY_IN_STORE.key;

/** A fee that is worth a word: it costs something and has a name. */
export const isNotableFee = <Fee extends { amount_in_cents?: number; front_end_description?: string }>(
  fee: Fee | null | undefined,
): fee is Fee => !!fee && (fee.amount_in_cents ?? 0) > 0 && !!fee.front_end_description;
