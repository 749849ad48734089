/*
 * Stacks an optional picture, a title marked as a header for screen readers, and an optional text,
 * all centred.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = { title: string; text?: string; picture?: ReactNode };

/** How every view of a card's sheets begins. */
export function ViewHeading({ title, text, picture }: Props) {
  return (
    <View style={styles.block}>
      {picture}
      <VorplaTextV2 dynamicType="Title2" accessibilityRole="header" style={styles.text}>
        {title}
      </VorplaTextV2>
      {text ? (
        <VorplaTextV2 dynamicType="Body" color="info" style={styles.text}>
          {text}
        </VorplaTextV2>
      ) : null}
    </View>
  );
}

/**
 * The gap falls between the children that are there, so a missing picture or text leaves no empty
 * space.
 */
const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: Spacing.EIGTH },
  text: { textAlign: 'center' },
});
