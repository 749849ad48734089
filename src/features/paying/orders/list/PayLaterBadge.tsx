/*
 * Draws a small pill with an icon and one line of text; it decides nothing itself, so whoever
 * renders it has to check first that the order qualifies.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The order can be split and paid later. */
export function PayLaterBadge() {
  return (
    <View style={styles.pill}>
      <MaterialIcon name="alt-route" size={16} color={ColorsV2.violet100} />
      <VorplaTextV2 numberOfLines={1} style={styles.text}>
        {i18n.t('payLater.payLaterAvailable')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `alignSelf` keeps the pill as wide as its content instead of stretching across the column,
 * though never narrower than `minWidth`. The radius is larger than half the usual height, which
 * rounds the ends fully.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    minWidth: 145,
    marginTop: Spacing.EIGTH,
    paddingVertical: Spacing.FOUR,
    paddingHorizontal: Spacing.EIGTH,
    borderRadius: 32,
    backgroundColor: ColorsV2.lilac100,
  },
  text: { fontSize: 12, lineHeight: 17, marginHorizontal: Spacing.FOUR, color: ColorsV2.violet100 },
});
