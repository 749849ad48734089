import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

/**
 * French writes "60,50 $". In a field the sign then stands beside the text and not in it: deleting from the end must meet
 * a digit.
 */
export const isSignBehind = (locale: string): boolean => locale.startsWith('fr');

/** For the right of a money field. */
export function SignBehind({ sign, style }: { sign: string; style?: StyleProp<TextStyle> }) {
  return (
    <VorplaTextV2 dynamicType="Body" style={[styles.sign, style]}>
      {sign}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({
  sign: { marginRight: Spacing.SIXTEEN },
});
