/*
 * Shows a calendar limited to the span of days on offer and hands the picked one on when the
 * shopper continues. The picked day lives in the host and comes back as newDate, while the error
 * flag is local. A press on a day clears the error and reports the day; continuing without one
 * raises the error, which also recolours the mark on the day the payment is due now.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { CalendarInnerForm } from '@/components/calendar/CalendarInnerForm';
import { SliceUpModal } from '@/components/modals/SliceUpModal';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { DateChoice } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';
import { toDayKey } from './rescheduleFigures';
import { sheetActions } from '../model/sheetActions';

export type RescheduleCalendarContentProps = {
  paymentDetails: PaymentDetail[];
  payUUID: string;
  /** At least one, earliest first. */
  possibleRescheduleDates: DateChoice[];
  /** A day key, or empty. The host keeps it. */
  newDate: string;
  /**
   * Gets a day key, or an empty string when the shopper presses the day that the payment is due on
   * already.
   */
  setNewDate: (day: string) => void;
  onContinue: (choice: { newDate: string }) => void;
  /** Closes the sheet. */
  callback: () => void;
  backButtonPressHandler: () => void;
};

/** To which day. The day that the payment is due on now is marked, and isn't a choice. */
export function RescheduleCalendarContent({
  paymentDetails,
  payUUID,
  possibleRescheduleDates,
  newDate,
  setNewDate,
  onContinue,
  callback,
  backButtonPressHandler,
}: RescheduleCalendarContentProps) {
  const { colors } = useAppTheme();
  // Raised by continuing without a day, cleared by the next press on the calendar.
  const [hasError, setHasError] = useState(false);
  const payment = paymentDetails.find((one) => one.payment_uuid === payUUID);
  // Empty if no payment has this id. An empty string sorts before any key, so the calendar then
  // opens at the first day on offer, and no day is marked as due.
  const dueDay = payment ? toDayKey(payment.due_date) : '';
  // Reads the first entry unguarded, so an empty list would throw here. The host has to hold this
  // sheet back until there are days.
  const first = toDayKey(possibleRescheduleDates[0].value);
  // Taking the two ends as the limits relies on the order of the list. The keys are compared as
  // text further down: due on the 12th with a first choice on the 14th opens at the 14th, due on
  // the 20th opens at the 20th.
  const last = toDayKey(possibleRescheduleDates.at(-1)!.value);
  // A late payment was due before the first day there is to choose, perhaps in another month.
  const shown = newDate || (dueDay > first ? dueDay : first);

  const [color, fill] = hasError
    ? [colors.errorAction, colors.errorBackground]
    : [colors.action, colors.actionLightBackground];
  // The due day has its box just while nothing is picked. Afterwards the box goes and the text
  // colour stays, so that two days don't look chosen at once.
  const dueMark = {
    customStyles: {
      container: newDate ? {} : { backgroundColor: fill, borderWidth: 1, borderColor: color },
      text: { color: colors.textV2 },
    },
  };
  return (
    <SliceUpModal
      fsClass="fs-unmask"
      {...sheetActions({ close: callback, back: backButtonPressHandler })}
      bottomUpperChildren={
        hasError ? (
          <VorplaTextV2
            dynamicType="Footnote"
            accessibilityRole="alert"
            style={[styles.error, { color: colors.errorAction }]}
          >
            {i18n.t('selectNewPaymentDateErrorMessage')}
          </VorplaTextV2>
        ) : null
      }
      stackedButtonsProps={{
        primaryAction: true,
        primaryActionTitle: i18n.t('continueButton'),
        // The empty string counts as no choice, so the host never gets an empty day from here.
        primaryButtonOnPress: () => (newDate ? onContinue({ newDate }) : setHasError(true)),
        primaryButtonTestID: 'reschedule-date-continue',
      }}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
          {i18n.t('pickNewDateRescheduleTitle')}
        </VorplaTextV2>
        <CalendarInnerForm
          current={shown}
          selectedDate={newDate || undefined}
          minDate={first}
          maxDate={last}
          markedDates={dueDay && dueDay !== newDate ? { [dueDay]: dueMark } : undefined}
          hideExtraDays
          disableAllTouchEventsForDisabledDays
          onDayPress={({ dateString }) => {
            setHasError(false);
            // The due day can lie within the limits and so be pressed. It is turned into no
            // choice, which also takes back a day picked earlier.
            setNewDate(dateString === dueDay ? '' : dateString);
          }}
        />
      </ScrollView>
    </SliceUpModal>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: Spacing.SIXTEEN, paddingBottom: Spacing.SIXTEEN },
  title: { textAlign: 'center', marginBottom: Spacing.EIGTH },
  error: { textAlign: 'center', marginBottom: Spacing.EIGTH },
});
