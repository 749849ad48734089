/*
 * Draws a row that can be pressed and tells how much spend was earned: an icon, a label, the
 * amount and a chevron. It holds no state and decides nothing: the press goes straight to the
 * caller.
 */
import { Pressable, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/**
 * The amount is a finished text, already formatted by the caller, and is put into the translated
 * sentence as it is.
 */
type VorplaSpendEarnedProps = { onPress: () => void; amountEarned: string };

export function VorplaSpendEarned({ onPress, amountEarned }: VorplaSpendEarnedProps) {
  const { colors } = useAppTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { borderColor: colors.divider }]}
    >
      <MaterialIcon name="monetization-on" size={24} color={colors.texts.secondary} />
      <VorplaTextV2 dynamicType="Subhead" style={styles.label}>
        {i18n.t('vorplaSpendEarned')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Subhead">
        {i18n.t('vorplaSpendEarnedValue', { amount: amountEarned })}
      </VorplaTextV2>
      <MaterialIcon name="chevron-right" size={24} color={colors.action} />
    </Pressable>
  );
}

/**
 * The label's flex takes the width that is left over, which pushes the amount and the chevron to
 * the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH,
    marginVertical: Spacing.EIGTH,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    paddingHorizontal: Spacing.SIXTEEN + Spacing.FOUR,
    borderTopWidth: 0.5,
    borderBottomWidth: 0.5,
  },
  label: { flex: 1 },
});
