import type { AppTheme } from '../styles/theme';

/** From here on a spending power counts as high, and below the second value as low. */
export const HighIndicatorValue = 70;
export const LowIndicatorValue = 30;

export type IndicatorSize = 'mini' | 'small' | 'medium' | 'large';

const geometries = {
  mini: { radius: 10, stroke: 1, border: 0.75, glyph: 14 },
  small: { radius: 12, stroke: 1, border: 1, glyph: 16 },
  medium: { radius: 20, stroke: 2, border: 1.5, glyph: 24 },
  large: { radius: 45, stroke: 4, border: 2.5, glyph: 48 },
};

export const indicatorGeometry = (size?: IndicatorSize) => (size && geometries[size]) ?? geometries.large;

export interface IndicatorState {
  value?: number;
  disabled?: boolean;
  error?: boolean;
  highIndicatorValue?: number;
  lowIndicatorValue?: number;
}

/** The names of the theme's colours for the disc, and for glyph, border and arc. */
export function indicatorColors({
  value,
  disabled,
  error,
  highIndicatorValue = HighIndicatorValue,
  lowIndicatorValue = LowIndicatorValue,
}: IndicatorState): { fill: keyof AppTheme['colors']; accent: keyof AppTheme['colors'] } {
  if (disabled) return { fill: 'backgroundGrayTransparent', accent: 'disableAction' };
  if (error) return { fill: 'errorBackground', accent: 'errorAction' };
  if (value === undefined || Number.isNaN(value)) return { fill: 'actionTransparent', accent: 'action' };
  if (value >= highIndicatorValue) return { fill: 'highIndicatorBackground', accent: 'highIndicatorAction' };
  if (value >= lowIndicatorValue)
    return { fill: 'mediumIndicatorBackground', accent: 'mediumIndicatorAction' };
  return { fill: 'lowIndicatorBackground', accent: 'lowIndicatorAction' };
}

/** The part of the circle that the arc covers, 0 to 1. */
export const arcShare = (value: number) => Math.min(Math.max(value / 100, 0), 1) || 0;
