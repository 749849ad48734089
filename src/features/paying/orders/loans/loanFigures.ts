import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { LongTermLendingDetails } from '../model/types';

export type LoanRecord = Partial<LongTermLendingDetails>;

const currency = (cents: number | undefined) => (typeof cents === 'number' ? i18n.formatCents(cents) : '');

/** The day as the lender wrote it, in the form of its papers. */
const day = (date: string | undefined) => (date ? DateTimeLib.parseZone(date).format('MM/DD/YYYY') : '');

/** Without a balance nobody knows what is paid; a balance of 0 is a loan that is paid off. */
export function paidAmount({ total_amount_in_cents: total, current_balance_in_cents: balance }: LoanRecord) {
  return total === undefined || balance === undefined ? undefined : total - balance;
}

/** The rows of a loan's figures. What isn't known is left empty. */
export const loanFigures = (loan: LoanRecord): [TextKey, string][] => [
  ['loanDetails.orderTotal', currency(loan.total_amount_in_cents)],
  ['loanDetails.upcomingAmount', currency(loan.monthly_payment_in_cents)],
  ['loanDetails.upcomingDate', day(loan.payment_due_date)],
  ['loanDetails.paidAmount', currency(paidAmount(loan))],
  ['loanDetails.unpaidAmount', currency(loan.current_balance_in_cents)],
  ['loanDetails.openDate', day(loan.account_open_date)],
];
