/*
 * Drives the calendar and its dialog through the texts and labels that a user meets, in English
 * and in French.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { setMomentLocale } from '@/core/i18n/dateTime';

import { CalendarInnerForm } from './CalendarInnerForm';
import { CalendarModal } from './CalendarModal';

// The locale is shared by the whole module, so the French test would otherwise leak into later
// ones.
afterEach(() => setMomentLocale('en'));

it('lets the shopper pick a day and save it', () => {
  const onSave = jest.fn();
  // The dialog keeps no date itself. This form stores the pressed day and passes it back, which is
  // what moves the header to April 29.
  function Form() {
    const [date, setDate] = useState('2022-04-27');
    return (
      <CalendarModal
        selectedDate={date}
        onDayPress={({ dateString }) => setDate(dateString)}
        onSavePress={() => onSave(date)}
      />
    );
  }
  render(<Form />);
  expect(screen.getByText('Apr 27, 2022')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Friday, April 29, 2022'));
  expect(screen.getByText('Apr 29, 2022')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Save'));
  expect(onSave).toHaveBeenCalledWith('2022-04-29');
});

it('names no day before one is chosen', () => {
  // `current` only picks the month on show. With no `selectedDate` the header falls back to month
  // and year.
  render(<CalendarInnerForm current="2022-04-27" />);
  expect(screen.getByText('April 2022')).toBeOnTheScreen();
  expect(screen.queryByText('Apr 27, 2022')).toBeNull();
});

it('speaks the language of the app', () => {
  // Has to come before the render, which reads the month and weekday names.
  setMomentLocale('fr-CA');
  render(<CalendarModal selectedDate="2022-04-27" />);
  expect(screen.getByText('27 avr. 2022')).toBeOnTheScreen();
  expect(screen.getByLabelText('mercredi, 27 avril 2022')).toBeOnTheScreen();
});
