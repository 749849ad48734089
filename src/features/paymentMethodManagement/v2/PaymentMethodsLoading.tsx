/*
 * Draws a placeholder of one title bar and two row bars that fade in and out together. They share
 * a single animated opacity, so they stay in step. Screen readers meet it as one progress bar with
 * a translated label.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

/** Holds the place of the payment methods while they load. */
export function PaymentMethodsLoading() {
  const { colors } = useAppTheme();
  const opacity = useSharedValue(1);
  useEffect(() => {
    // -1 repeats without end and `true` plays every second run backwards, so the opacity goes 1,
    // 0.4, 1 in legs of 800 ms without a jump.
    opacity.set(withRepeat(withTiming(0.4, { duration: 800 }), -1, true));
  }, [opacity]);
  const shimmer = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const bar = [styles.bar, { backgroundColor: colors.backgroundDarkGray }, shimmer];
  return (
    <View role="progressbar" accessible aria-label={i18n.t('loading')}>
      <Animated.View style={[bar, styles.title]} />
      <Animated.View style={[bar, styles.row]} />
      <Animated.View style={[bar, styles.row]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderRadius: 5, marginTop: Spacing.SIXTEEN },
  title: { width: 150, height: 25, marginLeft: Spacing.FIVE },
  row: { height: 60, marginHorizontal: Spacing.SIXTEEN + Spacing.FOUR },
});
