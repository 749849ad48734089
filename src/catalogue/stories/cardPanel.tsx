/*
 * Opens the merchant payment modal in several states from a button. The factory fills in a base
 * set of props, and each story spreads a partial set over them. Apart from onClose, the handlers
 * just log.
 */
import type { ComponentProps } from 'react';

import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { AffiliateMerchantPaymentModal } from '@/features/paying/amounts/amountEntry/AffiliateMerchantPaymentModal';
import { AMOUNT_ENTRY } from '@/features/paying/amounts/model/panelReducer';

import { log } from '../log';
import { Reopenable } from '../Reopenable';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Partial lets a story name just what differs, and the types are taken from the modal itself, so
 * they follow it when it changes.
 */
const panel = (
  name: string,
  props: Partial<ComponentProps<typeof AffiliateMerchantPaymentModal>>,
): Story => ({
  name,
  // The story's props are spread last; that is how 'No Payment Card' turns shouldShowCard from
  // true to false, while 'Introduction' passes an empty object and shows the base set.
  render: () => (
    <Reopenable
      button="Pay with Vorpla"
      dialog={(close) => (
        <AffiliateMerchantPaymentModal
          shouldShowCard
          vorplaCards={[]}
          programToken={ProgramToken.Visa}
          virtualCardToken=""
          onClose={close}
          onContinueCheckout={log('Continue to checkout')}
          onAddCardToSeeVirtualCard={log('Add a card')}
          onPayButtonPressed={log('See orders')}
          onCopyCardNumber={log('Copy number')}
          onCopySecurityCode={log('Copy code')}
          onCopyValidThru={log('Copy expiry')}
          {...props}
        />
      )}
    />
  ),
});

export const cardPanelStories: StoryGroup = {
  title: 'Virtual Card - Store Panel',
  stories: [
    panel('Introduction', {}),
    panel('Cart Total', { presetViewFromParent: AMOUNT_ENTRY, webViewFetchedAmount: 8499 }),
    panel('Plan Required', {
      presetViewFromParent: AMOUNT_ENTRY,
      isOrbixRequiredForPR: true,
      onLearnMoreOrbixClick: log('About the plan'),
    }),
    panel('No Payment Card', { shouldShowCard: false }),
    panel('Payment Due', { isUserActionRequired: true }),
  ],
};
