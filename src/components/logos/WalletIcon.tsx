/*
 * Draws a wallet in outline on a `PaymentTile`: a flap, the body below it and a clasp at the right
 * edge.
 */
import { Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { PaymentTile, type PaymentTileProps } from './PaymentTile';

/** Money that the shopper keeps with us. */
export function WalletIcon(props: PaymentTileProps) {
  // The three parts are one path and share its stroke. `fill="none"` is needed because SVG fills
  // shapes with black by default.
  return (
    <PaymentTile background={ColorsV2.lilac100} {...props}>
      <Path
        d="M31 10V8.5A2 2 0 0 0 28.5 6.6L16 9.2A2.5 2.5 0 0 0 14 11.7M16.5 10.5H31.5A2.5 2.5 0 0 1 34 13V23A2.5 2.5 0 0 1 31.5 25.5H16.5A2.5 2.5 0 0 1 14 23V13A2.5 2.5 0 0 1 16.5 10.5ZM34 15.5H29.5A2.5 2.5 0 0 0 29.5 20.5H34"
        stroke={ColorsV2.violet100}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </PaymentTile>
  );
}
