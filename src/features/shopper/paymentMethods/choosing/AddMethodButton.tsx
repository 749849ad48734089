/*
 * Draws a pressable row with a plus icon and a title, and leaves what adding means to the
 * `onPress` of its parent. The minimum height keeps the row easy to hit, as its icon of 20 and
 * single line of text would make it lower.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** The last row of a list of methods. */
export function AddMethodButton({ title, onPress }: { title: string; onPress: () => void }) {
  const { colors } = useAppTheme();
  return (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.row}>
      <MaterialIcon name="add" size={20} color={colors.action} />
      <VorplaTextV2 dynamicType="Subhead" color="secondary">
        {title}
      </VorplaTextV2>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH, minHeight: Spacing.FORTYEIGHT },
});
