/*
 * Spells the name with `BrandMark` as its first letter and `Lettering` for the other five.
 */
import Svg from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { BrandMark } from './BrandMark';
import { Lettering } from './Lettering';

interface Props {
  width?: number;
  height?: number;
  color?: string;
  /**
   * Colours the V alone; `color` is for the letters after it.
   */
  markColor?: string;
}

/** The brand's name. */
export function VorplaWordmark({
  width = 140,
  height = 45,
  color = ColorsV2.darkPurple100,
  markColor = ColorsV2.orange100,
}: Props) {
  // The V is 27 high and 24.3 wide, so it ends near x = 29 and leaves a gap before the letters at
  // 36.5.
  return (
    <Svg width={width} height={height} viewBox="0 0 140 45">
      <BrandMark x={17} y={20.5} size={27} color={markColor} />
      <Lettering text="orpla" x={36.5} y={30.4} size={17} color={color} weight={3.6} />
    </Svg>
  );
}
