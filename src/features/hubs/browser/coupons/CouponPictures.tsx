/*
 * Draws a coupon with a percent sign and sparkles, either still or rocking from side to side. The
 * rocking version wraps the still one in an animated view, so a change to the drawing shows in
 * both. Its angle lives in a shared value that the effect sets swinging on mount.
 */
import { useEffect } from 'react';
import { Circle, Path } from 'react-native-svg';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { Illustration, type IllustrationProps } from '@/components/illustrations/Illustration';
import { Palette } from '@/components/illustrations/palette';
import { Sparkle } from '@/components/illustrations/parts/Sparkle';

export function CouponPicture({ ground, ...props }: IllustrationProps & { ground?: boolean }) {
  return (
    <Illustration ground={ground} {...props}>
      <Path
        d="M48 66H192C196 66 198 68 198 72V92A12 12 0 0 0 198 116V136C198 140 196 142 192 142H48C44 142 42 140 42 136V116A12 12 0 0 0 42 92V72C42 68 44 66 48 66Z"
        fill={Palette.violet}
      />
      <Path d="M150 74V134" stroke={Palette.white} strokeWidth={3} strokeDasharray="2 9" />
      <Path d="M78 122L116 86" stroke={Palette.white} strokeWidth={6} />
      <Circle cx={82} cy={90} r={8} fill={Palette.apricot} />
      <Circle cx={112} cy={118} r={8} fill={Palette.apricot} />
      <Sparkle x={174} y={104} color={Palette.white} size={11} />
      <Sparkle x={62} y={46} color={Palette.pink} size={8} />
      <Sparkle x={184} y={44} color={Palette.orange} size={9} />
    </Illustration>
  );
}

const TILT = 7;

/** The same, being tried on. */
export function CouponBeingTried(props: IllustrationProps) {
  // Starts at one end of the swing, because the reversed repeat runs between the starting value
  // and the target. From -7 it rocks to 7 and back in 1.1 seconds; from 0 it would lean to one
  // side only.
  const tilt = useSharedValue(-TILT);
  useEffect(() => {
    tilt.set(withRepeat(withTiming(TILT, { duration: 550, easing: Easing.inOut(Easing.quad) }), -1, true));
  }, [tilt]);
  const style = useAnimatedStyle(() => ({ transform: [{ rotate: `${tilt.get()}deg` }] }));
  return (
    <Animated.View style={style}>
      <CouponPicture ground={false} {...props} />
    </Animated.View>
  );
}
