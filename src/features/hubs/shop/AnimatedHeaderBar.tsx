/*
 * Wraps the header bar so that, on iOS, it reacts to a shared scroll offset without rendering
 * React again. Elsewhere, or with no offset, the plain bar is drawn.
 */
import { Platform, useWindowDimensions } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { HeaderBar, type HeaderBarProps } from '@/components/modals/HeaderBar';

type Props = HeaderBarProps & {
  /** How far the list below it has scrolled. */
  storeRootTranslateY?: SharedValue<number>;
};

/** On iOS it fades and flattens as the list scrolls. */
export function AnimatedHeaderBar({ storeRootTranslateY, ...bar }: Props) {
  if (!storeRootTranslateY || Platform.OS !== 'ios') return <HeaderBar {...bar} />;
  return <FadingBar offset={storeRootTranslateY} {...bar} />;
}

/**
 * A component of its own, so that its hooks aren't called conditionally. In a window 840 high, the
 * bar is invisible at offset 140 and has shrunk from 50 to 16 at 280. Clamping holds these ends,
 * also when the list is pulled below 0.
 */
function FadingBar({ offset, ...bar }: HeaderBarProps & { offset: SharedValue<number> }) {
  const { height } = useWindowDimensions();
  const style = useAnimatedStyle(() => ({
    opacity: interpolate(offset.get(), [0, height / 6], [1, 0], Extrapolation.CLAMP),
    height: interpolate(offset.get(), [0, height / 3], [50, 16], Extrapolation.CLAMP),
    overflow: 'hidden',
  }));
  return (
    <Animated.View style={style}>
      <HeaderBar {...bar} />
    </Animated.View>
  );
}
