/*
 * Draws a rounded, themed border with padding around its children; the border colour is set inline
 * because it comes from the theme hook, while the fixed measures sit in the style sheet.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

/** A frame around figures that belong together. */
export function SummaryBox({ children, testID }: { children: ReactNode; testID?: string }) {
  const { colors } = useAppTheme();
  return (
    <View style={[styles.box, { borderColor: colors.borderLight }]} testID={testID}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1, borderRadius: 10, padding: Spacing.SIXTEEN, marginVertical: Spacing.EIGTH },
});
