/*
 * Draws one state of an order from a table that gives each status its colour and, where it has
 * them, an icon and a word. A status is looked up once, and the parts it lacks are left out.
 */
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Colors, ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { BadgeStatus } from './orderBadges';

/**
 * The iconLabel is what a screen reader says for an icon that stands alone, as with 'overdue'.
 * 'Paid' and 'Late' have a word beside their icon and need none, and 'Pending' has the word and no
 * icon.
 */
type Look = { color: string; icon?: IconName; label?: TextKey; iconLabel?: TextKey };

/** What isn't listed draws nothing. */
const looks: Partial<Record<BadgeStatus, Look>> = {
  Paid: { icon: 'check-circle-outline', color: ColorsV2.darkGreen100, label: 'orderStatusPaid' },
  Late: { icon: 'error-outline', color: Colors.errorRed, label: 'orderStatusLate' },
  Pending: { color: Colors.veryDarkGrey, label: 'orderStatusPending' },
  disputed: { color: Colors.veryDarkGrey, label: 'orderStatusdisputed' },
  refunded: { color: Colors.veryDarkGrey, label: 'orderStatusrefunded' },
  cancelled: { color: Colors.errorRed, label: 'orderStatuscancelled' },
  failed: { icon: 'warning', color: Colors.errorRed, iconLabel: 'failedPaymentView.failedPayment' },
  requires_attension: { icon: 'warning', color: Colors.errorRed, iconLabel: 'paymentStatus.overdue' },
  overdue: { icon: 'warning', color: Colors.errorRed, iconLabel: 'paymentStatus.overdue' },
  includes_vorpla_back_award: {
    icon: 'monetization-on',
    color: Colors.veryDarkGrey,
    iconLabel: 'spendBackAwardTooltip.title',
  },
};

/** One state of an order, as an icon, a word or both. */
export function Badge({ status }: { status: BadgeStatus }) {
  // Undefined for a status that the table doesn't list. The row around it is rendered all the
  // same, empty but with its testID, so a list of badges should leave out such a status if it
  // mustn't take up a gap.
  const look = looks[status];
  return (
    <View testID={`badge-${status}`} style={styles.row}>
      {look?.icon ? (
        <MaterialIcon
          name={look.icon}
          size={18}
          color={look.color}
          accessibilityLabel={look.iconLabel && i18n.t(look.iconLabel)}
        />
      ) : null}
      {look?.label ? (
        <VorplaTextV2 dynamicType="Caption1" style={{ color: look.color }}>
          {i18n.t(look.label)}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

/**
 * The gap shows just where an icon and a word are both drawn.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
});
