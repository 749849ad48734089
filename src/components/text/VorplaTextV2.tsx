import { Platform, StyleSheet, Text, type TextProps, type TextStyle } from 'react-native';

import { getManufacturer } from '@/platform/device';

import { type ColorVariant, useColor } from '../styles/theme';
import { type DynamicType, dynamicTypeStyles, FontFamily, type FontWeightName } from '../styles/typography';
import { FittingText } from './FittingText';

export type VorplaTextV2Props = TextProps & {
  /** Entry of the type scale. Without one the text has the platform's own size. */
  dynamicType?: DynamicType;
  /** Weight in place of the scale's. */
  fontWeight?: FontWeightName;
  /** A variant, not a colour value: those belong in `style`. */
  color?: ColorVariant;
  fontFamily?: string;
  /** Wins over everything above. */
  style?: TextProps['style'];
};

const weights = { normal: '400', medium: '500', bold: '700' } as const;

/** These phones replace app fonts with their own, and cut texts measured for another face. */
const isFaceFixedByPhone = () => Platform.OS === 'android' && getManufacturer() === 'OnePlus';

const looks = new Map<string, TextStyle>();

/** Made once for each of the few looks there are: browsers draw a class much faster than a style of each text's own. */
function lookOf(color: string, face: string, type?: DynamicType, weight?: FontWeightName): TextStyle {
  const name = `${color} ${face} ${type} ${weight}`;
  const look =
    looks.get(name) ??
    StyleSheet.create({
      text: {
        color,
        fontWeight: '500',
        fontFamily: face,
        ...(type && dynamicTypeStyles[type]),
        ...(weight && { fontWeight: weights[weight] ?? '500' }),
      },
    }).text;
  looks.set(name, look);
  return look;
}

/** The app's text. */
export function VorplaTextV2({
  dynamicType,
  fontWeight,
  color,
  fontFamily = FontFamily.SatoshiVariable,
  style,
  ...textProps
}: VorplaTextV2Props) {
  const textColor = useColor(color);
  const face = isFaceFixedByPhone() ? 'Slate' : fontFamily;
  const Element = textProps.adjustsFontSizeToFit ? FittingText : Text;
  return <Element {...textProps} style={[lookOf(textColor, face, dynamicType, fontWeight), style]} />;
}
