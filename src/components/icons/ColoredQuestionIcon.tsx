/*
 * Draws a white question mark in a violet speech bubble, in one of two fixed sizes.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';

interface Props {
  /** "small" is 26 × 22; everything else is 36 × 30. */
  size?: string;
  style?: StyleProp<ViewStyle>;
}

/** A question in a speech bubble. */
export function ColoredQuestionIcon({ size = 'small', style }: Props) {
  // A missing size means "small", but an unknown one means the larger box. That box is slightly
  // wider in proportion than the drawing: the scale is 30 / 22, about 1.36, which leaves some 0.3
  // points free on each side.
  const [width, height] = size === 'small' ? [26, 22] : [36, 30];
  return (
    <View style={style}>
      <Svg width={width} height={height} viewBox="0 0 26 22">
        <Path
          d="M5 .5H21A4.5 4.5 0 0 1 25.5 5V13A4.5 4.5 0 0 1 21 17.5H12L6.5 21.5V17.5H5A4.5 4.5 0 0 1 .5 13V5A4.5 4.5 0 0 1 5 .5Z"
          fill={ColorsV2.violet100}
        />
        <Path
          d="M10.3 6.6C10.3 3.2 15.8 3.3 15.8 6.6C15.8 8.7 13 8.7 13 10.7"
          stroke={ColorsV2.white100}
          strokeWidth={2}
          strokeLinecap="round"
          fill="none"
        />
        <Circle cx={13} cy={13.9} r={1.3} fill={ColorsV2.white100} />
      </Svg>
    </View>
  );
}
