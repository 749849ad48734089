/*
 * Draws a page with a violet title bar and a person on it, then a padlock over its lower right
 * part. Props go to Illustration untouched. Shapes are painted in the order written, so the
 * padlock has to follow the page.
 */
import { Circle, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Padlock } from './parts/Padlock';
import { Sparkle } from './parts/Sparkle';

/** An account behind a padlock. */
export function AccountLocked(props: IllustrationProps) {
  // The title bar repeats the page's edges, 52 to 176, and must change along with them.
  return (
    <Illustration {...props}>
      <Rect x={52} y={44} width={124} height={128} rx={12} fill={Palette.white} />
      <Path d="M52 66V56C52 49 57 44 64 44H164C171 44 176 49 176 56V66Z" fill={Palette.violet} />
      <Path d="M64 55h.1M74 55h.1M84 55h.1" stroke={Palette.white} strokeWidth={5} />
      <Path d="M82 140C82 122 94 112 108 112S134 122 134 140Z" fill={Palette.lavender} />
      <Circle cx={108} cy={96} r={15} fill={Palette.apricot} />
      <Path d="M72 154h64" stroke={Palette.lavender} strokeWidth={4} />
      <Padlock x={168} y={146} size={52} />
      <Sparkle x={194} y={66} color={Palette.orange} size={8} />
      <Sparkle x={40} y={88} color={Palette.pink} size={6} />
    </Illustration>
  );
}
