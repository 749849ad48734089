/*
 * Asks for a date of birth in one of two ways: as masked text, or as a field that opens a
 * calendar. Both pass the date to onChange as the same kind of text, so the form need not know
 * which one was used. Whether the calendar is open is kept by the parent, which lets other
 * controls open it too.
 */
import { useState } from 'react';

import { TextInput } from '@/components/inputs/TextInput';
import { useAppTheme } from '@/components/styles/theme';
import { FontFamily } from '@/components/styles/typography';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { DatePickerModal } from '@/platform/calendar';
import { dismissKeyboard } from '@/platform/keyboard';

import { PressField } from '@/components/inputs/PressField';

type DateOfBirthFieldProps = {
  value: string;
  onChange: (dob: string) => void;
  errorMessage?: string;
  /** Typed, rather than chosen from a calendar. */
  isEditable: boolean;
  isOpen: boolean;
  onOpenChange: (isOpen: boolean) => void;
};

/**
 * The mask, the parsing and the text given to onChange all share this format. A date written in
 * another one would not be read back by startOf.
 */
const FORMAT = 'MM/DD/YYYY';
/** The calendar opens here: a few years from most shoppers. */
const usualAge = 30;

/**
 * Parsing is strict, so '02/29/2000' opens the calendar on that day, while an empty text or one
 * such as '02/30/2000' opens it thirty years before today.
 */
function startOf(dob: string): Date {
  const chosen = DateTimeLib(dob, FORMAT, true);
  return (chosen.isValid() ? chosen : DateTimeLib().subtract(usualAge, 'years')).toDate();
}

export function DateOfBirthField({
  value,
  onChange,
  errorMessage,
  isEditable,
  isOpen,
  onOpenChange,
}: DateOfBirthFieldProps) {
  const { colors } = useAppTheme();
  // Kept in state so that the latest day allowed is the same Date object on each render.
  const [today] = useState(() => new Date());
  if (isEditable) {
    return (
      <TextInput
        label={i18n.t('signupViewAuthV5.dob')}
        placeholder={i18n.t('signupViewAuthV5.dateFormat')}
        value={value}
        onChangeText={onChange}
        maskType="datetime"
        maskOptions={{ format: FORMAT }}
        keyboardType="numeric"
        errorMessage={errorMessage}
        testID="dob"
      />
    );
  }
  // Read while rendering, so the names of months and days follow the language in use at that
  // moment.
  const locale = DateTimeLib.localeData();
  return (
    <>
      <PressField
        label={i18n.t('signupViewAuthV5.dob')}
        // In words: day and month stand the other way round in French and Spanish.
        value={value && DateTimeLib(value, FORMAT).format('LL')}
        icon="calendar-today"
        errorMessage={errorMessage}
        testID="dob"
        onPress={() => {
          // A text field may still have the focus, and its keyboard would otherwise stay up along
          // with the calendar.
          dismissKeyboard();
          onOpenChange(true);
        }}
      />
      <DatePickerModal
        isVisible={isOpen}
        date={startOf(value)}
        maximumDate={today}
        confirmText={i18n.t('confirm')}
        cancelText={i18n.t('cancel')}
        names={{
          months: locale.months(),
          monthsShort: locale.monthsShort(),
          weekdays: locale.weekdays(),
          weekdaysShort: locale.weekdaysShort(),
        }}
        theme={{
          arrowColor: colors.text,
          textDayFontFamily: FontFamily.SatoshiVariable,
          textMonthFontFamily: FontFamily.SatoshiVariable,
          textDayHeaderFontFamily: FontFamily.SatoshiVariable,
        }}
        onCancel={() => onOpenChange(false)}
        onConfirm={(date) => {
          // Cancelling only closes the calendar; the value changes here alone, and as text: 29
          // February 2000 becomes '02/29/2000'.
          onOpenChange(false);
          onChange(DateTimeLib(date).format(FORMAT));
        }}
      />
    </>
  );
}
