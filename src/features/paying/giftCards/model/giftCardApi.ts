/*
 * Talks to the back end's gift card endpoints and turns the app's names into the field names that
 * these expect. Calls that fetch cards go through one shared reader, whether they ask for a page
 * or a single card. Buying directly takes two steps: addNewGiftCard gives a token, and
 * getGiftCardFromToken is then asked with it until the card has been issued. The checkout page is
 * the other way to buy, and starts from an address. Failures reach the caller as rejected
 * promises, apart from a purchase that wasn't clearly accepted.
 */
import { answerOf, inField, list, listOf, optional, record, text } from '@/core/http/answer';
import { get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import type {
  GiftCard,
  GiftCardCheckoutRequest,
  GiftCardMerchantDetails,
  GiftCardPage,
  GiftCardProviderStatus,
  GiftCardPurchase,
  GiftCardShare,
  GiftCardTerm,
} from './types';

const ok = accept(http.StatusOK);

const terms = listOf(record<GiftCardTerm>({ title: text, content: text }));
/**
 * The amount and the titles of terms must be strings, since the helpers split the one at its
 * decimal point and lower-case the other.
 */
const cards = inField(
  'gift_cards',
  listOf(
    record<GiftCard>({
      merchant_doing_business_as: text,
      amount: text,
      creation_time: text,
      card_number: text,
      card_pin: text,
      terms,
    }),
  ),
);

export function getGiftCardsPaginated(asked: GiftCardPage & { merchantUUID?: string }): Promise<GiftCard[]> {
  const { showUsed, showAvailable, limit, offset, merchantUUID } = asked;
  const params = {
    show_used: showUsed,
    show_available: showAvailable,
    limit,
    offset,
    merchant_uuid: merchantUUID,
  };
  return answerOf(get('/v2/giftcards/cards', { params, ...ok }), cards);
}

async function getOneCard(path: string): Promise<GiftCard> {
  // The endpoints for one card answer with a list too, so the first entry is taken. An empty list
  // is turned into an error, and callers needn't test for a missing card.
  const [card] = await answerOf(get(path, ok), cards);
  if (!card) throw new Error('The answer has no gift card');
  return card;
}

export const getGiftCardByOrderUUID = (orderUUID: string) =>
  getOneCard(`/v1/giftcards/card/order/${encodeURIComponent(orderUUID)}`);

/** Rejects with a 404 until the provider has issued it. A card's `uuid` is a token, too. */
export const getGiftCardFromToken = (token: string) =>
  getOneCard(`/v1/giftcards/card/${encodeURIComponent(token)}`);

/** Answers the new card's token, or nothing when the back end didn't say that it took the purchase. */
export async function addNewGiftCard(purchase: GiftCardPurchase): Promise<string | undefined> {
  const { status, data } = await post('/v1/giftcards/new-card', {
    amount_in_cents: purchase.amount,
    merchant_uuid: purchase.merchant_uuid,
    payment_method_token: purchase.payment_token,
    currency: purchase.currency,
    retry_identifier: purchase.retry_identifier ?? '',
    downpayment_method_token: purchase.downpayment_token,
  });
  // Only a 202 counts as taken, and even then the token may be missing. Undefined is therefore not
  // a refusal: it says that there is no token to follow up, not that nothing was bought.
  return status === http.StatusAccepted ? inField('gift_card_uuid', optional(text))(data) : undefined;
}

/** Answers the checkout page's address. */
export async function createGiftCardCheckout({
  amount,
  ...checkout
}: GiftCardCheckoutRequest): Promise<string> {
  // The amount is taken out of the spread because the endpoint knows it under a longer name. The
  // fixed flag comes after the spread, so the request can't override it.
  const body = { ...checkout, total_original_currency_amount_in_cents: amount, is_auth_only: true };
  const address = await answerOf(post('/v3/api/checkout/create-gc', body, ok), inField('checkout_url', text));
  // An empty string fails here too, before anything tries to open it as a page.
  if (!address) throw new Error('A gift card’s checkout came without its address');
  return address;
}

export async function updateGiftCard(markUsed: boolean, uuid: string): Promise<void> {
  await post('/v2/giftcards/card/set-status', {
    status: markUsed ? 'used' : 'available',
    gift_card_uuid: uuid,
  });
}

export async function putShareGiftCard(share: GiftCardShare): Promise<void> {
  await put(
    `/v1/giftcards/share/${encodeURIComponent(share.giftCardId)}`,
    {
      share_name: share.recipientName,
      share_email: share.recipientEmail,
      share_message: share.shareMessage,
      share_send_date: share.sendDate,
    },
    accept(http.StatusAccepted),
  );
}

/**
 * The locale is read at each call, so the terms are asked for in the language in use at that
 * moment.
 */
export const getGiftCardMerchantDetails = (merchantUUID: string) =>
  answerOf(
    get('/v1/giftcards/details', { params: { merchant_uuid: merchantUUID, locale: currentLocale() } }),
    record<GiftCardMerchantDetails>({ terms, denominations: list }),
  );

export const getGiftCardProviderStatues = (merchantUUID: string) =>
  answerOf(
    get(`/v1/giftcards/providers/status/${encodeURIComponent(merchantUUID)}`),
    record<GiftCardProviderStatus>(),
  );
