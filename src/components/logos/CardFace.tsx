/*
 * Draws a bank card in fixed coordinates of 222 × 140 and leaves the scaling to the view box. The
 * brand is reduced to a known network, whose look supplies the two colours and the name. The chip,
 * the waves and the dots where a number would be are the same for every card.
 */
import { useId } from 'react';
import Svg, { ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { pictureAccessibility } from '../icons/pictureAccessibility';
import { ColorsV2 } from '../styles/colors';
import { cardNetwork, cardNetworkLooks } from './cardNetwork';
import { Lettering } from './Lettering';

interface Props {
  brand?: string | null;
  /** A card is 1.586 times as wide as high. */
  width?: number;
  /**
   * Follows from the width when left out: 222 / 1.586 is about 140. A height given alone doesn't
   * change the width.
   */
  height?: number;
  accessibilityLabel?: string;
}

/** The front of a shopper's own card, without its number. */
export function CardFace({ brand, width = 222, height = width / 1.586, accessibilityLabel }: Props) {
  // `useId` gives each card a clip id of its own. Characters such as colons are stripped so that
  // the id can stand inside `url(#…)`.
  const clip = `card${useId().replace(/\W/g, '')}`;
  // A missing or unknown brand gets the generic look, which has no lines, so no name is drawn. The
  // two lines of Mastercard are joined into one word here.
  const { lines, background, accent } = cardNetworkLooks[cardNetwork(brand)];
  // The curves run into the card's corners, so they are clipped to the rounded shape. The dots are
  // strokes 0.1 long that the round caps turn into circles 5 across.
  return (
    <Svg width={width} height={height} viewBox="0 0 222 140" {...pictureAccessibility(accessibilityLabel)}>
      <Defs>
        <ClipPath id={clip}>
          <Rect width={222} height={140} rx={14} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${clip})`}>
        <Rect width={222} height={140} fill={background} />
        <Path d="M0 108C70 122 128 68 222 18V140H0Z" fill={accent} fillOpacity={0.35} />
        <Path d="M0 134C90 138 150 92 222 62V140H0Z" fill={accent} fillOpacity={0.35} />
      </G>
      <Rect x={20} y={42} width={32} height={25} rx={5} fill={ColorsV2.lightGold} />
      <Path d="M20 54.5h10M42 54.5h10M30 42v25M42 42v25" stroke={ColorsV2.gold100} strokeWidth={2} />
      <Path
        d="M64 48c4 4 4 9 0 13M71 44c7 6 7 15 0 21"
        stroke={ColorsV2.white100}
        strokeWidth={2.5}
        strokeLinecap="round"
        fill="none"
      />
      <Path
        d="M23 90h.1M32 90h.1M41 90h.1M50 90h.1M68 90h.1M77 90h.1M86 90h.1M95 90h.1M113 90h.1M122 90h.1M131 90h.1M140 90h.1"
        stroke={ColorsV2.white100}
        strokeWidth={5}
        strokeLinecap="round"
      />
      {lines.length > 0 && (
        <Lettering text={lines.join('')} x={23} y={122} size={12} color={ColorsV2.white100} weight={2} />
      )}
    </Svg>
  );
}
