/*
 * Gives each kind of plan its colours, taken from the theme and the shared gradients, so that a
 * screen looks them up by kind. The record's type makes a new kind fail to compile until it has a
 * look.
 */
import { lightRainbowColors, orbixGradient100 } from '@/components/styles/gradients';
import { theme } from '@/components/styles/theme';
import type { ColorMode, PlanKind } from './types';

export type Stops = readonly [string, string, ...string[]];

/**
 * Array.reverse works in place, so the copy keeps the shared gradient in its own order for whoever
 * else uses it.
 */
export const reversed = (stops: Stops) => [...stops].reverse() as unknown as Stops;

const { colors } = theme;

type Look = {
  /** Frames what belongs to the plan. */
  ring: Stops;
  /** A light surface, and a dark one. */
  tint: string;
  dark: string;
};

export const planLooks: Record<PlanKind, Look> = {
  premium: {
    ring: [colors.premiumAction, colors.premiumBackground],
    tint: colors.backgrounds.lightYellow,
    dark: colors.premiumBlack,
  },
  lumivo: {
    ring: reversed(lightRainbowColors),
    tint: colors.backgroundCreamWhite,
    dark: colors.lumivoDarkPurple,
  },
  orbix: {
    ring: orbixGradient100,
    tint: colors.actionLightNonTransparent,
    dark: colors.backgroundDarkPurple,
  },
};

export const textColorIn = (mode: ColorMode) => (mode === 'dark' ? 'contrast' : 'default');
