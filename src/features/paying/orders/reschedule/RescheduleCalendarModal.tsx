/*
 * Hosts the calendar sheet and fetches the days that a payment can move to. Until there are days
 * it shows a loading view, or a retry note if the request failed; a refusal closes the sheet. With
 * days it shows the calendar, and continuing hands over the chosen day together with the terms
 * that came with the days.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { LoadingView } from '@/components/containers/LoadingView';
import { RetryNote } from '@/components/messages/RetryNote';
import { ModalHost } from '@/components/modals/ModalHost';
import { SheetFrame } from '@/components/page/Sheet';
import { useFailureAdvice } from '@/core/utils/failureAdvice';
import type { PaymentDetail } from '../model/types';
import { useRescheduleStatus } from './useRescheduleStatus';
import { RescheduleCalendarContent } from './RescheduleCalendarContent';

/**
 * What the caller receives: the terms without the state of the request.
 */
type RescheduleStatus = Omit<ReturnType<typeof useRescheduleStatus>, 'failure' | 'load'>;

type CalendarProps = {
  paymentDetails: PaymentDetail[];
  payUUID: string;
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
      accessibilityLabel={i18n.t('pickNewDateRescheduleTitle')}
    >
      <Calendar {...props} />
    </ModalHost>
  );
}

function Calendar({
  payUUID,
  currentNewDate = '',
  onContinue,
  callback,
  onBack = callback,
  paymentDetails,
}: CalendarProps) {
  // Kept here, above the calendar's content, so the choice outlasts a switch to the loading view
  // and back. The earlier date is only its starting value.
  const [newDate, setNewDate] = useState(currentNewDate);
  // Failure and retry are split off so that they aren't spread into the result below.
  const { failure, load, ...status } = useRescheduleStatus(payUUID);
  const advice = useFailureAdvice();
  // An effect event, so a new callback from the parent doesn't run the effect again; only a change
  // of failure does.
  const close = useEffectEvent(callback);
  useEffect(() => {
    if (failure === 'refused') close();
  }, [failure]);

  // Loading, failed and refused all arrive here with no days. A refusal shows the loading view for
  // the moment until the sheet closes.
  if (status.possibleRescheduleDates.length === 0) {
    return (
      <SheetFrame
        title={i18n.t('pickNewDateRescheduleTitle')}
        isTitleHidden
        onBack={onBack}
        onClose={callback}
      >
        {failure === 'failed' ? (
          <View role="alert">
            <RetryNote text={`${i18n.t('rescheduleDatesFailed')} ${advice}`} onRetry={load} />
          </View>
        ) : (
          <LoadingView containerStyle={styles.loading} />
        )}
      </SheetFrame>
    );
  }
  // The content reads the first and the last day without a check, so it may be rendered only after
  // the guard above.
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
});
