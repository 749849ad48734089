/*
 * Draws two slider controls as outlines in the caller's colour or the theme's main icon colour.
 */
import Svg, { Circle, Path } from 'react-native-svg';

import { useAppTheme } from '../styles/theme';

interface Props {
  width?: number;
  height?: number;
  color?: string;
}

/** Two sliders: filters. */
export function FlatPageInfoIcon({ width = 24, height = 24, color }: Props) {
  const { icons } = useAppTheme().colors;
  // `as const` keeps the type of the line cap from widening to string, which the shapes wouldn't
  // accept when this object is spread into them.
  const stroke = {
    stroke: color ?? icons.main,
    strokeWidth: 2,
    strokeLinecap: 'round' as const,
    fill: 'none',
  };
  return (
    <Svg width={width} height={height} viewBox="0 0 21 20">
      <Path d="M2.5 6H10M10.5 14H18.5" {...stroke} />
      <Circle cx={15} cy={6} r={3} {...stroke} />
      <Circle cx={5.5} cy={14} r={3} {...stroke} />
    </Svg>
  );
}
