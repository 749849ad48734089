/*
 * Draws a rounded pill with an optional icon and a single line of text. The caller's `style` and
 * `textStyle` come last in their lists and win over the defaults.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type BadgeViewProps = {
  text?: string;
  color?: string;
  height?: number;
  /** Before the label. */
  iconView?: ReactNode;
  /**
   * A style object, not a bare weight: it goes straight into the label's style list, where
   * `textStyle` can still override it.
   */
  weight?: Pick<TextStyle, 'fontWeight'>;
  /**
   * Takes away the padding of the pill only. The label keeps its side margins of 5 points.
   */
  disablePaddingHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A small pill in a line of text. */
export function BadgeView({
  text,
  color = 'skyblue',
  height = 20,
  iconView,
  weight,
  disablePaddingHorizontal = false,
  style,
  textStyle,
}: BadgeViewProps) {
  return (
    <View
      style={[
        styles.pill,
        // The least height: the label grows with the phone's font size.
        { minHeight: height, backgroundColor: color },
        !disablePaddingHorizontal && styles.padded,
        style,
      ]}
    >
      {iconView}
      <VorplaTextV2 numberOfLines={1} fontWeight="medium" style={[styles.text, weight, textStyle]}>
        {text}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The negative top margin lifts the pill by 3 points. Android's extra font padding is off, as it
 * would push such small text off centre.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 15,
    marginHorizontal: 5,
    marginTop: -3,
  },
  padded: { paddingHorizontal: Spacing.EIGTH },
  text: {
    fontSize: 10,
    textAlign: 'center',
    overflow: 'hidden',
    marginHorizontal: 5,
    includeFontPadding: false,
  },
});
