/*
 * Draws a centred `VorplaTextV2`, "Body" by default, and announces titles as headings; props from
 * the caller come last and win.
 */
import { StyleSheet } from 'react-native';
import type { DynamicType } from '@/components/styles/typography';
import { VorplaTextV2, type VorplaTextV2Props } from '@/components/text/VorplaTextV2';

export function CenteredText({ type = 'Body', style, ...text }: VorplaTextV2Props & { type?: DynamicType }) {
  // True for "Title2" and "IntroTitle", but not for "Headline".
  const isTitle = type.includes('Title');
  return (
    <VorplaTextV2
      dynamicType={type}
      accessibilityRole={isTitle ? 'header' : undefined}
      style={[styles.text, style]}
      {...text}
    />
  );
}

const styles = StyleSheet.create({ text: { textAlign: 'center' } });
