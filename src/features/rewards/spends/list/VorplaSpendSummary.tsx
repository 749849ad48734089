/*
 * Draws the summary card of a shopper's credit. The available total, the earnings and the lifetime
 * total are read from the store, which the card itself doesn't fill; only the pending total is
 * requested here and kept in local state. The `earnings` array links these: a new one starts the
 * pending request again, and both the split into figures and the line about the next expiry are
 * worked out from it.
 */
import { memo, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { SpendTokenIcon } from '@/components/icons/SpendTokenIcon';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PopoverButton } from '@/components/tooltip/PopoverButton';
import { useGetTotalPendingSpend } from '../rewardQueries';
import { selectVorplaSpendsEarning } from '../model/spendSelectors';
import { daysLeft, spendDay } from '../spendTexts';
import type { Spend } from '../model/types';

/**
 * Adds what is left of each spend. An empty list gives 0, and the filter on `cents` then drops
 * that figure from the card.
 */
const sumOf = (spends: Spend[]) =>
  spends.reduce((total, spend) => total + spend.remaining_amount_in_cents, 0);

/** What can be spent, where, what ends soon and what is on its way. */
export const VorplaSpendSummary = memo(function VorplaSpendSummary({
  onEarnSpendPress,
}: {
  /**
   * Without a handler the button for earning more isn't drawn.
   */
  onEarnSpendPress?: () => void;
}) {
  const earnings = useAppSelector(selectVorplaSpendsEarning);
  // Selects the whole slice, so a change to any field of it renders the card again, not just a
  // change to these two.
  const { totalAvailableSpendsInCents: available, hasAvailableFailed } = useAppSelector(
    (state) => state.vorplaSpend,
  );
  // Belongs to another slice with a request of its own, so it can arrive before or after the
  // earnings. Its figure stays out of the card while it is 0.
  const earnedSoFar = useAppSelector((state) => state.vorplaSpendPromoSlice.totalSpend);
  // Zero until the first answer, which keeps the pending figure out of the row. An answer that
  // lacks the total also sets it to 0, so an earlier amount doesn't linger.
  const [onItsWay, setOnItsWay] = useState(0);
  const { mutate } = useGetTotalPendingSpend({
    onSuccess: ({ total_pending_in_cents = 0 }) => setOnItsWay(total_pending_in_cents),
  });
  // As an effect event it may use `mutate` without listing it as a dependency, so a new identity
  // of `mutate` starts no request. `void` makes it return undefined, which matters because the
  // effect below returns its result, and React takes what an effect returns for a cleanup
  // function.
  const load = useEffectEvent(() => void mutate());
  // The page loads the earnings at each show and each refresh, and the pending total is loaded again with them.
  useEffect(() => load(), [earnings]);

  // One part alone would only say the total again.
  const parts: FigureProps[] = [
    {
      label: i18n.t('vorplaSpend.summary.anywhere'),
      cents: sumOf(earnings.filter(({ merchants }) => merchants === null)),
    },
    {
      label: i18n.t('vorplaSpend.summary.atStores'),
      cents: sumOf(earnings.filter(({ merchants }) => merchants?.length)),
      explanation: i18n.t('vorplaSpend.summary.atStoresExplained'),
      onExplain: GAEventCatalog.Spends.VorplaSpendExclusiveStoresToolTipPressed,
    },
    { label: i18n.t('vorplaSpend.summary.onItsWay'), cents: onItsWay },
  ].filter(({ cents }) => cents > 0);
  // By now `parts` holds only amounts above zero. With 500 cents for anywhere, 300 at stores and
  // nothing pending, two figures are left and the row appears; with the 500 alone it is left out.
  // A spend whose `merchants` is empty or missing is in neither sum, so the figures need not add
  // up to the available total. The row is also dropped when `hasAvailableFailed` is set.
  return (
    <View style={styles.card} fsClass="fs-unmask" testID="spend-summary">
      <View style={styles.top}>
        <SpendTokenIcon width={52} height={52} />
        <View accessible style={styles.texts}>
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {i18n.t('vorplaSpend.summary.ready')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="LargeTitle" color="primary">
            {i18n.formatCents(available)}
          </VorplaTextV2>
        </View>
      </View>
      <EndsSoon earnings={earnings} />
      {parts.length > 1 && !hasAvailableFailed ? (
        <>
          <Divider style={styles.divider} />
          <View style={styles.columns}>
            {parts.map((part) => (
              <Figure key={part.label} {...part} />
            ))}
          </View>
        </>
      ) : null}
      <Divider style={styles.divider} />
      <View style={styles.columns}>
        {earnedSoFar > 0 ? (
          <Figure
            label={i18n.t('vorplaSpend.summary.earnedSoFar')}
            cents={earnedSoFar}
            explanation={i18n.t('vorplaSpend.summary.earnedSoFarExplained')}
            onExplain={GAEventCatalog.Spends.VorplaSpendLifetimeEarningsToolTipPressed}
          />
        ) : null}
        {onEarnSpendPress ? (
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.OUTLINED_DARKPURPLE}
            buttonSize="medium"
            title={i18n.t('vorplaSpend.summary.earnMore')}
            onPress={onEarnSpendPress}
            containerStyle={styles.button}
          />
        ) : null}
      </View>
    </View>
  );
});

/**
 * Days, with the limit itself excluded: a spend with 29 days left is announced, one with 30 isn't.
 */
const SOON = 30;

function EndsSoon({ earnings }: { earnings: Spend[] }) {
  // Sorts a copy, because `sort` works in place and this array belongs to the store. An empty list
  // leaves `next` undefined. Only the earliest spend is announced, with its own remaining amount:
  // where 500 cents end in 5 days and 300 in 9, the line names the 500.
  const [next] = [...earnings].sort((a, b) => Date.parse(a.expires_at) - Date.parse(b.expires_at));
  if (!next || daysLeft(next.expires_at) >= SOON) return null;
  return (
    <View style={styles.soon}>
      <MaterialIcon name="schedule" size={18} color={theme.colors.alerts.warning.copy} />
      <VorplaTextV2 dynamicType="Footnote" style={styles.soonText}>
        {i18n.t('vorplaSpend.summary.useBy', {
          amount: i18n.formatCents(next.remaining_amount_in_cents),
          date: spendDay(next.expires_at),
        })}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `explanation` decides whether the info button is drawn. `onExplain` is called when that button
 * opens, so it has no effect without an explanation.
 */
type FigureProps = { label: string; cents: number; explanation?: string; onExplain?: () => void };

function Figure({ label, cents, explanation, onExplain }: FigureProps) {
  return (
    <View style={styles.figure}>
      <View style={styles.label}>
        <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.labelText}>
          {label}
        </VorplaTextV2>
        {explanation ? (
          <PopoverButton
            accessibilityLabel={i18n.t('vorplaSpend.summary.explain', { label })}
            popoverWidth={260}
            onOpen={onExplain}
            explanation={<VorplaTextV2 dynamicType="Footnote">{explanation}</VorplaTextV2>}
          >
            <MaterialIcon name="info-outline" size={16} color={theme.colors.texts.secondary} />
          </PopoverButton>
        ) : null}
      </View>
      <VorplaTextV2 dynamicType="Callout">{i18n.formatCents(cents)}</VorplaTextV2>
    </View>
  );
}

/**
 * `figure` takes an equal share of the row, however many figures there are. `labelText` may
 * shrink, so that a long label wraps and leaves room for the info button beside it.
 */
const styles = StyleSheet.create({
  card: {
    padding: Spacing.SIXTEEN,
    borderRadius: 10,
    backgroundColor: theme.colors.lilacBackground,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH + Spacing.FOUR },
  texts: { flex: 1 },
  soon: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIX, marginTop: Spacing.EIGTH },
  soonText: { flex: 1, color: theme.colors.alerts.warning.copy },
  divider: { marginVertical: Spacing.EIGTH + Spacing.FOUR },
  columns: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  figure: { flex: 1, gap: Spacing.TWO },
  label: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
  labelText: { flexShrink: 1 },
  button: { minWidth: 96 },
});
