/*
 * Gives the amount forms their shared look and notes: a line with what can still be spent, an
 * alert for a checkout that couldn't be created, and the type size of the amount itself.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useStanding } from '@/features/paying/spendingPower/model/useStanding';

/** Under an amount's field: what there is to spend. */
export function SpendingPowerNote({ cents }: { cents: number }) {
  // The forms pass their amount without looking at the shopper's standing, so this check alone
  // keeps the line away from anyone whose standing isn't 'good'.
  if (useStanding() !== 'good') return null;
  return (
    <View style={styles.row}>
      <MaterialIcon name="bolt" size={20} color={theme.colors.action} />
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {i18n.t('preAuthVirtualCardSpending.available', { amount: i18n.formatCents(cents) })}
      </VorplaTextV2>
    </View>
  );
}

export function CreationFailure() {
  const advice = useFailureAdvice();
  return <Alert color="error" subTitle={`${i18n.t('preAuthVirtualCardSpending.failed')} ${advice}`} />;
}

/**
 * `as const` keeps '700' a literal type; widened to string it would no longer fit a text style's
 * fontWeight.
 */
export const amountField = { fontSize: 26, lineHeight: 35, fontWeight: '700' } as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  text: { flexShrink: 1 },
});
