/*
 * Stacks an optional heading and subheading above the children of a sheet step, with even gaps and
 * an optional side gutter.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type Props = {
  heading?: string;
  /**
   * Drawn only together with a heading. Without one it is dropped, while the children still
   * appear.
   */
  subHeading?: string;
  /** Where nothing around it has one. */
  hasGutter?: boolean;
  children?: ReactNode;
};

/** One step of a sheet: what it is about, then its parts one below the other. */
export function StepBody({ heading, subHeading, hasGutter = false, children }: Props) {
  // The texts sit in a polite live region, so a screen reader can announce a heading that changes
  // in place without interrupting what it is saying.
  return (
    <View fsClass="fs-mask" style={[styles.column, hasGutter && styles.gutter]}>
      {heading ? (
        <View style={styles.texts} aria-live="polite">
          <VorplaTextV2 dynamicType="Title3" accessibilityRole="header">
            {heading}
          </VorplaTextV2>
          {subHeading ? (
            <VorplaTextV2 dynamicType="Subhead" color="info" fsClass="fs-exclude">
              {subHeading}
            </VorplaTextV2>
          ) : null}
        </View>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacing.SIXTEEN },
  gutter: { paddingHorizontal: GUTTER },
  texts: { gap: Spacing.EIGTH },
});
