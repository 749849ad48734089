/*
 * Draws an error text, centred and red, in a row with an optional glyph before it. It holds no
 * state: what it is given decides all that shows.
 */
import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Glyph } from '../icons/Glyph';
import { Spacing } from '../styles/spacing';
import { ColorsV2 } from '../styles/colors';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type ErrorMessageProps = {
  children?: ReactNode;
  /** A glyph of the Octicons set. */
  icon?: string;
  containerRef?: Ref<View>;
  /**
   * Comes after the row's own style, so it wins where both set the same property.
   */
  containerStyle?: StyleProp<ViewStyle>;
  fsClass?: string;
};

/** A red line under a form. Forms announce their errors themselves. */
export function ErrorMessage({ children, icon, containerRef, containerStyle, fsClass }: ErrorMessageProps) {
  // The row keeps its padding and margins even without children, so a caller with no error leaves
  // the component out.
  return (
    <View ref={containerRef} fsClass={fsClass} style={[styles.row, containerStyle]}>
      {icon ? (
        <View style={styles.icon}>
          <Glyph family="Octicons" name={icon} size={30} color={ColorsV2.red100} />
        </View>
      ) : null}
      <VorplaTextV2 style={styles.text}>{children}</VorplaTextV2>
    </View>
  );
}

/**
 * The text takes the width that the icon leaves, and is centred in that rest, not in the whole
 * row.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Spacing.EIGTH,
    borderRadius: 8,
    marginTop: Spacing.SIXTEEN,
    marginHorizontal: Spacing.SIXTEEN,
  },
  icon: { marginHorizontal: Spacing.FOUR, alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, textAlign: 'center', color: ColorsV2.red100, marginVertical: Spacing.EIGTH },
});
