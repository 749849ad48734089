/*
 * Shows the price of one fee in one of four forms: a rebate as a negative amount, a free
 * reschedule as the word "free", a normal fee as it is, and a waived one struck through before a
 * zero. The first form that fits is returned, so a rebate never reaches the checks for waiving.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { usePaymentStreakIcon } from '@/features/rewards/paymentStreaks/model/usePaymentStreakIcon';
import { FeeCodes } from '../../model/orderConstants';
import type { AnyFee } from '../feeLine';

/**
 * `isWaived` comes from the caller, because the rule differs between paid and open instalments.
 */
type FeeAmountProps = { fee: AnyFee; isFeeRebate: boolean; isWaived: boolean };

/** What a fee costs in the end. */
export function FeeAmount({ fee, isFeeRebate, isWaived }: FeeAmountProps) {
  const { colors } = useAppTheme();
  const amount = i18n.formatCents(fee.amount_in_cents);
  // Called before the returns, since a hook must run on every render; the icon itself is used only
  // for a waived fee.
  const tierIcon = usePaymentStreakIcon(fee.waive_for_shopper_tier_name);

  // Rebates carry a positive amount, so 200 cents is negated to show as money back.
  if (isFeeRebate) {
    return <VorplaTextV2 dynamicType="Footnote">{i18n.formatCents(-fee.amount_in_cents)}</VorplaTextV2>;
  }
  const success = { color: colors.texts.success };
  // Both conditions count: a reschedule with this code but an amount above 0 goes on to the normal
  // price.
  if (fee.code === FeeCodes.FreeRescheduledFee && fee.amount_in_cents === 0) {
    return (
      <VorplaTextV2 dynamicType="Footnote" style={success}>
        {i18n.t('free')}
      </VorplaTextV2>
    );
  }
  if (!isWaived) return <VorplaTextV2 dynamicType="Footnote">{amount}</VorplaTextV2>;
  // The tier's icon appears only for a failed payment fee that was waived because of the shopper's
  // tier; other waived fees show just the two amounts.
  return (
    <View style={styles.row}>
      <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.struck}>
        {amount}
      </VorplaTextV2>
      {fee.code === FeeCodes.FailedPaymentFee && fee.is_waived_for_shopper_tier && tierIcon ? (
        <PaymentStreakIcons paymentStreakTier={tierIcon} iconSize="xSmall" />
      ) : null}
      <VorplaTextV2 dynamicType="Footnote" style={[success, tierIcon ? styles.besideIcon : undefined]}>
        {i18n.toCurrency(0)}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  struck: { textDecorationLine: 'line-through', marginRight: Spacing.FOUR },
  besideIcon: { marginLeft: Spacing.FOUR },
});
