/*
 * Sells gift cards and keeps the ones each shopper holds. buyGiftCard checks the purchase with
 * isOnSale, then the paying accounts and the limit, and only after that books an order and puts a
 * new card at the front of the list from heldBy. issuedCardsOf reads that same list and holds a
 * card back until its issue time. One uuid ties a purchase together: it is the answer to the
 * buyer, goes into the order, and yields the card's number, PIN and barcode.
 */
import type { GiftCard, GiftCardMerchantDetails } from '@/features/paying/giftCards/model/types';
import type { Order } from '@/features/paying/orders/model/types';
import { everyTwoWeeks, makeOrder } from './data/orders';
import { phones } from './data/phones';
import { stores, type ListedStore } from './data/stores';
import { newUuid, seedUuid } from './ids';
import { perShopper } from './perShopper';
import { availableLimit } from './profile';
import { grantExtraMoves } from './plans';
import type { Shopper } from './state';
import { dueInDays, timeText } from './time';
import { canPay } from './wallet';

/** A card is in no answer before `issuedAt`. */
export type HeldCard = { card: GiftCard; issuedAt: number; orderUuid?: string };

const giftCardStores = () => stores.filter((store) => store.store_type === 'giftcard');

/** Stores that sell these values only, in cents. Each value is a product with an id of its own. */
const fixedValues: Record<string, number[]> = {
  'Lantern Row Books': [2500],
  'Puddle Parade': [5000, 2000, 10000],
};

/**
 * An empty list means that the store sells amounts within its own range instead. The ids come from
 * slug and cents, so changing either changes the id.
 */
const denominationsOf = (store: ListedStore) =>
  (fixedValues[store.name] ?? []).map((cents) => ({
    value_in_cents: cents,
    merchant_uuid: seedUuid(`${store.slug} ${cents}`),
  }));

/** By its own id or by that of one of its values. */
export const findGiftCardStore = (uuid: string) =>
  giftCardStores().find((store) =>
    [store, ...denominationsOf(store)].some((one) => one.merchant_uuid === uuid),
  );

export const isProviderDown = (store: ListedStore) => store.name === 'Brightside Coffee';

const CONDITIONS =
  'Good at this store only. It doesn’t expire, and can’t be returned or exchanged for cash except where the law says so.';

/**
 * Used for the split and for the minimum in detailsOf, so that both agree: 3499 cents make two
 * payments, 3500 make four.
 */
const PAY_IN_FOUR_FROM = 3500;

/** Into how many payments a card's price is split. */
const giftCardPayments = (cents: number) => (cents < PAY_IN_FOUR_FROM ? 2 : 4);

export const detailsOf = (shopper: Shopper | null, store: ListedStore): GiftCardMerchantDetails => ({
  max_order: shopper ? availableLimit(shopper) : 0,
  pif_available: !!shopper?.cohorts.has('gift_card_pif'),
  minimum_pay_in_2: 1000,
  maximum_pay_in_2: 25000,
  minimum_pay_in_4: PAY_IN_FOUR_FROM,
  maximum_pay_in_4: 25000,
  terms: [{ title: 'Terms & Conditions', content: CONDITIONS }],
  denominations: denominationsOf(store),
});

/**
 * Reads the 32 hex digits of a hashed uuid as one whole number, which BigInt keeps exact where a
 * plain number would round. It has up to 39 decimal digits; a short one is filled up to the 20
 * that makeCard cuts into 16 for the number and 4 for the PIN.
 */
const digitsOf = (uuid: string) =>
  BigInt(`0x${seedUuid(uuid).replaceAll('-', '')}`)
    .toString()
    .padEnd(20, '7');

/** What the till reads from a card's picture. */
export const barCodeValueOf = (uuid: string) => digitsOf(uuid).slice(0, 16);

function makeCard(uuid: string, store: ListedStore, cents: number, currency: string, time: string): GiftCard {
  const digits = digitsOf(uuid);
  return {
    uuid,
    merchant_uuid: store.merchant_uuid,
    merchant_doing_business_as: store.name,
    amount: (cents / 100).toFixed(2),
    currency,
    available: true,
    creation_time: time,
    card_number: digits.slice(0, 16),
    card_pin: digits.slice(16, 20),
    display_image: store.gift_card_image_url,
    bar_code_sub_type: (['CA128', 'QRCODE', 'PDF417'] as const)[store.id % 3],
    bar_code_value: barCodeValueOf(uuid),
    terms: [
      { title: 'marketing_Details', content: 'Good for anything at the store, up to its value.' },
      {
        title: 'How to Use',
        content: 'Show the barcode at the register, or enter the number and PIN at checkout.',
      },
      { title: 'Terms_&_Conditions', content: CONDITIONS },
    ],
  };
}

/** Twelve usable cards, one of them pending and one with a picture of its barcode; then one that was given away, and two used ones. */
function seedCards(shopper: Shopper): HeldCard[] {
  const order = shopper.orders.find((one) => one.is_gift_card_order);
  const sellers = giftCardStores();
  return Array.from({ length: 15 }, (_, i) => {
    // Only the first card can belong to the shopper's gift card order; without a match it takes
    // its turn among the sellers like the rest.
    const ordered = i === 0 ? sellers.find((store) => store.name === order?.merchant_name) : undefined;
    const store = ordered ?? sellers[i % sellers.length];
    const cents = (ordered && order?.total_amount_in_cents) || (fixedValues[store.name]?.[0] ?? 5000);
    // Card 0 is 6 days old and card 14 is 76, which keeps the list newest first.
    const card = makeCard(seedUuid(`gift card ${i}`), store, cents, 'USD', dueInDays(-6 - 5 * i));
    card.available = i < 12;
    // Some providers send the code as a picture.
    if (i === 1) card.bar_code_url = `/pages/images/barcodes/${card.uuid}.svg`;
    if (i === 3) Object.assign(card, { card_number: 'Pending', card_pin: '', bar_code_value: '' });
    if (i === 12)
      Object.assign(card, {
        share_name: 'Maya',
        share_email: 'maya@example.com',
        share_message: 'Happy birthday!',
        share_send_date: card.creation_time,
      });
    // Zero is long past, so seeded cards show at once.
    return { card, issuedAt: 0, orderUuid: ordered && order?.order_uuid };
  });
}

/** Newest first. */
const heldBy = perShopper((shopper) => (shopper.phone === phones.ava ? seedCards(shopper) : []));

export const issuedCardsOf = (shopper: Shopper) =>
  heldBy(shopper).filter(({ issuedAt }) => issuedAt <= Date.now());

export type Purchase = { merchantUuid: string; cents: number; currency: string };
type Refused = { code: string; sub_code?: string };

/** Whether that card is on sale at all. */
export function isOnSale(shopper: Shopper, { merchantUuid, cents, currency }: Purchase): boolean {
  const store = findGiftCardStore(merchantUuid);
  if (!store || !Number.isInteger(cents) || currency !== (shopper.country === 'CA' ? 'CAD' : 'USD'))
    return false;
  // The amount and the id must belong to the same value: 2000 cents with the id of the 5000 value
  // is refused, and so is the store's own id.
  const values = denominationsOf(store);
  if (values.length > 0)
    return values.some((one) => one.value_in_cents === cents && one.merchant_uuid === merchantUuid);
  // A minor_unit of 0 counts as 1, because a remainder by 0 is NaN and would refuse every amount.
  // With 500, an amount of 2500 passes this test and 2750 doesn't.
  return (
    cents >= store.min_value_in_cents &&
    cents <= store.max_value_in_cents &&
    cents % (store.minor_unit || 1) === 0
  );
}

type Payers = { first: string | null; later: string | null };

/** The order of a card that is bought now. */
export function giftCardOrder(uuid: string, shopper: Shopper, purchase: Purchase, payers: Payers): Order {
  // The chosen accounts stand in as defaults on a copy of the wallet, so the shopper's own
  // defaults stay as they are.
  return makeOrder(
    uuid,
    1000 + shopper.orders.length,
    {
      store: findGiftCardStore(purchase.merchantUuid)?.name ?? '',
      cents: purchase.cents,
      currency: shopper.country === 'CA' ? 'CAD' : 'USD',
      due: everyTwoWeeks(0, giftCardPayments(purchase.cents)),
      paid: 1,
      description: 'Gift card',
    },
    { ...shopper.wallet, downDefault: payers.first, scheduledDefault: payers.later },
  );
}

/** Books the order and orders the card. Answers the card's token, or why not. */
export function buyGiftCard(
  shopper: Shopper,
  purchase: Purchase,
  payers: Payers,
  issuedAfterMs: number,
): string | Refused {
  const store = findGiftCardStore(purchase.merchantUuid);
  const { wallet, orders } = shopper;
  // A null or unknown token finds no account, and the undefined it leaves is refused as bad input
  // below.
  const accounts = [payers.first, payers.later].map((token) =>
    wallet.accounts.find((one) => one.token === token),
  );
  if (!store || !isOnSale(shopper, purchase) || accounts.includes(undefined))
    return { code: 'bad_input_error' };
  if (isProviderDown(store)) return { code: 'provider_error' };
  if (!accounts.every((account) => account && canPay(account))) return { code: 'authorization_error' };
  if (wallet.refusedTokens.has(payers.first ?? '')) return { code: 'not_approved_error' };
  if (purchase.cents > availableLimit(shopper))
    return {
      code: 'not_approved_error',
      sub_code: orders.length ? 'exceeded_max_open_orders' : 'exceeds_new_customer_order_threshold',
    };

  // The refusals all lie above this line, so nothing has been booked when one is given. The order
  // has to be built before it joins the list, because its number comes from how many orders there
  // are.
  const uuid = newUuid();
  const order = giftCardOrder(uuid, shopper, purchase, payers);
  orders.unshift({ ...order, is_gift_card_order: true });
  grantExtraMoves(shopper);
  const card = makeCard(uuid, store, purchase.cents, purchase.currency, timeText(Date.now()));
  heldBy(shopper).unshift({ card, issuedAt: Date.now() + issuedAfterMs, orderUuid: order.order_uuid });
  return uuid;
}
