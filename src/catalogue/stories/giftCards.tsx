/*
 * Shows a gift card that is no longer available with its accordions, and the wallet's two empty
 * states. Both groups use the onPage decorator. Sample data and translated text are fetched inside
 * the render functions, so loading the module does neither.
 */
import { ViewGiftCardWithAccordions } from '@/features/paying/giftCards/display/ViewGiftCardWithAccordions';
import type { GiftCard } from '@/features/paying/giftCards/model/types';
import { NoPurchasedGiftCard, NoUsedGiftCard } from '@/features/paying/giftCards/wallet/emptyStates';
import { i18n } from '@/core/i18n/i18n';

import { onPage } from '../centred';
import { log } from '../log';
import { sampleGiftCard } from '../samplePictures';
import type { StoryGroup } from '../storyTypes';

/**
 * A function and not a constant, so the picture is made on render and each call returns a fresh
 * object. The barcode value repeats the card number; change both together so that the printed
 * number and the barcode agree. The amount is a decimal string, not a number. The line breaks in
 * the terms are part of the text and show how the accordions handle several paragraphs and a
 * numbered list.
 */
const usedCard = (): GiftCard => ({
  uuid: '5a1f0c2e-7d34-4b8e-9c61-0f2b7a9d',
  merchant_doing_business_as: 'Northfold Outfitters',
  amount: '10.00',
  currency: 'USD',
  available: false,
  creation_time: '2021-11-24T17:07:52.61Z',
  card_number: '6010552847193360',
  card_pin: '4821',
  display_image: sampleGiftCard(),
  bar_code_sub_type: 'CA128',
  bar_code_value: '6010552847193360',
  terms: [
    {
      title: 'marketing_description',
      content:
        'Boots for the first snow, a tent for two, a lamp that outlasts the night: with a Northfold gift card, the next trip begins at the till. It buys everything in the store and on the site, from socks to sleeping bags, and it waits patiently in the wallet until the weather is right.',
    },
    {
      title: 'terms_and_conditions',
      content:
        'This card can be used at Northfold Outfitters in the United States, in the stores and at www.northfold.example. It can’t be exchanged for cash unless the law asks for it, nor replaced when it is lost.\nThe balance doesn’t expire, and no fee is ever taken from it.',
    },
    {
      title: 'usage_instructions',
      content:
        'In the store:\n\n1. Choose what you’d like to buy.\n2. Open this card at the till.\n3. Show the barcode, or read the number out.\n4. Pay what is left in another way.',
    },
  ],
});

export const giftCardStories: StoryGroup[] = [
  {
    title: 'Gift Card Components',
    decorator: onPage,
    stories: [
      {
        name: 'Gift Card Display with Accodions',
        render: () => <ViewGiftCardWithAccordions giftCard={usedCard()} isGifted={false} />,
      },
    ],
  },
  {
    title: 'Gift Card Components - Wallet',
    decorator: onPage,
    stories: [
      {
        name: 'No Purchased GC',
        // The title is translated on each render, so it follows the language in force then;
        // translating at module level would fix it at load time.
        render: () => (
          <NoPurchasedGiftCard
            title={i18n.t('walletGC.NoExistingPurchasedGC')}
            onPress={log('Start Shoopping')}
          />
        ),
      },
      { name: 'No Used GC', render: () => <NoUsedGiftCard /> },
    ],
  },
];
