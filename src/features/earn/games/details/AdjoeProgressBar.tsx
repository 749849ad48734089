/*
 * Draws a gradient track with a second gradient over it whose width grows to the given progress.
 * Render works out the target width, an effect starts the animation towards it, and the animated
 * style reads the shared value, so the frames in between need no React render.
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

const AnimatedGradient = Animated.createAnimatedComponent(LinearGradient);

/** Fills up when it first shows. */
export function AdjoeProgressBar({
  progress,
  barWidth,
  barHeight,
  backgroundColors,
  fillColors,
  style,
}: Props) {
  // Clamped, so that the fill neither outgrows the track nor gets a negative width: with a
  // `barWidth` of 200, 0.25 gives 50 and 1.4 gives 200.
  const filled = Math.min(1, Math.max(0, progress)) * barWidth;
  const width = useSharedValue(0);
  // The shared value outlives renders, so a later change of progress animates from the current
  // width and not from 0.
  useEffect(() => width.set(withTiming(filled, { duration: 500 })), [filled, width]);
  const growing = useAnimatedStyle(() => ({ width: width.get() }));
  return (
    <LinearGradient
      colors={backgroundColors}
      start={{ x: -1, y: 0 }}
      end={{ x: 0, y: 0 }}
      style={[styles.track, { width: barWidth, height: barHeight }, style]}
    >
      <AnimatedGradient
        colors={fillColors}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 0 }}
        style={[{ height: barHeight, borderRadius: barHeight / 2 }, growing]}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({ track: { borderRadius: 50, overflow: 'hidden' } });
