/*
 * Draws a line of text with a green check badge in front of it when the item is done.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** One line of a ticked list. */
export function SublistRow({ text, done }: { text: string; done?: boolean }) {
  // Without `done` nothing holds the badge's place, so the text starts at the left edge and
  // doesn't line up with ticked lines.
  return (
    <View style={styles.row}>
      {done ? (
        <View style={styles.badge}>
          <MaterialIcon name="check" size={16} color={theme.colors.successActionDark} />
        </View>
      ) : null}
      <VorplaTextV2 dynamicType="Body" style={styles.text}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

/**
 * `flexShrink` lets long text wrap inside the row instead of pushing past its edge, without
 * stretching short text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  badge: { padding: Spacing.FOUR, borderRadius: 12, backgroundColor: theme.colors.lightGreenBackground },
  text: { flexShrink: 1 },
});
