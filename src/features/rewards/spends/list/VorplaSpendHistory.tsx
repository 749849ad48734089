/*
 * Turns one transaction into a row with an icon, a title, the day and a signed amount. Its
 * description is looked up twice: in looks for the icon and wording, and in positiveSpendTypes for
 * the sign and the colours. The merchant's name, where there is one, takes the title's place and
 * moves the wording to the second line.
 */
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { type IconName, MaterialIcon } from '@/components/icons/MaterialIcon';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { positiveSpendTypes } from '../model/spendConstants';
import { spendDay } from '../spendTexts';
import type { SpendTransaction } from '../model/types';

/**
 * Keyed by the transaction's description, which must match exactly. A description that isn't
 * listed is shown as used.
 */
const looks: Record<string, { icon: IconName; text: TextKey }> = {
  Created: { icon: 'add', text: 'vorplaSpend.history.earned' },
  Refund: { icon: 'undo', text: 'vorplaSpend.history.returned' },
};
/**
 * as const keeps the icon and the text key as literals, so they fit the same types as the entries
 * of looks.
 */
const used = { icon: 'shopping-bag', text: 'vorplaSpend.history.used' } as const;

/** One line of the history: what was earned, used or given back. */
export function VorplaSpendHistory({ item }: { item: SpendTransaction }) {
  // The Record type promises an entry for every string, but an unlisted one gives undefined at run
  // time, so the fallback is needed.
  const { icon, text } = looks[item.description] ?? used;
  // Decided apart from looks. A new kind of income has to be added to both, or it would get a plus
  // sign with the wording for used credit.
  const isIncome = positiveSpendTypes.includes(item.description);
  // Formatted without regard to the direction; the sign in front is added from isIncome, so 250
  // cents of income reads as plus the formatted 250.
  const amount = i18n.formatCents(item.amount_in_cents);
  const action = i18n.t(text);
  // With a merchant the second line reads as action, dot, day. Without one the action is already
  // the title, so just the day is left there and nothing is said twice.
  return (
    <View fsClass="fs-unmask" style={styles.row} testID="spend-history-row">
      <View style={[styles.circle, isIncome && styles.income]} aria-hidden>
        <MaterialIcon
          name={icon}
          size={20}
          color={isIncome ? theme.colors.successActionDark : theme.colors.action}
        />
      </View>
      <View style={styles.texts}>
        <VorplaTextV2 dynamicType="Body" fontWeight="medium" numberOfLines={1}>
          {item.merchant_name || action}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {`${item.merchant_name ? `${action} · ` : ''}${spendDay(item.created_at)}`}
        </VorplaTextV2>
        {item.is_pending_for_purchase_request ? (
          <Chip
            content={i18n.t('vorplaSpend.history.reserved')}
            chipType={CHIP_TYPE.CHIP_LABEL_WARNING}
            chipTextSize="small"
            textTransform="none"
          />
        ) : null}
      </View>
      <VorplaTextV2
        dynamicType="Body"
        fontWeight="medium"
        style={isIncome && { color: theme.colors.successActionDark }}
      >
        {`${isIncome ? '+' : '−'}${amount}`}
      </VorplaTextV2>
    </View>
  );
}

/**
 * income follows circle in the style array, so its background wins. flex-start keeps the chip as
 * wide as its text instead of stretching it across the column.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EIGTH + Spacing.FOUR,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.divider,
  },
  circle: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.colors.actionLightBackground,
  },
  income: { backgroundColor: theme.colors.successBackground },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacing.TWO },
});
