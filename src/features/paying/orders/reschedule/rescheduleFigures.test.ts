/*
 * Pins down the rules for days and fees with plain values: how a date becomes a day key, when a
 * move costs something and which notes explain it.
 */
import { i18n } from '@/core/i18n/i18n';
import { describeFee, feeOfMove, toDayKey } from './rescheduleFigures';

test.each([
  ['2022-02-13T18:06:05Z', '2022-02-13'],
  ['2022-02-13T23:30:00-08:00', '2022-02-13'],
  ['2022-02-13T00:10:00+09:00', '2022-02-13'],
])('%s is one and the same day on every phone', (date, day) => {
  // The day as written counts, whatever its offset: in UTC the second date falls on the 14th and
  // the third on the 12th, yet both give the 13th.
  expect(toDayKey(date)).toBe(day);
});

/**
 * The cases below lie around this day: the 13th is earlier, the 15th later.
 */
const due = '2027-01-14T18:00:00Z';

test.each([
  ['earlier', '2027-01-13', false, 0],
  ['the same day', '2027-01-14', false, 0],
  ['later', '2027-01-15', false, 500],
  ['later, as the free move', '2027-01-15', true, 0],
])('%s costs what it says', (_, day, isFree, cents) => {
  expect(feeOfMove(day, due, { isFree, feeInCents: 500 })).toBe(cents);
});

const fee = 'Moving this payment to a later date costs $5.00.';
test.each([
  ['2027-01-13T18:00:00Z', true, 2, [i18n.t('rescheduleBodyContent1')]],
  ['2027-01-14T18:00:00Z', true, 2, [i18n.t('rescheduleBodyContent2Paragraph1')]],
  ['2027-01-14T18:00:00Z', false, 2, []],
  ['2027-01-15T18:00:00Z', false, 2, [fee, i18n.t('rescheduleBodyContent3Paragraph2')]],
  ['2027-01-15T18:00:00Z', false, 1, [fee, i18n.t('rescheduleBodyContent4Paragraph2')]],
  ['', true, 2, []],
])('the note for %s (free: %s, left: %s)', (newDueDate, isFree, left, texts) => {
  // An empty new date gives no note. A later day that isn't free gets the fee first, then a text
  // that depends on the moves left.
  const note = describeFee({
    newDueDate,
    currentDueDate: due,
    canBeRescheduledPastDueDateForFree: isFree,
    availablePostDueDateReschedulesForPayment: left,
    rescheduleFeeInCents: 500,
  });
  expect(note).toEqual(texts);
});
