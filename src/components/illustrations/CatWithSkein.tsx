/*
 * Draws a sitting cat beside a ball of wool whose thread runs past its feet. The painting goes
 * from back to front: tail, body, head, face, then the ball and its thread. The head has to follow
 * the body because it covers the neck, from 98 to 108.
 */
import { Circle, Ellipse, G, Path } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/**
 * Used for two strokes, so that both follow the same curve.
 */
const TAIL = 'M62 160C40 164 30 146 38 132C43 123 53 126 51 134';

/** A cat that has unwound a ball of wool: a page is missing, or something went wrong. */
export function CatWithSkein(props: IllustrationProps) {
  return (
    <Illustration {...props}>
      <Path d={TAIL} strokeWidth={13} />
      <Path d={TAIL} stroke={Palette.orange} strokeWidth={9} />
      <Path
        d="M72 98C58 118 52 146 58 164C60 170 64 172 70 172H126C132 172 136 170 138 164C143 146 138 118 124 98Z"
        fill={Palette.orange}
      />
      <Path
        d="M98 108c-14 0-20 16-20 34s8 30 20 30s20-12 20-30s-6-34-20-34Z"
        fill={Palette.apricot}
        stroke="none"
      />
      <Path d="M86 172v-22M110 172v-22M78 172c0-8 16-8 16 0M102 172c0-8 16-8 16 0" />
      <Path
        d="M64 82C62 66 62 48 66 40C74 42 82 48 87 54Q98 51 109 54C114 48 122 42 130 40C134 48 134 66 132 82C130 100 116 108 98 108S66 100 64 82Z"
        fill={Palette.orange}
      />
      <Path d="M70 50l1 12l8-5ZM126 50l-1 12l-8-5Z" fill={Palette.pink} stroke="none" />
      <Path d="M92 53v9M98 52v12M104 53v9" />
      <Ellipse cx={98} cy={94} rx={15} ry={10} fill={Palette.apricot} stroke="none" />
      <G fill={Palette.ink} stroke="none">
        <Ellipse cx={82} cy={79} rx={3.5} ry={5} />
        <Ellipse cx={114} cy={79} rx={3.5} ry={5} />
        <Path d="M94 87h8l-4 5Z" />
      </G>
      <Circle cx={83.3} cy={77} r={1.3} fill={Palette.white} stroke="none" />
      <Circle cx={115.3} cy={77} r={1.3} fill={Palette.white} stroke="none" />
      <Path d="M98 92v3c0 3-6 4-7 1M98 95c0 3 6 4 7 1M70 89l-16-3M70 94l-15 3M126 89l16-3M126 94l15 3" />
      <Circle cx={172} cy={144} r={28} fill={Palette.violet} />
      <Path
        d="M150 132c10-10 30-12 42-4M146 142c14-12 36-14 52-2M158 168c-8-14-6-34 6-50M170 172c-10-16-6-38 8-54M184 168c-8-12-4-34 6-44"
        stroke={Palette.lavender}
      />
      <Path
        d="M152 164C144 172 138 176 130 178C112 182 104 172 112 168C120 165 126 176 116 184C106 191 92 188 84 184"
        stroke={Palette.violet}
        strokeWidth={3}
      />
      <Sparkle x={164} y={52} color={Palette.orange} size={9} />
      <Sparkle x={182} y={78} color={Palette.violet} size={5} />
      <Sparkle x={40} y={70} color={Palette.pink} size={6} />
    </Illustration>
  );
}
