import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** A drag counts once it ends more than this many points from its start. */
const DRAG_DISTANCE = 50;

type SheetDragOptions = {
  /** Follows the finger, if the sheet can move. */
  drag?: SharedValue<number>;
  onSwipeDown?: () => void;
  onSwipeUp?: () => void;
  enabled?: boolean;
};

/** The gesture that pulls a sheet down. It springs back unless `onSwipeDown` closes it. */
export function useSheetDrag({ drag, onSwipeDown, onSwipeUp, enabled = true }: SheetDragOptions) {
  const finish = (distance: number) => {
    if (distance > DRAG_DISTANCE) onSwipeDown?.();
    if (distance < -DRAG_DISTANCE) onSwipeUp?.();
  };
  const canClose = Boolean(onSwipeDown);
  return Gesture.Pan()
    .enabled(enabled)
    .activeOffsetY([-8, 8])
    .failOffsetX([-24, 24])
    .onUpdate(({ translationY }) => {
      'worklet';
      // What can't be closed gives way a little.
      drag?.set(Math.max(0, canClose ? translationY : translationY / 4));
    })
    .onEnd(({ translationY }) => {
      'worklet';
      drag?.set(withSpring(0, { damping: 24, stiffness: 240, mass: 0.7 }));
      scheduleOnRN(finish, translationY);
    });
}
