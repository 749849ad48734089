/*
 * Sells gift cards and manages the ones a shopper holds: listing, marking as used and sharing.
 * Cards are looked up among those issued to the caller, so somebody else's card is simply not
 * found. A purchase either goes straight through buyGiftCard or is stored as a web checkout, whose
 * address the app then opens. The last two routes tell about a store and need no member.
 */
import { Hono } from 'hono';

import {
  buyGiftCard,
  detailsOf,
  findGiftCardStore,
  type HeldCard,
  isOnSale,
  isProviderDown,
  issuedCardsOf,
} from '../giftCards';
import {
  type Call,
  member,
  notFound,
  numberInQuery,
  originOf,
  readBody,
  recordsOf,
  Refusal,
  send,
  type ServerEnv,
  textOf,
} from '../http';
import { newUuid } from '../ids';
import { readEmail } from '../validation';

export const giftCardRoutes = new Hono<ServerEnv>();

function storeOf(uuid = '') {
  const store = findGiftCardStore(uuid);
  if (!store) throw notFound('store');
  return store;
}

/**
 * The search covers the caller's own issued cards and returns the card itself, not a copy made
 * here. The routes below change it in place.
 */
function findCard(c: Call, isWanted: (held: HeldCard) => boolean) {
  const held = issuedCardsOf(member(c)).find(isWanted);
  if (!held) throw notFound('gift_card');
  return held.card;
}
const cardWith = (c: Call, uuid: string) => findCard(c, ({ card }) => card.uuid === uuid);

giftCardRoutes.get('/v2/giftcards/cards', (c) => {
  const uuid = c.req.query('merchant_uuid');
  const store = uuid ? storeOf(uuid) : undefined;
  // A card needs the flag for its own state: show_available if it can be used, show_used if not.
  // With neither set to "true" the list is empty; with both, all states are shown.
  const cards = issuedCardsOf(member(c))
    .map(({ card }) => card)
    .filter((card) => c.req.query(card.available ? 'show_available' : 'show_used') === 'true')
    .filter((card) => !store || card.merchant_uuid === store.merchant_uuid);
  const offset = numberInQuery(c, 'offset', 0, 0);
  // The page is cut after the filters, so offset counts matching cards: offset 20 and limit 10
  // give positions 20 to 29. An offset past the end gives an empty list.
  return send(c, { gift_cards: cards.slice(offset, offset + numberInQuery(c, 'limit', cards.length)) });
});

giftCardRoutes.get('/v1/giftcards/card/order/:uuid', (c) =>
  send(c, { gift_cards: [findCard(c, ({ orderUuid }) => orderUuid === c.req.param('uuid'))] }),
);

giftCardRoutes.get('/v1/giftcards/card/:token', (c) =>
  send(c, { gift_cards: [cardWith(c, c.req.param('token'))] }),
);

giftCardRoutes.post('/v1/giftcards/new-card', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  // The method for the later payments also covers the first one, unless the shopper named another
  // for the down payment.
  const later = textOf(body.payment_method_token);
  const bought = buyGiftCard(
    shopper,
    {
      merchantUuid: textOf(body.merchant_uuid),
      cents: Number(body.amount_in_cents),
      currency: textOf(body.currency),
    },
    { first: textOf(body.downpayment_method_token) || later, later },
    c.get('state').options.giftCardAfterMs,
  );
  // A string is the id of the new card; anything else describes a failure. The 202 tells the app
  // that the card is ordered and may still have to be fetched.
  if (typeof bought === 'string') return send(c, { gift_card_uuid: bought }, 202);
  // The refusal is a list with one entry. It repeats the caller's retry identifier, or makes one,
  // so that another attempt can refer to this one.
  throw new Refusal(400, [{ ...bought, retry_identifier: textOf(body.retry_identifier) || newUuid() }]);
});

giftCardRoutes.post('/v3/api/checkout/create-gc', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const merchantUuid = textOf(recordsOf([body.gift_card_specific_data])[0]?.gift_card_merchant_uuid);
  const cents = Number(body.total_original_currency_amount_in_cents);
  const currency = textOf(body.currency_code);
  // Tested before anything is stored, so a checkout never starts for a card that isn't on sale.
  if (!isOnSale(shopper, { merchantUuid, cents, currency })) throw new Refusal(400, { error: 'not_on_sale' });
  const uuid = newUuid();
  // Remembers what is to be paid under the id that goes into the address. Amount, currency and
  // store stay on the server and don't have to be trusted to the link.
  c.get('state').webCheckouts.set(uuid, {
    uuid,
    shopperId: shopper.id,
    kind: 'gift-card',
    amountInCents: cents,
    currency,
    merchantUuid,
    done: false,
  });
  return send(c, { checkout_url: `${originOf(c)}/pages/checkout/gift-card?checkout=${uuid}` });
});

giftCardRoutes.post('/v2/giftcards/card/set-status', async (c) => {
  const { status, gift_card_uuid } = await readBody(c);
  const card = cardWith(c, textOf(gift_card_uuid));
  // Only these two words are known, and the test has to come before the assignment: any other
  // status would otherwise mark the card as used.
  if (status !== 'used' && status !== 'available') throw new Refusal(400, { status: ['unknown'] });
  card.available = status === 'available';
  return send(c, {});
});

giftCardRoutes.put('/v1/giftcards/share/:uuid', async (c) => {
  const card = cardWith(c, c.req.param('uuid'));
  const body = await readBody(c);
  const share = {
    share_name: textOf(body.share_name),
    share_email: readEmail(c, body.share_email),
    share_message: textOf(body.share_message),
    share_send_date: textOf(body.share_send_date),
  };
  // A missing date is caught here as well, since Date.parse gives NaN for a text that is no date.
  if (!share.share_name || Number.isNaN(Date.parse(share.share_send_date)))
    throw new Refusal(400, { error: 'name_and_date_required' });
  // share_email shows that the card was given away before. It still refuses when set-status has
  // made the card available again.
  if (card.share_email || !card.available) throw new Refusal(409, { error: 'gift_card_is_gone' });
  // Sharing writes the recipient onto the card and takes it out of use in one step, so the giver's
  // list counts it as used.
  Object.assign(card, share, { available: false });
  return send(c, {}, 202);
});

// The shopper may be undefined here, so details can be asked for without signing in.
giftCardRoutes.get('/v1/giftcards/details', (c) =>
  send(c, detailsOf(c.get('caller').shopper, storeOf(c.req.query('merchant_uuid')))),
);

giftCardRoutes.get('/v1/giftcards/providers/status/:uuid', (c) =>
  send(c, { status: isProviderDown(storeOf(c.req.param('uuid'))) ? 'DOWN' : 'UP' }),
);
