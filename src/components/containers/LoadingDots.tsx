/*
 * Draws a row of three round dots, all sized from one number, and leaves the pulsing to
 * `BackAndForth`.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useAppTheme } from '../styles/theme';
import { BackAndForth } from './BackAndForth';

type LoadingDotsProps = { size?: number; color?: string; style?: StyleProp<ViewStyle> };

/** Three dots that pulse one after the other. */
export function LoadingDots({ size = 16, color, style }: LoadingDotsProps) {
  const { colors } = useAppTheme();
  // The dots start 0, 150 and 300 ms late in a cycle of 900 ms, which makes the wave. A size of 24
  // gives gaps and corner radii of 12, so the row of dots is 96 wide.
  return (
    <View style={[styles.row, { gap: size / 2 }, style]} testID="loading-dots">
      {[0, 1, 2].map((index) => (
        <BackAndForth
          key={index}
          from={{ opacity: 0.3, scale: 0.6 }}
          to={{ opacity: 1, scale: 1 }}
          duration={450}
          delay={index * 150}
          style={{
            width: size,
            height: size,
            borderRadius: size / 2,
            backgroundColor: color ?? colors.action,
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
