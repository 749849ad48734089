/*
 * Draws the picture for one onboarding step at a given width. While isPlaying is set, the picture
 * sways between 5 below and 5 above its place; otherwise it is drawn bare, without the moving
 * container.
 */
import { StyleSheet, View } from 'react-native';
import { BackAndForth } from '@/components/containers/BackAndForth';
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { CalendarReschedule } from '@/components/illustrations/CalendarReschedule';
import { Gift } from '@/components/illustrations/Gift';
import { SuccessCheck } from '@/components/illustrations/SuccessCheck';
import { Spacing } from '@/components/styles/spacing';
import { TIER_NAMES, tierIdOf } from '../model/tierConstants';

type Props = { step: number; width: number; isPlaying: boolean };

/** It floats while its step is on. */
export function StepPicture({ step, width, isPlaying }: Props) {
  const picture = pictureOf(step, width);
  return isPlaying ? (
    <BackAndForth from={{ translateY: 5 }} to={{ translateY: -5 }} duration={2000}>
      {picture}
    </BackAndForth>
  ) : (
    picture
  );
}

function pictureOf(step: number, width: number) {
  if (step === 0) return <CalendarReschedule width={width} />;
  if (step === 1) return <Stairs width={width} />;
  // Step 2 gets the gift. Whatever is left, so step 3 but also any number out of range, ends at
  // the success check, so a picture is drawn in each case.
  return step === 2 ? <Gift width={width} /> : <SuccessCheck width={width} />;
}

/** The badges, each a step above the last. */
function Stairs({ width }: { width: number }) {
  // Each badge gives up one gap's width, so the badges and the gaps between them fit in width with
  // one gap to spare. The margin below lifts position 0 by nothing and position 5 by the whole
  // free height, where its top meets the top of the row.
  const side = width / TIER_NAMES.length - Spacing.FOUR;
  return (
    <View style={[styles.stairs, { height: width * 0.7 }]} aria-hidden>
      {TIER_NAMES.map((name, position) => (
        <PaymentStreakIcons
          key={name}
          paymentStreakTier={tierIdOf(name)}
          style={{ width: side, height: side, marginBottom: (width * 0.7 - side) * (position / 5) }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  stairs: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.FOUR },
});
