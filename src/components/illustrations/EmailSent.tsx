/*
 * Paints an opened envelope in layers from back to front, with the letter between its violet back
 * and its orange front.
 */
import { Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { CheckBadge } from './parts/CheckBadge';
import { Sparkle } from './parts/Sparkle';

/** A letter on its way. */
export function EmailSent(props: IllustrationProps) {
  // The orange front has to follow the paper: its V dips to y 140 in the middle, while the paper
  // reaches down to 150, so the letter looks tucked in. Back and front share the same lower
  // corners, so reshape them together.
  return (
    <Illustration {...props}>
      <Path
        d="M60 96L114 54Q120 50 126 54L180 96V164C180 169 177 172 172 172H68C63 172 60 169 60 164Z"
        fill={Palette.violet}
      />
      <Path d="M76 132V60C76 55 79 52 84 52H156C161 52 164 55 164 60V132L120 150Z" fill={Palette.white} />
      <Path d="M90 70h44M90 82h60M90 94h60M90 106h34" stroke={Palette.lavender} strokeWidth={4} />
      <Path
        d="M60 98L114 138Q120 142 126 138L180 98V164C180 169 177 172 172 172H68C63 172 60 169 60 164Z"
        fill={Palette.orange}
      />
      <Path d="M62 169L102 130M178 169L138 130" />
      <CheckBadge x={168} y={62} radius={17} />
      <Path d="M28 118h18M36 130h10M30 142h16" stroke={Palette.violet} strokeWidth={3} />
      <Sparkle x={54} y={64} color={Palette.pink} size={8} />
      <Sparkle x={196} y={96} color={Palette.orange} size={6} />
    </Illustration>
  );
}
