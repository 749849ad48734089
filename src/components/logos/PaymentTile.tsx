/*
 * Gives the payment icons a common frame: a rounded, coloured card on which the caller's SVG
 * elements are drawn.
 */
import type { ReactNode } from 'react';
import Svg, { Rect } from 'react-native-svg';

import { pictureAccessibility } from '../icons/pictureAccessibility';

export interface PaymentTileProps {
  /** The tile is 3:2. */
  width?: number;
  /**
   * Two thirds of the width when left out, so a width of 72 gives 48.
   */
  height?: number;
  accessibilityLabel?: string;
}

interface Props extends PaymentTileProps {
  background: string;
  children: ReactNode;
}

/** The small card that stands for a way to pay, 48 × 32. */
export function PaymentTile({
  width = 48,
  height = (width * 2) / 3,
  accessibilityLabel,
  background,
  children,
}: Props) {
  // The view box is the same at any size, so the children can use fixed coordinates. They come
  // after the background because later elements cover earlier ones.
  return (
    <Svg width={width} height={height} viewBox="0 0 48 32" {...pictureAccessibility(accessibilityLabel)}>
      <Rect width={48} height={32} rx={6} fill={background} />
      {children}
    </Svg>
  );
}
