import { ColorsV2 } from '../../styles/colors';

interface TierBadge {
  /** Rim, and the face inside it. */
  rim: string;
  face: string;
  /** The sign on the face, in strokes on a field of 32 × 32. */
  sign: string;
}

const CHEVRON_TOP = 'M10.5 14.5L16 10L21.5 14.5';
const CHEVRON_MIDDLE = 'M10.5 19L16 14.5L21.5 19';
const CHEVRON_BOTTOM = 'M10.5 23.5L16 19L21.5 23.5';

/** One chevron for each of the first three tiers, then a star, a stone and a crown. */
export const tierBadges: Record<string, TierBadge | undefined> = {
  payment_streak_tier_bronze: {
    rim: ColorsV2.bronzeDark100,
    face: ColorsV2.bronze100,
    sign: CHEVRON_MIDDLE,
  },
  payment_streak_tier_silver: {
    rim: ColorsV2.silverDark100,
    face: ColorsV2.silverStatusBar100,
    sign: 'M10.5 16.5L16 12L21.5 16.5M10.5 21.5L16 17L21.5 21.5',
  },
  payment_streak_tier_gold: {
    rim: ColorsV2.gold2Dark100,
    face: ColorsV2.gold100,
    sign: `${CHEVRON_TOP}${CHEVRON_MIDDLE}${CHEVRON_BOTTOM}`,
  },
  payment_streak_tier_platinum: {
    rim: ColorsV2.platinumDark100,
    face: ColorsV2.platinum100,
    sign: 'M16 9.5L17.9 13.7L22.5 14.2L19.1 17.3L20 21.8L16 19.5L12 21.8L12.9 17.3L9.5 14.2L14.1 13.7Z',
  },
  payment_streak_tier_diamond: {
    rim: ColorsV2.diamondDark100,
    face: ColorsV2.lightBlue2,
    sign: 'M12 9.8H20L23 14.3L16 23L9 14.3Z',
  },
  payment_streak_tier_onyx: {
    rim: ColorsV2.onyxDark100,
    face: ColorsV2.onyxStatusBar100,
    sign: 'M10 21.5L9 12L13 15.5L16 10L19 15.5L23 12L22 21.5Z',
  },
};

const sides: Record<string, number | undefined> = { xSmall: 16, small: 24, medium: 32, large: 48 };

export const badgeSide = (iconSize?: string) => (iconSize && sides[iconSize]) || 32;
