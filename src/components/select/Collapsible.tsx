/*
 * Animates the height of a clipping window around its content. `share` runs between 0 (shut) and 1
 * (open) and is multiplied by the measured height of the content: 120 at a share of 0.5 shows 60.
 * `isShut` takes the content out of the layout once the slide has ended.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

type CollapsibleProps = { isCollapsed: boolean; onAnimationEnd?: () => void; children: ReactNode };

const DURATION = 250;

/** Slides its content open and shut. While it is shut, keyboard and screen reader skip the content. */
export function Collapsible({ isCollapsed, onAnimationEnd, children }: CollapsibleProps) {
  const share = useSharedValue(isCollapsed ? 0 : 1);
  const height = useSharedValue(0);
  const [isShut, setIsShut] = useState(isCollapsed);
  // Opening brings the content back during this very render, so that it can be measured while the
  // window grows. Shutting waits for `end`, or the content would vanish before the slide.
  if (!isCollapsed && isShut) setIsShut(false);

  // The ref holds the latest callback, so a new function from the caller doesn't start the
  // animation again.
  const onEnd = useRef(onAnimationEnd);
  useEffect(() => {
    onEnd.current = onAnimationEnd;
  });

  // The shared value already starts at the right end, so mounting neither animates nor reports an
  // end.
  const isFirstEffect = useRef(true);
  useEffect(() => {
    if (isFirstEffect.current) {
      isFirstEffect.current = false;
      return;
    }
    const end = () => {
      setIsShut(isCollapsed);
      onEnd.current?.();
    };
    share.set(
      withTiming(isCollapsed ? 0 : 1, { duration: DURATION }, (isFinished) => {
        // A slide cut short by the opposite one isn't finished and must not set `isShut`. The
        // callback runs on the UI thread, so `end` has to be sent back to the JS side.
        if (isFinished) scheduleOnRN(end);
      }),
    );
  }, [isCollapsed, share]);

  // Open and at rest, the content has its own height: it may grow at any time.
  const style = useAnimatedStyle(() =>
    share.get() === 1 ? { height: 'auto' } : { height: height.get() * share.get() },
  );
  return (
    <Animated.View style={[styles.window, style]}>
      <View
        onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}
        style={isShut ? styles.shut : styles.content}
      >
        {children}
      </View>
    </Animated.View>
  );
}

/**
 * `flexShrink: 0` keeps the content at its full height inside the smaller window, so the measured
 * height stays right during the slide.
 */
const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  content: { flexShrink: 0 },
  shut: { display: 'none' },
});
