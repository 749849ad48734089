/*
 * Shows a loan's amounts in one of two forms, chosen by whether `account_open_date` is set. Before
 * that date exists the balance isn't used at all; afterwards the paid amount is derived from it.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { AmountRow } from '@/components/page/AmountRow';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatOrderDate } from '../details/orderDate';
import type { LongTermLendingDetails } from '../model/types';

/** What is lent, what is paid, and what comes next. Until the lender has opened the account, only the first is known. */
export function LoanAmounts({ loan }: { loan: LongTermLendingDetails }) {
  const { total_amount_in_cents: total, current_balance_in_cents: balance } = loan;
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
  // With a total of 50000, a balance of 12000 and a monthly payment of 15000, paid is 38000 and
  // the next payment is 12000: the smaller amount wins, so the last payment never exceeds what is
  // owed. A balance of 0 or a missing due date drops the line.
  return (
    <>
      <AmountRow label={i18n.t('orderTotal')} cents={total} />
      <AmountRow label={i18n.t('paidAmount')} cents={total - balance} />
      <AmountRow isTotal label={i18n.t('unpaidAmount')} cents={balance} />
      {balance > 0 && loan.payment_due_date ? (
        <View style={styles.next}>
          <VorplaTextV2 dynamicType="Footnote" color="info">
            {i18n.t('loanDetails.nextPayment', {
              amount: i18n.formatCents(Math.min(loan.monthly_payment_in_cents, balance)),
              date: formatOrderDate(loan.payment_due_date),
            })}
          </VorplaTextV2>
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ next: { marginTop: Spacing.FOUR } });
