/*
 * Finds the picture that belongs to a benefit and shows it in the size and colours of its place.
 * Catalogue benefits and those on member pages have separate ids, so each has its own table, and
 * both are read through the same lookup. The results are drawn by BenefitDrawing, except where a
 * member's benefit brings an image of its own.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '@/platform/webImage';
import { lightRainbowColors, premiumBorder } from '@/components/styles/gradients';
import { theme } from '@/components/styles/theme';
import { GradientFrame } from '../common/GradientFrame';
import { planLooks, reversed } from '../model/planLooks';
import { BenefitImageIDs, ImageIDs } from '../model/planConstants';
import type { AccountBenefit, ColorMode, PlanKey } from '../model/types';
import { BenefitDrawing, type DrawingName } from './BenefitDrawing';
import { BenefitIconIDs as IDs } from './onboardingBenefits';

/** One drawing, or premium's and Lumivo's. */
type Drawings = Record<string, DrawingName | Record<PlanKey, DrawingName> | undefined>;

/**
 * An entry is a plain name when both plans share a drawing, and an object when they differ.
 */
const ofCatalogue: Drawings = {
  [IDs.PAY_LATER]: { premium: 'bag', lumivo: 'card' },
  [IDs.CONTACT_LESS]: 'contactless',
  [IDs.NO_FEES]: { premium: 'noGiftCardFees', lumivo: 'noFees' },
  [IDs.VORPLA_SPEND_BACK]: 'spendBack',
  [IDs.THANKYOU_GIFT_CARD]: 'gift',
  [IDs.TALLYRA]: 'chart',
  [IDs.REWARDS]: 'arcade',
  [IDs.GIFT_CARD_PR]: 'giftCard',
  [IDs.GIFT_CARD_SHARING]: 'send',
  [IDs.VORPLA_SPEND_10]: 'suitcase',
  [IDs.PRIORITY_SUPPORT]: 'headset',
  [IDs.EXTRA_RESCHEDULE]: 'calendar',
  [IDs.PRODUCT_FEATURES]: 'sparkles',
  [IDs.EXCLUSIVE_DEALS]: 'tag',
};

/**
 * Keyed by the ids of the member pages, which aren't interchangeable with the catalogue's.
 */
const ofMemberPages: Drawings = {
  [BenefitImageIDs.PAY_LATER]: { premium: 'bag', lumivo: 'card' },
  [BenefitImageIDs.EXCLUSIVE_DEALS]: 'tag',
  [BenefitImageIDs.EXTRA_RESCHEDULE]: 'calendar',
  [BenefitImageIDs.BACK_PURCHASES]: 'spendBack',
  [BenefitImageIDs.VORPLA_SPEND]: 'suitcase',
  [BenefitImageIDs.APP_ICON]: 'appIcon',
  [BenefitImageIDs.PRIORITY_SUPPORT]: 'headset',
  [BenefitImageIDs.GIFT_CARD]: 'giftCard',
  [BenefitImageIDs.ORBIX_STORES]: 'store',
  [BenefitImageIDs.ARCADE]: 'arcade',
  [BenefitImageIDs.CARE]: 'care',
};

/**
 * Names only, with no choice by plan, because these tiles are shown for premium alone.
 */
export const premiumTileDrawings: Record<string, DrawingName | undefined> = {
  [ImageIDs.CREDIT_BUILDING]: 'chart',
  [ImageIDs.EXCLUSIVE_BRANDS]: 'store',
  [ImageIDs.FREE_RESCHEDULE]: 'calendar',
  [ImageIDs.PRIORITY_SUPPORT]: 'headset',
  [ImageIDs.SEND_GIFT]: 'send',
  [ImageIDs.SPECIAL_DEALS]: 'tag',
};

function pick(drawings: Drawings, id: string, plan: PlanKey) {
  // PAY_LATER gives "bag" for premium and "card" for Lumivo, while TALLYRA gives "chart" for both.
  // An unknown id passes through as undefined, and the callers decide what that means.
  const found = drawings[id];
  return typeof found === 'object' ? found[plan] : found;
}

type IconProps = { id: string; plan: PlanKey; mode: ColorMode; place: 'grid' | 'sheet' };

/** The icon of a benefit of the catalogue. An unknown one has none. */
export function BenefitIcon({ id, plan, mode, place }: IconProps) {
  const name = pick(ofCatalogue, id, plan);
  if (!name) return null;
  if (place === 'grid') {
    // These two are drawn at 30 instead of 40 in the grid. In the sheet every icon has the default
    // size of 56.
    const isSmall = id === IDs.GIFT_CARD_PR || id === IDs.GIFT_CARD_SHARING;
    return <BenefitDrawing name={name} mode={mode} size={isSmall ? 30 : 40} />;
  }
  // In the sheet the spend-back drawing wears Lumivo's colours even for premium. Dark mode
  // overrides this, as it has one set of colours for both plans.
  const owner = id === IDs.VORPLA_SPEND_BACK ? 'lumivo' : plan;
  return <BenefitDrawing name={name} mode={mode === 'dark' ? mode : owner} />;
}

type PictureProps = { benefit: Pick<AccountBenefit, 'id' | 'imageUrl'>; plan: PlanKey; size: number };

/** The picture of a benefit on a member's page: the one that came with it, else ours. */
export function BenefitPicture({ benefit: { id, imageUrl }, plan, size }: PictureProps) {
  // A supplied image wins even when the benefit has no id.
  if (imageUrl)
    return (
      <Image
        source={imageUrl}
        accessibilityLabel=""
        contentFit="contain"
        style={{ width: size, height: size }}
      />
    );
  // An id that the table doesn't know still gets a picture, the sparkles; a benefit without an id
  // gets none.
  return id ? (
    <BenefitDrawing name={pick(ofMemberPages, id, plan) ?? 'sparkles'} mode={plan} size={size} />
  ) : null;
}

/**
 * Shared with the highlight in the comparison table, so ring and column match.
 */
export const ringOf = (plan: PlanKey) => (plan === 'premium' ? reversed(premiumBorder) : lightRainbowColors);

export function CircleBenefitIcon({ icon, plan, mode }: { icon: ReactNode; plan: PlanKey; mode: ColorMode }) {
  const { tint, dark } = planLooks[plan];
  // On dark screens premium is filled with its own dark shade and Lumivo with the theme's text
  // colour.
  const darkFill = plan === 'premium' ? dark : theme.colors.text;
  return (
    <GradientFrame
      colors={ringOf(plan)}
      radius={35}
      thickness={1}
      fill={mode === 'dark' ? darkFill : tint}
      contentStyle={styles.disc}
    >
      {icon}
    </GradientFrame>
  );
}

/**
 * The ring's diameter of 70 less its thickness of 1 on either side.
 */
const styles = StyleSheet.create({
  disc: { width: 68, height: 68, alignItems: 'center', justifyContent: 'center' },
});
