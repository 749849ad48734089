/*
 * Lets the shopper pick a send date in a calendar. The form's text and the calendar's day keys are
 * different formats, so the value is turned into a key when the field mounts and back into text on
 * saving.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { CalendarModal } from '@/components/calendar/CalendarModal';
import { PressField } from '@/components/inputs/PressField';
import { firstDayKey, isShownDay, lastDayKey, sendTimeOf, shownDay } from './giftDayHelpers';

type Props = { value: string; errorMessage?: string; onChange: (day: string) => void };

/** Today or one of the next 90 days. A second press on the chosen day goes back to today. */
export function SendDateField({ value, errorMessage, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  // A readable value becomes a key by way of its noon in UTC: 2027-03-03T12:00:00.000Z is cut to
  // 2027-03-03. Unreadable text gives an empty string, which stands for no choice.
  const [chosen, setChosen] = useState(() => (isShownDay(value) ? sendTimeOf(value).slice(0, 10) : ''));
  // With no choice made, today's key is marked in the calendar and saved.
  const day = chosen || firstDayKey();
  const close = () => setOpen(false);
  return (
    <>
      <PressField
        label={i18n.t('sharingGC.label.sendDate')}
        icon="calendar-today"
        value={value}
        errorMessage={errorMessage}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <CalendarModal
          selectedDate={day}
          minDate={firstDayKey()}
          maxDate={lastDayKey()}
          hideExtraDays
          disableAllTouchEventsForDisabledDays
          onDayPress={({ dateString }) => setChosen(dateString === chosen ? '' : dateString)}
          onSavePress={() => {
            // The form hears of a day only here, on saving, and in the shown format that its rules
            // check.
            onChange(shownDay(day));
            close();
          }}
          onCancelPress={close}
          onBackdropPress={close}
        />
      )}
    </>
  );
}
