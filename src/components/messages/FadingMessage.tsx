/*
 * Draws a coloured row with an optional glyph and a text, and animates the opacity of the whole
 * row from 0 to the value given. Nothing here fades it out again: it stays until the parent
 * removes it.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform, type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Glyph } from '../icons/Glyph';
import { Colors } from '../styles/colors';
import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

type FadingMessageProps = {
  children?: ReactNode;
  /** A glyph of the Octicons set. */
  icon?: string;
  backgroundColor: string;
  opacity: number;
  /**
   * Milliseconds the fade takes, not how long the notice stays.
   */
  duration: number;
  textStyle?: StyleProp<TextStyle>;
};

/** A one-line notice that fades in once, when it is first shown. */
export function FadingMessage({
  children,
  icon,
  backgroundColor,
  opacity,
  duration,
  textStyle,
}: FadingMessageProps) {
  // Made once and kept across renders; a new value on each render would start from 0 again.
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    // The web has no native animation driver.
    Animated.timing(shown, { toValue: opacity, duration, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [shown, opacity, duration]);
  return (
    <Animated.View role="status" style={[styles.row, { backgroundColor, opacity: shown }]}>
      {icon ? <Glyph family="Octicons" name={icon} size={30} color={Colors.darkGrey} /> : null}
      <VorplaTextV2 style={[styles.text, textStyle]}>{children}</VorplaTextV2>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 8,
    gap: Spacing.EIGTH,
    padding: Spacing.EIGTH,
  },
  text: { flex: 1, fontSize: 13, fontWeight: '300', color: '#000', textAlign: 'justify' },
});
