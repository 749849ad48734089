/*
 * Draws a cloud with a signal sign and a red cross, and below it a cable whose plug and socket
 * stand apart.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** A cloud whose plug has come out. */
export function NoConnection(props: IllustrationProps) {
  // The first cable leaves the cloud's lower edge at y 120 and meets the plug at (102, 150), the
  // middle of its left side. The prongs end at x 126 and the socket starts at 134; that gap of 8
  // is where the orange sparks belong, so move them along with either part. The signal dot takes
  // the group's 6-wide stroke, which doubles its radius from 3 to 6.
  return (
    <Illustration {...props}>
      <Path
        d="M78 120C58 120 46 108 46 92C46 77 57 66 72 65C77 46 93 34 113 34C135 34 152 47 157 66C177 65 192 76 192 94C192 110 180 120 162 120Z"
        fill={Palette.white}
      />
      <G stroke={Palette.violet} strokeWidth={6}>
        <Path d="M92 74C108 60 132 60 148 74" stroke={Palette.lavender} />
        <Path d="M102 86C112 77 128 77 138 86" stroke={Palette.lavender} />
        <Circle cx={120} cy={99} r={3} fill={Palette.violet} />
      </G>
      <Circle cx={164} cy={108} r={16} fill={Palette.red} />
      <Path d="M158 102l12 12M170 102l-12 12" stroke={Palette.white} strokeWidth={3} />
      <Path d="M86 120v12c0 10 6 18 16 18" strokeWidth={2} />
      <Rect x={102} y={140} width={16} height={20} rx={5} fill={Palette.orange} />
      <Path d="M118 145h8M118 155h8" strokeWidth={3} />
      <Path d="M148 140h-6c-6 0-8 4-8 10s2 10 8 10h6Z" fill={Palette.violet} />
      <Path d="M148 150h16c8 0 10 6 10 12v10" />
      <Path d="M130 134l2-6M124 133l-3-6M130 166l2 4M122 166l-2 4" stroke={Palette.orange} />
      <Sparkle x={60} y={46} color={Palette.orange} size={8} />
      <Sparkle x={184} y={50} color={Palette.violet} size={6} />
      <Sparkle x={46} y={138} color={Palette.pink} size={5} />
    </Illustration>
  );
}
