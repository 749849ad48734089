/*
 * Shows the fee's explanation for a date as a note with an icon; the wording comes from the shared
 * fee description, whose input is also this component's props.
 */
import { StyleSheet, View } from 'react-native';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { describeFee } from './rescheduleFigures';

/** What the chosen date costs. */
export function RescheduleFeeTextView(props: Parameters<typeof describeFee>[0]) {
  const { colors } = useAppTheme();
  const paragraphs = describeFee(props);
  // No text means no note, so the icon never stands alone.
  if (!paragraphs.length) return null;
  // The text of each paragraph is its key, so no two may be the same.
  return (
    <View style={styles.note} testID="reschedule-fee-note">
      <MaterialIcon name="info-outline" size={17} color={colors.primary} />
      <View style={styles.texts}>
        {paragraphs.map((text) => (
          <VorplaTextV2 key={text} dynamicType="Footnote" color="info">
            {text}
          </VorplaTextV2>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: Spacing.EIGTH },
  texts: { flex: 1, gap: Spacing.FOUR },
});
