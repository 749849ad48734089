/*
 * Shows its children as small text in the theme's error colour, medium weight unless `textProps`
 * says otherwise. It takes no press handler and doesn't check for empty children, so whether there
 * is an error to show is for the caller to decide.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { useAppTheme } from '../styles/theme';
import type { DynamicType, FontWeightName } from '../styles/typography';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type SecondaryButtonProps = {
  children?: ReactNode;
  textProps?: { fontWeight?: FontWeightName; dynamicType?: DynamicType };
  /**
   * Comes last in the style list, so it can override the size, the margin and even the error
   * colour.
   */
  style?: StyleProp<TextStyle>;
};

/** Not a button, whatever its name says: the error line under a form field. */
export function SecondaryButton({ children, textProps, style }: SecondaryButtonProps) {
  const { colors } = useAppTheme();
  return (
    <VorplaTextV2
      fontWeight={textProps?.fontWeight ?? 'medium'}
      dynamicType={textProps?.dynamicType}
      style={[styles.text, { color: colors.errorAction }, style]}
    >
      {children}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({ text: { fontSize: 12, marginVertical: Spacing.EIGTH } });
