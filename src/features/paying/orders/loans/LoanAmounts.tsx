/*
 * Shows the amounts of a loan in one of two forms, chosen by whether the account has an opening
 * date. Figures that the lender left out get no row, rather than a row with 0.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { AmountRow } from '@/components/page/AmountRow';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatOrderDate } from '../details/orderDate';
import type { LongTermLendingDetails } from '../model/types';
import { paidAmount } from './loanFigures';

/** What is lent, what is paid, and what comes next. Until the lender has opened the account, only the first is known. */
export function LoanAmounts({ loan }: { loan: LongTermLendingDetails }) {
  const {
    total_amount_in_cents: total,
    current_balance_in_cents: balance,
    monthly_payment_in_cents: monthly,
    payment_due_date: dueDate,
  } = loan;
  // Can be undefined, which drops the row below; a paid amount of 0 still gets one.
  const paid = paidAmount(loan);
  if (!loan.account_open_date) {
    return (
      <>
        <AmountRow isTotal label={i18n.t('orderTotal')} cents={total} />
        <VorplaTextV2 dynamicType="Footnote" color="info">
          {i18n.t('loanDetailText')}
        </VorplaTextV2>
      </>
    );
  }
  // A balance of 0 keeps its row but ends the note on the next payment. That note names the
  // smaller of rate and balance: with 5000 a month and 3200 left, it says 3200.
  return (
    <>
      <AmountRow label={i18n.t('orderTotal')} cents={total} />
      {paid === undefined ? null : <AmountRow label={i18n.t('paidAmount')} cents={paid} />}
      {balance === undefined ? null : <AmountRow isTotal label={i18n.t('unpaidAmount')} cents={balance} />}
      {balance && monthly && dueDate ? (
        <View style={styles.next}>
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('loanDetails.nextPayment', {
              amount: i18n.formatCents(Math.min(monthly, balance)),
              date: formatOrderDate(dueDate),
            })}
          </VorplaTextV2>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ next: { marginTop: Spacing.FOUR } });
