/*
 * Draws a white cross on a red disc with a paler halo, and no ground below.
 */
import { Circle, Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** It didn't work. */
export function FailureCross(props: IllustrationProps) {
  // Both circles share the centre (120, 98), so the halo shows as a ring 12 wide. In the wavy side
  // marks, "t" mirrors the previous control point, which turns one curve into an S.
  return (
    <Illustration {...props} ground={false}>
      <Circle cx={120} cy={98} r={54} fill={Palette.rose} />
      <Circle cx={120} cy={98} r={42} fill={Palette.red} />
      <Path d="M105 83l30 30M135 83l-30 30" stroke={Palette.white} strokeWidth={8} />
      <Path d="M54 70q-8 8 0 16t0 16M186 70q8 8 0 16t0 16" stroke={Palette.violet} strokeWidth={3} />
      <Sparkle x={172} y={38} color={Palette.lavender} size={8} />
      <Sparkle x={62} y={142} color={Palette.lavender} size={7} />
    </Illustration>
  );
}
