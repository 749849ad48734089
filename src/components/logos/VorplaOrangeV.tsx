/*
 * Puts `BrandMark` into an SVG of its own, in orange, so that it can stand outside a drawing.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { BrandMark } from './BrandMark';

interface Props {
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
}

/** The brand's letter on its own. */
export function VorplaOrangeV({ width = 36, height = 40, style }: Props) {
  // A mark 20 high is 18 wide, so centred on (9, 10) it fills this view box.
  return (
    <Svg width={width} height={height} viewBox="0 0 18 20" style={style}>
      <BrandMark x={9} y={10} size={20} color={ColorsV2.orange100} />
    </Svg>
  );
}
