/*
 * Draws a shop front with window, door and striped awning, and two banknotes in front of it. The
 * awning follows the wall because it hangs over its upper edge, from 46 down to 90.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/** Banknotes for the shop round the corner. */
export function CashAtStore(props: IllustrationProps) {
  // The awning is one orange shape with five scallops; white is laid over the second and fourth.
  // The notes share a group, so one turn of 12 degrees anticlockwise tilts both. The coin on the
  // front note sits at its centre: 132 + 68 / 2 = 166 and 136 + 36 / 2 = 154.
  return (
    <Illustration {...props}>
      <Rect x={58} y={76} width={112} height={96} fill={Palette.white} />
      <Rect x={70} y={110} width={46} height={38} rx={3} fill={Palette.lavender} />
      <Path d="M78 130l14-14M84 138l20-20" stroke={Palette.white} strokeWidth={3} />
      <Path d="M130 172V116C130 112 132 110 136 110H152C156 110 158 112 158 116V172Z" fill={Palette.violet} />
      <Path d="M136 142h.1" stroke={Palette.white} strokeWidth={5} />
      <Path
        d="M60 46H168L180 78C180 86 174 90 167 90S154 86 154 78C154 86 148 90 141 90S127 86 127 78C127 86 121 90 114 90S101 86 101 78C101 86 94 90 87 90S74 86 74 78C74 86 68 90 61 90S48 86 48 78Z"
        fill={Palette.orange}
      />
      <Path
        d="M82 46L74 78C74 86 80 90 87 90S101 86 101 78L103 46ZM125 46L127 78C127 86 134 90 141 90S154 86 154 78L146 46Z"
        fill={Palette.white}
      />
      <G transform="rotate(-12 170 146)">
        <Rect x={136} y={130} width={68} height={36} rx={5} fill={Palette.mint} />
        <Rect x={132} y={136} width={68} height={36} rx={5} fill={Palette.green} />
        <Circle cx={166} cy={154} r={9} fill={Palette.white} />
        <Path d="M166 149v10M140 154h4M188 154h4" />
      </G>
      <Sparkle x={190} y={54} color={Palette.violet} size={8} />
      <Sparkle x={40} y={112} color={Palette.pink} size={7} />
    </Illustration>
  );
}
