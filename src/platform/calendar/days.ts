/** A day as text, "2022-04-27". Its letters sort like the days, and no time zone can move it. */
export type DayKey = string;

const DAY = 86400000;
const twoDigits = (value: number) => String(value).padStart(2, '0');

// All arithmetic is done at UTC midnight, where every day has 24 hours.
const toTime = (day: DayKey) => Date.parse(`${day.slice(0, 10)}T00:00:00Z`);
const toDay = (time: number): DayKey => new Date(time).toISOString().slice(0, 10);

export const addDays = (day: DayKey, count: number): DayKey => toDay(toTime(day) + count * DAY);
/** 0 is Sunday. */
export const weekdayOf = (day: DayKey): number => new Date(toTime(day)).getUTCDay();
export const firstOfMonth = (day: DayKey): DayKey => `${day.slice(0, 7)}-01`;
export const yearOf = (day: DayKey): number => Number(day.slice(0, 4));
/** 0 is January. */
export const monthOf = (day: DayKey): number => Number(day.slice(5, 7)) - 1;
export const dayOf = (day: DayKey): number => Number(day.slice(8, 10));

export const dayKey = (year: number, month: number, day: number): DayKey =>
  `${String(year).padStart(4, '0')}-${twoDigits(month + 1)}-${twoDigits(day)}`;

/** The first of the month so many months away. */
export function addMonths(day: DayKey, count: number): DayKey {
  const months = yearOf(day) * 12 + monthOf(day) + count;
  return dayKey(Math.floor(months / 12), months % 12, 1);
}

/** Six weeks from Sunday on, so that the calendar keeps its height from month to month. */
export function weeksOf(month: DayKey): DayKey[][] {
  const first = firstOfMonth(month);
  const start = addDays(first, -weekdayOf(first));
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (__, weekday) => addDays(start, week * 7 + weekday)),
  );
}

export const isWithin = (day: DayKey, minDate?: DayKey, maxDate?: DayKey): boolean =>
  (!minDate || day >= minDate) && (!maxDate || day <= maxDate);

export function clampDay(day: DayKey, minDate?: DayKey, maxDate?: DayKey): DayKey {
  if (minDate && day < minDate) return minDate;
  return maxDate && day > maxDate ? maxDate : day;
}

/** The day that a clock on this phone shows. */
export const fromDate = (date: Date): DayKey => dayKey(date.getFullYear(), date.getMonth(), date.getDate());

/** Noon on this phone: printed here or in UTC, it is nearly everywhere the same day. */
export const toDate = (day: DayKey): Date => new Date(yearOf(day), monthOf(day), dayOf(day), 12);
