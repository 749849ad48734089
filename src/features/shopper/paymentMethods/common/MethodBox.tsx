import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';

/** The line around a method, or around a list of them. */
export function MethodBox({ children }: { children: ReactNode }) {
  const { colors } = useAppTheme();
  return <View style={[styles.box, { borderColor: colors.borderLight }]}>{children}</View>;
}

/** Between two rows, which bring their own room. */
export function RowLine() {
  return <Divider style={styles.line} />;
}

const styles = StyleSheet.create({
  line: { marginVertical: 0 },
  box: {
    borderWidth: 1,
    borderRadius: 10,
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.FOUR,
  },
});
