/*
 * Hosts the sheet for picking a new day and loads the days for one payment. Until there are days
 * it shows a loading view, or a message with a retry button if loading failed; then the calendar
 * takes over. A refusal closes the sheet. When the shopper continues, the picked day is joined
 * with the status that came with the days, so the caller gets both in one object.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { LoadingView } from '@/components/containers/LoadingView';
import { ModalHost } from '@/components/modals/ModalHost';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import type { PaymentDetail } from '../model/types';
import { useRescheduleStatus } from './useRescheduleStatus';
import { RescheduleCalendarContent } from './RescheduleCalendarContent';
import { sheetActions } from '../model/sheetActions';

/**
 * Whatever the hook returns apart from its loading controls. A field added to the hook reaches the
 * caller's onContinue through this type without a change here.
 */
type RescheduleStatus = Omit<ReturnType<typeof useRescheduleStatus>, 'failure' | 'load'>;

type CalendarProps = {
  paymentDetails: PaymentDetail[];
  payUUID: string;
  /**
   * The day to start with. It is read when the calendar mounts, and a later change to it isn't
   * followed.
   */
  currentNewDate?: string;
  /** With the terms that the payment's days were offered on. */
  onContinue: (choice: { newDate: string } & RescheduleStatus) => void;
  /** Closes the sheet. */
  callback: () => void;
  /** For the arrow, where there is a sheet to go back to. */
  onBack?: () => void;
};

/** To which day a payment shall go. Each opening asks anew which days there are. */
export function RescheduleCalendarModal({
  isVisible,
  ...props
}: CalendarProps & {
  isVisible: boolean;
}) {
  return (
    <ModalHost
      isVisible={isVisible}
      onClose={props.callback}
      animationOutTiming={300}
      accessibilityLabel={i18n.t('pickNewDateRescheduleTitle')}
    >
      <Calendar {...props} />
    </ModalHost>
  );
}

/**
 * Without onBack, the arrow does the same as closing.
 */
function Calendar({
  payUUID,
  currentNewDate = '',
  onContinue,
  callback,
  onBack = callback,
  paymentDetails,
}: CalendarProps) {
  const [newDate, setNewDate] = useState(currentNewDate);
  const { failure, load, ...status } = useRescheduleStatus(payUUID);
  const advice = useFailureAdvice();
  // Lets the effect below call the latest callback while it depends on failure alone. With
  // callback as a dependency, a new function from the parent would run the effect again.
  const close = useEffectEvent(callback);
  useEffect(() => {
    if (failure === 'refused') close();
  }, [failure]);

  // Days win over a failure: with at least one there, the calendar is shown whatever failure
  // holds. This check also keeps the calendar's rule that its list isn't empty. A refusal without
  // days shows the loading view until the effect has closed the sheet.
  if (status.possibleRescheduleDates.length === 0) {
    return (
      <SliceUpModal {...sheetActions({ close: callback, back: onBack })}>
        {failure === 'failed' ? (
          <>
            <VorplaTextV2 dynamicType="Body" accessibilityRole="alert" style={styles.failure}>
              {`${i18n.t('rescheduleDatesFailed')} ${advice}`}
            </VorplaTextV2>
            <VorplaButtonsV2
              buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
              title={i18n.t('tryAgain')}
              onPress={load}
              containerStyle={styles.retry}
            />
          </>
        ) : (
          <LoadingView containerStyle={styles.loading} />
        )}
      </SliceUpModal>
    );
  }
  return (
    <RescheduleCalendarContent
      paymentDetails={paymentDetails}
      payUUID={payUUID}
      possibleRescheduleDates={status.possibleRescheduleDates}
      newDate={newDate}
      setNewDate={setNewDate}
      onContinue={(choice) => onContinue({ ...choice, ...status })}
      callback={callback}
      backButtonPressHandler={onBack}
    />
  );
}

const styles = StyleSheet.create({
  // As high as the calendar that comes.
  loading: { height: 480 },
  failure: { textAlign: 'center', marginHorizontal: Spacing.TWENTYFOUR },
  retry: { margin: Spacing.TWENTYFOUR },
});
