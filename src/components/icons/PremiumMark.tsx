/*
 * Draws the brand mark with a vertical metal gradient, gold or grey, by handing BrandMark a
 * reference to the gradient as its colour.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Stop } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { ColorsV2 } from '../styles/colors';

interface Props {
  width: number;
  height: number;
  grey?: boolean;
}

/** The Premium plan's mark: the brand's, in gold. */
export function PremiumMark({ width, height, grey = false }: Props) {
  // Gold and grey marks can stand on one page, so each needs its own gradient id, free of
  // characters that could break the reference.
  const metal = `metal${useId().replace(/\W/g, '')}`;
  return (
    <Svg width={width} height={height} viewBox="0 0 18 20">
      <Defs>
        <LinearGradient id={metal} x1="0" y1="0" x2="0" y2="20" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor={grey ? ColorsV2.gray100 : ColorsV2.lightGold} />
          <Stop offset="1" stopColor={grey ? ColorsV2.darkGray100 : ColorsV2.gold100} />
        </LinearGradient>
      </Defs>
      <BrandMark x={9} y={9.8} size={20} color={`url(#${metal})`} />
    </Svg>
  );
}
