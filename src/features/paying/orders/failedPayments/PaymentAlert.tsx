/*
 * Chooses the alert that stands above the orders from the shopper's profile, in one of two ways
 * that a feature flag decides between. With the flag on, the texts and colour come from
 * useDetermineFailedPaymentAlertContent, and an error becomes an alert that can be pressed to
 * start paying. With it off, callouts without a button are chosen here from two of the profile's
 * fields. Where nothing applies, or the profile hasn't come yet, nothing is drawn.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Alert, type AlertProps } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { usePayingAccount } from '../details/usePayingAccount';
import { onStatusChange } from '../model/orderActions';
import { selectAreUpcomingPaymentsOnTheirWay, selectOverduePayments } from '../model/orderSelectors';
import { useStartPaying } from '../paying/useStartPaying';
import { useDetermineFailedPaymentAlertContent } from './failedPaymentAlert';
import { FailedPaymentCallout } from './FailedPaymentCallout';

/** Tells a shopper above the list that payments failed, are late or have moved. */
export function PaymentAlert() {
  const profile = useAppSelector(selectProfile);
  const isLatePaymentFlagOn = useLateSaverFeeUI();
  // Called even when the flag is off, because hooks must run in the same order on every render.
  // Its result is used just in the branch below.
  const { color, title, subTitle } = useDetermineFailedPaymentAlertContent(profile);
  if (isLatePaymentFlagOn) {
    // Empty texts are how the hook says that there is nothing to tell. The colour can't say so: it
    // is 'error' then too.
    if (!title || !subTitle) return null;
    const texts = { color, title, subTitle };
    // An error leads to paying; the info about moved payments is there to be read and can't be
    // pressed.
    return color === 'error' ? (
      <OverdueAlert {...texts} />
    ) : (
      <Alert {...texts} containerStyle={styles.alert} />
    );
  }
  // The case of both comes first. Below the next check it would never be reached, and a shopper
  // with failed and moved payments would read of the overdue ones alone.
  if (profile?.is_delinquent && profile.has_active_rescheduled_payments) {
    return (
      <FailedPaymentCallout
        hideButton
        title={i18n.t('orderListHeader.failedAndRescheduledPaymentTitle')}
        subTitle={i18n.t('orderListHeader.failedAndRescheduledPaymentSubtitle')}
      />
    );
  }
  if (profile?.is_delinquent) {
    return (
      <FailedPaymentCallout
        hideButton
        title={i18n.t('orderListHeader.overduePayment')}
        subTitle={i18n.t('orderListHeader.overduePaymentSubtitle')}
      />
    );
  }
  // Nothing has failed at this point, so moved payments are shown as information and not in the
  // colour of an error.
  return profile?.has_active_rescheduled_payments ? (
    <FailedPaymentCallout
      hideButton
      infoCallout
      title={i18n.t('failedPaymentAlerts.rescheduled.title')}
      subTitle={i18n.t('failedPaymentAlerts.rescheduled.subTitle')}
    />
  ) : null;
}

/** Leads to paying what has waited longest. */
function OverdueAlert(texts: Pick<AlertProps, 'color' | 'title' | 'subTitle'>) {
  const dispatch = useAppDispatch();
  const { colors } = useAppTheme();
  const overdue = useAppSelector(selectOverduePayments);
  // The account is worked out from the same overdue payments that are to be paid, so both
  // arguments must come from one list.
  const startPaying = useStartPaying(overdue, usePayingAccount(overdue));
  const isListOnItsWay = useAppSelector(selectAreUpcomingPaymentsOnTheirWay);
  // With overdue payments in the store, a press starts paying them. With none, it asks for the
  // upcoming payments, and paying takes another press once they are there. While that list is
  // loading a press does nothing, which keeps repeated presses from asking again.
  const press = () => {
    if (overdue.length) startPaying();
    // Another list may be shown, and the payments not be loaded yet.
    else if (!isListOnItsWay) dispatch(onStatusChange('upcoming-payments'));
  };
  return (
    // Around the button: an alert within wouldn't name it.
    <View role="alert">
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.7} onPress={press} testID="pay-overdue">
        <Alert {...texts} role="none" containerStyle={styles.alert}>
          <MaterialIcon
            name="chevron-right"
            size={24}
            color={colors.alerts.error.icon}
            style={styles.arrow}
          />
        </Alert>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  alert: {
    marginHorizontal: Spacing.SIXTEEN,
    marginTop: Spacing.SIXTEEN,
    marginBottom: Spacing.EIGTH,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
  },
  arrow: { alignSelf: 'center' },
});
