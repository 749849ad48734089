/*
 * Lists the pending payments from the payment streak slice, the first few openly and the rest in a
 * collapsible part. The view above mounts it only when there are any.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Divider } from '@/components/modals/Divider';
import { Collapse } from '@/components/select/Collapse';
import type { PaymentStreakActivity } from '../model/types';
import { PaymentStreakActivityEvent } from './PaymentStreakActivityEvent';

/**
 * Five payments give three open rows and two behind "view more"; exactly three give no collapsible
 * part.
 */
const SHOWN_AT_ONCE = 3;

/** Payments that haven't been counted yet. */
export function PendingPaymentEventList() {
  const activities = useAppSelector((state) => state.paymentStreakSlice.pendingActivities);
  // Builds both parts, so a row looks the same on either side of the cut. The key rests on
  // `payment_id`, which has to differ between the payments of one part.
  const rows = (shown: PaymentStreakActivity[]) =>
    shown.map((activity) => (
      <View key={`pending-${activity.payment_id}`}>
        <PaymentStreakActivityEvent activity={activity} type="pending" />
        <Divider style={styles.divider} />
      </View>
    ));
  return (
    <View style={styles.list}>
      {rows(activities.slice(0, SHOWN_AT_ONCE))}
      {activities.length > SHOWN_AT_ONCE ? (
        <Collapse
          openReverse
          containerStyle={styles.more}
          collapseHeaderProps={{
            headerTitle: i18n.t('PaymentStreakActivityView.viewMore'),
            headerTitleOpen: i18n.t('PaymentStreakActivityView.viewLess'),
          }}
          content={rows(activities.slice(SHOWN_AT_ONCE))}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { borderRadius: 10, overflow: 'hidden' },
  divider: { marginVertical: 0 },
  more: { minHeight: 44, justifyContent: 'center' },
});
