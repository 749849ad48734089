/*
 * Lets a row be dragged to the left and deletes it once it was dragged far enough. Three shared
 * values carry the state between the gesture and the styles: how far the card is moved, how tall
 * it was laid out, and how open its place still is. Letting go either slides the card back or
 * slides it out while its place closes, and only then calls `onDelete`. If the deletion ends with
 * the row still mounted, the effect opens the place again.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';

/** Shares of the screen's width. */
const DELETE_BEYOND = 0.4;
/**
 * On a screen 400 wide, a drag past 160 deletes, and the banner behind the card vanishes once the
 * card is past 360.
 */
const BANNER_GONE_BEYOND = 0.9;
const NO_LIMIT = 1000;

type Props = {
  screenWidth: number;
  /** When it falls and the row is still there, the deletion has failed and the row comes back. */
  isBeingDeleted: boolean;
  onDelete: () => void;
  /** In a browser a drag ends with a click on what was dragged: the row asks before it acts on a press. */
  children: (isMoved: () => boolean) => ReactNode;
};

export function SwipeToDelete({ screenWidth, isBeingDeleted, onDelete, children }: Props) {
  const offset = useSharedValue(0);
  const height = useSharedValue(0);
  const openness = useSharedValue(1);

  // The work is in the cleanup, which runs when `isBeingDeleted` turns false. Running it in the
  // effect's body would reopen the row while the request is still going.
  useEffect(() => {
    if (!isBeingDeleted) return undefined;
    return () => {
      offset.set(withTiming(0));
      openness.set(withTiming(1));
    };
  }, [isBeingDeleted, offset, openness]);

  // The drag starts only after 10 points to the left, and gives up if the finger first moves 10
  // points up or down, which leaves the list free to scroll.
  const pan = Gesture.Pan()
    .activeOffsetX(-10)
    .failOffsetY([-10, 10])
    .onUpdate(({ translationX }) => {
      'worklet';
      // A drag to the right is held at 0, so the card never leaves its place on that side.
      offset.set(Math.min(0, translationX));
    })
    .onEnd(() => {
      'worklet';
      // With a width of 400 the limit is -160: letting go at -160 slides back, at -161 deletes.
      if (offset.get() >= -DELETE_BEYOND * screenWidth) {
        offset.set(withTiming(0));
        return;
      }
      openness.set(withTiming(0));
      offset.set(
        withTiming(-screenWidth, undefined, (isFinished) => {
          'worklet';
          // `isFinished` is false when something else took over the offset, such as a new drag.
          // Then nothing is deleted and the place opens again. `onDelete` is an ordinary function
          // of the React Native thread, so the worklet has to schedule it there.
          if (isFinished) scheduleOnRN(onDelete);
          else openness.set(withTiming(1));
        }),
      );
    });

  // While fully open, the height is left to the content, so a text that grows isn't cut at an old
  // measure. When closing, a card 80 high at openness 0.5 gets 40, and the margin shrinks with it.
  const place = useAnimatedStyle(() => ({
    maxHeight: openness.get() === 1 ? NO_LIMIT : openness.get() * height.get(),
    marginVertical: openness.get() * Spacing.SIX,
  }));
  const banner = useAnimatedStyle(() => ({
    opacity: offset.get() < 0 && offset.get() >= -BANNER_GONE_BEYOND * screenWidth ? 1 : 0,
  }));
  const card = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));

  return (
    <Animated.View style={[styles.place, place]}>
      <Animated.View aria-hidden style={[StyleSheet.absoluteFill, styles.banner, banner]}>
        <MaterialIcon name="delete" size={24} color={theme.colors.whiteText} />
      </Animated.View>
      <GestureDetector gesture={pan} touchAction="pan-y">
        <Animated.View style={card} onLayout={({ nativeEvent }) => height.set(nativeEvent.layout.height)}>
          {children(() => offset.get() !== 0)}
        </Animated.View>
      </GestureDetector>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { overflow: 'hidden', borderRadius: 10 },
  banner: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: Spacing.TWENTYFOUR,
    borderRadius: 11,
    backgroundColor: theme.colors.errorAction,
  },
});
