/*
 * Shows the date that matters for a giveaway and, unless it has ended, a running countdown. The
 * timing is worked out by the caller and passed in; `splitTime` turns the remaining time into
 * units, and `useTimerCountdown` supplies the values that are drawn.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useTimerCountdown } from '@/components/hooks/useTimerCountdown';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { type GiveawayTiming, longDate, splitTime } from './giveawayRules';

/**
 * Pads to two digits, so 7 reads "07"; a longer number such as 123 days stays whole.
 */
function CountdownUnit({ value, text }: { value: number; text: string }) {
  return (
    <View style={styles.unit}>
      <VorplaTextV2 dynamicType="Title2" fontWeight="bold">
        {String(value).padStart(2, '0')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Caption2" color="info" numberOfLines={1}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

/**
 * Kept apart from `GiveawayCountdown` so that the timer hook runs just while a countdown is on
 * screen. A hook can't be called conditionally, but a component can be left out.
 */
function GiveawayCountdownInternal({ deltaTime }: { deltaTime: number }) {
  const { daysTimer, hoursTimer, minutesTimer, secondsTimer } = useTimerCountdown(splitTime(deltaTime));
  return (
    <View role="timer" style={styles.row}>
      <CountdownUnit value={daysTimer} text={i18n.t('giveaway.countdown.days')} />
      <CountdownUnit value={hoursTimer} text={i18n.t('giveaway.countdown.hours')} />
      <CountdownUnit value={minutesTimer} text={i18n.t('giveaway.countdown.minutes')} />
      <CountdownUnit value={secondsTimer} text={i18n.t('giveaway.countdown.seconds')} />
    </View>
  );
}

/** When the giveaway begins, ends or ended. With a new `key` it counts from the time that is left then. */
export function GiveawayCountdown({ phase, date, deltaTime }: GiveawayTiming) {
  // Without a phase or a date there is nothing to say. The phase is also the last part of the
  // translation key, so a new phase needs a text under `giveaway`.
  if (!phase || !date) return null;
  return (
    <View style={styles.block}>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {i18n.t(`giveaway.${phase}`, { date: longDate(date) })}
      </VorplaTextV2>
      {phase !== 'ended' && <GiveawayCountdownInternal deltaTime={deltaTime} />}
    </View>
  );
}

/**
 * The minimum width keeps the four boxes even when their labels are short; a longer label can
 * still widen its box.
 */
const styles = StyleSheet.create({
  block: { gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
  row: { flexDirection: 'row', justifyContent: 'center', gap: Spacing.EIGTH },
  unit: {
    alignItems: 'center',
    minWidth: 64,
    paddingHorizontal: Spacing.FOUR,
    paddingVertical: Spacing.EIGTH,
    borderRadius: 12,
    backgroundColor: theme.colors.backgroundSecondary,
  },
});
