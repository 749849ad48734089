/*
 * Renders a step's heading, with a smaller line beneath it if a subtitle is given. An empty
 * subtitle counts as none, so it leaves no gap. The title has the header role for screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** Says what a step wants. */
export function StepTitle({ title, subtitle }: { title: string; subtitle?: string }) {
  return (
    <View style={styles.box}>
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" fontWeight="bold">
        {title}
      </VorplaTextV2>
      {subtitle ? (
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {subtitle}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ box: { gap: Spacing.EIGTH, marginBottom: Spacing.TWENTYFOUR } });
