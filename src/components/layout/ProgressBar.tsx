/*
 * Draws a share of the track's width and tells assistive technology the same share in whole
 * percent: a `fill` of 0.125 is 12.5% wide and reads 13.
 */
import { StyleSheet, View } from 'react-native';

type ProgressBarProps = {
  /** 0 to 1. */
  fill: number;
  fillColor: string;
  backgroundColor: string;
  accessibilityLabel?: string;
};

const HEIGHT = 6;

/** A thin bar, as wide as its parent. */
export function ProgressBar({ fill, fillColor, backgroundColor, accessibilityLabel }: ProgressBarProps) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={accessibilityLabel}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(fill * 100)}
      style={[styles.bar, styles.track, { backgroundColor }]}
    >
      <View style={[styles.bar, { width: `${fill * 100}%`, backgroundColor: fillColor }]} />
    </View>
  );
}

/**
 * The track's hidden overflow cuts the fill to its rounded ends.
 */
const styles = StyleSheet.create({
  bar: { height: HEIGHT, borderRadius: HEIGHT / 2 },
  track: { width: '100%', overflow: 'hidden' },
});
