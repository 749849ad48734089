/*
 * Renders a headline with a small gap below it, marked as a header so that screen readers can jump
 * to it.
 */
import { StyleSheet } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

export function SummaryTitle({ text }: { text: string }) {
  return (
    <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.title}>
      {text}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({ title: { marginBottom: Spacing.FOUR } });
