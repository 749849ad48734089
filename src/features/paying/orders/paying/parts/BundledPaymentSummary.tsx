/*
 * Shows the rows that lead to the total of a bundled payment: subtotal, card fee, other fees and,
 * with a minus, the waived ones. The amounts arrive finished in the figures; only the grouping of
 * the other fees is decided here. Without instalments just the total row is left.
 */
import { StyleSheet } from 'react-native';
import { useWaivedFeesFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import type { BundledFigures } from '../bundledFigures';

type Props = { figures: BundledFigures; hasPayments: boolean };

/** What several instalments cost together. */
export function BundledPaymentSummary({ figures, hasPayments }: Props) {
  const hasWaivedFees = useWaivedFeesFeature();
  // With the feature on, the kinds of fees are merged into one row: late fees of 700 and 300 show
  // as a single 1000. The total is the same either way, since both forms add up to otherFeesTotal.
  // A sum of 0 falls back to the list by kind, so no merged row of 0 appears.
  const otherFees =
    hasWaivedFees && figures.otherFeesTotal > 0
      ? [{ name: i18n.t('feesIncuredHeader.others'), cents: figures.otherFeesTotal }]
      : figures.otherFees;
  return (
    <>
      {hasPayments ? (
        <>
          <Section title={i18n.t('paymentSummary')} />
          <AmountRow label={i18n.t('subTotal')} cents={figures.subTotal} color="info" />
          {figures.convenienceFee > 0 ? (
            <AmountRow
              label={i18n.t('orderPaymentDetails.preferenceFees', { feeName: figures.convenienceFeeName })}
              cents={figures.convenienceFee}
              color="info"
            />
          ) : null}
          {otherFees.map(({ name, cents }, index) => (
            <AmountRow key={index} label={name} cents={cents} color="info" />
          ))}
          {figures.waivableFees > 0 ? (
            <AmountRow
              label={i18n.t('orderPaymentDetails.waivableFees')}
              cents={figures.waivableFees}
              isNegative
              color="info"
            />
          ) : null}
          <Divider style={styles.divider} />
        </>
      ) : null}
      <AmountRow label={i18n.t('orderPaymentDetails.paymentTotal')} cents={figures.total} isTotal />
    </>
  );
}

const styles = StyleSheet.create({ divider: { marginVertical: Spacing.EIGTH } });
