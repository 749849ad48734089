/*
 * Draws a rounded track with two fills that both start at its left edge: a flat one as wide as
 * `valueWithPending`, then a gradient one as wide as `value` on top. The pending share is
 * therefore the strip that sticks out to the right of the gradient. Assistive technology is told
 * the rounded `value` alone.
 */
import { StyleSheet, View } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { theme } from '@/components/styles/theme';
import type { PaymentStreakTierTheme } from './tierLook';

type Props = {
  /** In percent. */
  value: number;
  /** With the payments that haven't been counted yet. */
  valueWithPending: number;
  look: PaymentStreakTierTheme;
  label: string;
};

const HEIGHT = 12;

export function TierProgressBar({ value, valueWithPending, look, label }: Props) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.round(value)}
      style={styles.track}
    >
      <View
        style={[
          styles.layer,
          { width: `${valueWithPending}%`, backgroundColor: look.progressBarLowerLayerColor },
        ]}
      />
      <LinearGradient
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        colors={look.progressBarLinearGradientColor}
        style={[styles.layer, { width: `${value}%` }]}
      />
    </View>
  );
}

/**
 * With `value` 40 and `valueWithPending` 60, the flat colour shows from 40% to 60%. `overflow:
 * 'hidden'` clips both layers to the rounded ends.
 */
const styles = StyleSheet.create({
  track: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    overflow: 'hidden',
    backgroundColor: theme.colors.borderLight,
  },
  layer: { position: 'absolute', left: 0, top: 0, bottom: 0, borderRadius: HEIGHT / 2 },
});
