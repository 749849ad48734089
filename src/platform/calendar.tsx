/*
 * Two calendars made of the same parts: one lies in a page and reports each pressed day, the other
 * opens in a modal and holds a pick until it is confirmed. Both keep the shown month in state as
 * the key of its first day and hand it to MonthHead and DayGrid, which ask for another through
 * onMonthChange. Days travel between the parts as text keys; the modal turns its Date props into
 * keys and makes a Date again on confirmation. State that follows a prop is adjusted while
 * rendering, not in an effect, so the old month isn't painted first.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useState } from 'react';
import { Modal, Pressable, StyleSheet, Text, View } from 'react-native';
import { ChoiceGrid } from './calendar/ChoiceGrid';
import { DayGrid } from './calendar/DayGrid';
import {
  clampDay,
  type DayKey,
  dayKey,
  firstOfMonth,
  fromDate,
  isWithin,
  monthOf,
  toDate,
  yearOf,
} from './calendar/days';
import { MonthHead } from './calendar/MonthHead';
import {
  type CalendarNames,
  type CalendarTheme,
  type DayMarking,
  defaultNames,
  defaultTheme,
  nameDay,
  nameMonth,
} from './calendar/theme';

export type { CalendarNames, CalendarTheme, DayMarking } from './calendar/theme';

export type MonthCalendarProps = {
  /** A day of the month that is shown first, and again whenever this changes. */
  current?: DayKey;
  /**
   * The calendar keeps no selection of its own: a press reports the day, and the mark moves when
   * the parent passes a new value here.
   */
  selectedDate?: DayKey;
  /**
   * Both limits are themselves allowed days, and a missing one leaves its side open.
   */
  minDate?: DayKey;
  maxDate?: DayKey;
  markedDates?: Record<DayKey, DayMarking | undefined>;
  hideExtraDays?: boolean;
  disableAllTouchEventsForDisabledDays?: boolean;
  enableSwipeMonths?: boolean;
  names?: CalendarNames;
  theme?: Partial<CalendarTheme>;
  /** Given `current` while its month is shown, otherwise the month's first day. */
  renderHeader?: (day: DayKey) => ReactNode;
  onDayPress?: (day: { dateString: DayKey }) => void;
};

/** A month of days, named by keys such as "2022-04-27": no time zone has a say in it. */
export function MonthCalendar({
  current,
  selectedDate,
  minDate,
  maxDate,
  markedDates,
  hideExtraDays,
  disableAllTouchEventsForDisabledDays,
  enableSwipeMonths,
  names = defaultNames,
  renderHeader,
  onDayPress,
  ...props
}: MonthCalendarProps) {
  const theme = { ...defaultTheme, ...props.theme };
  // Falls back from current to the selected day, then to today pulled into the limits: with a
  // maxDate of "2020-06-15" and a later today, June 2020 is shown. The prop is stored beside the
  // month so that a later render can tell whether it has changed.
  const [shown, setShown] = useState(() => ({
    current,
    month: firstOfMonth(current || selectedDate || clampDay(fromDate(new Date()), minDate, maxDate)),
  }));
  // Setting state here makes React render again at once. The new prop is stored with it, so the
  // comparison fails on the second pass and the loop ends. If current is taken away, the month
  // stays where it is.
  if (shown.current !== current) {
    setShown({ current, month: current ? firstOfMonth(current) : shown.month });
  }
  const { month } = shown;
  // Takes any day of the month, because the grid may hand over a day in the middle of it.
  const showMonth = (day: DayKey) => setShown({ current, month: firstOfMonth(day) });
  // With current at "2022-04-27", April gives that very day, and May gives "2022-05-01".
  const headerDay = current && firstOfMonth(current) === month ? current : month;
  return (
    <View>
      <MonthHead {...{ month, minDate, maxDate, names, theme }} onMonthChange={showMonth}>
        {renderHeader ? (
          renderHeader(headerDay)
        ) : (
          <Text style={monthStyle(theme)}>{nameMonth(names, month)}</Text>
        )}
      </MonthHead>
      <DayGrid
        {...{ month, selectedDate, minDate, maxDate, markedDates, hideExtraDays, names, theme }}
        ignoresDisabledDays={disableAllTouchEventsForDisabledDays}
        isSwiped={enableSwipeMonths}
        onMonthChange={showMonth}
        onDayPress={(day) => {
          // A press on a grey day of a neighbouring month also turns the calendar to that month;
          // within the shown month this changes nothing.
          showMonth(day);
          onDayPress?.({ dateString: day });
        }}
      />
    </View>
  );
}

type DatePickerModalProps = {
  /**
   * The parent owns this: both buttons, the shade and the back button merely call back, and the
   * modal stays open until the prop changes.
   */
  isVisible: boolean;
  /**
   * Read when the modal opens; a change while it is open has no effect on the pick.
   */
  date: Date;
  minimumDate?: Date;
  maximumDate?: Date;
  /**
   * The two button texts also serve as React keys, so they have to differ.
   */
  confirmText: string;
  cancelText: string;
  names?: CalendarNames;
  theme?: Partial<CalendarTheme>;
  /** Noon of the chosen day on this phone. */
  onConfirm: (date: Date) => void;
  onCancel: () => void;
};

/** How many years are offered when nothing limits them. */
const YEARS_BACK = 120;
/**
 * In 2024 the list without limits runs from 1904 to 2034. Each side gives way separately once it
 * has a limit.
 */
const YEARS_AHEAD = 10;

/** A day to pick. The month's name opens the years, then the months, so that a date of birth is a few presses away. */
export function DatePickerModal({
  isVisible,
  date,
  minimumDate,
  maximumDate,
  confirmText,
  cancelText,
  names = defaultNames,
  onConfirm,
  onCancel,
  ...props
}: DatePickerModalProps) {
  const theme = { ...defaultTheme, ...props.theme };
  // The time of day is dropped, so a minimum at 15:00 still allows that whole day.
  const minDate = minimumDate && fromDate(minimumDate);
  const maxDate = maximumDate && fromDate(maximumDate);
  // Builds the whole state anew. A date outside the limits is moved to the nearer one, so
  // confirming without a press gives that limit and not the date passed in.
  const open = (wasVisible: boolean) => {
    const picked = clampDay(fromDate(date), minDate, maxDate);
    return { wasVisible, picked, month: firstOfMonth(picked), choosing: 'day' as 'day' | 'year' | 'month' };
  };
  const [state, setState] = useState(() => open(isVisible));
  // Each opening begins at the given date; while it closes, it still shows what was picked.
  if (state.wasVisible !== isVisible) {
    // Both branches bring wasVisible level with the prop; otherwise the check would hold again on
    // the next pass and rendering would not end. Opening also drops a pick that was cancelled
    // before.
    setState(isVisible ? open(true) : { ...state, wasVisible: false });
  }
  const { picked, month, choosing } = state;

  const thisYear = yearOf(fromDate(new Date()));
  const firstYear = minDate ? yearOf(minDate) : thisYear - YEARS_BACK;
  const lastYear = maxDate ? yearOf(maxDate) : thisYear + YEARS_AHEAD;
  // At least one year is offered even if the range is upside down: with a minimum in 2040, no
  // maximum and 2024 as this year, the length would be 2034 - 2040 + 1 = -5, and 2040 alone is
  // listed.
  const years = Array.from({ length: Math.max(1, lastYear - firstYear + 1) }, (_, index) => ({
    value: firstYear + index,
    label: String(firstYear + index),
  }));
  // A month is off when it ends before the minimum or begins after the maximum. Day 31 will do for
  // the end of every month, since keys are compared as text: for a minimum of "2022-04-27",
  // "2022-03-31" is smaller and turns March off, while "2022-04-31" is greater and keeps April.
  const months = names.monthsShort.map((label, index) => ({
    value: index,
    label,
    isDisabled:
      !isWithin(dayKey(yearOf(month), index, 31), minDate) ||
      !isWithin(dayKey(yearOf(month), index, 1), undefined, maxDate),
  }));

  // Choosing a year leads to the months, choosing a month leads back to the days, and an arrow
  // goes straight to the days. None of these touches the pick, which changes by a press on a day,
  // so the confirmed day may lie outside the month on show.
  return (
    <Modal
      transparent
      visible={isVisible}
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onCancel}
    >
      <View style={styles.stage}>
        <Pressable
          style={[StyleSheet.absoluteFill, styles.shade]}
          accessible={false}
          tabIndex={-1}
          onPress={onCancel}
        />
        <View style={styles.card} aria-label={nameDay(names, picked)}>
          <MonthHead
            {...{ month, minDate, maxDate, names, theme }}
            onMonthChange={(to) => setState({ ...state, month: to, choosing: 'day' })}
          >
            <Pressable
              style={({ pressed }) => [styles.years, pressed && styles.pressed]}
              role="button"
              aria-expanded={choosing !== 'day'}
              onPress={() => setState({ ...state, choosing: choosing === 'day' ? 'year' : 'day' })}
            >
              <Text style={monthStyle(theme)}>{nameMonth(names, month)}</Text>
              <MaterialIcons
                name={choosing === 'day' ? 'arrow-drop-down' : 'arrow-drop-up'}
                size={24}
                color={theme.arrowColor}
              />
            </Pressable>
          </MonthHead>
          {choosing === 'day' && (
            <DayGrid
              {...{ month, minDate, maxDate, names, theme }}
              selectedDate={picked}
              hideExtraDays
              isSwiped
              onMonthChange={(to) => setState({ ...state, month: firstOfMonth(to) })}
              onDayPress={(day) => setState({ ...state, picked: day })}
            />
          )}
          {choosing === 'year' && (
            <ChoiceGrid
              key="years"
              choices={years}
              selected={yearOf(month)}
              theme={theme}
              onChoose={(year) =>
                setState({ ...state, month: dayKey(year, monthOf(month), 1), choosing: 'month' })
              }
            />
          )}
          {choosing === 'month' && (
            <ChoiceGrid
              key="months"
              choices={months}
              selected={monthOf(month)}
              theme={theme}
              onChoose={(index) =>
                setState({ ...state, month: dayKey(yearOf(month), index, 1), choosing: 'day' })
              }
            />
          )}
          <View style={styles.buttons}>
            {[
              { text: cancelText, onPress: onCancel },
              { text: confirmText, onPress: () => onConfirm(toDate(picked)) },
            ].map(({ text, onPress }) => (
              <Pressable
                key={text}
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
                role="button"
                onPress={onPress}
              >
                <Text style={[monthStyle(theme), styles.buttonText, { color: theme.accentColor }]}>
                  {text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Shared by both month titles and the modal's buttons, which then override size and colour.
 */
const monthStyle = (theme: CalendarTheme) => ({
  color: theme.monthTextColor,
  fontFamily: theme.textMonthFontFamily,
  fontWeight: theme.textMonthFontWeight,
  fontSize: theme.textMonthFontSize,
});

/**
 * The card fills the stage less its padding, 320 - 2 * 16 = 288 on a narrow phone, and stops
 * growing at 360.
 */
const styles = StyleSheet.create({
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  shade: { backgroundColor: 'rgba(0, 0, 0, 0.42)' },
  card: {
    width: '100%',
    maxWidth: 360,
    padding: 12,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 8px 28px rgba(0, 0, 0, 0.22)',
  },
  years: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingLeft: 12 },
  buttons: { flexDirection: 'row', justifyContent: 'flex-end', gap: 8, paddingTop: 8 },
  button: {
    minHeight: 44,
    minWidth: 64,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  buttonText: { fontSize: 16 },
  pressed: { opacity: 0.5 },
});
