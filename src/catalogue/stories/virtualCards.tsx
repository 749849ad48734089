/*
 * Shows the lasting card, the single-use card, the wallet buttons and the single-use card page
 * with made-up card data. The card stories spread shared constants and add the flags that set each
 * one apart, while the page gets a whole purchase request from `approvedCard`. Button presses do
 * nothing here.
 */
import { View } from 'react-native';

import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import type { VirtualCardPurchaseRequest } from '@/features/paying/virtualCards/model/types';
import { AndroidWalletButton } from '@/features/paying/virtualCards/card/AndroidWalletButton';
import { AppleWalletButtonV2 } from '@/features/paying/virtualCards/card/AppleWalletButtonV2';
import { SingleUseVirtualCard } from '@/features/paying/virtualCards/card/SingleUseVirtualCard';
import { VorplaVirtualCard } from '@/features/paying/virtualCards/card/VorplaVirtualCard';
import { ManageVirtualCardDetails } from '@/features/paying/virtualCards/singleUse/ManageVirtualCardDetails';

import { centred } from '../centred';
import type { StoryGroup } from '../storyTypes';

/**
 * The same sample card as in `approvedCard`, but formatted for display: the number has spaces and
 * the date a slash, where the request holds bare digits. Change both together to keep the stories
 * showing one card.
 */
const data = { cardNumber: '4000 0012 3456 2048', securityCode: '123', validThru: '09/29' };
const lasting = { ...data, programToken: ProgramToken.Visa, vcToken: 'card' };
/**
 * Fills the required press handlers of the wallet buttons.
 */
const nothing = () => {};

/**
 * Builds a new request on each call, because `expires_at` is counted from the current time: 3 *
 * 3,600,000 ms puts it three hours ahead. Amounts are in cents, so 8000 is 80.00 USD, and with
 * nothing used the available amount equals the original.
 */
const approvedCard = (): VirtualCardPurchaseRequest => ({
  virtual_card: {
    issued_at: '',
    card_type: 'single_use',
    vorpla_virtual_card_token: '',
    issuer_card_token: '',
    shopper_uuid: '',
    card_last_four: '2048',
    state: 'ACTIVE',
    state_reason: '',
    card_holder_data: { pan: '4000001234562048', expiration_date: '0929', cvv: '123' },
    issuer_details: { issuing_bank: '' },
    display_usage_type: 'any',
    can_provision: true,
  },
  purchase_request: {
    uuid: '',
    current_status_type: 'approved',
    lender: 'vorpla',
    is_on_demand: true,
    issuer_token: '',
    currency_code: 'USD',
    original_amount_in_cents: 8000,
    available_amount_in_cents: 8000,
    total_utilized_amount_in_cents: 0,
    number_of_payments: 4,
    expires_at: new Date(Date.now() + 3 * 3_600_000).toISOString(),
  },
});

export const virtualCardStories: StoryGroup = {
  title: 'Virtual Card',
  decorator: centred,
  stories: [
    { name: 'Lasting Card', render: () => <VorplaVirtualCard {...lasting} /> },
    { name: 'Lasting Card - Loading', render: () => <VorplaVirtualCard {...lasting} isLoading /> },
    { name: 'Lasting Card - Locked', render: () => <VorplaVirtualCard {...lasting} isVirtualCardLocked /> },
    {
      name: 'Lasting Card - Reported',
      // Sets both flags, so this is a card that is reported and locked at once.
      render: () => <VorplaVirtualCard {...lasting} isVirtualCardLocked isVirtualCardReported />,
    },
    {
      name: 'Lasting Card - Retailer',
      // `programToken` must follow the spread, or the Visa token in `lasting` would win.
      render: () => <VorplaVirtualCard {...lasting} programToken={ProgramToken.Target} />,
    },
    {
      name: 'Single-Use Card',
      render: () => (
        <SingleUseVirtualCard
          {...data}
          cardHolderName="Ava Reed"
          singleUseValue={8000}
          showSingleUseCardPill
        />
      ),
    },
    {
      name: 'Single-Use Cards - Stack',
      // The three cards differ only in `index`, which also serves as the key; the list is fixed,
      // so the keys stay stable.
      render: () => (
        <View>
          {[0, 1, 2].map((index) => (
            <SingleUseVirtualCard
              key={index}
              {...data}
              cardHolderName="Ava Reed"
              isAnimatedView
              shouldDisplayAsStack
              onlyShowLastDigits
              index={index}
              showSingleUseCardPill
            />
          ))}
        </View>
      ),
    },
    {
      name: 'Wallet Buttons',
      // `as const` keeps the statuses as literal types; as plain strings they would not fit a prop
      // with a fixed set of values.
      render: () => (
        <View>
          {(['googlepay', 'pending', 'added'] as const).map((status) => (
            <AndroidWalletButton key={status} status={status} addToGooglePay={nothing} />
          ))}
          <AppleWalletButtonV2 status="addToWallet" addToApplePay={nothing} />
          <AppleWalletButtonV2 status="inWallet" addToApplePay={nothing} lastFour="2048" />
        </View>
      ),
    },
    {
      name: 'Single-Use Card - Page',
      // Called inside `render`, not when the module loads, so the three hours start when the page
      // is drawn.
      render: () => <ManageVirtualCardDetails singleUseCardPR={approvedCard()} />,
    },
  ],
};
