/*
 * Draws two flags on a field of 40 by 24. That is 5:3, so a box of 24 by 16 shows them at 24 by
 * 14.4, with 0.8 free above and below.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

type FlagProps = { width: number; height: number };

/**
 * Height of one of thirteen stripes, about 1.85. Red takes the even places 0 to 12, the last
 * ending at 13 × STRIPE = 24, and the blue corner is seven stripes high.
 */
const STRIPE = 24 / 13;

export function UnitedStatesFlag({ width, height }: FlagProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 40 24" aria-hidden>
      <Rect width={40} height={24} fill="#FFFFFF" />
      {[0, 2, 4, 6, 8, 10, 12].map((stripe) => (
        <Rect key={stripe} y={stripe * STRIPE} width={40} height={STRIPE} fill="#B5283C" />
      ))}
      <Rect width={17} height={7 * STRIPE} fill="#3B3B6D" />
      {[2.2, 6.5, 10.8].flatMap((y) =>
        [2.5, 6.5, 10.5, 14.5].map((x) => <Circle key={`${x}-${y}`} cx={x} cy={y} r={0.9} fill="#FFFFFF" />),
      )}
    </Svg>
  );
}

export function CanadaFlag({ width, height }: FlagProps) {
  // Two red bars of 10 leave a white middle of 20, with the leaf centred on x = 20.
  return (
    <Svg width={width} height={height} viewBox="0 0 40 24" aria-hidden>
      <Rect width={40} height={24} fill="#FFFFFF" />
      <Rect width={10} height={24} fill="#D52B1E" />
      <Rect x={30} width={10} height={24} fill="#D52B1E" />
      <Path
        d="M20 4l1.6 3 1.7-.9-.6 4 2-1.9.4 1.2 2.5-.4-1 2.6 1 .6-4.1 3.3.4 1.4-3.5-.5.1 3.6h-1l.1-3.6-3.5.5.4-1.4-4.1-3.3 1-.6-1-2.6 2.5.4.4-1.2 2 1.9-.6-4 1.7.9z"
        fill="#D52B1E"
      />
    </Svg>
  );
}
