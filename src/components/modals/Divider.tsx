/*
 * Draws a thin line in the theme's divider colour or one given by the caller.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';

type DividerProps = {
  orientation?: 'horizontal' | 'vertical';
  color?: string;
  style?: StyleProp<ViewStyle>;
};

export function Divider({ orientation = 'horizontal', color, style }: DividerProps) {
  const { colors } = useAppTheme();
  // The colour comes last, so a `backgroundColor` in `style` has no effect: use `color`.
  return <View style={[styles[orientation], style, { backgroundColor: color ?? colors.divider }]} />;
}

const styles = StyleSheet.create({
  horizontal: { height: 1, marginVertical: Spacing.TWENTYFOUR },
  vertical: { width: 1.2 },
});
