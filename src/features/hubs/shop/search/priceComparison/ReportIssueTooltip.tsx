/*
 * Draws a dark bubble with a small arrow on top, which asks whether something went wrong and
 * offers to report it or to close the bubble. It holds no state: both presses are handed to the
 * parent, which has to take the bubble away.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { onClose: () => void; onReportIssuePressed: () => void };

/** Points up at the store that the shopper has just been to. */
export function ReportIssueTooltip({ onClose, onReportIssuePressed }: Props) {
  // The whole sentence is one button. The underlined words are only styled text without a handler
  // of their own, so a press beside them works too.
  return (
    <View style={styles.tooltip}>
      <View style={styles.pointer} />
      <View style={styles.box}>
        <Pressable accessibilityRole="button" onPress={onReportIssuePressed} style={styles.line}>
          <VorplaTextV2 dynamicType="Caption1" color="contrast">
            {i18n.t('productIssues.somethingWrong')}{' '}
            <VorplaTextV2 dynamicType="Caption1" color="contrast" style={styles.link}>
              {i18n.t('productIssues.reportAnIssue')}
            </VorplaTextV2>
          </VorplaTextV2>
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={i18n.t('close')}
          onPress={onClose}
          style={styles.close}
        >
          <MaterialIcon name="close" size={20} color={theme.colors.whiteText} />
        </Pressable>
      </View>
    </View>
  );
}

const ground = theme.colors.backgroundDarkPurple;

/**
 * The pointer is a triangle made of borders: the sides are transparent, the top has no width and
 * only the bottom is painted, which gives a shape 20 wide and 10 high. It shares `ground` with the
 * box so that the two look like one piece. The negative top margin pulls the bubble up towards the
 * store above it.
 */
const styles = StyleSheet.create({
  tooltip: { marginHorizontal: GUTTER, marginTop: -Spacing.SIX, marginBottom: Spacing.FOUR },
  pointer: {
    alignSelf: 'center',
    borderColor: 'transparent',
    borderBottomColor: ground,
    borderWidth: 10,
    borderTopWidth: 0,
  },
  box: { flexDirection: 'row', minHeight: 48, borderRadius: 8, backgroundColor: ground },
  line: { flex: 1, justifyContent: 'center', paddingLeft: 12 },
  link: { textDecorationLine: 'underline' },
  close: { width: 44, alignItems: 'center', justifyContent: 'center' },
});
