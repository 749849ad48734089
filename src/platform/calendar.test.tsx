/*
 * Tests the calendar's date arithmetic on its own, then the month view and the date picker through
 * presses on what they show. The arithmetic and the month view use "YYYY-MM-DD" strings, while the
 * picker takes and returns `Date` objects.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { DatePickerModal, MonthCalendar } from './calendar';
import { addDays, addMonths, weeksOf } from './calendar/days';

// Weeks begin on Sunday: August 1, 2026 is a Saturday, so its first row starts at July 26.
// `addMonths` lands on the first of the month, so January 31 less one month gives December 1.
test.each([
  ['a leap year', addDays('2024-02-28', 1), '2024-02-29'],
  ['no leap year', addDays('2100-02-28', 1), '2100-03-01'],
  ['the night when clocks change', addDays('2026-03-08', 1), '2026-03-09'],
  ['December to January', addMonths('2025-12-31', 1), '2026-01-01'],
  ['January to December', addMonths('2026-01-31', -1), '2025-12-01'],
  ['a month that begins on a Sunday', weeksOf('2026-02-10')[0][0], '2026-02-01'],
  ['a month that begins on a Saturday', weeksOf('2026-08-01')[0][0], '2026-07-26'],
])('days go on over %s', (_, day, expected) => expect(day).toBe(expected));

test('only days from the first to the last can be chosen, and the arrows stop there', () => {
  const onDayPress = jest.fn();
  render(
    <MonthCalendar
      current="2026-03-15"
      minDate="2026-03-10"
      maxDate="2026-04-01"
      hideExtraDays
      onDayPress={onDayPress}
    />,
  );
  fireEvent.press(screen.getByLabelText('Monday, March 9, 2026'));
  fireEvent.press(screen.getByLabelText('Tuesday, March 10, 2026'));
  // February ends before `minDate`, so this press must leave March in view, or the arrow to April
  // wouldn't be there for the next one.
  fireEvent.press(screen.getByLabelText('February 2026'));
  fireEvent.press(screen.getByLabelText('April 2026'));
  fireEvent.press(screen.getByLabelText('Wednesday, April 1, 2026'));
  fireEvent.press(screen.getByLabelText('Thursday, April 2, 2026'));
  // Four days were pressed and two came through: March 9 lies before the first day and April 2
  // after the last.
  expect(onDayPress.mock.calls).toEqual([[{ dateString: '2026-03-10' }], [{ dateString: '2026-04-01' }]]);
  expect(screen.getByLabelText('May 2026')).toBeDisabled();
});

test('a date of birth is picked by year, month and day', () => {
  const onConfirm = jest.fn();
  render(
    <DatePickerModal
      isVisible
      date={new Date(2008, 5, 30)}
      maximumDate={new Date(2008, 5, 30)}
      confirmText="OK"
      cancelText="Cancel"
      onConfirm={onConfirm}
      onCancel={jest.fn()}
    />,
  );
  // The title leads to the years, a year to its months, and a month back to days.
  fireEvent.press(screen.getByText('June 2008'));
  fireEvent.press(screen.getByText('1990'));
  fireEvent.press(screen.getByText('Feb'));
  fireEvent.press(screen.getByLabelText('Wednesday, February 28, 1990'));
  fireEvent.press(screen.getByText('OK'));
  const [[picked]] = onConfirm.mock.calls;
  // Months count from 0 in a `Date`, so 1 is February.
  expect([picked.getFullYear(), picked.getMonth(), picked.getDate()]).toEqual([1990, 1, 28]);
});
