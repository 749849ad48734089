/*
 * Paints a rounded gradient and lays a filled box on it, inset by `thickness`, so that the
 * gradient shows as a rim around the children.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { LinearGradient } from 'expo-linear-gradient';
import { theme } from '@/components/styles/theme';
import type { Stops } from '../model/planLooks';

type Props = {
  colors: Stops;
  radius?: number;
  thickness?: number;
  /** Must hide what is behind it. */
  fill?: string;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A box whose border is a gradient. */
export function GradientFrame({
  colors,
  radius = 12,
  thickness = 1.5,
  fill = theme.colors.card,
  style,
  contentStyle,
  children,
}: Props) {
  // The inner radius shrinks by the thickness to keep both curves parallel: 12 and 1.5 give 10.5.
  return (
    <LinearGradient colors={colors} style={[{ borderRadius: radius, padding: thickness }, style]}>
      <View style={[{ borderRadius: radius - thickness, backgroundColor: fill }, contentStyle]}>
        {children}
      </View>
    </LinearGradient>
  );
}
