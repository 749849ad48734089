/*
 * Draws the benefit pictures as vector paths, so that one set of shapes serves every size and
 * colour scheme. Small helpers turn coordinates into path strings, the table combines these into
 * three layers per picture, and the component paints the layers in order with the colours of the
 * chosen mode.
 */
import Svg, { Path } from 'react-native-svg';
import { pictureAccessibility } from '@/components/icons/pictureAccessibility';
import { Palette } from '@/components/illustrations/palette';
import type { ColorMode, PlanKey } from '../model/types';

/**
 * Two half circles, since an arc that ends where it starts draws nothing. disc(20, 20, 10) starts
 * at 10,20, arcs 20 to the right and then 20 back.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0z`;
/**
 * Runs clockwise from just after the top left corner, with a curve at each corner. box(3, 10, 32,
 * 22) starts at 6,10 and its top edge is 32 - 2 * 3 = 26 long. Width and height must be at least 2
 * * r, or the edges run backwards.
 */
const box = (x: number, y: number, w: number, h: number, r = 3) =>
  `M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}v${2 * r - h}q0 ${-r} ${r} ${-r}z`;
/**
 * Four points, each joined to the next by a curve whose control point is the centre, which pulls
 * the sides inwards. star(20, 26, 5) goes from 20,21 to 25,26, bending towards 20,26.
 */
const star = (x: number, y: number, r: number) =>
  `M${x} ${y - r}q0 ${r} ${r} ${r}q${-r} 0 ${-r} ${r}q0 ${-r} ${-r} ${-r}q${r} 0 ${r} ${-r}z`;
/**
 * An open path meant for the line layer, which has no fill. It reaches 6 above and below its
 * centre, so at 20,20 it spans 14 to 26.
 */
const dollar = (x: number, y: number) =>
  `M${x + 3} ${y - 4}h-4a2 2 0 0 0 0 4h2a2 2 0 0 1 0 4h-4M${x} ${y - 6}v2M${x} ${y + 4}v2`;

/** On a grid of 40: the main shape, a shape in the second colour on top of it, and lines. */
const drawings = {
  bag: ['M9 14h22l2 21H7z', star(20, 26, 5), 'M14 18v-7a6 6 0 0 1 12 0v7'],
  card: [box(3, 10, 32, 22), star(33, 10, 6), 'M3 17h32M8 26h8'],
  contactless: [box(6, 4, 18, 32), box(10, 14, 10, 8, 1), 'M13 31h4M28 15q3 5 0 10M32 11q6 9 0 18'],
  noGiftCardFees: [box(3, 9, 30, 21), disc(29, 28, 8), 'M12 9v21M3 17h30M25 28l3 3 5-6'],
  noFees: [disc(19, 19, 14), disc(30, 30, 7), `${dollar(19, 19)}M26.5 33.5l7-7`],
  spendBack: [disc(20, 20, 10), 'M2 12l8 1-5 6z', `${dollar(20, 20)}M6 13A16 16 0 1 1 5 26`],
  gift: [
    box(7, 17, 26, 18, 2),
    box(5, 12, 30, 7, 2),
    'M20 12v23M20 12c-10 0-10-10-4-8 3 1 4 8 4 8s1-7 4-8c6-2 6 8-4 8',
  ],
  chart: [box(5, 6, 30, 29), `${box(10, 23, 5, 7, 1)}${box(18, 18, 5, 12, 1)}${box(26, 12, 5, 18, 1)}`, ''],
  arcade: [
    'M12 11h16q7 0 9 14t-9 3H12q-11 11-9-3t9-14z',
    `${disc(27, 17, 2)}${disc(30, 22, 2)}`,
    'M12 16v7M8.5 19.5h7',
  ],
  giftCard: [box(3, 9, 34, 23), 'M14 18c-9 0-6-8-3-6s3 6 3 6 0-4 3-6 6 6-3 6z', 'M14 9v23M3 18h34M25 26h7'],
  send: ['M3 19 36 5l-7 29-10-8z', 'M14 23v11l5-8L36 5z', ''],
  suitcase: [box(5, 12, 30, 22), disc(20, 23, 4), 'M14 12V7h12v5M11 12v22M29 12v22'],
  headset: [
    disc(20, 20, 10),
    `${box(4, 17, 6, 11, 2)}${box(30, 17, 6, 11, 2)}`,
    'M7 17a13 13 0 0 1 26 0M33 28q0 7-11 7M16 22q4 4 8 0',
  ],
  calendar: [box(5, 8, 30, 27), 'M5 16v-5q0-3 3-3h24q3 0 3 3v5z', 'M13 4v7M27 4v7M13 26h14M23 22l4 4-4 4'],
  sparkles: [star(17, 23, 13), `${star(31, 9, 6)}${star(33, 31, 4)}`, ''],
  tag: ['M5 5h15l16 16-15 15L5 20z', disc(12, 12, 2.5), 'M16 22h11M21.5 17.5v.1M21.5 26.5v.1'],
  appIcon: [box(5, 5, 30, 30, 8), 'M11 13h6l3 9 3-9h6l-6 15h-6z', ''],
  store: ['M7 16h26v19H7z', 'M7 6h26l3 10q-4 6-8 0-4 6-8 0-4 6-8 0-4 6-8 0z', 'M16 35V25h8v10'],
  care: ['M20 4l14 5v10q0 12-14 17Q6 31 6 19V9z', 'M20 27c-12-8-5-17 0-11 5-6 12 3 0 11z', ''],
  thanks: [
    'M8 6h24q4 0 4 4v15q0 4-4 4H18l-8 7v-7H8q-4 0-4-4V10q0-4 4-4z',
    'M20 24c-12-8-5-17 0-11 5-6 12 3 0 11z',
    '',
  ],
} satisfies Record<string, [string, string, string]>;

/**
 * Follows the table's keys, so a new drawing is a valid name at once and a removed one fails to
 * compile where it is used.
 */
export type DrawingName = keyof typeof drawings;
type DrawingMode = ColorMode | PlanKey;

/**
 * The order matters: the first colour is the stroke of all layers, and the other two fill the
 * first and second layer.
 */
const colorsIn: Record<DrawingMode, [line: string, main: string, second: string]> = {
  light: [Palette.ink, Palette.white, Palette.orange],
  dark: [Palette.white, Palette.violet, Palette.orange],
  premium: [Palette.ink, Palette.apricot, Palette.white],
  lumivo: [Palette.ink, Palette.mist, Palette.pink],
};

type Props = { name: DrawingName; size?: number; mode?: DrawingMode };

/** The picture of one of a plan's benefits. */
export function BenefitDrawing({ name, size = 56, mode = 'light' }: Props) {
  // Only two fills remain after the line colour, so the third layer finds none and falls back to
  // "none", leaving bare strokes. In dark mode that means violet, then orange, then white lines
  // alone. Later layers cover earlier ones, and a path doubles as its key, so a drawing can't use
  // the same one twice.
  const [line, ...fills] = colorsIn[mode];
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 40 40"
      testID={`drawing-${name}`}
      {...pictureAccessibility(undefined)}
    >
      {drawings[name].map((d, layer) =>
        d ? (
          <Path
            key={d}
            d={d}
            fill={fills[layer] ?? 'none'}
            stroke={line}
            strokeWidth={1.6}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ) : null,
      )}
    </Svg>
  );
}
