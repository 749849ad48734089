/*
 * Draws the partner's name in a rounded frame as an SVG.
 */
import Svg, { Rect } from 'react-native-svg';
import { Lettering } from '@/components/logos/Lettering';
import { ColorsV2 } from '@/components/styles/colors';

/** The bank-link partner, by its name. */
export function PlaidLogo({ width = 69 }: { width?: number }) {
  // The height follows the 69 by 28 drawing, so a width of 98 gives about 39.8 and nothing is
  // distorted.
  return (
    <Svg width={width} height={(width * 28) / 69} viewBox="0 0 69 28" aria-label="Plaid">
      <Rect
        x={1}
        y={1}
        width={67}
        height={26}
        rx={6}
        fill="none"
        stroke={ColorsV2.black100}
        strokeWidth={1.5}
      />
      <Lettering text="plaid" x={34.5} y={17.5} size={9} color={ColorsV2.black100} centred />
    </Svg>
  );
}
