/*
 * Drives a line of text that changes on a timer and returns the current text with its animated
 * style. Each round fades the text out upwards, swaps it while it is invisible and brings the next
 * one in from below. The index is React state; position and opacity are shared values, so the
 * movement needs no renders.
 */
import { useEffect, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';

const STEP_EVERY = 2000;
const PHASE = 400;
const SHIFT = 20;

/** Goes through the texts one by one: the old one leaves upwards, the next comes from below. */
export function useRotatingText(texts: readonly string[], isRotating: boolean) {
  const [index, setIndex] = useState(0);
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);
  // Stands for the texts in the effect's dependencies: a new array with the same texts doesn't
  // restart the timer.
  const content = texts.join('\n');

  useEffect(() => {
    if (!isRotating) return undefined;
    // One variable is enough for the swap: it fires after 400 ms, long before the next round at
    // 2000.
    let change: ReturnType<typeof setTimeout> | undefined;
    const timer = setInterval(() => {
      offset.set(withTiming(-SHIFT, { duration: PHASE }));
      opacity.set(withTiming(0, { duration: PHASE }));
      change = setTimeout(() => {
        setIndex((current) => current + 1);
        // The jump to 20 below takes no time and happens at opacity 0, so it isn't seen.
        offset.set(withSequence(withTiming(SHIFT, { duration: 0 }), withTiming(0, { duration: PHASE })));
        opacity.set(withTiming(1, { duration: PHASE }));
      }, PHASE);
    }, STEP_EVERY);
    // Stopping in the middle of a round would leave the text shifted and half faded, so both
    // values go back to rest. The index stays.
    return () => {
      clearInterval(timer);
      clearTimeout(change);
      offset.set(0);
      opacity.set(1);
    };
  }, [isRotating, content, offset, opacity]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: offset.get() }],
  }));
  // The index just grows and the remainder wraps it: with 2 texts, index 3 gives the second one.
  // An empty list gives undefined.
  return { text: texts[index % texts.length], style };
}
