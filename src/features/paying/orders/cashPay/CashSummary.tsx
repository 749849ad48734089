/*
 * Lays out the amounts of a cash payment as rows: a subtotal, the fees that apply, and a total.
 * The rows above the total appear only when some fee is charged, so a payment without fees shows
 * nothing but its total. That total comes from cashTotal, which adds the same two fees to the same
 * amount, so the rows add up to it.
 */
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import type { CashPayEligibility } from '@/features/paying/virtualCards/model/types';
import { cashTotal } from './cashTotal';

/** What is to be paid at the till, without the till's own fee. */
export function CashSummary({ cashPayData: data }: { cashPayData: CashPayEligibility }) {
  // A fee that is left out counts as 0, as it does in cashTotal.
  const { preference_fee_amount_in_cents: preferenceFee = 0, fee_amount_in_cents: otherFees = 0 } = data;
  // With 2500 cents, a preference fee of 150 and no other fee, the rows are 2500, 150, a divider
  // and 2650.
  const hasFees = preferenceFee + otherFees > 0;
  return (
    <>
      {hasFees ? (
        <>
          <Section title={i18n.t('paymentSummary')} />
          <AmountRow label={i18n.t('subTotal')} cents={data.amount_in_cents} color="info" />
        </>
      ) : null}
      {preferenceFee > 0 ? (
        <AmountRow
          label={i18n.t('orderPaymentDetails.preferenceFees', { feeName: i18n.t('convenienceFee') })}
          cents={preferenceFee}
          color="info"
        />
      ) : null}
      {otherFees > 0 ? (
        <AmountRow label={i18n.t('feesIncuredHeader.others')} cents={otherFees} color="info" />
      ) : null}
      {hasFees ? <Divider style={styles.divider} /> : null}
      <AmountRow label={i18n.t('orderPaymentDetails.paymentTotal')} cents={cashTotal(data)} isTotal />
    </>
  );
}

const styles = StyleSheet.create({ divider: { marginVertical: Spacing.EIGTH } });
