import { StyleSheet, View } from 'react-native';

import { ProgressBar } from '@/components/layout/ProgressBar';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { useVWOTest } from '@/core/flags/useVWOTest';

/** How far a sign-up has come, from 0 to 1. Only some shoppers see it, while its use is being tested. */
export function SignupProgress({ fill }: { fill: number }) {
  const { colors } = useAppTheme();
  if (useVWOTest('progressBarTest', 'Control') !== 'Show-bar') return null;
  return (
    <View style={styles.bar}>
      <ProgressBar fill={fill} fillColor={colors.action} backgroundColor={colors.divider} />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { marginBottom: Spacing.TWENTYFOUR } });
