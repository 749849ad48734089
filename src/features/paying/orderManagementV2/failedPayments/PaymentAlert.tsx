/*
 * Chooses at most one message from the shopper's profile. With the late fee flag on, the content
 * hook supplies colour and texts for an `Alert`; with it off, two profile fields pick a fixed text
 * for a `FailedPaymentCallout`. The hook runs in both cases, as hooks may not depend on the flag.
 */
import { StyleSheet } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Alert } from '@/components/messages/Alert';
import { Spacing } from '@/components/styles/spacing';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useDetermineFailedPaymentAlertContent } from './failedPaymentAlert';
import { FailedPaymentCallout } from './FailedPaymentCallout';

/** Tells a shopper above the list that payments failed, are late or have moved. */
export function PaymentAlert() {
  const profile = useAppSelector(selectProfile);
  const isLatePaymentFlagOn = useLateSaverFeeUI();
  const { color, title, subTitle } = useDetermineFailedPaymentAlertContent(profile);
  if (isLatePaymentFlagOn) {
    // Both texts are needed; if one is missing or empty, nothing is shown.
    return title && subTitle ? (
      <Alert color={color} title={title} subTitle={subTitle} containerStyle={styles.alert} />
    ) : null;
  }
  // Must come before the check on `is_delinquent` alone, which would otherwise catch this case and
  // hide that payments were moved.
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
  // Reached only when the shopper isn't delinquent, hence `infoCallout`. A profile that isn't
  // loaded also ends here and gives null.
  return profile?.has_active_rescheduled_payments ? (
    <FailedPaymentCallout
      hideButton
      infoCallout
      title={i18n.t('failedPaymentAlerts.rescheduled.title')}
      subTitle={i18n.t('failedPaymentAlerts.rescheduled.subTitle')}
    />
  ) : null;
}

const styles = StyleSheet.create({
  alert: { marginHorizontal: Spacing.SIXTEEN, marginTop: Spacing.SIXTEEN, marginBottom: Spacing.EIGTH },
});
