/*
 * Shows screens and a badge as an array of groups rather than a single one, because a decorator
 * covers a whole group and these need different surroundings: a container, a navigator or plain
 * centring. The plan choice also runs inside a fixed store that `withState` builds from
 * `plansOnSale`.
 */
import { AuthStack } from '@/features/shopper/auth/olderSignUp/AuthStack';
import { OrderStatusBadge } from '@/features/paying/orders/list/OrderStatusBadge';
import type { Order } from '@/features/paying/orders/model/types';
import { ContactUsView, HelpMessageUsView } from '@/features/shopper/support/help/contactPages';
import { VorplaLumivoOnboardingSuccessModalView } from '@/features/paying/plans/joining/results/JoinSuccessViews';
import { SubscriptionsOnboardingView } from '@/features/paying/plans/joining/SubscriptionsOnboardingView';

import { centred } from '../centred';
import { inContainer, inNavigator } from '../inNavigator';
import { plansOnSale } from '../sampleStates';
import type { Story, StoryGroup } from '../storyTypes';
import { withState } from '../withState';

/**
 * Starts from an order of 10000 cents with 2500 paid and nothing refunded, then lets `order`
 * override it. 'Paid' raises the paid amount to 10000, equal to the total; 'Refunded' sets the
 * refund to 10000 and keeps 2500 as paid.
 */
const badge = (name: string, order: Partial<Order>): Story => ({
  name,
  // The cast through `unknown` silences the compiler about absent fields, so a field the badge
  // starts to read must be added here by hand.
  render: () => (
    <OrderStatusBadge
      order={
        {
          total_amount_in_cents: 10000,
          paid_amount_in_cents: 2500,
          total_refund_in_cents: 0,
          payments: [],
          ...order,
        } as unknown as Order
      }
    />
  ),
});

/** What the app has, but shows nowhere yet. */
export const unopenedStories: StoryGroup[] = [
  {
    title: 'Older sign-up',
    decorator: inContainer,
    stories: [{ name: 'From the name to the address', render: () => <AuthStack /> }],
  },
  {
    title: 'Pages of the service',
    decorator: inNavigator(),
    stories: [
      { name: 'Contact us', render: () => <ContactUsView /> },
      { name: 'Send us a message', render: () => <HelpMessageUsView /> },
    ],
  },
  {
    title: 'Plans',
    decorator: inNavigator(),
    stories: [
      { name: 'Which plan', render: () => withState(plansOnSale, <SubscriptionsOnboardingView />) },
      { name: 'Thanks for joining', render: () => <VorplaLumivoOnboardingSuccessModalView /> },
    ],
  },
  {
    title: 'Order status badge',
    decorator: centred,
    stories: [
      badge('Paid', { paid_amount_in_cents: 10000 }),
      badge('Needs attention', { requires_attention: true }),
      badge('Refunded', { total_refund_in_cents: 10000 }),
    ],
  },
];
