/*
 * Gathers stories for the shopping side: section headers, store badges, virtual cards, a merchant
 * payment modal, the plan change page and the address form. Sample stores are made by functions at
 * render time, while the card props and press handlers are shared objects made once on import. The
 * plan page also needs a navigator and prepared state around it. Presses and copies mostly end in
 * the log, so the stories can be tried without a real store or card.
 */
import { ProgramToken } from '@/features/paying/virtualCards/model/cardConstants';
import { AddressFormV3 } from '@/features/shopper/address/form/AddressFormV3';
import { NormalMerchantPaymentModal } from '@/features/paying/amounts/explainers/NormalMerchantPaymentModal';
import { InAppOnlySectionHeader } from '@/features/hubs/shop/sections/InAppOnlySectionHeader';
import { GiftCardStoreBadge } from '@/features/stores/storeDirectory/tiles/GiftCardStoreBadge';
import { StoreBadge } from '@/features/stores/storeDirectory/tiles/StoreBadge';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { SingleUseVirtualCard } from '@/features/paying/virtualCards/card/SingleUseVirtualCard';
import { VorplaVirtualCard } from '@/features/paying/virtualCards/card/VorplaVirtualCard';
import { ChangeMyPlanView } from '@/features/paying/plans/managing/changePlan/ChangeMyPlanView';

import { centred, onPage } from '../centred';
import { inNavigator } from '../inNavigator';
import { log } from '../log';
import { Reopenable } from '../Reopenable';
import { sampleGiftCard, sampleLogo } from '../samplePictures';
import { memberOfPremium } from '../sampleStates';
import type { StoryGroup } from '../storyTypes';
import { withState } from '../withState';

/**
 * One handler with an empty label serves the headers and the badges, so the log does not tell
 * which of them was pressed.
 */
const press = log('');
/**
 * Props common to both badge stories. They are spread last there, so a key added here would
 * override the same prop written before it.
 */
const from = { category: '1', onPress: press, pressedFrom: 'story-book-testing' };

/**
 * A function and not a constant, so the sample pictures are asked for when the story renders and
 * not when the module loads. The limits are in cents: 500 to 50000 means 5.00 to 500.00.
 */
const inStore = () =>
  ({
    id: 12003,
    name: 'Northfold Outfitters',
    merchant_uuid: '8d0c6f54-1b7e-4a39-9e2d-5f3a7c81b604',
    store_type: 'giftcard',
    is_vc: false,
    website: 'https://www.northfold.example',
    affiliate_link: '',
    is_favorite: true,
    supported_online: true,
    supported_in_store: true,
    min_value_in_cents: 500,
    max_value_in_cents: 50000,
    logo_url: sampleLogo(),
    background_url: sampleLogo(),
  }) as Store;

/**
 * Differs from the other store by carrying a gift card picture and a minor_unit, and by being
 * offered in store but not online. Its limits run from 1 cent to 200000, or 2000.00.
 */
const giftCardStore = () =>
  ({
    id: 2263,
    name: 'Lantern Row Books gift card',
    merchant_uuid: '2f9b4e17-6c3d-4f80-8a5b-d1e07c9263af',
    website: 'https://www.lanternrow.example',
    affiliate_link: '',
    gift_card_image_url: sampleGiftCard(),
    logo_url: sampleLogo(),
    min_value_in_cents: 1,
    max_value_in_cents: 200000,
    minor_unit: 1,
    is_favorite: false,
    supported_in_store: true,
    supported_online: false,
  }) as Store;

/**
 * Everything the four card stories have in common except the number, which each adds after the
 * spread. A change here shows in both the single-use and the multi-use card.
 */
const card = {
  securityCode: '123',
  validThru: '12/30',
  isLoading: false,
  programToken: ProgramToken.Visa,
  vcToken: '',
  isVirtualCardLocked: false,
  isVirtualCardReported: false,
  onCopiedCardNumber: log('Copied Card Number'),
  onCopiedSecurityCode: log('Copied Security Code'),
  onCopiedValidThrough: log('Copied Valid Through'),
};
const SINGLE_USE = '4000 0012 3456 2048';
const MULTI_USE = '4000 0098 7654 1213';

/**
 * The navigator comes from the decorator and the member's state from withState, so the state wraps
 * the page alone.
 */
export const planChangeStories: StoryGroup = {
  title: 'ChangeMyPlanView Component',
  decorator: inNavigator(),
  stories: [
    { name: 'ChangeMyPlanView Full Page', render: () => withState(memberOfPremium, <ChangeMyPlanView />) },
  ],
};

/**
 * The lock has three values and the name prints them as they are, so null reads 'isLocked = null'
 * and stays distinct from false.
 */
const section = (isLocked: boolean | null) => ({
  name: `isLocked = ${isLocked}`,
  render: () => <InAppOnlySectionHeader title="Only in the app" isLocked={isLocked} onPress={press} />,
});

/**
 * map also passes an index and the array, but section takes just the first argument, so it can be
 * handed over directly.
 */
export const shopStories: StoryGroup[] = [
  { title: 'InAppOnlySectionHeader', decorator: onPage, stories: [true, null, false].map(section) },
  {
    title: 'Shop Components - Store Badges',
    decorator: centred,
    stories: [
      {
        name: 'Normal Store',
        render: () => <StoreBadge item={inStore()} isShowPremiumPill={false} {...from} />,
      },
      {
        name: 'Gift Card Store',
        render: () => <GiftCardStoreBadge gitcardStore={giftCardStore()} {...from} />,
      },
    ],
  },
];

export const normalMerchantStories: StoryGroup = {
  title: 'Web Browser Components',
  stories: [
    {
      name: 'Normal Merchant Card Container',
      // Closing goes through the wrapper's close function, so the modal can be opened again
      // without reloading the story.
      render: () => (
        <Reopenable
          button="Open"
          dialog={(close) => (
            <NormalMerchantPaymentModal merchantName="Northfold Outfitters" onClose={close} />
          )}
        />
      ),
    },
  ],
};

export const cardAndAddressStories: StoryGroup[] = [
  {
    title: 'Virtual Card Components',
    decorator: centred,
    stories: [
      {
        name: 'Single Use Card',
        // Hides the legal text explicitly; the next story omits that flag and passes a value
        // instead.
        render: () => <SingleUseVirtualCard {...card} cardNumber={SINGLE_USE} hideLegalText />,
      },
      {
        name: 'Single Use Card - Has Value - shows legal text',
        render: () => <SingleUseVirtualCard {...card} cardNumber={SINGLE_USE} singleUseValue={100} />,
      },
      { name: 'Multi Use Card', render: () => <VorplaVirtualCard {...card} cardNumber={MULTI_USE} /> },
      {
        name: 'Multi Use Card - Only with unlock pill',
        // Same number as the plain multi-use card, with the details hidden, to compare the two
        // forms.
        render: () => <VorplaVirtualCard {...card} cardNumber={MULTI_USE} hideCardDetails isMultiUseCard />,
      },
    ],
  },
  {
    title: 'Address Form V3',
    decorator: centred,
    stories: [
      {
        name: 'Default',
        // Set up as a new address that is not the home address, with the button disabled. The
        // empty onSuccess means that the story does nothing with a result.
        render: () => (
          <AddressFormV3
            isHomeAddress={false}
            isEdit={false}
            disableAsDefaultBillingAddress={false}
            disableButton
            onSuccess={() => {}}
          />
        ),
      },
    ],
  },
];
