import { StyleSheet } from 'react-native';

import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { Spacing } from '@/components/styles/spacing';

/** What is wrong with a form as a whole. The form announces it. */
export function StepStatus({ text }: { text: string }) {
  if (!text) return null;
  return (
    <VorplaTextV2 dynamicType="Subhead" color="error" style={styles.text}>
      {text}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({ text: { marginVertical: Spacing.EIGTH, textAlign: 'center' } });
