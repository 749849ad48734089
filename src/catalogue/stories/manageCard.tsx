/*
 * Shows the virtual card management components on a made-up purchase request. The sheet stories
 * open the bottom sheet through Reopenable, which supplies the close callback, and give its other
 * actions to log. The details story shows ManageVirtualCardDetails under a navigator decorator.
 * Both kinds take their data from sampleRequest, called at render time.
 */
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { ManageCardDetailBottomSheet } from '@/features/paying/virtualCards/singleUse/ManageCardDetailBottomSheet';
import { ManageVirtualCardDetails } from '@/features/paying/virtualCards/singleUse/ManageVirtualCardDetails';

import { inNavigator } from '../inNavigator';
import { log } from '../log';
import { Reopenable } from '../Reopenable';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * A function rather than a constant, so issued_at is the current time whenever a story renders and
 * no two renders share one object.
 */
const sampleRequest = (): VirtualCardPurchaseRequest => ({
  virtual_card: {
    card_last_four: '2048',
    card_type: 'single_use',
    issued_at: new Date().toISOString(),
    vorpla_virtual_card_token: '',
    issuer_card_token: '',
    shopper_uuid: '123',
    state: 'ACTIVE',
    state_reason: '',
    display_usage_type: 'in_store',
    can_provision: true,
    issuer_details: { issuing_bank: '' },
  },
  purchase_request: {
    uuid: '',
    current_status_type: '',
    lender: '',
    currency_code: '',
    issuer_token: '',
    expires_at: '',
    is_on_demand: false,
    number_of_payments: 4,
    total_utilized_amount_in_cents: 0,
    available_amount_in_cents: 0,
    original_amount_in_cents: 0,
  },
});

/**
 * cardType decides just one prop: 'vorpla' makes hideShopButton true and 'shop' makes it false.
 */
const sheet = (name: string, cardType: 'vorpla' | 'shop'): Story => ({
  name,
  render: () => (
    <Reopenable
      dialog={(close) => (
        <ManageCardDetailBottomSheet
          isVisible
          cardPR={sampleRequest()}
          fetchCardDetails={false}
          hideShopButton={cardType === 'vorpla'}
          onCloseModal={close}
          onCancelCard={log('onCancelCard')}
          onKeepCardActive={log('onKeepCardActive')}
          onShopPress={log('onShopPress')}
          addToApplePay={log('addToApplePay')}
          addToGooglePay={log('addToApplePay')}
        />
      )}
    />
  ),
});

/**
 * Two groups carry the same title because a decorator is set on a whole group: the details story
 * gets inNavigator, and the sheets go without it.
 */
export const manageCardStories: StoryGroup[] = [
  {
    title: 'On Demand',
    stories: [
      sheet('Manage Card Detail Bottom Sheet Vorpla', 'vorpla'),
      sheet('Manage Card Detail Bottom Sheet Shop', 'shop'),
    ],
  },
  {
    title: 'On Demand',
    decorator: inNavigator(),
    stories: [
      {
        name: 'Manage Card Details',
        render: () => <ManageVirtualCardDetails singleUseCardPR={sampleRequest()} />,
      },
    ],
  },
];
