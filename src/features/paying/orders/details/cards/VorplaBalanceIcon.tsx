/*
 * Draws a violet purse with a white slit and a lilac clasp in a square view box. It is hidden from
 * accessibility tools, so text beside it has to carry the meaning.
 */
import Svg, { Path } from 'react-native-svg';
import { ColorsV2 } from '@/components/styles/colors';

/** The shopper's stored balance: a purse. */
export function VorplaBalanceIcon({ width, height }: { width: number; height: number }) {
  return (
    <Svg width={width} height={height} viewBox="0 0 26 26" aria-hidden>
      <Path
        d="M4 7.5A3.5 3.5 0 0 1 7.5 4H19a2 2 0 0 1 2 2v2h.5A2.5 2.5 0 0 1 24 10.5v9a2.5 2.5 0 0 1-2.5 2.5h-14A3.5 3.5 0 0 1 4 18.5Z"
        fill={ColorsV2.violet100}
      />
      <Path d="M7.5 6.4H19V8H7.5a.8.8 0 0 1 0-1.6Z" fill={ColorsV2.white100} />
      <Path d="M18 13.2h6v3.6h-6a1.8 1.8 0 0 1 0-3.6Z" fill={ColorsV2.lilac100} />
    </Svg>
  );
}
