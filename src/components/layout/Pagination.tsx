/*
 * Draws a row of equal dots and marks the current one by full opacity and, if given,
 * `activeColor`. Without that colour all dots share one base colour and the opacity alone tells
 * them apart.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';

type PaginationProps = {
  numberOfDots: number;
  /**
   * Counts from 0. An index outside the row leaves every dot faded.
   */
  currentIndex: number;
  activeColor?: string;
  backgroundColor?: string;
  /** Of every dot. */
  style?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The dots under a carousel. Nothing for a single page. */
export function Pagination({
  numberOfDots,
  currentIndex,
  activeColor,
  backgroundColor,
  style,
  containerStyle,
}: PaginationProps) {
  // The hook comes before the early return, so it runs on each render even when the number of dots
  // drops to one.
  const { colors } = useAppTheme();
  const baseColor = backgroundColor ?? colors.text;
  if (numberOfDots <= 1) return null;
  return (
    <View style={[styles.row, containerStyle]}>
      {Array.from({ length: numberOfDots }, (_, index) => {
        const isCurrent = index === currentIndex;
        return (
          <View
            key={index}
            style={[
              styles.dot,
              { backgroundColor: isCurrent ? (activeColor ?? baseColor) : baseColor },
              !isCurrent && styles.faded,
              style,
            ]}
          />
        );
      })}
    </View>
  );
}

/**
 * A dot takes 16 across with its margins, so five dots need 80.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    height: 30,
    marginTop: Spacing.SIXTEEN,
  },
  dot: { width: 8, height: 8, borderRadius: 4, marginHorizontal: 4 },
  faded: { opacity: 0.2 },
});
