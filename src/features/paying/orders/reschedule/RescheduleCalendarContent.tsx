/*
 * Shows a calendar limited to the span of the offered days and reports the chosen one. The host
 * holds the chosen day, while the error for continuing without one lives here. Pressing a day
 * clears that error, and continuing passes the day on only if there is one.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { CalendarInnerForm } from '@/components/calendar/CalendarInnerForm';
import { PageButton } from '@/components/page/PageButton';
import { SheetFrame } from '@/components/page/Sheet';
import { useAppTheme } from '@/components/styles/theme';
import { CenteredText } from '@/components/text/CenteredText';
import type { DateChoice } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';
import { toDayKey } from './rescheduleFigures';

type RescheduleCalendarContentProps = {
  paymentDetails: PaymentDetail[];
  payUUID: string;
  /** At least one, earliest first. */
  possibleRescheduleDates: DateChoice[];
  /** A day key, or empty. The host keeps it. */
  newDate: string;
  /**
   * Called with an empty string when the choice is taken back.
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
  const [hasError, setHasError] = useState(false);
  const payment = paymentDetails.find((one) => one.payment_uuid === payUUID);
  // Empty if the payment isn't in the list; then nothing is marked and the calendar opens on the
  // first day.
  const dueDay = payment ? toDayKey(payment.due_date) : '';
  const first = toDayKey(possibleRescheduleDates[0].value);
  const last = toDayKey(possibleRescheduleDates.at(-1)!.value);
  // The payment may be due before the first day there is to choose, or after the last, perhaps in another month.
  const nearest = dueDay > last ? last : dueDay > first ? dueDay : first;
  // A chosen day wins over the nearest one. Day keys compare as text in date order, so for days
  // from 2027-01-20 to 2027-02-10, a payment due on 2027-03-15 opens on 2027-02-10, one due on
  // 2026-12-28 on 2027-01-20, and one due on 2027-02-02 on its own day.
  const shown = newDate || nearest;

  // The mark on the due day turns to the error colours along with the message, until a day is
  // pressed.
  const [color, fill] = hasError
    ? [colors.errorAction, colors.errorBackground]
    : [colors.action, colors.actionLightBackground];
  // Once another day is chosen the due day loses its box and keeps just the text colour, so that
  // only one day looks selected.
  const dueMark = {
    customStyles: {
      container: newDate ? {} : { backgroundColor: fill, borderWidth: 1, borderColor: color },
      text: { color: colors.textV2 },
    },
  };
  const title = i18n.t('pickNewDateRescheduleTitle');
  return (
    <SheetFrame
      title={title}
      isTitleHidden
      onBack={backButtonPressHandler}
      onClose={callback}
      fsClass="fs-unmask"
      foot={
        <>
          {hasError ? (
            <CenteredText type="Footnote" color="error" accessibilityRole="alert">
              {i18n.t('selectNewPaymentDateErrorMessage')}
            </CenteredText>
          ) : null}
          <PageButton
            title={i18n.t('continueButton')}
            onPress={() => (newDate ? onContinue({ newDate }) : setHasError(true))}
            testID="reschedule-date-continue"
          />
        </>
      }
    >
      <CenteredText type="Headline" accessibilityRole="header">
        {title}
      </CenteredText>
      <CalendarInnerForm
        current={shown}
        selectedDate={newDate || undefined}
        minDate={first}
        maxDate={last}
        markedDates={dueDay && dueDay !== newDate ? { [dueDay]: dueMark } : undefined}
        hideExtraDays
        disableAllTouchEventsForDisabledDays
        onDayPress={({ dateString }) => {
          // Pressing the due day takes the choice back, as a move to the same day is none.
          // Continuing after that shows the error.
          setHasError(false);
          setNewDate(dateString === dueDay ? '' : dateString);
        }}
      />
    </SheetFrame>
  );
}
