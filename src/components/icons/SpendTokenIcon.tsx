/*
 * Draws a round coin on a field of 140 by 140: a disc, an inner ring, and the brand mark twice, in
 * the outline colour with weight 7 and then in cream on top. The rim reaches 66 + 3 = 69 from the
 * centre, so the field's edge at 70 doesn't cut it.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { BrandMark } from '../logos/BrandMark';
import { ColorsV2 } from '../styles/colors';

interface Props {
  width?: number;
  height?: number;
  /** Replaces every orange of the coin. */
  colorIcon?: string;
}

/** The coin that shoppers earn and spend. */
export function SpendTokenIcon({ width = 38, height = 39, colorIcon }: Props) {
  // With colorIcon, rim and disc get one colour and merge; the cream mark still stands out.
  const outline = colorIcon ?? ColorsV2.orange100;
  return (
    <Svg width={width} height={height} viewBox="0 0 140 140">
      <Circle
        cx={70}
        cy={70}
        r={66}
        fill={colorIcon ?? ColorsV2.tangerine100}
        stroke={outline}
        strokeWidth={6}
      />
      <Path d="M70 14A56 56 0 1 1 70 126A56 56 0 0 0 70 14Z" fill={colorIcon ?? '#FD9400'} />
      <Circle cx={70} cy={70} r={52} stroke={outline} strokeWidth={4} fill="none" />
      <BrandMark x={69} y={71} size={66} color={outline} weight={7} />
      <BrandMark x={69} y={71} size={66} color={ColorsV2.cream100} />
    </Svg>
  );
}
