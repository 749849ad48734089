/*
 * Draws two overlapping bags, a large heart on the front one and a small heart above the other.
 */
import { Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A shopping bag with a heart on it. */
export function SavedThings(props: IllustrationProps) {
  // The apricot bag comes first so that the violet one hides its left edge. The handle comes after
  // the violet bag and ends 12 below its rim, so it seems fixed to the front. Bag, handle and
  // large heart share the axis x 115.
  return (
    <Illustration {...props}>
      <Path d="M150 92H180L186 160C186 165 183 168 178 168H150Z" fill={Palette.apricot} />
      <Path d="M74 70H156L163 160C163 166 160 170 154 170H76C70 170 67 166 67 160Z" fill={Palette.violet} />
      <Path d="M96 82V58C96 33 134 33 134 58V82" strokeWidth={4} />
      <Path
        d="M115 150C97 138 90 128 90 118C90 103 109 100 115 114C121 100 140 103 140 118C140 128 133 138 115 150Z"
        fill={Palette.white}
      />
      <Path
        d="M176 72C166 65 162 60 162 54C162 46 173 44 176 52C179 44 190 46 190 54C190 60 186 65 176 72Z"
        fill={Palette.pink}
      />
      <Sparkle x={56} y={62} color={Palette.orange} size={9} />
      <Sparkle x={150} y={30} color={Palette.violet} size={7} />
    </Illustration>
  );
}
