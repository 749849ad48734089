/*
 * Draws a calendar page whose lavender day is joined by a dotted line to an orange one further
 * down, with a clock at the corner. Grey days come first, and the two marked ones are painted over
 * them.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';

import { Illustration, type IllustrationProps } from './Illustration';
import { Palette } from './palette';
import { Sparkle } from './parts/Sparkle';

/**
 * Each column's cells start 6 to the left of these values: 97 gives 91, where the lavender day
 * lies. The orange day covers the cell at 114, 138 with 2 to spare on each side. The last column
 * ends at 153, just short of the clock, which begins at 155.
 */
const columns = [74, 97, 120, 143];

/** A payment that moves to a later day. */
export function CalendarReschedule(props: IllustrationProps) {
  return (
    <Illustration {...props}>
      <Rect x={56} y={44} width={120} height={128} rx={12} fill={Palette.white} />
      <Path d="M56 78V56C56 49 61 44 68 44H164C171 44 176 49 176 56V78Z" fill={Palette.violet} />
      <Path d="M84 36v16M148 36v16" strokeWidth={7} />
      <Path d="M84 37v14M148 37v14" stroke={Palette.white} strokeWidth={3} />
      <G fill={Palette.mist} stroke="none">
        {columns.map((x) => (
          <G key={x}>
            <Rect x={x - 6} y={90} width={16} height={16} rx={4} />
            <Rect x={x - 6} y={114} width={16} height={16} rx={4} />
            <Rect x={x - 6} y={138} width={16} height={16} rx={4} />
          </G>
        ))}
      </G>
      <Rect x={91} y={90} width={16} height={16} rx={4} fill={Palette.lavender} stroke="none" />
      <Path d="M97 112C96 126 98 138 107 144" strokeWidth={3} stroke={Palette.violet} strokeDasharray="1 6" />
      <Rect x={112} y={136} width={20} height={20} rx={5} fill={Palette.orange} />
      <Circle cx={180} cy={146} r={25} fill={Palette.white} />
      <Path d="M180 132v14l10 6" stroke={Palette.violet} strokeWidth={4} />
      <Sparkle x={194} y={72} color={Palette.orange} size={8} />
      <Sparkle x={42} y={96} color={Palette.pink} size={7} />
    </Illustration>
  );
}
