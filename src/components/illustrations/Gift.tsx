/*
 * Stacks a box, its lid, the ribbon and a bow, each layer covering the joins of the one before.
 */
import { Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A present with a bow. */
export function Gift(props: IllustrationProps) {
  // The lid overhangs the box by 10 on each side and overlaps its top by 2, which hides the seam.
  // Both ribbon parts and the bow are centred on x 120, and the loops meet at (120, 80), the lid's
  // top edge. The shadow under the lid is split at the ribbon, x 108 to 132; butt caps stop it
  // there instead of running 3 further in.
  return (
    <Illustration {...props}>
      <Path d="M72 104H168V164C168 169 165 172 160 172H80C75 172 72 169 72 164Z" fill={Palette.violet} />
      <Rect x={108} y={104} width={24} height={68} fill={Palette.orange} />
      <Rect x={62} y={80} width={116} height={26} rx={6} fill={Palette.violet} />
      <Rect x={106} y={80} width={28} height={26} fill={Palette.orange} />
      <Path d="M120 80C104 80 80 74 80 58C80 48 92 44 102 52C112 60 118 72 120 80Z" fill={Palette.orange} />
      <Path
        d="M120 80C136 80 160 74 160 58C160 48 148 44 138 52C128 60 122 72 120 80Z"
        fill={Palette.apricot}
      />
      <Path d="M94 60c6 2 12 8 16 14M146 60c-6 2-12 8-16 14" />
      <Path
        d="M72 116H108M132 116H168"
        stroke={Palette.ink}
        strokeOpacity={0.25}
        strokeWidth={6}
        strokeLinecap="butt"
      />
      <Sparkle x={182} y={52} color={Palette.violet} size={9} />
      <Sparkle x={56} y={56} color={Palette.pink} size={8} />
      <Sparkle x={120} y={32} color={Palette.orange} size={7} />
      <Sparkle x={190} y={126} color={Palette.pink} size={6} />
    </Illustration>
  );
}
