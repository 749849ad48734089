/*
 * Shows an error icon and a text in a row that screen readers can announce as an alert.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** What is wrong with the form as a whole. */
export function FormStatus({ text }: { text: string }) {
  const { colors } = useAppTheme();
  // An empty text draws nothing at all, so the row's vertical margin doesn't leave a gap in the
  // form while there is no error.
  if (!text) return null;
  return (
    <View style={styles.row} role="alert">
      <MaterialIcon name="error-outline" size={20} color={colors.errorAction} />
      <VorplaTextV2 dynamicType="Footnote" color="error" style={styles.text}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, marginVertical: Spacing.EIGTH },
  text: { flex: 1 },
});
