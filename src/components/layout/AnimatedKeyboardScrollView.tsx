/*
 * Keeps a bottom margin on a scroll view in step with the keyboard's height. Keyboard events start
 * an animation of one shared value, the margin reads that value, and the matching callback runs
 * once the animation has finished.
 */
import { type ReactNode, type Ref, useEffect, useRef } from 'react';
import { ScrollView, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { onKeyboard } from '@/platform/keyboard';

type AnimatedKeyboardScrollViewProps = {
  ref?: Ref<ScrollView>;
  children?: ReactNode;
  /** The bottom margin follows the keyboard; on by default. */
  avoidKeyboard?: boolean;
  onKeyboardShown?: () => void;
  onKeyboardDismiss?: () => void;
  keyboardShouldPersistTaps?: ScrollViewProps['keyboardShouldPersistTaps'];
  scrollContentContainerStyle?: StyleProp<ViewStyle>;
};

const AnimatedScrollView = Animated.createAnimatedComponent(ScrollView);

/** A page that makes room for the keyboard. */
export function AnimatedKeyboardScrollView({
  ref,
  children,
  avoidKeyboard = true,
  onKeyboardShown,
  onKeyboardDismiss,
  keyboardShouldPersistTaps = 'handled',
  scrollContentContainerStyle,
}: AnimatedKeyboardScrollViewProps) {
  const inset = useSharedValue(0);
  // Holds the latest callbacks, so that new ones from the parent don't need a new keyboard
  // subscription.
  const callbacks = useRef({ onKeyboardShown, onKeyboardDismiss });
  useEffect(() => {
    callbacks.current = { onKeyboardShown, onKeyboardDismiss };
  });

  useEffect(() => {
    const report = (name: keyof typeof callbacks.current) => callbacks.current[name]?.();
    // An animation cut short by the next one ends with `isFinished` false, so a keyboard hidden
    // while still opening doesn't report as shown.
    const moveTo = (height: number, name: keyof typeof callbacks.current) =>
      inset.set(
        withTiming(height, undefined, (isFinished) => {
          // The animation's callback runs on the UI thread, while `report` reads a ref of the
          // React Native thread.
          if (isFinished) scheduleOnRN(report, name);
        }),
      );
    // What `onKeyboard` returns becomes the effect's cleanup.
    return onKeyboard({
      shown: (height) => moveTo(height, 'onKeyboardShown'),
      hidden: () => moveTo(0, 'onKeyboardDismiss'),
    });
  }, [inset]);

  // Without `avoidKeyboard` the margin stays out, but the value still animates and the callbacks
  // still come.
  const style = useAnimatedStyle(() => (avoidKeyboard ? { marginBottom: inset.get() } : {}));
  return (
    <AnimatedScrollView
      ref={ref}
      collapsable={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps={keyboardShouldPersistTaps}
      contentContainerStyle={scrollContentContainerStyle}
      style={style}
    >
      {children}
    </AnimatedScrollView>
  );
}
