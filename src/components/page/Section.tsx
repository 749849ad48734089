import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spacing } from '../styles/spacing';
import type { ColorVariant } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type SectionProps = {
  title: string;
  color?: ColorVariant;
  /** At the heading's far end: a `LinkButton` to see all, an icon. */
  right?: ReactNode;
  /** Without any it is the heading alone, as a list needs it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A heading with what belongs under it, on a page or in a card. */
export function Section({ title, color, right, children, ...viewProps }: SectionProps) {
  return (
    <View {...viewProps}>
      <View style={styles.heading}>
        <VorplaTextV2 dynamicType="Headline" color={color} accessibilityRole="header" style={styles.title}>
          {title}
        </VorplaTextV2>
        {right}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SIXTEEN, marginBottom: Spacing.EIGTH },
  title: { flex: 1 },
});
