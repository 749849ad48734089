/*
 * Confirms a finished move on a full-screen page, with the new due date as its title and the
 * amounts on a card. Once the modal is up it asks for the offer, while a timer that began at mount
 * holds back the "done" button for two seconds. The header's close action and "done" both call
 * `onClose`; the owner then hides the modal through `isVisible` and hears from `onModalHide` when
 * it has gone.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { SuccessIcon } from '@/components/icons/SuccessIcon';
import { FullScreenModal } from '@/components/modals/FullScreenModal';
import { ModalHost } from '@/components/modals/ModalHost';
import { closeAction } from '@/components/modals/headerActions';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { rescheduleViewName } from '@/features/paying/checkout/model/placementViews';
import { usePlacement } from '@/features/paying/checkout/model/usePlacement';
import type { PaymentDetail } from '../model/types';
import { MoveAmounts } from './MoveAmounts';

type RescheduleSuccessModalProps = {
  isVisible: boolean;
  /** A day key. */
  newDate: string;
  /** As it was before the move. */
  payment?: PaymentDetail;
  /**
   * In cents. With `extraFee` set the card gets 0 in its place: 500 is passed on as 500 without
   * the flag, and as 0 with it.
   */
  rescheduleFeeInCents: number;
  /** This move cost nothing, whatever the fee. */
  extraFee?: boolean;
  /**
   * The modal doesn't hide itself: the owner has to turn `isVisible` false in answer to this.
   */
  onClose: () => void;
  onModalHide?: () => void;
};

/** A partner's offer comes up over the page: a press that was meant for it must not close the page. */
const DONE_AFTER_MS = 2000;

/** The payment has moved. Mount it when it has: the time until "done" can be pressed begins then. */
export function RescheduleSuccessModal({
  isVisible,
  newDate,
  payment,
  rescheduleFeeInCents,
  extraFee = false,
  onClose,
  onModalHide,
}: RescheduleSuccessModalProps) {
  // This is handed on as `onModalShow`, so the offer is asked for when the page is up and not
  // while it renders.
  const showOffer = usePlacement(rescheduleViewName, 'reschedule');
  const [isDoneEnabled, setIsDoneEnabled] = useState(false);
  // The empty dependency list gives one timer for each mount, not for each showing: mounted early
  // with `isVisible` false, the modal would use up the two seconds unseen. Clearing the timer
  // keeps it from setting state after the page has been unmounted.
  useEffect(() => {
    const timer = setTimeout(() => setIsDoneEnabled(true), DONE_AFTER_MS);
    return () => clearTimeout(timer);
  }, []);
  const title = i18n.t('paymentRescheduledSuccess', { newDate: DateTimeLib(newDate).format('ll') });
  return (
    <ModalHost
      isVisible={isVisible}
      position="fullScreen"
      onClose={onClose}
      onModalShow={showOffer}
      onModalHide={onModalHide}
      backdropOpacity={1}
      animationOutTiming={300}
      accessibilityLabel={title}
    >
      <FullScreenModal
        fsClass="fs-unmask"
        headerBarProps={{
          actionRight: closeAction(onClose, { testID: 'right-action-close-button' }),
        }}
        stackedButtonsProps={{
          primaryAction: true,
          primaryActionTitle: i18n.t('done'),
          primaryActionDisabled: !isDoneEnabled,
          primaryButtonOnPress: onClose,
          primaryButtonTestID: 'payment-reschedule-successful-done-button',
        }}
      >
        <ScrollView contentContainerStyle={styles.page}>
          <SuccessIcon isAnimated />
          <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.title}>
            {title}
          </VorplaTextV2>
          <Card contentStyle={styles.card}>
            <MoveAmounts payment={payment} newDate={newDate} fee={extraFee ? 0 : rescheduleFeeInCents} />
          </Card>
        </ScrollView>
      </FullScreenModal>
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: Spacing.SIXTEEN, paddingVertical: Spacing.SIXTEEN },
  title: { textAlign: 'center', marginHorizontal: Spacing.TWENTYFOUR },
  card: { padding: Spacing.SIXTEEN },
});
