/*
 * Draws six weeks around a month as pressable days and turns presses, swipes and keys into a
 * chosen day or a request for another month. The month belongs to the owner, who passes it back in
 * as a prop. The grid itself remembers the day last reached by keys, where a touch began, and the
 * views of its days, which lets the focus follow the keys into a month that has just been
 * rendered.
 */
import { useEffect, useRef, useState } from 'react';
import { type GestureResponderEvent, Pressable, StyleSheet, Text, View } from 'react-native';
import { markChosen } from '../chosen';
import { addDays, addMonths, clampDay, type DayKey, dayOf, isWithin, weeksOf } from './days';
import { type CalendarNames, type CalendarTheme, type DayMarking, nameDay } from './theme';

/**
 * Six weeks of 44 and the headings of 32 make 296. The styles below repeat these numbers and have
 * to change with them, or ChoiceGrid would no longer match the days in height.
 */
export const GRID_HEIGHT = 6 * 44 + 32;

const SWIPE = 60;

/**
 * No step is 0, so a lookup that gives nothing truthy means that the key isn't handled.
 */
const daysByKey: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -7, ArrowDown: 7 };
const monthsByKey: Record<string, number> = { PageUp: -1, PageDown: 1 };

type DayGridProps = {
  month: DayKey;
  selectedDate?: DayKey;
  minDate?: DayKey;
  maxDate?: DayKey;
  markedDates?: Record<DayKey, DayMarking | undefined>;
  hideExtraDays?: boolean;
  /** Days that can't be chosen let touches through. */
  ignoresDisabledDays?: boolean;
  isSwiped?: boolean;
  names: CalendarNames;
  theme: CalendarTheme;
  onDayPress: (day: DayKey) => void;
  onMonthChange: (month: DayKey) => void;
};

/** A browser tells places by the single touches only. */
function placeOf({ changedTouches: [touch] }: GestureResponderEvent['nativeEvent']) {
  return { x: touch.pageX, y: touch.pageY };
}

/** One stop for the Tab key; from there arrow keys move by days and weeks, "Page up" and "Page down" by months. */
export function DayGrid(props: DayGridProps) {
  const { month, selectedDate, minDate, maxDate, names, theme, onDayPress, onMonthChange } = props;
  // Filled and emptied by the ref of each day; hidden extra days have no entry.
  const cells = useRef(new Map<DayKey, View>());
  const touchStart = useRef<{ x: number; y: number } | null>(null);
  // Set by keys alone, so a press or a swipe doesn't pull the focus along.
  const [reachedDay, setReachedDay] = useState<DayKey>();
  const isInMonth = (day?: DayKey): day is DayKey => !!day && day.slice(0, 7) === month.slice(0, 7);
  // The day reached by keys comes before the selected one, but each counts only while its month is
  // shown. Otherwise it is the first day, moved to a limit if need be: a minDate of "2022-04-10"
  // makes it April 10.
  const tabStop = [reachedDay, selectedDate].find(isInMonth) ?? clampDay(month, minDate, maxDate);

  // Effects run after the new cells have registered their views, so a step from April 30 to May 1
  // finds its target.
  useEffect(() => {
    if (reachedDay) cells.current.get(reachedDay)?.focus();
  }, [reachedDay]);

  function onKeyDown(event: { key: string; preventDefault(): void }) {
    const days = daysByKey[event.key];
    const months = monthsByKey[event.key];
    if (!days && !months) return;
    event.preventDefault();
    // Arrows go from "2022-04-30" to "2022-05-01"; "Page down" goes from "2022-04-27" to
    // "2022-05-01" too, as addMonths lands on the first.
    const target = clampDay(days ? addDays(tabStop, days) : addMonths(tabStop, months), minDate, maxDate);
    if (!isInMonth(target)) onMonthChange(target);
    setReachedDay(target);
  }

  function onTouchEnd({ nativeEvent }: GestureResponderEvent) {
    const start = touchStart.current;
    // Cleared before any check, so that one start can't serve two ends.
    touchStart.current = null;
    if (!start || !props.isSwiped) return;
    const end = placeOf(nativeEvent);
    const x = end.x - start.x;
    // The move has to be long enough and at least twice as wide as high: 80 across and 30 down
    // counts, 80 across and 50 down doesn't.
    if (Math.abs(x) < SWIPE || Math.abs(x) < 2 * Math.abs(end.y - start.y)) return;
    const target = addMonths(month, x < 0 ? 1 : -1);
    // Forward, the first day of the next month has to be allowed; back, the last day of the
    // previous one, which is the day before month. This needs month to be a first day.
    const hasDays = x < 0 ? !maxDate || target <= maxDate : !minDate || addDays(month, -1) >= minDate;
    if (hasDays) onMonthChange(target);
  }

  function renderDay(day: DayKey) {
    const isExtra = !isInMonth(day);
    // The empty cell keeps the rest of the week in its columns.
    if (isExtra && props.hideExtraDays) return <View key={day} style={styles.cell} />;
    // The limits alone decide: an extra day within them is grey, yet it can be pressed.
    const canBeChosen = isWithin(day, minDate, maxDate);
    const isSelected = day === selectedDate;
    // A marking replaces the accent fill and accent text colour of a selected day.
    const marking = props.markedDates?.[day]?.customStyles;
    const color = isSelected ? theme.selectedDayTextColor : theme.dayTextColor;
    return (
      <Pressable
        key={day}
        ref={(cell) => void (cell ? cells.current.set(day, cell) : cells.current.delete(day))}
        style={styles.cell}
        role="button"
        aria-label={nameDay(names, day)}
        {...markChosen('button', isSelected)}
        aria-disabled={!canBeChosen}
        disabled={!canBeChosen && props.ignoresDisabledDays}
        tabIndex={day === tabStop ? 0 : -1}
        onPress={() => canBeChosen && onDayPress(day)}
      >
        {({ pressed }) => (
          <View
            style={[
              styles.day,
              isSelected && !marking && { backgroundColor: theme.accentColor },
              marking?.container,
              pressed && canBeChosen && styles.pressed,
            ]}
          >
            <Text
              maxFontSizeMultiplier={1.4}
              style={[
                {
                  color: isSelected && !marking ? theme.accentTextColor : color,
                  fontFamily: theme.textDayFontFamily,
                  fontWeight: theme.textDayFontWeight,
                  fontSize: theme.textDayFontSize,
                },
                marking?.text,
                (!canBeChosen || isExtra) && { color: theme.textDisabledColor },
              ]}
            >
              {dayOf(day)}
            </Text>
          </View>
        )}
      </Pressable>
    );
  }

  // Touches and keys bubble up to this view from whichever day they start on.
  return (
    <View
      // Keys are an event of the browser's views only.
      {...{ onKeyDown }}
      onTouchStart={({ nativeEvent }) => {
        touchStart.current = placeOf(nativeEvent);
      }}
      onTouchEnd={onTouchEnd}
    >
      <View style={styles.headings} aria-hidden importantForAccessibility="no-hide-descendants">
        {names.weekdaysShort.map((name) => (
          <Text
            key={name}
            numberOfLines={1}
            maxFontSizeMultiplier={1.2}
            style={[
              styles.heading,
              {
                color: theme.textSectionTitleColor,
                fontFamily: theme.textDayHeaderFontFamily,
                fontWeight: theme.textDayHeaderFontWeight,
                fontSize: theme.textDayHeaderFontSize,
              },
            ]}
          >
            {name}
          </Text>
        ))}
      </View>
      {weeksOf(month).map((week) => (
        <View key={week[0]} style={styles.week}>
          {week.map(renderDay)}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  headings: { flexDirection: 'row', alignItems: 'center', height: 32 },
  heading: { flex: 1, textAlign: 'center' },
  week: { flexDirection: 'row' },
  cell: { flex: 1, height: 44, alignItems: 'center', justifyContent: 'center' },
  day: { width: 38, height: 38, borderRadius: 19, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
