/*
 * Picks at most one message for an order or a payment and draws it. A problem comes first, then a
 * rescheduled date, then the offer to pay later; the first that applies hides the others. Two
 * feature flags have a say: one lets lateness be named at all, the other allows the offer.
 */
import { StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI, useSplitOrderPayLaterFeature } from '@/core/flags/featureFlags';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { VorplaIcon } from '@/components/icons/VorplaIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { isOrderActive } from '../model/orderHelpers';
import type { Order, PaymentDetail } from '../model/types';
import { PayLaterBadge } from './PayLaterBadge';

/**
 * `itemType` is tied to the kind of `item`, so testing it on `props` also narrows `props.item`.
 * Taking the two apart before the test would lose that.
 */
type Props = { item: Order; itemType: 'order' } | { item: PaymentDetail; itemType: 'payment' };

/** What is wrong with a payment or an order, late before failed; both kinds say it in their own words. */
function problemOf(props: Props, isLateShown: boolean): TextKey | undefined {
  if (props.itemType === 'payment') {
    // Late hides failed. A payment that is both reads 'late' with the flag on and
    // 'paymentStatusFailed' with it off; one that is only late says nothing when the flag is off.
    if (isLateShown && props.item.is_late) return 'late';
    return props.item.is_delinquent ? 'paymentStatusFailed' : undefined;
  }
  // Only orders get here, since the payment branch has returned in both cases.
  const { item } = props;
  // An order that is no longer active reports no problem, even if its late or delinquent marks are
  // still set.
  if (!isOrderActive(item.current_order_status_code, Boolean(item.is_paid))) return undefined;
  if (isLateShown && item.has_late_unpaid_payment) return 'latePayment';
  return item.has_delinquent_unpaid_payment ? 'failedPaymentView.failedPayment' : undefined;
}

/** One line that says how a payment or an order stands, if there is anything to say. */
export function PaymentOrderStatusView(props: Props) {
  // All hooks run before the first return, as React needs the same hooks on every render.
  const { colors } = useAppTheme();
  const isLateShown = useLateSaverFeeUI();
  const isPayLaterOn = useSplitOrderPayLaterFeature();
  const problem = problemOf(props, isLateShown);
  if (problem) {
    return (
      <View style={styles.line}>
        <VorplaIcon icon="error-outline" iconSize={18} color="error" containerStyle={styles.icon} />
        <VorplaTextV2 dynamicType="Caption1" style={{ color: colors.errorAction }}>
          {i18n.t(problem)}
        </VorplaTextV2>
      </View>
    );
  }
  if (props.item.is_rescheduled) {
    return (
      <View style={styles.line}>
        <VorplaIcon icon="schedule" iconSize={18} color="primary" containerStyle={styles.icon} />
        <VorplaTextV2 dynamicType="Caption1" style={{ color: colors.backgroundDarkPurple }}>
          {i18n.t('paymentStatusRescheduled')}
        </VorplaTextV2>
      </View>
    );
  }
  // Only orders have `refinance_eligibility`, and it can be missing; then there is no offer.
  const canPayLater = props.itemType === 'order' && props.item.refinance_eligibility?.is_eligible;
  return isPayLaterOn && canPayLater ? <PayLaterBadge /> : null;
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', marginTop: Spacing.FOUR },
  icon: { marginRight: Spacing.FOUR },
});
