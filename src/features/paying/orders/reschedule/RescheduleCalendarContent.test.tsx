/*
 * Checks which month the calendar opens on when nothing is chosen yet, for a due date before,
 * between and after the offered days.
 */
import { screen } from '@testing-library/react-native';
import { createStore } from '@/core/store/store';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import type { DateChoice } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';
import { RescheduleCalendarContent } from './RescheduleCalendarContent';

/**
 * Only the value is filled in; the cast stands for the rest of a choice.
 */
const days = ['2027-01-20', '2027-02-10'].map((value) => ({ value }) as DateChoice);

test.each([
  ['before the first day', '2026-12-28', 'January 2027'],
  ['between them', '2027-02-02', 'February 2027'],
  ['after the last one', '2027-03-15', 'February 2027'],
])('the calendar of a payment that is due %s opens where there are days to choose', (_when, due, month) => {
  // The empty new date matters: a chosen day would decide the month instead of the due date.
  renderWithWrappers(
    <RescheduleCalendarContent
      paymentDetails={[{ payment_uuid: 'p1', due_date: `${due}T00:00:00Z` } as PaymentDetail]}
      payUUID="p1"
      possibleRescheduleDates={days}
      newDate=""
      setNewDate={jest.fn()}
      onContinue={jest.fn()}
      callback={jest.fn()}
      backButtonPressHandler={jest.fn()}
    />,
    { store: createStore() },
  );
  expect(screen.getByText(month)).toBeVisible();
});
