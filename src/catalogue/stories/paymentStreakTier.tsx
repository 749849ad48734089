/*
 * Builds catalogue stories that draw a single tier badge in three sizes and in its locked, current
 * and empty-text states. The states are made by spreading one base tier and changing one field, so
 * a difference between two state stories comes from that field alone. The group sets no decorator,
 * so the builder does the centring.
 */
import { CenterView } from '@/components/layout/CenterView';
import { ColorsV2 } from '@/components/styles/colors';
import {
  PaymentStreakIconWithInfo,
  type PaymentStreakIconWithInfoProps,
  type PaymentStreakTierInfo,
} from '@/components/tiers/PaymentStreakIconWithInfo';

import type { Story, StoryGroup } from '../storyTypes';

const gold: PaymentStreakTierInfo = {
  backgroundGradient: [ColorsV2.goldDark100, ColorsV2.goldLight100],
  name: 'Gold',
  pointText: '0/20',
  isCurrentTier: false,
  locked: false,
  cohortTag: 'payment_streak_tier_gold',
};

/**
 * With size left out, undefined is passed on and the component itself decides the size.
 */
const badge = (
  name: string,
  tier: PaymentStreakTierInfo,
  size?: PaymentStreakIconWithInfoProps['size'],
): Story => ({
  name,
  render: () => (
    <CenterView>
      <PaymentStreakIconWithInfo tier={tier} size={size} />
    </CenterView>
  ),
});

export const paymentStreakTierStories: StoryGroup = {
  title: 'Icons Components - Payment Streak Tier Icon with info',
  stories: [
    badge('small', gold, 'small'),
    badge('medium', gold, 'medium'),
    badge('large', gold, 'large'),
    badge('not locked - not current', gold),
    badge('locked tier- not current', { ...gold, locked: true }),
    badge('current tier - not locked', { ...gold, isCurrentTier: true }),
    badge('current tier - empty points text', { ...gold, pointText: '' }),
  ],
};
