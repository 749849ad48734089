import { get, post, put } from '@/core/http/client';
import { http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import type {
  GiftCard,
  GiftCardCheckoutRequest,
  GiftCardMerchantDetails,
  GiftCardPage,
  GiftCardProviderStatus,
  GiftCardPurchase,
  GiftCardShare,
} from './types';

type Cards = { gift_cards?: GiftCard[] | null };

const only = (wanted: number) => ({ validateStatus: (status: number) => status === wanted });

export async function getGiftCardsPaginated(
  asked: GiftCardPage & { merchantUUID?: string },
): Promise<GiftCard[]> {
  const { showUsed, showAvailable, limit, offset, merchantUUID } = asked;
  const params = {
    show_used: showUsed,
    show_available: showAvailable,
    limit,
    offset,
    merchant_uuid: merchantUUID,
  };
  return (await get<Cards>('/v2/giftcards/cards', { params, ...only(http.StatusOK) })).data.gift_cards ?? [];
}

async function getOneCard(path: string): Promise<GiftCard> {
  const card = (await get<Cards>(path, only(http.StatusOK))).data.gift_cards?.[0];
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
  const { status, data } = await post<{ gift_card_uuid?: string }>('/v1/giftcards/new-card', {
    amount_in_cents: purchase.amount,
    merchant_uuid: purchase.merchant_uuid,
    payment_method_token: purchase.payment_token,
    currency: purchase.currency,
    retry_identifier: purchase.retry_identifier ?? '',
    downpayment_method_token: purchase.downpayment_token,
  });
  return status === http.StatusAccepted ? data?.gift_card_uuid : undefined;
}

/** Answers the checkout page's address. */
export async function createGiftCardCheckout({
  amount,
  ...checkout
}: GiftCardCheckoutRequest): Promise<string> {
  const body = { ...checkout, total_original_currency_amount_in_cents: amount, is_auth_only: true };
  return (await post<{ checkout_url: string }>('/v3/api/checkout/create-gc', body, only(http.StatusOK))).data
    .checkout_url;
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
    only(http.StatusAccepted),
  );
}

export const getGiftCardMerchantDetails = async (merchantUUID: string) =>
  (
    await get<GiftCardMerchantDetails>('/v1/giftcards/details', {
      params: { merchant_uuid: merchantUUID, locale: currentLocale() },
    })
  ).data;

export const getGiftCardProviderStatues = async (merchantUUID: string) =>
  (await get<GiftCardProviderStatus>(`/v1/giftcards/providers/status/${encodeURIComponent(merchantUUID)}`))
    .data;
