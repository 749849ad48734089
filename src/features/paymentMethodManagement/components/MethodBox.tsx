/*
 * Wraps its children in a rounded border. The colour depends on the theme and is therefore set
 * during render, while the fixed measures stay in the style sheet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

/** The line around a method, or around a list of them. */
export function MethodBox({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme();
  return <View style={[styles.box, { borderColor: colors.borderLight }]}>{children}</View>;
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderRadius: 10,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.FOUR,
  },
});
