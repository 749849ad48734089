/*
 * Draws an info icon and a small text on a tinted, rounded background.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** A quiet line of information in a box. */
export function InfoNote({ text }: { text: string }) {
  return (
    <View style={styles.box}>
      <MaterialIcon name="info-outline" size={18} color={theme.colors.subTextV2} />
      <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The background is read from the imported `theme` once, when the module loads, and not through
 * the `useAppTheme` hook, which can't be called out here.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: Spacing.EIGTH,
    padding: Spacing.EIGTH + Spacing.FOUR,
    borderRadius: 10,
    backgroundColor: theme.colors.actionLightBackground,
  },
  text: { flex: 1 },
});
