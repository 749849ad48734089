/*
 * Collects stories for payment streak activity rows, a welcome view, and screens for sending money
 * and inviting friends. The activity rows are variations of one paid record, passed through a
 * builder that also picks the completed or pending form. The other stories draw whole views and
 * differ mainly in their surroundings: inContainer is used directly as a decorator, while
 * inNavigator is first called with values and returns one.
 */
import { P2PStack } from '@/features/hubs/p2p/P2PStack';
import { WelcomeView } from '@/features/hubs/p2p/welcome/WelcomeView';
import { PaymentStreakActivityEvent } from '@/features/rewards/paymentStreaks/activity/PaymentStreakActivityEvent';
import type { PaymentStreakActivity } from '@/features/rewards/paymentStreaks/model/types';
import { ContactsList } from '@/features/rewards/referrals/ContactsList';
import { UserReferralModalView } from '@/features/rewards/referrals/UserReferralModalView';
import { P2PProtectedStack } from '@/navigation/stacks/P2PProtectedStack';

import { centred, centredWide } from '../centred';
import { inContainer, inNavigator } from '../inNavigator';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Base record for the completed rows. Stories spread it and change one field, so it should stay
 * valid as a first instalment of four that earned one point.
 */
const paid: PaymentStreakActivity = {
  event_date: '2024-09-20T17:30:32Z',
  points: 1,
  result: 'points_added',
  type: 'paid',
  installment_number: 1,
  total_order_installments: 4,
  merchant_name: 'test merchant',
  order_uuid: 'test order',
  payment_id: 1,
};
/**
 * Long enough to put the row's handling of wide merchant names to the test.
 */
const longName = 'test merchant with a very long name that should be truncated';

/**
 * The type defaults to 'completed', so a pending row has to pass the third argument; nothing is
 * worked out from the activity itself.
 */
const activity = (
  name: string,
  shown: PaymentStreakActivity,
  type: 'completed' | 'pending' = 'completed',
): Story => ({
  name,
  // The full width lets the row fill what the decorator gives it, which the long-name story
  // depends on.
  render: () => (
    <PaymentStreakActivityEvent activity={shown} type={type} containerStyle={{ width: '100%' }} />
  ),
});

/**
 * The tier change and pending records are written out instead of spread from the paid one, so they
 * carry no points or order. That keeps fields of a finished payment from leaking into rows that
 * have none.
 */
export const streakActivityStories: StoryGroup = {
  title: 'PaymentStreakActivity - Payment Streak activity event',
  decorator: centredWide,
  stories: [
    activity('completed activity', paid),
    activity('completed activity - Long name', { ...paid, merchant_name: longName }),
    activity('completed activity - Negative points', { ...paid, points: -1 }),
    activity('completed activity - multiple points', { ...paid, points: 2 }),
    activity('tier change activity', {
      event_date: '2021-09-01T00:00:00Z',
      type: 'upgrade',
      tier_change_tier: 'payment_streak_tier_gold',
    }),
    activity(
      'pending activity',
      {
        event_date: '2021-09-01',
        installment_number: 1,
        total_order_installments: 4,
        merchant_name: 'test merchant',
      },
      'pending',
    ),
  ],
};

export const p2pWelcomeStories: StoryGroup = {
  title: 'P2P - WelcomeView',
  decorator: centred,
  stories: [{ name: 'Welcome View', render: () => <WelcomeView /> }],
};

/** Screens that the app has, but opens from nowhere yet. */
export const unopenedRewardStories: StoryGroup[] = [
  {
    title: 'P2P',
    decorator: inContainer,
    stories: [
      { name: 'Send and request', render: () => <P2PStack /> },
      { name: 'Tabs', render: () => <P2PProtectedStack showTab /> },
    ],
  },
  {
    title: 'Inviting friends',
    decorator: inNavigator({ amount: 1000, contactDetailsOrientation: 'email' }),
    stories: [
      { name: 'Give and get', render: () => <UserReferralModalView /> },
      { name: 'Contacts by email', render: () => <ContactsList /> },
    ],
  },
];
