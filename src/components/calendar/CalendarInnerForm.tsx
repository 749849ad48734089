/*
 * Draws a month calendar that can be swiped, with names in the current language and colours from
 * the theme. Day marks are merged by day key in the order today, chosen day, caller's marks, and a
 * later entry replaces an earlier one for the same day. The header compares its day with the same
 * key to decide between a full date and a month name.
 */
import type { ComponentProps } from 'react';

import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { MonthCalendar } from '@/platform/calendar';

import { useAppTheme } from '../styles/theme';
import { FontFamily } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type MonthCalendarProps = ComponentProps<typeof MonthCalendar>;

/**
 * The four omitted props are set below, after the caller's props are spread, so the type keeps
 * callers from passing values that would be lost.
 */
export type CalendarInnerFormProps = Omit<
  MonthCalendarProps,
  'names' | 'theme' | 'renderHeader' | 'enableSwipeMonths'
> & {
  /** A day key such as "2022-04-27". */
  selectedDate?: string;
};

/** A month to pick a day from, with the chosen day and today marked. */
export function CalendarInnerForm({ selectedDate, markedDates, ...calendarProps }: CalendarInnerFormProps) {
  const { colors } = useAppTheme();
  // Names follow the current language. The key for today is formatted in English instead, since
  // some locales write other digits and the key has to match the calendar's own.
  const locale = DateTimeLib.localeData();
  // The shopper's own day: by UTC, an evening in America would already be tomorrow.
  const today = DateTimeLib().locale('en').format(ConfigMap.getCurrent().meta.dateFormat[7]);

  // The border colour also switches the border on: without one the width is 0.
  const mark = (fill: string, border?: string) => ({
    customStyles: {
      container: { backgroundColor: fill, borderWidth: border ? 1 : 0, borderColor: border },
      text: { color: colors.textV2 },
    },
  });
  // If the chosen day is today, this mark replaces the one for today.
  const chosen = mark(colors.actionTransparent, colors.action);
  return (
    <MonthCalendar
      current={selectedDate}
      {...calendarProps}
      selectedDate={selectedDate}
      markedDates={{
        [today]: mark(colors.disableBackground),
        ...(selectedDate ? { [selectedDate]: chosen } : undefined),
        ...markedDates,
      }}
      enableSwipeMonths
      names={{
        months: locale.months(),
        monthsShort: locale.monthsShort(),
        weekdays: locale.weekdays(),
        weekdaysShort: locale.weekdaysShort(),
        // Spoken in place of the bare day number: "2022-04-29" becomes "Friday, April 29, 2022" in
        // English.
        dayLabel: (day) => DateTimeLib(day).format('dddd, LL'),
      }}
      renderHeader={(day) => (
        <VorplaTextV2 dynamicType="Title3">
          {/* "Apr 27, 2022", in the order of the language. A month without the chosen day is only named. */}
          {DateTimeLib(day).format(day === selectedDate ? 'll' : 'MMMM YYYY')}
        </VorplaTextV2>
      )}
      theme={{
        dayTextColor: colors.textV2,
        selectedDayTextColor: colors.text,
        todayTextColor: colors.textV2,
        textDisabledColor: colors.disableTextV2,
        monthTextColor: colors.textV2,
        textSectionTitleColor: colors.subTextV2,
        arrowColor: colors.text,
        accentColor: colors.action,
        accentTextColor: colors.whiteText,
        textDayFontFamily: FontFamily.SatoshiVariable,
        textDayFontWeight: '400',
        textMonthFontFamily: FontFamily.SatoshiVariable,
        textMonthFontWeight: 'bold',
        textDayHeaderFontFamily: FontFamily.SatoshiVariable,
        textDayHeaderFontWeight: '400',
        textDayHeaderFontSize: 14,
      }}
    />
  );
}
