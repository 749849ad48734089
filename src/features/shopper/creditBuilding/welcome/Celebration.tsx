/*
 * Draws the credit meter with confetti laid over it, as decoration that is hidden from screen
 * readers.
 */
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import confetti from '@/assets/animations/confetti.json';
import { VectorAnimation } from '@/platform/animation';
import { CreditScore } from '@/components/illustrations/CreditScore';

/** The meter in a burst of confetti. */
export function Celebration({ height, loop }: { height: number; loop: boolean }) {
  // With reduced motion set on the device the confetti is left out. The layout stays the same, as
  // the animation lies over the meter and takes up no room.
  const isStill = useReducedMotion();
  return (
    <View style={styles.stage} aria-hidden>
      <CreditScore height={height} />
      {isStill ? null : (
        <VectorAnimation source={confetti} autoPlay loop={loop} style={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ stage: { alignItems: 'center' } });
