/*
 * Makes the same movement in a browser, with CSS keyframes and a start taken from the page's
 * clock. Both are fixed at the first render, so later renders don't restart the movement, and
 * changed timings or looks need a new mount.
 */
import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { AnimatedLook, BackAndForthProps } from './BackAndForth';

/**
 * CSS wants one string here: a shift of 4 and a scale of 0.6 give "translateY(4px) scale(0.6)".
 */
const styleOf = ({ opacity, translateY, scale }: AnimatedLook) => ({
  opacity,
  transform: [
    translateY !== undefined && `translateY(${translateY}px)`,
    scale !== undefined && `scale(${scale})`,
  ]
    .filter(Boolean)
    .join(' '),
});

/** Where a movement stands that began with the page: one that is drawn anew goes on where it was. */
const timeSincePageStart = (duration: number) => performance.now() % (2 * duration);

export function BackAndForth({ from, to, duration, delay = 0, style, children }: BackAndForthProps) {
  const [movement] = useState(
    () =>
      StyleSheet.create({
        view: {
          animationKeyframes: { from: styleOf(from), to: styleOf(to) },
          animationDuration: `${duration}ms`,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
        } as ViewStyle,
      }).view,
  );
  // A negative delay starts the animation partway. With duration 450 and delay 150, at 1000 ms:
  // 150 - 900 - 100 = -850, so it begins 850 ms into its cycle.
  const [start] = useState(() => delay - 2 * duration - timeSincePageStart(duration));
  return <View style={[style, movement, { animationDelay: `${start}ms` } as ViewStyle]}>{children}</View>;
}
