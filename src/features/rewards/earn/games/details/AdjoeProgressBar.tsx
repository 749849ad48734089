/*
 * Draws a bar whose fill grows to its share within half a second. An effect sends the target width
 * to a shared value, and the animated style follows that value without rendering the component
 * again.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

type Colors = readonly [string, string, ...string[]];

type Props = {
  /** 0 to 1. */
  progress: number;
  barWidth: number;
  barHeight: number;
  backgroundColors: Colors;
  fillColors: Colors;
  style?: StyleProp<ViewStyle>;
};

/** Fills up when it first shows. */
export function AdjoeProgressBar({
  progress,
  barWidth,
  barHeight,
  backgroundColors,
  fillColors,
  style,
}: Props) {
  // Clamped so that the fill never leaves the track: with a barWidth of 300, progress 0.25 gives
  // 75, 1.3 gives 300 and -0.2 gives 0.
  const filled = Math.min(1, Math.max(0, progress)) * barWidth;
  const width = useSharedValue(0);
  // Runs again when the target changes, and then moves on from the current width, not from 0.
  useEffect(() => width.set(withTiming(filled, { duration: 500 })), [filled, width]);
  const growing = useAnimatedStyle(() => ({ width: width.get() }));
  return (
    <LinearGradient
      colors={backgroundColors}
      start={{ x: -1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={[styles.track, { width: barWidth, height: barHeight }, style]}
    >
      <Animated.View style={[styles.fill, { borderRadius: barHeight / 2 }, growing]}>
        <LinearGradient
          colors={fillColors}
          start={{ x: 1, y: 0 }}
          end={{ x: 0, y: 0 }}
          style={{ height: barHeight }}
        />
      </Animated.View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  track: { borderRadius: 50, overflow: 'hidden' },
  fill: { overflow: 'hidden' },
});
