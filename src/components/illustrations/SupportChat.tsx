/*
 * Draws two speech bubbles, one with a question mark and one with a smile.
 */
import { Circle, Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A question, and a friendly answer. */
export function SupportChat(props: IllustrationProps) {
  // The bubbles overlap between x 112 and 144, and the answer is painted second to lie in front.
  // Its face is centred on x 155, the middle of its bubble. The tails point to opposite sides, so
  // that each bubble seems to have its own speaker.
  return (
    <Illustration {...props}>
      <Path
        d="M60 40h68a16 16 0 0 1 16 16v36a16 16 0 0 1-16 16H78l-20 18v-18a16 16 0 0 1-14-16V56a16 16 0 0 1 16-16z"
        fill={Palette.violet}
      />
      <Path d="M84 64a10 10 0 1 1 15 9c-4 2-5 4-5 8" stroke={Palette.white} strokeWidth={5} />
      <Circle cx={94} cy={92} r={3} fill={Palette.white} stroke="none" />
      <Path
        d="M128 88h54a16 16 0 0 1 16 16v30a16 16 0 0 1-14 16v18l-20-18h-36a16 16 0 0 1-16-16v-30a16 16 0 0 1 16-16z"
        fill={Palette.apricot}
      />
      <Path d="M143 108v6M167 108v6M140 125c7 10 23 10 30 0" strokeWidth={4} />
      <Sparkle x={178} y={54} color={Palette.orange} size={9} />
      <Sparkle x={72} y={150} color={Palette.pink} size={7} />
    </Illustration>
  );
}
