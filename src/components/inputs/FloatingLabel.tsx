import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated from 'react-native-reanimated';

import { VorplaTextV2 } from '../text/VorplaTextV2';

type FloatingLabelProps = {
  text: string;
  color: string;
  /** At the top and small: the field has a text or the focus. */
  isRaised: boolean;
  /** Height of the field's first line of space. */
  height: number;
};

/** Space that a raised label takes above the text, before the phone's font size grows it. */
export const LABEL_HEIGHT = 18;

/** The label of a text field: it stands in the empty field and makes room for the text. */
export function FloatingLabel({ text, color, isRaised, height }: FloatingLabelProps) {
  const { fontScale } = useWindowDimensions();
  const raised = 8 * fontScale + 6;
  return (
    <Animated.View
      pointerEvents="none"
      // The input itself carries the name.
      aria-hidden
      style={[
        styles.label,
        {
          height,
          transform: isRaised
            ? [{ translateY: raised - height / 2 + 2 }, { scale: 0.8 }]
            : [{ translateY: 0 }, { scale: 1 }],
          transitionProperty: 'transform',
          transitionDuration: 140,
          transitionTimingFunction: 'ease-out',
        },
      ]}
    >
      <VorplaTextV2 numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </VorplaTextV2>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: {
    position: 'absolute',
    top: 0,
    left: 16,
    right: 0,
    justifyContent: 'center',
    transformOrigin: 'left center',
  },
  text: { fontSize: 16, fontWeight: '400' },
});
