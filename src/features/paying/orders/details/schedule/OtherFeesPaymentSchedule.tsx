/*
 * Lays out one fee as a row: an optional date, the label, an optional explanation button and, at
 * the far end, the amount. The label and the tooltip come from describeFeeLine, which is told
 * whether the fee is a rebate and whether tooltips are on. Two feature flags take part: one
 * governs the explanations, the other decides whether a waived fee may be shown as waived. The
 * date column has its own rules, which depend on whether the instalment is paid.
 */
import { StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI, useWaivedFeesFeature } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { PopoverButton } from '@/components/tooltip/PopoverButton';
import { type AnyFee, dateOfFee, describeFeeLine } from '../feeLine';
import { formatOrderDate } from '../orderDate';
import { FeeAmount } from './FeeAmount';

type OtherFeesPaymentScheduleProps = {
  fee: AnyFee;
  isFeeRebate?: boolean;
  isWaivedFee?: boolean;
  /** It is the only fee, and only for paying with a card: a tighter line. */
  isOnlyPreferenceFee?: boolean;
  /**
   * Brings the date back where isOnlyPreferenceFee or excludeDate would otherwise keep it away;
   * hideDates still wins.
   */
  isPaymentPaid?: boolean;
  /** Keeps the date's place empty, so that the labels stay in line. */
  excludeDate?: boolean;
  /**
   * Removes the date column altogether, so the label moves to the start of the row, unlike
   * excludeDate, which keeps the space.
   */
  hideDates?: boolean;
};

/** A fee of an instalment, or a fee that came back. */
export function OtherFeesPaymentSchedule({
  fee,
  isFeeRebate = false,
  isWaivedFee = false,
  isOnlyPreferenceFee = false,
  isPaymentPaid = false,
  excludeDate = false,
  hideDates = false,
}: OtherFeesPaymentScheduleProps) {
  const { colors } = useAppTheme();
  const width = useFrameWidth();
  const hasTooltips = useLateSaverFeeUI();
  const { label, tooltip } = describeFeeLine(fee, isFeeRebate, hasTooltips);
  const canBeWaived = useWaivedFeesFeature();
  // A fee without a description draws nothing. The check has to stay below the hooks, since React
  // needs them to run in the same order on every render.
  if (!fee.description) return null;

  // Decides whether the column exists. A lone preference fee on an unpaid instalment has none;
  // once the instalment is paid, the column appears unless hideDates is set.
  const hasDate = !hideDates && !(isOnlyPreferenceFee && !isPaymentPaid);
  // Decides whether an existing column has text. With excludeDate on an unpaid instalment it stays
  // as an empty box, hidden from screen readers; when paid, it shows the date.
  const isDateShown = !excludeDate || isPaymentPaid;
  return (
    <View style={[styles.row, isOnlyPreferenceFee && styles.tight]}>
      <View style={styles.description}>
        {hasDate ? (
          <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.date} aria-hidden={!isDateShown}>
            {isDateShown ? formatOrderDate(dateOfFee(fee, isFeeRebate), 'short') : ''}
          </VorplaTextV2>
        ) : null}
        <VorplaTextV2 dynamicType="Footnote" color="info" numberOfLines={2} style={styles.label}>
          {label}
        </VorplaTextV2>
        {hasTooltips && !isFeeRebate ? (
          <PopoverButton
            accessibilityLabel={i18n.t('otherFeesPaymentSchedule.explain', { feeName: label })}
            popoverWidth={width * 0.6}
            explanation={
              <>
                <View style={styles.tooltipHeader}>
                  <VorplaTextV2 dynamicType="Subhead" style={styles.label}>
                    {label}
                  </VorplaTextV2>
                  <MaterialIcon name="close" size={20} color={colors.disableAction} />
                </View>
                {tooltip ? (
                  <VorplaTextV2 dynamicType="Footnote" color="info">
                    {tooltip}
                  </VorplaTextV2>
                ) : null}
              </>
            }
            style={styles.icon}
          >
            <MaterialIcon name="info-outline" size={16} color={colors.grayIcon} />
          </PopoverButton>
        ) : null}
      </View>
      <FeeAmount fee={fee} isFeeRebate={isFeeRebate} isWaived={canBeWaived && isWaivedFee} />
    </View>
  );
}

/**
 * The fixed date width is what lines up the labels of neighbouring rows, with or without a date in
 * them. In the row's style list tight comes after row, so its smaller vertical margin wins.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: Spacing.FOUR },
  tight: { marginVertical: Spacing.TWO },
  description: { flex: 1, flexDirection: 'row', alignItems: 'center', marginRight: Spacing.EIGTH },
  date: { width: 48 },
  label: { flexShrink: 1 },
  icon: { marginLeft: Spacing.FOUR },
  tooltipHeader: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.EIGTH },
});
