/*
 * Draws a roof, three pillars and a base line on a `PaymentTile`, which takes care of size and
 * label.
 */
import { Path } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { PaymentTile, type PaymentTileProps } from './PaymentTile';

/** A bank account as a way to pay. */
export function BankIcon(props: PaymentTileProps) {
  // The path uses the tile's 48 × 32 coordinates and is centred on x = 24, reaching 10 to either
  // side.
  return (
    <PaymentTile background={ColorsV2.lilac100} {...props}>
      <Path
        d="M14 12.5L24 6.5L34 12.5ZM17 16V22M24 16V22M31 16V22M14 25.5H34"
        stroke={ColorsV2.violet100}
        strokeWidth={2}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </PaymentTile>
  );
}
