/*
 * Puts the V, the letters "orpla" and a violet box with the word "up" and an arrow side by side.
 * The positions belong to a 140 × 45 view box, so another size scales them together.
 */
import Svg, { Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { BrandMark } from './BrandMark';
import { Lettering } from './Lettering';

/** The mark of the credit-building programme: the name, and a way up. */
export function VorplaUpMark({ width = 140, height = 45 }: { width?: number; height?: number }) {
  // The box must come before the word and the arrow, or it would cover them. It reaches from y = 9
  // to 36, so its middle is 22.5, level with the centre of the V.
  return (
    <Svg width={width} height={height} viewBox="0 0 140 45">
      <BrandMark x={10} y={22.5} size={17} color={ColorsV2.orange100} />
      <Lettering text="orpla" x={24} y={29} size={10.5} color={ColorsV2.darkPurple100} weight={3.4} />
      <Path
        d="M100 9H129A9 9 0 0 1 138 18V27A9 9 0 0 1 129 36H100A9 9 0 0 1 91 27V18A9 9 0 0 1 100 9Z"
        fill={ColorsV2.violet100}
      />
      <Lettering text="up" x={98.5} y={26} size={9} color={ColorsV2.white100} weight={3} />
      <Path
        d="M129.5 27V18M126 21L129.5 17.5L133 21"
        stroke={ColorsV2.white100}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </Svg>
  );
}
