/*
 * A single pressable row with a title, the partner's logo and an info icon, set off from what
 * stands above by a thin line. The whole row is the button, so the icon has no handler of its own;
 * what a press opens is left to the caller through onPress.
 */
import { Pressable, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { SeelLogo } from '../cards/SeelLogo';

/** The way to the order's delivery guarantee. */
export function SeelShipment({ onPress }: { onPress: () => void }) {
  const { colors } = useAppTheme();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={[styles.row, { borderTopColor: colors.divider }]}
    >
      <VorplaTextV2 dynamicType="Caption1" numberOfLines={1} style={styles.text}>
        {i18n.t('seelShipmentGuarantee.title')}
      </VorplaTextV2>
      <SeelLogo width={34} height={17} />
      <MaterialIcon name="info-outline" size={16} color={colors.grayIcon} />
    </Pressable>
  );
}

/**
 * Only the title can shrink, and it is cut to one line, so a long translation doesn't push out the
 * logo and icon.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.FOUR,
    marginTop: Spacing.EIGTH,
    paddingTop: Spacing.EIGTH + Spacing.FOUR,
    borderTopWidth: 1,
  },
  text: { flexShrink: 1 },
});
