import { Circle, G, Path } from 'react-native-svg';

interface Props {
  /** The centre. */
  x: number;
  y: number;
  /** Height of the mark; it is 0.9 times as wide. */
  size: number;
  /** A colour, or a gradient of the drawing around it. */
  color: string;
  /** Thickness of its strokes on a mark that is 20 high. */
  weight?: number;
}

/** The brand's V, a tick with its last piece still to come, for use inside another drawing. */
export function BrandMark({ x, y, size, color, weight = 5 }: Props) {
  const scale = size / 20;
  return (
    <G
      transform={`translate(${x - 9 * scale} ${y - 9.8 * scale}) scale(${scale})`}
      stroke={color}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d="M2.8 3L9 16.6L12.7 8.5" fill="none" />
      <Circle cx={15.2} cy={3} r={weight / 2} fill={color} stroke="none" />
    </G>
  );
}
