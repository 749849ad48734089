/*
 * Draws one store as a pressable row with its icon, its name and an arrow. It keeps no state, and
 * what a press does is up to the caller.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { SpendMerchant } from '../model/types';
import { MerchantIcon } from './MerchantIcon';

type Props = { merchant: SpendMerchant; onPressNavigation: () => void };

/** One of the stores where a spend counts. */
export const VorplaSpendMerchantShopButton = memo(function VorplaSpendMerchantShopButton({
  merchant,
  onPressNavigation,
}: Props) {
  // MerchantIcon takes a list, so the one store is wrapped in an array. The name fills the free
  // width on a single line, so a long one is cut short and the arrow keeps its place at the right.
  return (
    <Pressable accessibilityRole="button" onPress={onPressNavigation} style={styles.row}>
      <MerchantIcon merchants={[merchant]} iconSize="medium" />
      <VorplaTextV2 dynamicType="Subhead" numberOfLines={1} style={styles.name}>
        {merchant.name}
      </VorplaTextV2>
      <MaterialIcon name="arrow-forward-ios" size={14} color={theme.colors.primary} />
    </Pressable>
  );
});

/**
 * The right padding is wider than the others, which sets the arrow in from the border.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    padding: Spacing.EIGTH,
    paddingRight: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.colors.borderLight,
  },
  name: { flex: 1 },
});
