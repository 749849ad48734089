/*
 * Draws one line of a loan's figures, name on the left and value on the right, above a thin
 * border.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export function LoanDetailItemView({ name, val }: { name: string; val: string }) {
  const { colors } = useAppTheme();
  // The border's colour comes from the theme and is known only while rendering, so it can't be in
  // the static styles.
  return (
    <View style={[styles.row, { borderBottomColor: colors.border }]}>
      <VorplaTextV2 fontWeight="bold" style={styles.text}>
        {name}
      </VorplaTextV2>
      <VorplaTextV2 style={styles.text}>{val}</VorplaTextV2>
    </View>
  );
}

/**
 * `flexShrink` lets long texts wrap within the row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderBottomWidth: 1,
  },
  text: { flexShrink: 1, fontSize: 14 },
});
