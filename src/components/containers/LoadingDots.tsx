import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { useAppTheme } from '../styles/theme';

type LoadingDotsProps = { size?: number; color?: string; style?: StyleProp<ViewStyle> };

const pulse: CSSAnimationKeyframes = {
  from: { opacity: 0.3, transform: [{ scale: 0.6 }] },
  to: { opacity: 1, transform: [{ scale: 1 }] },
};

/** Three dots that pulse one after the other. */
export function LoadingDots({ size = 16, color, style }: LoadingDotsProps) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.row, { gap: size / 2 }, style]} testID="loading-dots">
      {[0, 1, 2].map((index) => (
        <Animated.View
          key={index}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: color ?? colors.action,
            animationName: pulse,
            animationDuration: 450,
            animationDelay: index * 150,
            animationDirection: 'alternate',
            animationIterationCount: 'infinite',
            animationTimingFunction: 'ease-in-out',
            animationFillMode: 'backwards',
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
