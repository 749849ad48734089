/*
 * Draws a filled disc and a white tick, both scaled from a drawing made for radius 14.
 */
import { Circle, G, Path } from 'react-native-svg';

import { Palette } from '../palette';

interface Props {
  x: number;
  y: number;
  radius?: number;
  color?: string;
}

/** A round tick. */
export function CheckBadge({ x, y, radius = 14, color = Palette.green }: Props) {
  // Radius 28 gives 2, so the tick starts 11 left of the centre. Its stroke stops shrinking at
  // 2.5.
  const unit = radius / 14;
  return (
    <G>
      <Circle cx={x} cy={y} r={radius} fill={color} />
      <Path
        d={`M${x - 5.5 * unit} ${y + 0.5 * unit}l${4 * unit} ${4 * unit}l${7.5 * unit} ${-8 * unit}`}
        stroke={Palette.white}
        strokeWidth={Math.max(2.5, 3 * unit)}
      />
    </G>
  );
}
