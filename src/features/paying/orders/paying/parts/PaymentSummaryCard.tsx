/*
 * Turns the figures of a pay-now intent into rows of cents, in one of two forms: what the payment
 * is made up of, or what it does to the stored balance. Both forms take the applied balance from
 * the same calculation, so they agree as long as they get the same account, intent and coverage.
 * The stored balance comes from the store, and the rest from the parent.
 */
import { StyleSheet } from 'react-native';
import { useWaivedFeesFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { selectVorplaBalanceInCents } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import type { PaymentMethodAccount, PayNowIntent } from '@/features/shopper/paymentMethods/model/types';
import { calculateTotalFeeAmount } from '../../model/paying/paymentSelectionCalculators';

type PaymentSummaryCardProps = {
  /** Pays. */
  account: PaymentMethodAccount | null;
  /**
   * The summary may be missing. Its amounts then count as 0, and the default form shows nothing
   * but the total row.
   */
  payNowIntentData: (Omit<PayNowIntent, 'summary'> & { summary?: PayNowIntent['summary'] }) | null;
  /** "vorplaBalance" tells what the payment does to the stored balance. */
  summaryType: 'default' | 'vorplaBalance';
  isVorplaBalanceApplied?: boolean;
  /** The stored balance pays everything. */
  isCoveredByVorplaBalance?: boolean;
};

/** What a payment is made up of. */
export function PaymentSummaryCard({
  account,
  payNowIntentData: intent,
  summaryType,
  isVorplaBalanceApplied = false,
  isCoveredByVorplaBalance = false,
}: PaymentSummaryCardProps) {
  const hasWaivedFees = useWaivedFeesFeature();
  const available = useAppSelector(selectVorplaBalanceInCents);
  const summary = intent?.summary;
  const hasCardFee = !isCoveredByVorplaBalance && isDebitOrCreditCard(account);
  // This fee belongs to paying by card, so it falls away for other accounts, and also when the
  // balance covers everything and the card isn't charged.
  const preferenceFee = hasCardFee ? (summary?.preference_fee_amount_in_cents ?? 0) : 0;
  const subTotal = summary?.amount_in_cents ?? 0;
  // For example, 5000 plus fees of 300 plus a preference fee of 150 makes 5450.
  const total = subTotal + (summary?.fee_amount_in_cents ?? 0) + preferenceFee;
  // No more than the total is taken from the balance. Of a total of 5450, a balance of 2000 pays
  // 2000 and leaves 3450 to the account; a balance of 10000 pays all 5450 and keeps 4550.
  const applied = Math.min(available, total);

  if (summaryType === 'vorplaBalance') {
    return (
      <>
        <Section title={i18n.t('orderPaymentDetails.vorplaBalanceSummary')} />
        <AmountRow label={i18n.t('orderPaymentDetails.availableBalance')} cents={available} color="info" />
        <AmountRow
          label={i18n.t('orderPaymentDetails.amountApplied')}
          cents={applied}
          isNegative
          color="info"
        />
        <Divider style={styles.divider} />
        <AmountRow label={i18n.t('orderPaymentDetails.amountRemaining')} cents={available - applied} />
      </>
    );
  }

  const fees = intent?.fees ?? [];
  const otherFees = calculateTotalFeeAmount(fees);
  // Decides only how the fees are listed: as one row with their sum, or a row for each. The total
  // doesn't change with it, since it takes the fees from the summary and not from these rows.
  const areFeesCombined = hasWaivedFees && otherFees > 0;
  return (
    <>
      {summary ? (
        <>
          <Section title={i18n.t('paymentSummary')} />
          <AmountRow label={i18n.t('subTotal')} cents={subTotal} color="info" />
          {isVorplaBalanceApplied ? (
            <AmountRow
              label={i18n.t('orderPaymentDetails.vorplaBalance')}
              cents={applied}
              isNegative
              color="info"
            />
          ) : null}
          {intent?.preference_fee_enabled && preferenceFee > 0 ? (
            <AmountRow
              label={i18n.t('orderPaymentDetails.preferenceFees', { feeName: i18n.t('convenienceFee') })}
              cents={preferenceFee}
              color="info"
            />
          ) : null}
          {areFeesCombined ? (
            <AmountRow label={i18n.t('feesIncuredHeader.others')} cents={otherFees} color="info" />
          ) : (
            fees.map((fee, index) => (
              <AmountRow key={index} label={fee.name} cents={fee.amount_in_cents} color="info" />
            ))
          )}
          <Divider style={styles.divider} />
        </>
      ) : null}
      <AmountRow
        label={i18n.t('orderPaymentDetails.paymentTotal')}
        cents={isVorplaBalanceApplied ? total - applied : total}
        isTotal
      />
    </>
  );
}

const styles = StyleSheet.create({ divider: { marginVertical: Spacing.EIGTH } });
