import { G, Path } from 'react-native-svg';

import { setLine } from './letterShapes';

interface Props {
  text: string;
  /** Where the line begins (or its middle, when `centred`), and the line that the letters stand on. */
  x: number;
  y: number;
  /** Height of a capital, and of a lower-case letter without its stem. */
  size: number;
  color: string;
  /** Thickness of the pen on letters that are 10 high. */
  weight?: number;
  centred?: boolean;
}

/** A word in the brand's own letters, for use inside a drawing: no font has to be there. */
export function Lettering({ text, x, y, size, color, weight = 2.6, centred = false }: Props) {
  const scale = size / 10;
  const { letters, width } = setLine(text, weight + 1.9);
  const left = centred ? x - (width * scale) / 2 : x;
  return (
    <G
      transform={`translate(${left} ${y}) scale(${scale})`}
      stroke={color}
      strokeWidth={weight}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    >
      {letters.map((letter) => (
        <Path key={letter.key} d={letter.d} transform={`translate(${letter.x} 0)`} />
      ))}
    </G>
  );
}
