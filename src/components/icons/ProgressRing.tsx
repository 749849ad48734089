/*
 * Draws a track circle and over it an arc that grows to the given share. A shared value holds the
 * share shown at the moment; the effect animates it, and the arc's dash offset follows it without
 * a new render.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedProps, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

interface Props {
  /** 0 to 1. */
  share: number;
  radius: number;
  stroke: number;
  color: string;
  trackColor: string;
  duration: number;
  clockwise: boolean;
}

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const DELAY = 500;

/** A ring whose arc grows from the top to its share. */
export function ProgressRing({ share, radius, stroke, color, trackColor, duration, clockwise }: Props) {
  const shown = useSharedValue(0);
  useEffect(() => {
    // A later change of the share waits for the delay as well and then starts from where the arc
    // stands.
    shown.set(withDelay(DELAY, withTiming(share, { duration })));
  }, [shown, share, duration]);

  // A stroke lies half on each side of its circle. With a radius of 20 and a stroke of 4 the
  // circle gets 18, so the outer edge stays at 20.
  const middle = radius - stroke / 2;
  const length = 2 * Math.PI * middle;
  // The dash is as long as the whole circle, and the offset hides the rest: a share of 0.25 shifts
  // it by 75% of the length and leaves a quarter visible.
  const arc = useAnimatedProps(() => ({ strokeDashoffset: length * (1 - shown.get()) }));
  const circle = { cx: radius, cy: radius, r: middle, strokeWidth: stroke, fill: 'none' };
  // SVG circles start at the right, and the turn brings that point to the top. The mirroring must
  // stay first in the list, as the last entry acts first; swapped, an anticlockwise arc would
  // start at the bottom.
  return (
    <View style={[styles.ring, { transform: [{ scaleX: clockwise ? 1 : -1 }, { rotate: '-90deg' }] }]}>
      <Svg width={radius * 2} height={radius * 2}>
        <Circle {...circle} stroke={trackColor} />
        <AnimatedCircle
          {...circle}
          stroke={color}
          strokeDasharray={[length, length]}
          strokeDashoffset={length}
          animatedProps={arc}
        />
      </Svg>
    </View>
  );
}

/**
 * Taken out of the layout, the ring doesn't push aside what its parent centres.
 */
const styles = StyleSheet.create({ ring: { position: 'absolute' } });
