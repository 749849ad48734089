/*
 * Draws five flags as plain vector shapes, each on a field of 36 by 24 that the svg scales to the
 * width and height asked for. Later shapes cover earlier ones, so the order of the elements is
 * part of each picture. A box that isn't 3:2 leaves free space beside the flag instead of
 * stretching it.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

export type FlagProps = { width: number; height: number };

/** Drawn for the size of a letter: stripes, fields and one emblem each. */

export function PuertoRicoFlag({ width, height }: FlagProps) {
  // Five stripes of 24 / 5 = 4.8: only the red ones at 0, 9.6 and 19.2 are drawn, and the white
  // ground shows between them.
  return (
    <Svg width={width} height={height} viewBox="0 0 36 24" aria-hidden>
      <Rect width={36} height={24} fill="#FFFFFF" />
      {[0, 9.6, 19.2].map((y) => (
        <Rect key={y} y={y} width={36} height={4.8} fill="#D0103A" />
      ))}
      <Path d="M0 0L18 12L0 24Z" fill="#1C4DA1" />
      <Path d="M6.5 7.6l1.1 3.2H11L8.2 12.8l1 3.3-2.7-2-2.7 2 1-3.3L2 10.8h3.4Z" fill="#FFFFFF" />
    </Svg>
  );
}

/**
 * The shield covers the middle of the bird. Its centre bar runs down to 17.4, the outer two only
 * to 16, because the shield narrows to a point at 18. The letters are strokes, and fill "none"
 * keeps the V open.
 */
export function VirginIslandsFlag({ width, height }: FlagProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 24" aria-hidden>
      <Rect width={36} height={24} fill="#FFFFFF" />
      <Path d="M18 5l3 3.5 7-2.5-2 7-6 4h-4l-6-4-2-7 7 2.5Z" fill="#F4C53D" />
      <Path d="M14.5 9.5h7v5.2L18 18l-3.5-3.3Z" fill="#FFFFFF" stroke="#1C4DA1" strokeWidth={0.8} />
      <Path d="M16 11v5M18 11v6.4M20 11v5" stroke="#C8313E" strokeWidth={0.8} />
      <Path d="M3 8l2.6 8L8 8M30 8v8" stroke="#1C4DA1" strokeWidth={1.8} fill="none" />
    </Svg>
  );
}

/**
 * The white triangle lies on the red one with parallel edges, 1.6 lower at the top and 1.6 higher
 * at the bottom, which leaves an even red border.
 */
export function AmericanSamoaFlag({ width, height }: FlagProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 24" aria-hidden>
      <Rect width={36} height={24} fill="#21366B" />
      <Path d="M36 0L0 12L36 24Z" fill="#C8313E" />
      <Path d="M36 1.6L4.8 12L36 22.4Z" fill="#FFFFFF" />
      <Path d="M20 12.5l5-3.5 7-1-3 3 3 .6-4 1.4-2 2.6-2-1.6Z" fill="#7A4A21" />
    </Svg>
  );
}

/**
 * The blue field is inset by 1, so the red ground becomes the border. Sky ends at 12 and sand
 * begins at 12.4; the red between them is the emblem's own.
 */
export function GuamFlag({ width, height }: FlagProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 24" aria-hidden>
      <Rect width={36} height={24} fill="#C8313E" />
      <Rect x={1} y={1} width={34} height={22} fill="#1F3E7C" />
      <Path
        d="M18 5c3.4 2.4 4.6 4.6 4.6 7S21.4 16.6 18 19c-3.4-2.4-4.6-4.6-4.6-7S14.6 7.4 18 5Z"
        fill="#C8313E"
      />
      <Path d="M18 6.500c2.5 2 3.5 3.7 3.5 5.500h-7c0-1.8 1-3.5 3.5-5.500Z" fill="#8FC9EA" />
      <Path d="M14.6 12.400h6.800C21.2 14 20.3 15.7 18 17.500c-2.3-1.8-3.2-3.5-3.4-5.100Z" fill="#F2DFA7" />
      <Path d="M18.3 14.500c-.4-2 0-3.5.9-5" stroke="#3F7A3B" strokeWidth={0.8} fill="none" />
    </Svg>
  );
}

/**
 * Ring, stone, star, in this order: the star must lie over the stone, whose foot shows below it.
 */
export function NorthernMarianasFlag({ width, height }: FlagProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 36 24" aria-hidden>
      <Rect width={36} height={24} fill="#1D5FA8" />
      <Circle cx={18} cy={12} r={7} fill="none" stroke="#5DAE62" strokeWidth={1.6} />
      <Path d="M15.5 17l1-8h3l1 8Z" fill="#9AA1A8" />
      <Path
        d="M18 5.500l1.3 3.800h4l-3.2 2.4 1.2 3.800L18 13.200l-3.3 2.3 1.2-3.8-3.2-2.400h4Z"
        fill="#FFFFFF"
      />
    </Svg>
  );
}
