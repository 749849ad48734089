/*
 * Moves its children between two looks without end, by turning both into the keyframes of a
 * Reanimated CSS animation.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';

export type AnimatedLook = { opacity?: number; translateY?: number; scale?: number };

export type BackAndForthProps = {
  from: AnimatedLook;
  to: AnimatedLook;
  /** Milliseconds one way. */
  duration: number;
  /**
   * Milliseconds before the first movement. The "backwards" fill mode shows the `from` look during
   * that wait.
   */
  delay?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Compares with undefined because 0 is a real value: an opacity of 0 must stay in the keyframe.
 */
const styleOf = ({ opacity, translateY, scale }: AnimatedLook) => ({
  ...(opacity !== undefined && { opacity }),
  transform: [
    ...(translateY === undefined ? [] : [{ translateY }]),
    ...(scale === undefined ? [] : [{ scale }]),
  ],
});

/** Goes from one look to the other and back, for ever. */
export function BackAndForth({ from, to, duration, delay = 0, style, children }: BackAndForthProps) {
  // Every second run plays in reverse, so a full cycle takes twice the duration: 900 ms for 450.
  return (
    <Animated.View
      style={[
        style,
        {
          animationName: { from: styleOf(from), to: styleOf(to) },
          animationDuration: duration,
          animationDelay: delay,
          animationDirection: 'alternate',
          animationIterationCount: 'infinite',
          animationTimingFunction: 'ease-in-out',
          animationFillMode: 'backwards',
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
