/*
 * Stacks an ink body, a screen inset by 5 on each side and a short centred line near the top.
 */
import { G, Path, Rect } from 'react-native-svg';

import { Palette } from '../palette';

interface Props {
  x: number;
  y: number;
  width?: number;
  height?: number;
  screen?: string;
}

/** A phone seen from the front. */
export function Phone({ x, y, width = 72, height = 130, screen = Palette.white }: Props) {
  // The default 72 by 130 leaves a screen of 62 by 120. The line takes its stroke from the parent.
  return (
    <G>
      <Rect x={x} y={y} width={width} height={height} rx={12} fill={Palette.ink} />
      <Rect x={x + 5} y={y + 5} width={width - 10} height={height - 10} rx={8} fill={screen} stroke="none" />
      <Path d={`M${x + width / 2 - 7} ${y + 11}h14`} />
    </G>
  );
}
