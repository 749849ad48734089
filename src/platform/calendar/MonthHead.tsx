/*
 * Shows the title it is given between an arrow to the previous month and one to the next. Target
 * and state of both arrows are worked out from the month and the limits, and a press reports the
 * target to the owner, who changes the month.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { addDays, addMonths, type DayKey } from './days';
import { type CalendarNames, type CalendarTheme, nameMonth } from './theme';

type MonthHeadProps = {
  month: DayKey;
  minDate?: DayKey;
  maxDate?: DayKey;
  names: CalendarNames;
  theme: CalendarTheme;
  children: ReactNode;
  onMonthChange: (month: DayKey) => void;
};

/** The month's name between two arrows, which end at the first and the last month that has a day to choose. */
export function MonthHead({
  month,
  minDate,
  maxDate,
  names,
  theme,
  children,
  onMonthChange,
}: MonthHeadProps) {
  const next = addMonths(month, 1);
  // With April shown and a minDate of "2022-04-10", the day before the month is "2022-03-31",
  // which is smaller, so the way back is off. This needs month to be a first day.
  const arrows = {
    previous: {
      to: addMonths(month, -1),
      icon: 'chevron-left',
      isOff: !!minDate && addDays(month, -1) < minDate,
    },
    next: { to: next, icon: 'chevron-right', isOff: !!maxDate && next > maxDate },
  } as const;

  // Each arrow is read out as the month it leads to.
  const renderArrow = ({ to, icon, isOff }: (typeof arrows)['previous' | 'next']) => (
    <Pressable
      style={({ pressed }) => [styles.arrow, (pressed || isOff) && styles.faded]}
      role="button"
      aria-label={nameMonth(names, to)}
      disabled={isOff}
      onPress={() => onMonthChange(to)}
    >
      <MaterialIcons name={icon} size={28} color={theme.arrowColor} />
    </Pressable>
  );

  return (
    <View style={styles.head}>
      {renderArrow(arrows.previous)}
      <View style={styles.title} aria-live="polite">
        {children}
      </View>
      {renderArrow(arrows.next)}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.3 },
  title: { flex: 1, alignItems: 'center' },
});
