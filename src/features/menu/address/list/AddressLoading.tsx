/*
 * Draws two pulsing bars as a placeholder, announced to screen readers as one progress bar. The
 * pulse lives in a shared value, so it runs without rendering React again.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

/** Stands where the addresses will be. */
export function AddressLoading() {
  const { colors } = useAppTheme();
  const isStill = useReducedMotion();
  const light = useSharedValue(1);
  useEffect(() => {
    // Fades from 1 to 0.4 in 800 ms and, as the repeat reverses, back in another 800, without end
    // (-1). With reduced motion the value stays at 1, so the bars are still and opaque.
    if (!isStill) light.set(withRepeat(withTiming(0.4, { duration: 800 }), -1, true));
  }, [isStill, light]);
  const shimmer = useAnimatedStyle(() => ({ opacity: light.get() }));
  return (
    <View accessible role="progressbar" aria-label={i18n.t('loading')} style={styles.page}>
      {[0, 1].map((bar) => (
        <Animated.View key={bar} style={[styles.bar, { backgroundColor: colors.divider }, shimmer]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { paddingHorizontal: 20 },
  bar: { height: 60, borderRadius: 5, marginTop: Spacing.SIXTEEN },
});
