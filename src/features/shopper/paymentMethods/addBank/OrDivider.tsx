/*
 * Draws a translated word between two divider lines, to stand between two alternatives.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Between two ways to the same end. */
export function OrDivider() {
  return (
    <View style={styles.row}>
      <Divider style={styles.line} />
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {i18n.t('AddBankBottomSheetV2.or')}
      </VorplaTextV2>
      <Divider style={styles.line} />
    </View>
  );
}

/**
 * Both lines have flex 1 and the word has none, so the word keeps its own width and the lines
 * share the rest equally.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
  line: { flex: 1, marginVertical: 0 },
});
