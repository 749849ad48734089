/*
 * Makes one story for each payment streak tier, drawing that tier's icon in the three sizes.
 */
import { PaymentStreakIcons } from '@/components/icons/paymentStreakIcons/PaymentStreakIcons';
import { CenterView } from '@/components/layout/CenterView';

import type { StoryGroup } from '../storyTypes';

const tiers = ['Bronze', 'Silver', 'Gold', 'Platinum', 'Diamond', 'Onyx'];
const sizes = ['small', 'medium', 'large'] as const;

export const paymentStreakIconStories: StoryGroup = {
  title: 'Icons Components - Payment Streak Icons',
  stories: tiers.map((tier) => ({
    name: `${tier} Tire - small - medium - large`,
    // The tier name is lowercased to form the identifier, so 'Gold' gives
    // payment_streak_tier_gold; a new entry in tiers must match an identifier in that form.
    render: () => (
      <CenterView>
        {sizes.map((size) => (
          <PaymentStreakIcons
            key={size}
            paymentStreakTier={`payment_streak_tier_${tier.toLowerCase()}`}
            iconSize={size}
          />
        ))}
      </CenterView>
    ),
  })),
};
