/*
 * Writes the network's name on a `PaymentTile` in the network's colours, or draws a chip and three
 * dashes when there is no name to write. `cardNetwork` picks the entry of `cardNetworkLooks` that
 * supplies both.
 */
import { Path, Rect } from 'react-native-svg';

import { ColorsV2 } from '../styles/colors';
import { cardNetwork, cardNetworkLooks } from './cardNetwork';
import { Lettering } from './Lettering';
import { PaymentTile, type PaymentTileProps } from './PaymentTile';

interface Props extends PaymentTileProps {
  /** The card's brand as the back end names it. */
  brand?: string | null;
}

/**
 * Letter heights, chosen per word so that long ones fit the tile. A line added to
 * `cardNetworkLooks` needs an entry here too, since the size passed to `Lettering` has no
 * fallback.
 */
const sizes: Record<string, number> = { VISA: 9, AMEX: 8, MASTER: 5.6, CARD: 5.6, DISCOVER: 4.5 };

/** A card's network by its name; a plain card for all others. */
export function CardNetworkLogo({ brand, ...tile }: Props) {
  const { lines, background, accent } = cardNetworkLooks[cardNetwork(brand)];
  // The line on which the first word stands. A single word is centred on the tile's middle, 16:
  // VISA is 9 high and stands at 20.5. Two words stand at 14.5 and 23.5.
  const firstLine = lines.length > 1 ? 14.5 : 16 + (sizes[lines[0]] ?? 0) / 2;
  return (
    <PaymentTile background={background} {...tile}>
      {lines.length ? (
        lines.map((line, index) => (
          <Lettering
            key={line}
            text={line}
            x={24}
            y={firstLine + index * 9}
            size={sizes[line]}
            color={ColorsV2.white100}
            weight={2}
            centred
          />
        ))
      ) : (
        <>
          <Rect x={7} y={8} width={9} height={7} rx={2} fill={ColorsV2.lightGold} />
          <Path
            d="M8 23.5h8M20 23.5h8M32 23.5h8"
            stroke={ColorsV2.white100}
            strokeWidth={2}
            strokeLinecap="round"
          />
        </>
      )}
      {lines.length === 1 && <Path d="M9 27h30" stroke={accent} strokeWidth={2} strokeLinecap="round" />}
    </PaymentTile>
  );
}
