/*
 * Shows the letter that `merchantInitial` picks from the store's name, centred in a circle in the
 * theme's colours.
 */
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { useAppTheme } from '../styles/theme';
import { VorplaTextV2 } from '../text/VorplaTextV2';
import { merchantInitial } from './merchantInitial';

interface Props {
  /** The circle is 8 wider. */
  logoSize: number;
  /**
   * An empty name gives no letter, and the circle stays blank.
   */
  storeName: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** In place of a store's logo: its first letter in a circle. */
export function MerchantInitialLetterLogo({ logoSize, storeName, style, textStyle }: Props) {
  const { backgroundDarkPurple, whiteText } = useAppTheme().colors;
  // A `logoSize` of 40 gives a circle 48 across with a radius of 24.
  const diameter = logoSize + 8;
  const circle = {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: backgroundDarkPurple,
  };
  // The letter ignores the system's font scale, because the circle around it doesn't grow with
  // that setting.
  return (
    <View style={[styles.circle, circle, style]}>
      <VorplaTextV2 style={[styles.letter, { color: whiteText }, textStyle]} allowFontScaling={false}>
        {merchantInitial(storeName)}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The font size doesn't follow `logoSize`, so a small circle needs a smaller one through
 * `textStyle`.
 */
const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  letter: { fontSize: 36 },
});
