/*
 * Gives example params for the gift card routes that need them, taking stores and cards from the
 * back end through `read`.
 */
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { ReadBackEnd, RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';
import type { GiftCard } from './model/types';

/**
 * The named store must be in the answer: spreading `undefined` doesn't throw, so without it the
 * sample would hold just the two fields added here.
 */
async function merchantOf(read: ReadBackEnd): Promise<GiftCardMerchant> {
  const { results } = await read<{ results: Store[] }>('/store-directory/v4/stores/gift-cards');
  return {
    ...results.find(({ name }) => name === 'Juniper Skin')!,
    currency_code: 'USD',
    isGCMerchant: true,
  };
}

const atStore = async (read: ReadBackEnd) => ({ merchant: await merchantOf(read) });

/**
 * Needs at least one available card, as an empty list throws here.
 */
async function ownCard(read: ReadBackEnd) {
  const { gift_cards } = await read<{ gift_cards: GiftCard[] }>('/v2/giftcards/cards?show_available=true');
  return { giftCardId: gift_cards[0].uuid };
}

/**
 * The samples are functions, so nothing is read until one is called.
 */
export const samples: RouteSamples<typeof routes> = {
  ViewGiftCard: ownCard,
  SendPurchasedGiftCard: ownCard,
  SharedGiftCardSuccess: ownCard,
  GiftCardInstructions: async (read) => ({ ...(await atStore(read)), storeId: 1 }),
  CheckoutInStorePurchaseGiftCard: atStore,
  CheckoutGiftCardDetails: atStore,
  SendNewGiftCard: atStore,
  // The two email fields are equal, as in a form filled in correctly.
  ConfirmSendNewGiftCard: async (read) => ({
    ...(await atStore(read)),
    formValue: {
      recipientName: 'Maya',
      recipientEmail: 'maya@example.com',
      confirmRecipientEmail: 'maya@example.com',
      message: 'Happy birthday!',
      sendDate: 'Jan 5, 2027',
      senderName: 'Ava',
      customAmount: 5000,
    },
  }),
};
