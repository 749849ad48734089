/*
 * Shows a bubble with an arrow above or below a target view, fades it in, and takes it away after
 * a time, at a tap or through the handle. After mounting it waits for running interactions,
 * measures the target and stores the result; until then nothing is drawn. Each way of hiding goes
 * through `fadeOut`, which first fades and then clears the stored target. One timer ref serves
 * both the time on screen and the removal after the fade, so starting to hide cancels whatever was
 * pending.
 */
import {
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { runAfterInteractions } from '@/platform/interactions';

import { useFrameLeft, useFrameWidth } from '../page/frame';
import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { getXPos } from './getXPos';

export type VorplaTooltipHandle = { hideTooltip: () => void };

type VorplaTooltipProps = {
  ref?: Ref<VorplaTooltipHandle>;
  content: ReactNode;
  /** Above (default) or below the target. */
  position?: 'top' | 'bottom';
  /** Milliseconds on screen; `null` keeps the bubble until it is hidden. */
  duration?: number | null;
  /**
   * Must be attached by the time interactions are over. While it is null nothing is measured, so
   * no bubble appears and no timer starts.
   */
  targetRef: RefObject<View | null>;
  dismissOnOutsideTap?: boolean;
  tooltipWidth?: number;
  /** Off: the target's place in its parent counts, not on the screen. */
  getAbsolutePosition?: boolean;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Replaces the measured x, and `customY` the measured y; the target's width and height still
   * come from measuring.
   */
  customX?: number;
  customY?: number;
  /** After the shopper or the owner has hidden the bubble, not when its time is over. */
  onDismiss?: () => void;
  /** Of the layer whose tap hides the bubble. */
  testID?: string;
};

const FADE = 300;
const GAP = 10;
/**
 * Used until `onLayout` reports the real height. Only a bubble above its target depends on it, and
 * it shifts to its final place as the fade begins.
 */
const UNMEASURED_HEIGHT = 35;

/** Explains a view with a bubble beside it, once for each time it is mounted. */
export function VorplaTooltip({
  ref,
  content,
  position = 'top',
  duration = 3000,
  targetRef,
  dismissOnOutsideTap = true,
  tooltipWidth = 210,
  getAbsolutePosition = true,
  textStyle,
  customX,
  customY,
  onDismiss,
  testID,
}: VorplaTooltipProps) {
  const { colors } = useAppTheme();
  const window = useWindowDimensions();
  const frameWidth = useFrameWidth();
  const frameLeft = useFrameLeft();
  const [target, setTarget] = useState<{ x: number; y: number; width: number; height: number }>();
  const [bubbleHeight, setBubbleHeight] = useState(UNMEASURED_HEIGHT);
  const opacity = useSharedValue(0);
  // Kept in a ref because effects and callbacks of different renders must all cancel the same
  // timer.
  const timer = useRef<ReturnType<typeof setTimeout> | undefined>(undefined);

  // Hiding twice is harmless: the second call drops the first removal and starts another, so
  // `afterwards` runs once, 300 ms after the last call.
  const fadeOut = (afterwards?: () => void) => {
    clearTimeout(timer.current);
    opacity.set(withTiming(0, { duration: FADE }));
    // The target has to stay until the fade is over, since clearing it unmounts the bubble at
    // once.
    timer.current = setTimeout(() => {
      setTarget(undefined);
      afterwards?.();
    }, FADE);
  };
  const hideTooltip = () => fadeOut(onDismiss);
  // Without a dependency list the handle is renewed with each render and so calls the newest
  // `onDismiss`.
  useImperativeHandle(ref, () => ({ hideTooltip }));

  // Lets the effect that runs once on mounting reach the props of the latest render. The effect
  // that fills it must stay above that one, because effects run in the order they are written.
  const show = useRef(() => undefined as void);
  useEffect(() => {
    show.current = () => {
      const place = (x: number, y: number, width: number, height: number) => {
        setTarget({ x: customX ?? x, y: customY ?? y, width, height });
        opacity.set(withTiming(1, { duration: FADE }));
        // The time counts from the end of the fade-in. With the default 3000 the fade-out starts
        // 3300 ms after measuring and the bubble is gone at 3600. A `duration` of null sets no
        // timer.
        if (typeof duration === 'number') timer.current = setTimeout(() => fadeOut(), FADE + duration);
      };
      // `pageX` counts from the screen's edge, while the bubble is placed within the frame: with a
      // frame starting at 100, a target at 300 gets x 200. The place in the parent is taken as it
      // is.
      targetRef.current?.measure((x, y, width, height, pageX, pageY) =>
        getAbsolutePosition ? place(pageX - frameLeft, pageY, width, height) : place(x, y, width, height),
      );
    };
  });
  // Runs on mounting only, so new props never start the bubble again. Unmounting cancels both the
  // wait and the timer, and a pending `onDismiss` is then not called.
  useEffect(() => {
    const cancel = runAfterInteractions(() => show.current());
    return () => {
      cancel();
      clearTimeout(timer.current);
    };
  }, []);

  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (!target) return null;

  // The current prop goes before the stored one, so a non-zero `customY` passed later moves the
  // bubble without measuring again.
  const y = customY || target.y;
  // The frame's width stands in for the window's, as x was made to count from the frame's left
  // edge.
  const { tooltipLeft, triangleLeft } = getXPos({
    windowWidth: frameWidth,
    tooltipWidth,
    targetWidth: target.width,
    x: target.x,
  });
  // For a target at y 500 with height 20, a bubble below starts at 530; one above with height 35
  // starts at 455, which leaves the gap of 10 on either side.
  const isBelow = position === 'bottom';
  const color = colors.backgroundDarkPurple;
  return (
    <Pressable
      testID={testID}
      // A way out for fingers; screen readers hear the bubble, and it goes by itself.
      accessible={false}
      focusable={false}
      onPress={dismissOnOutsideTap ? hideTooltip : undefined}
      style={[styles.layer, { width: frameWidth, height: window.height }]}
    >
      <Animated.View
        role="alert"
        aria-live="polite"
        // A tap on the bubble itself hides nothing.
        onStartShouldSetResponder={() => true}
        onLayout={({ nativeEvent }) => setBubbleHeight(nativeEvent.layout.height)}
        style={[
          styles.bubble,
          {
            backgroundColor: color,
            width: tooltipWidth,
            left: tooltipLeft,
            top: isBelow ? y + target.height + GAP : y - bubbleHeight - GAP,
          },
          fade,
        ]}
      >
        {typeof content === 'string' ? (
          <VorplaTextV2 style={[textStyle ?? styles.text, { color: colors.whiteText }]}>
            {content}
          </VorplaTextV2>
        ) : (
          content
        )}
        <View
          style={[
            styles.arrow,
            { left: triangleLeft, borderTopColor: color },
            isBelow ? styles.arrowUp : styles.arrowDown,
          ]}
        />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, left: 0, zIndex: 1000, cursor: 'auto' },
  bubble: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    paddingVertical: 12,
    paddingHorizontal: Spacing.SIXTEEN,
    zIndex: 1000,
  },
  text: { fontSize: 14, textAlign: 'center', flexWrap: 'wrap' },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderTopWidth: 8,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    zIndex: 1000,
  },
  arrowDown: { bottom: -7 },
  arrowUp: { top: -7, transform: [{ rotate: '180deg' }] },
});
