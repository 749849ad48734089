/*
 * Draws a row of dots that shows how far something has come. Steps count from 0, and a currentStep
 * of -1 fills no dot.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ColorsV2 } from '@/components/styles/colors';

type Props = {
  totalSteps: number;
  currentStep: number;
  /** The dots before the current one are filled, too. */
  previousDotsFilled?: boolean;
  dotSize?: number;
  style?: StyleProp<ViewStyle>;
};

export function DotView({ totalSteps, currentStep, previousDotsFilled, dotSize = 10, style }: Props) {
  // Half the size as radius makes each square a circle.
  const size = { width: dotSize, height: dotSize, borderRadius: dotSize / 2 };
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: totalSteps }, (_, index) => {
        const isCurrent = index === currentStep;
        // With 4 steps and currentStep 2, dot 2 is filled; previousDotsFilled adds dots 0 and 1,
        // and dot 3 stays grey.
        const isFilled = isCurrent || (previousDotsFilled && index < currentStep);
        return (
          <View
            key={index}
            testID={`dot-${index}${isCurrent ? '-active' : ''}`}
            style={[styles.dot, size, isFilled && styles.filled]}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: { marginHorizontal: 10, backgroundColor: ColorsV2.lightGray100 },
  filled: { backgroundColor: ColorsV2.violet100 },
});
