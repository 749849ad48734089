/*
 * Formats a date string three times for the eye and once in full for screen readers, all from the
 * same parsed value.
 */
import { StyleSheet, View } from 'react-native';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Weekday, day and month of a date, one above the other. Screen readers hear it as one date. */
export function PaymentDate({ date }: { date: string }) {
  // Keeps the offset in the string, so the day doesn't move with the device's time zone.
  const day = DateTimeLib.parseZone(date);
  return (
    <View accessible aria-label={day.format('dddd, LL')} style={styles.block}>
      <VorplaTextV2 style={styles.weekday}>{day.format('ddd')}</VorplaTextV2>
      <VorplaTextV2 style={styles.day}>{day.format('DD')}</VorplaTextV2>
      <VorplaTextV2 color="info" style={styles.month}>
        {day.format('MMM')}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `top` shifts only where a text is drawn, not the space it takes: the upper two lines move down
 * towards the month while the block keeps its height.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', justifyContent: 'center', marginRight: Spacing.EIGTH, minWidth: 40 },
  weekday: { fontSize: 12, top: 5 },
  day: { fontSize: 24, lineHeight: 30, top: 3.5 },
  month: { fontSize: 12, textTransform: 'uppercase' },
});
