/*
 * Sorts payment accounts into bank accounts, debit or credit cards and prepaid cards. Most checks
 * compare the numeric type code with the enum through one shared helper; the prepaid check reads a
 * flag instead.
 */
import type { PaymentMethodAccount } from './types';

/** Account types as the back end numbers them. */
enum AccountType {
  Savings = 1,
  Checking = 2,
  Unknown = 3,
  Holding = 4,
  CreditCard = 5,
  MoneyMarket = 6,
  Loan = 7,
  CD = 8,
  LineOfCredit = 9,
  Investment = 10,
  Mortgage = 11,
  DebitCard = 12,
  SepaDirectDebit = 13,
}

type Typed = Pick<PaymentMethodAccount, 'account_type'> | null | undefined;

/**
 * A missing code matches no type, so a null account, or one without a type, gets false from the
 * checks built on this.
 */
const isOneOf = (code: number | undefined, ...types: AccountType[]) =>
  code !== undefined && types.includes(code);

/**
 * Code 13 counts here but not in isPaymentByACH, which takes 1 and 2 alone.
 */
export const isBankAccount = (account: Typed): boolean =>
  isOneOf(
    account?.account_type?.code,
    AccountType.Savings,
    AccountType.Checking,
    AccountType.SepaDirectDebit,
  );

/** Prepaid cards, too. */
export const isDebitOrCreditCard = (account: Typed): boolean =>
  isOneOf(account?.account_type?.code, AccountType.CreditCard, AccountType.DebitCard);

export const isDebitCard = (account: Typed): boolean =>
  isOneOf(account?.account_type?.code, AccountType.DebitCard);

export const isPrepaidCard = (account: Partial<PaymentMethodAccount> | null | undefined): boolean =>
  !!account?.is_card_prepaid;

/** Whether an instalment is paid by a US bank transfer. */
export const isPaymentByACH = (
  payment: { account?: { account_type_code?: number } | null } | null | undefined,
): boolean => isOneOf(payment?.account?.account_type_code, AccountType.Savings, AccountType.Checking);
