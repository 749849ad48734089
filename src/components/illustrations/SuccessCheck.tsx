/*
 * Draws a white tick on a green disc with a halo, among short rays and confetti, on a sheet
 * without ground.
 */
import { Circle, Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** It worked. */
export function SuccessCheck(props: IllustrationProps) {
  // Both circles share the centre (120, 98), which leaves a halo 12 wide. The rays come in pairs
  // mirrored around x 120, such as 52 and 188, so change both sides together. The confetti dots
  // drop the ink outline.
  return (
    <Illustration {...props} ground={false}>
      <Circle cx={120} cy={98} r={54} fill={Palette.mint} />
      <Circle cx={120} cy={98} r={42} fill={Palette.green} />
      <Path d="M100 99l14 14l27-30" stroke={Palette.white} strokeWidth={8} />
      <Path
        d="M52 60l10 6M44 104h12M188 60l-10 6M196 104h-12M62 146l9-7M178 146l-9-7"
        stroke={Palette.violet}
        strokeWidth={3}
      />
      <Circle cx={74} cy={36} r={4} fill={Palette.pink} stroke="none" />
      <Circle cx={202} cy={82} r={4} fill={Palette.orange} stroke="none" />
      <Circle cx={38} cy={82} r={4} fill={Palette.orange} stroke="none" />
      <Sparkle x={170} y={34} color={Palette.orange} size={9} />
      <Sparkle x={196} y={134} color={Palette.pink} size={7} />
      <Sparkle x={44} y={130} color={Palette.violet} size={7} />
    </Illustration>
  );
}
