import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Svg, { G } from 'react-native-svg';

import { pictureAccessibility } from '../icons/pictureAccessibility';

import { Backdrop } from './parts/Backdrop';
import { Palette } from './palette';

export interface IllustrationProps {
  /** With only one of the two given, the other keeps the picture's 6:5 shape. */
  width?: number;
  height?: number;
  /** Only where the picture says something that the text beside it doesn't. Without it, screen readers skip it. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
}

interface Props extends IllustrationProps {
  /** False for what floats. */
  ground?: boolean;
  children: ReactNode;
}

const WIDTH = 240;
const HEIGHT = 200;

/** The sheet that every illustration is drawn on: 240 × 200, a soft backdrop, rounded ink outlines 2 wide. */
export function Illustration({ width, height, accessibilityLabel, style, ground = true, children }: Props) {
  const drawnWidth = width ?? (height ? (height * WIDTH) / HEIGHT : WIDTH);
  const drawnHeight = height ?? (drawnWidth * HEIGHT) / WIDTH;
  return (
    <Svg
      width={drawnWidth}
      height={drawnHeight}
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      style={style}
      {...pictureAccessibility(accessibilityLabel)}
    >
      <Backdrop ground={ground} />
      <G stroke={Palette.ink} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round" fill="none">
        {children}
      </G>
    </Svg>
  );
}
