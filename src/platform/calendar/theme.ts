/*
 * Holds the names and looks that the calendar's parts share, with defaults for both, and turns day
 * keys into text. Names are replaced as a whole set, while a partial theme is laid over the
 * defaults by the calendars. The lists are indexed by numbers taken from the key, so their order
 * matters.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { type DayKey, dayOf, monthOf, weekdayOf, yearOf } from './days';

export type CalendarNames = {
  /** From January on. */
  months: string[];
  /**
   * In the same order as months, since the index of a chosen name becomes the month's number.
   */
  monthsShort: string[];
  /** From Sunday on. */
  weekdays: string[];
  /**
   * These serve as React keys in the day grid, so they have to differ.
   */
  weekdaysShort: string[];
  /** How a day is read out. */
  dayLabel?: (day: DayKey) => string;
};

export type CalendarTheme = {
  dayTextColor: string;
  /**
   * Applies to a selected day with a marking of its own; without one, accentTextColor is used.
   */
  selectedDayTextColor: string;
  todayTextColor: string;
  textDisabledColor: string;
  monthTextColor: string;
  /** Headings of the weekdays. */
  textSectionTitleColor: string;
  arrowColor: string;
  /** Fills the chosen day, year and month, and colours the buttons. */
  accentColor: string;
  accentTextColor: string;
  textDayFontFamily?: string;
  textDayFontWeight?: TextStyle['fontWeight'];
  textDayFontSize: number;
  textMonthFontFamily?: string;
  textMonthFontWeight?: TextStyle['fontWeight'];
  textMonthFontSize: number;
  textDayHeaderFontFamily?: string;
  textDayHeaderFontWeight?: TextStyle['fontWeight'];
  textDayHeaderFontSize: number;
};

/** How one day looks in place of the calendar's own marking. */
export type DayMarking = { customStyles: { container?: ViewStyle; text?: TextStyle } };

export const defaultTheme: CalendarTheme = {
  dayTextColor: '#1B1B1F',
  selectedDayTextColor: '#1B1B1F',
  todayTextColor: '#8333D4',
  textDisabledColor: '#A9A9B4',
  monthTextColor: '#1B1B1F',
  textSectionTitleColor: '#5A5A66',
  arrowColor: '#1B1B1F',
  accentColor: '#8333D4',
  accentTextColor: '#FFFFFF',
  textDayFontSize: 14,
  textMonthFontWeight: '600',
  textMonthFontSize: 17,
  textDayHeaderFontSize: 13,
};

const months = 'January February March April May June July August September October November December';
const weekdays = 'Sunday Monday Tuesday Wednesday Thursday Friday Saturday';

export const defaultNames: CalendarNames = {
  months: months.split(' '),
  monthsShort: months.split(' ').map((name) => name.slice(0, 3)),
  weekdays: weekdays.split(' '),
  weekdaysShort: weekdays.split(' ').map((name) => name.slice(0, 3)),
};

export const nameMonth = (names: CalendarNames, day: DayKey): string =>
  `${names.months[monthOf(day)]} ${yearOf(day)}`;

/**
 * Without a dayLabel, "2022-04-27" becomes "Wednesday, April 27, 2022".
 */
export const nameDay = (names: CalendarNames, day: DayKey): string =>
  names.dayLabel?.(day) ??
  `${names.weekdays[weekdayOf(day)]}, ${names.months[monthOf(day)]} ${dayOf(day)}, ${yearOf(day)}`;
