import { type StyleProp, StyleSheet, type TextStyle, useWindowDimensions } from 'react-native';

import { LABEL_HEIGHT } from '../inputs/FloatingLabel';
import { Spacing } from '../styles/spacing';
import { VorplaTextV2 } from '../text/VorplaTextV2';

/**
 * French writes "60,50 $". In a field the sign then stands beside the text and not in it: deleting from the end must meet
 * a digit.
 */
export const isSignBehind = (locale: string): boolean => locale.startsWith('fr');

type Props = {
  sign: string;
  /** What the field shows. In an empty one the label may need the room. */
  amount: string;
  style?: StyleProp<TextStyle>;
};

/** For the right of a money field. It stands as far below the field's label as the amount does. */
export function SignBehind({ sign, amount, style }: Props) {
  const { fontScale } = useWindowDimensions();
  if (!amount) return null;
  return (
    <VorplaTextV2 dynamicType="Body" style={[styles.sign, style, { paddingTop: LABEL_HEIGHT * fontScale }]}>
      {sign}
    </VorplaTextV2>
  );
}

const styles = StyleSheet.create({
  // In the field's own margin: two fields may have to share a small phone's width.
  sign: { marginLeft: Spacing.FOUR - Spacing.SIXTEEN, marginRight: Spacing.SIXTEEN },
});
