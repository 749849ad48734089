import { StyleSheet } from 'react-native';
import { VorplaTextV2, type VorplaTextV2Props } from '@/components/text/VorplaTextV2';

/** A title (`isHeading`) or a paragraph in the middle of its box. */
export function CenteredText({
  isHeading,
  ...text
}: Omit<VorplaTextV2Props, 'style'> & { isHeading?: boolean }) {
  return isHeading ? (
    <VorplaTextV2 dynamicType="Title3" accessibilityRole="header" style={styles.text} {...text} />
  ) : (
    <VorplaTextV2 dynamicType="Body" color="info" style={styles.text} {...text} />
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
