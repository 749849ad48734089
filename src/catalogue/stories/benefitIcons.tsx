/*
 * Shows the picture for each listed benefit at one size, plus the fallback pictures and a separate
 * drawing for feedback thanks. The factory wraps just an id, so no full benefit record is needed.
 */
import { CenterView } from '@/components/layout/CenterView';
import { BenefitDrawing } from '@/features/paying/plans/benefits/BenefitDrawing';
import { BenefitPicture } from '@/features/paying/plans/benefits/BenefitIcon';
import { BenefitImageIDs as IDs } from '@/features/paying/plans/model/planConstants';
import type { PlanKey } from '@/features/paying/plans/model/types';

import type { StoryGroup } from '../storyTypes';

/**
 * The plan defaults to premium, so only the last fallback story passes one. The id 'unknown' is
 * used once with premium and once with lumivo to show the fallback under each plan.
 */
const story = (name: string, id: string, plan: PlanKey = 'premium') => ({
  name,
  render: () => (
    <CenterView>
      <BenefitPicture benefit={{ id }} plan={plan} size={72} />
    </CenterView>
  ),
});

export const benefitIconStories: StoryGroup = {
  title: 'Icons Components - Subscription Benefit Icons',
  stories: [
    story('Back Purchase Icon', IDs.BACK_PURCHASES),
    story('Pay Later Icon', IDs.PAY_LATER),
    story('Priority Support Icon', IDs.PRIORITY_SUPPORT),
    story('Exclusive Deals Icon', IDs.EXCLUSIVE_DEALS),
    story('Gift Card Icon', IDs.GIFT_CARD),
    story('Vorpla Spend Icon', IDs.VORPLA_SPEND),
    story('Default Benefit Premium Icon', 'unknown'),
    story('Default Benefit Lumivo Icon', 'unknown', 'lumivo'),
    {
      name: 'Thank you for your feedback Icon',
      // This story goes without a benefit id and asks BenefitDrawing for the drawing by name.
      render: () => (
        <CenterView>
          <BenefitDrawing name="thanks" mode="premium" />
        </CenterView>
      ),
    },
  ],
};
