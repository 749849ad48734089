/*
 * Lays out numbered choices three to a row in a scrolling box and passes a pressed value to its
 * owner. The box is as high as the day grid, and on layout it jumps to put the selected row in the
 * middle. It keeps no selection, so the mark moves when selected changes.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { markChosen } from '../chosen';
import { GRID_HEIGHT } from './DayGrid';
import type { CalendarTheme } from './theme';

/**
 * Has to be the real height of a cell, because the scroll offset is calculated from it and not
 * measured.
 */
const ROW = 52;
const COLUMNS = 3;

type Choice = { value: number; label: string; isDisabled?: boolean };

type ChoiceGridProps = {
  choices: Choice[];
  selected: number;
  theme: CalendarTheme;
  onChoose: (value: number) => void;
};

/** Years or months to choose from, as high as the days that they stand in for. Opens at the chosen one. */
export function ChoiceGrid({ choices, selected, theme, onChoose }: ChoiceGridProps) {
  const list = useRef<ScrollView>(null);
  // A value that isn't among the choices gives index -1 and row -1, which ends up at the top of
  // the list.
  const selectedRow = Math.floor(choices.findIndex(({ value }) => value === selected) / COLUMNS);
  // Brings the middle of the row to the middle of the box: index 100 is in row 33, so 33.5 * 52 -
  // 296 / 2 = 1594. Rows 0 to 2 would come out negative and stay at 0.
  const y = Math.max(0, (selectedRow + 0.5) * ROW - GRID_HEIGHT / 2);
  return (
    <ScrollView
      ref={list}
      style={styles.list}
      contentContainerStyle={styles.choices}
      onLayout={() => list.current?.scrollTo({ y, animated: false })}
    >
      {choices.map(({ value, label, isDisabled }) => (
        <Pressable
          key={value}
          style={styles.cell}
          role="button"
          {...markChosen('button', value === selected)}
          disabled={isDisabled}
          onPress={() => onChoose(value)}
        >
          {({ pressed }) => (
            <View
              style={[
                styles.choice,
                value === selected && { backgroundColor: theme.accentColor },
                pressed && styles.pressed,
              ]}
            >
              <Text
                maxFontSizeMultiplier={1.4}
                style={{
                  color: isDisabled
                    ? theme.textDisabledColor
                    : value === selected
                      ? theme.accentTextColor
                      : theme.dayTextColor,
                  fontFamily: theme.textDayFontFamily,
                  fontSize: theme.textDayFontSize + 2,
                }}
              >
                {label}
              </Text>
            </View>
          )}
        </Pressable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { height: GRID_HEIGHT },
  choices: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: `${100 / COLUMNS}%`, height: ROW, justifyContent: 'center', paddingHorizontal: 6 },
  choice: { height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
});
