/*
 * Draws a label, a large value and an optional note as centred lines, one below the other.
 */
import { StyleSheet, View } from 'react-native';
import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

/**
 * The value comes ready to show: amounts must be formatted by the caller. An empty note draws no
 * line.
 */
type LeadingFactProps = { label: string; value: string; note?: string; testID?: string };

/** What a screen is about, large and first: what is owed, what can be spent, what was earned. */
export function LeadingFact({ label, value, note, testID }: LeadingFactProps) {
  // `accessible` makes one element of the lines, so a screen reader says the amount together with
  // what it is.
  return (
    <View accessible testID={testID} style={styles.block}>
      <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.text}>
        {label}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="LargeTitle" color="primary" style={styles.text}>
        {value}
      </VorplaTextV2>
      {note ? (
        <VorplaTextV2 dynamicType="Footnote" color="info" style={styles.text}>
          {note}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.TWO, paddingVertical: Spacing.EIGTH },
  text: { textAlign: 'center' },
});
