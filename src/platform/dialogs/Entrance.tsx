/*
 * Fades its children in while they shrink from 108% to full size or slide into place, once per
 * mount. A later change of `from` doesn't play it again.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, type StyleProp, type ViewStyle } from 'react-native';

type Props = {
  /** Where the content comes from: it grows a little, or slides this many points. */
  from: 'scale' | number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

export function Entrance({ from, style, children }: Props) {
  // Kept in state so that each render uses the same value.
  const [progress] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      duration: 180,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: Platform.OS !== 'web',
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress]);

  // The easing is fast at first: after 90 of the 180 ms progress is 0.875, so a slide from 60 has
  // 7.5 points left.
  const transform =
    from === 'scale'
      ? [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1.08, 1] }) }]
      : [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [from, 0] }) }];

  return <Animated.View style={[style, { opacity: progress, transform }]}>{children}</Animated.View>;
}
