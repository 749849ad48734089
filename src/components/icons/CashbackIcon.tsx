/*
 * Draws the brand mark on a round coin whose three colours can each be replaced, inside a view
 * that tests can find.
 */
import { View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { ColorsV2 } from '../styles/colors';

interface Props {
  width?: number;
  height?: number;
  backgroundColor?: string;
  borderColor?: string;
  color?: string;
}

/** The coin of cashback offers. */
export function CashbackIcon({
  width = 25,
  height = 24,
  backgroundColor = ColorsV2.tangerine100,
  borderColor = ColorsV2.orange100,
  color = ColorsV2.cream100,
}: Props) {
  // The border straddles the circle's edge, so the coin reaches 10.8 + 1 = 11.8 units from its
  // centre and just fits the height of 24.
  return (
    <View testID="cashback-icon">
      <Svg width={width} height={height} viewBox="0 0 25 24">
        <Circle cx={12.5} cy={12} r={10.8} fill={backgroundColor} stroke={borderColor} strokeWidth={2} />
        <BrandMark x={12.4} y={12.2} size={12} color={color} />
      </Svg>
    </View>
  );
}
