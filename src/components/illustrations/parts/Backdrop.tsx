/*
 * Fills one of two fixed outlines with the mist colour and, over the hill, strokes a broken ground
 * line.
 */
import { G, Path } from 'react-native-svg';

import { Palette } from '../palette';

interface Props {
  ground: boolean;
}

/**
 * The flat foot lies at y 172, where the ground line runs; move both together. The cloud is round
 * down to 180.
 */
const HILL = 'M36 104C30 62 62 22 112 20s98 26 96 78c-.6 34-14 62-34 74H64c-16-14-25-40-28-68Z';
const CLOUD = 'M32 98C30 52 70 16 118 16s92 32 90 80c-2 50-40 84-88 84S34 148 32 98Z';

/** The soft shape behind every picture, and the ground that things stand on. */
export function Backdrop({ ground }: Props) {
  return (
    <G>
      <Path d={ground ? HILL : CLOUD} fill={Palette.mist} />
      {ground && (
        <Path
          d="M28 172H180M190 172H204M212 172H214"
          stroke={Palette.ink}
          strokeWidth={2}
          strokeLinecap="round"
          fill="none"
        />
      )}
    </G>
  );
}
