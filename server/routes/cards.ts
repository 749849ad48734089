/*
 * Handles a member's virtual cards: handing them to a phone's wallet, listing, locking, reporting,
 * preferences, purchase requests and the store program. The routes read and change shopper.cards
 * in place, for the shopper that member returns. A card and its purchase request are joined by the
 * issuer's token, called issuer_card_token on the card and issuer_token on the request. Locking
 * and unlocking move a card between SUSPENDED and ACTIVE, and a terminated card is refused both.
 */
import { Hono } from 'hono';

import { branchesAround, placeOfPostalCode } from '../data/branches';
import { CARD_PROGRAM, lastingCardOf, ONE_TIME_CARD_NUMBER, terminateCard } from '../data/cards';
import { type PromoName, promoPath } from '../data/promos';
import {
  member,
  notFound,
  readBody,
  Refusal,
  send,
  textOf,
  type Body,
  type Call,
  type ServerEnv,
} from '../http';
import { newToken } from '../ids';
import { returnCredits } from '../lender/loans';
import { underwritingOf } from '../profile';
import type { CardPreference, VirtualCard } from '@/features/paying/virtualCards/model/types';
import type { Shopper } from '../state';
import { timeText } from '../time';

export const cardRoutes = new Hono<ServerEnv>();

/**
 * Builds a new object without card_holder_data and leaves the stored card whole, so a later
 * request can still ask for the numbers.
 */
const withoutNumbers = ({ card_holder_data, ...card }: VirtualCard): VirtualCard => card;

/**
 * Takes either of a card's two tokens and throws if neither fits, so callers needn't check for
 * undefined.
 */
function findCard(shopper: Shopper, token: string): VirtualCard {
  const card = shopper.cards.virtualCards.find(
    (one) => one.vorpla_virtual_card_token === token || one.issuer_card_token === token,
  );
  if (!card) throw notFound('card');
  return card;
}

cardRoutes.post('/v2/virtualcard/onboard', async (c) => {
  const shopper = member(c);
  const program = textOf((await readBody(c)).program_token);
  if (program !== CARD_PROGRAM) throw new Refusal(400, { program_token: ['unknown'] });
  if (underwritingOf(shopper).decisioning_status.is_eligible) lastingCardOf(shopper);
  // Worked out anew after lastingCardOf, so the answer reflects the shopper as that call left
  // them.
  return send(c, underwritingOf(shopper));
});

/**
 * Asks for no more of the card than its last four digits, so the route can also pass a bare object
 * for a one-time card. Without a home address, the address parts are empty texts.
 */
const walletData = (shopper: Shopper, card: Pick<VirtualCard, 'card_last_four'>) => ({
  opaque_payment_card: newToken(),
  display_name: 'Vorpla Card',
  last_digits: card.card_last_four,
  user_address_name: `${shopper.firstName} ${shopper.lastName}`,
  user_address_1: shopper.homeAddress?.street ?? '',
  user_city: shopper.homeAddress?.city ?? '',
  user_state: shopper.homeAddress?.state ?? '',
  user_country: shopper.country,
  user_postal_code: shopper.homeAddress?.postal_code ?? '',
  user_phone: shopper.phone,
  encrypted_pass_data: newToken(),
  activation_data: newToken(),
  ephemeral_public_key: newToken(),
});

/**
 * Only checks the body and returns nothing. Callers must await it, or they would go on before a
 * refusal is thrown.
 */
async function readWallet(c: Call) {
  const { provision_type } = await readBody(c);
  if (provision_type !== 'android_pay' && provision_type !== 'apple_pay')
    throw new Refusal(400, { provision_type: ['unknown'] });
}

cardRoutes.post('/v2/virtualcard/provision', async (c) => {
  member(c);
  await readWallet(c);
  return c.body(null, 200);
});

cardRoutes.post('/v2/virtualcard/:token/provision', async (c) => {
  const shopper = member(c);
  await readWallet(c);
  const token = c.req.param('token');
  // One-time cards are recognised by the tokens on the shopper's orders. This has to come before
  // findCard, which throws for a token that isn't among the virtual cards.
  if (shopper.orders.some((order) => order.one_time_virtual_card_tokens?.includes(token)))
    return send(c, walletData(shopper, { card_last_four: ONE_TIME_CARD_NUMBER.slice(-4) }));
  const card = findCard(shopper, token);
  // Both conditions are needed: an active card may still not be allowed into a phone's wallet, and
  // a locked one is refused even if it is.
  if (card.state !== 'ACTIVE' || !card.can_provision) throw new Refusal(400, [{ code: 'card_not_active' }]);
  return send(c, walletData(shopper, card));
});

cardRoutes.get('/v2/virtualcard/cards', (c) => {
  const shopper = member(c);
  const type = c.req.query('cardType') ?? 'multi_use';
  // Upper case makes the query match the stored states: "active,suspended" becomes ACTIVE and
  // SUSPENDED.
  const states = (c.req.query('states') ?? 'active').toUpperCase().split(',');
  const showNumbers = c.req.query('fetchCardHolderData') === 'true';
  // The limit counts cards after the filter. If it is absent, zero or not a number, the fallback
  // gives ten.
  const found = shopper.cards.virtualCards
    .filter((card) => card.card_type === type && states.includes(card.state))
    .slice(0, Number(c.req.query('limit')) || 10);
  return send(c, {
    data: found.map((card) => ({ virtual_card: showNumbers ? card : withoutNumbers(card) })),
  });
});

cardRoutes.get('/v2/virtualcard/card/:token', (c) => {
  const shopper = member(c);
  const card = findCard(shopper, c.req.param('token'));
  const request = shopper.cards.purchaseRequests.find((one) => one.issuer_token === card.issuer_card_token);
  // Spreading false or undefined adds nothing, so purchase_request is left out unless it was asked
  // for and one exists for the card.
  return send(c, {
    virtual_card: c.req.query('fetchCardHolderData') === 'true' ? card : withoutNumbers(card),
    ...(c.req.query('includePurchaseRequest') === 'true' && request && { purchase_request: request }),
  });
});

/** Locking, unlocking and reporting name the card in the body and answer a list of errors. */
async function readCard(c: Call): Promise<{ shopper: Shopper; card: VirtualCard; body: Body }> {
  const shopper = member(c);
  const body = await readBody(c);
  // Unlike findCard, this accepts only the card's own token, not the issuer's.
  const card = shopper.cards.virtualCards.find(
    (one) => one.vorpla_virtual_card_token === body.virtual_card_token,
  );
  if (!card) throw new Refusal(400, [{ code: 'card_not_found' }]);
  // Refused here for all callers, so that neither unlocking nor locking can bring a terminated
  // card back.
  if (card.state === 'TERMINATED') throw new Refusal(400, [{ code: 'card_terminated' }]);
  return { shopper, card, body };
}

cardRoutes.post('/v2/virtualcard/enable-card', async (c) => {
  const { card } = await readCard(c);
  if (card.state_reason === 'fraud_reported') throw new Refusal(400, [{ code: 'card_reported' }]);
  card.state = 'ACTIVE';
  card.state_reason = '';
  delete card.suspended_at;
  return c.body(null, 200);
});

/**
 * Locking and reporting leave the same state, so the reason is what tells them apart; enable-card
 * reads it before unlocking.
 */
function suspend(card: VirtualCard, reason: string) {
  card.state = 'SUSPENDED';
  card.state_reason = reason;
  card.suspended_at = timeText(Date.now());
}

cardRoutes.post('/v2/virtualcard/disable-card', async (c) => {
  suspend((await readCard(c)).card, 'locked_by_shopper');
  return c.body(null, 200);
});

cardRoutes.post('/v2/virtualcard/report-fraud', async (c) => {
  const { shopper, card, body } = await readCard(c);
  // The report is kept in its own list, apart from the card, whose fields hold only the current
  // state.
  shopper.cards.fraudReports.push({
    virtual_card_token: card.vorpla_virtual_card_token,
    problem: textOf(body.select_a_problem),
  });
  suspend(card, 'fraud_reported');
  return c.body(null, 200);
});

cardRoutes.get('/vorpla-card/v1/card/user/programs/:program/token-activation', (c) => {
  member(c);
  return send(c, { android_pay_token_reference_id: '', apple_pay_token_reference_id: '' });
});

// Both calls are acknowledged without changing anything, but they still need a signed-in member
// and a readable body.
for (const path of ['token-activation/auto', 'user/programs/:program/resolve-yellow'])
  cardRoutes.post(`/vorpla-card/v1/card/${path}`, async (c) => {
    member(c);
    await readBody(c);
    return c.body(null, 200);
  });

cardRoutes.post('/v3/vorpla-card/set-card-preference', async (c) => {
  const { cards } = member(c);
  const { card_preferences } = await readBody(c);
  const wanted = (Array.isArray(card_preferences) ? card_preferences : []) as CardPreference[];
  // The cast above checks nothing, so an entry may still be null. Its product type then becomes an
  // empty text, which isn't in the list, and the whole request is refused.
  const areKnown = wanted.every(
    (one: CardPreference | null) =>
      ['vorpla-payinfour', 'vorpla-payinfull'].includes(one?.product_type ?? '') &&
      Number.isInteger(one?.priority),
  );
  if (wanted.length === 0 || !areKnown) throw new Refusal(400, { card_preferences: ['invalid'] });
  // Replaces the earlier preferences as a whole and copies just these two fields, so extra ones in
  // the body aren't stored.
  cards.preferences = wanted.map(({ priority, product_type }) => ({ priority, product_type }));
  return c.body(null, 200);
});

cardRoutes.get('/v3/vorpla-card/:program/fetch-card-preferences', (c) =>
  send(c, { card_preferences: member(c).cards.preferences }),
);

// Requests made on demand are left out here and listed by the next route, together with their
// cards.
cardRoutes.get('/api/v1/virtualcard/purchase-request', (c) =>
  send(c, { purchase_requests: member(c).cards.purchaseRequests.filter((request) => !request.is_on_demand) }),
);

cardRoutes.get('/v2/virtualcard/purchase-requests', (c) => {
  const shopper = member(c);
  const showNumbers = c.req.query('include_vc_card_holder_data') === 'true';
  const entries = shopper.cards.purchaseRequests
    .filter((request) => request.is_on_demand)
    .flatMap((request) => {
      // A request whose card is gone or terminated gives an empty list, which flatMap drops, so
      // each entry sent has both parts.
      const card = shopper.cards.virtualCards.find((one) => one.issuer_card_token === request.issuer_token);
      return card && card.state !== 'TERMINATED'
        ? [{ virtual_card: showNumbers ? card : withoutNumbers(card), purchase_request: request }]
        : [];
    });
  return send(c, entries);
});

cardRoutes.delete('/api/v1/virtualcard/purchase-request/:uuid', (c) => {
  const shopper = member(c);
  const request = shopper.cards.purchaseRequests.find((one) => one.uuid === c.req.param('uuid'));
  if (!request) throw notFound('purchase_request');
  // The request is compared as an object and stays in hand after leaving the list; its uuid and
  // token are still needed for the credits and the card below.
  shopper.cards.purchaseRequests = shopper.cards.purchaseRequests.filter((one) => one !== request);
  returnCredits(shopper, request.uuid);
  if (c.req.query('terminateVirtualCard') === 'true') terminateCard(shopper, request.issuer_token);
  return c.body(null, 200);
});

/**
 * Shared by the list and the signup answer, so that both describe the same program.
 */
const STORE_PROGRAM = { cpm_name: 'Vorpla in stores', cpm_tag: 'vorpla-till' };

cardRoutes.get('/v1/cpm/store-details', (c) =>
  send(c, member(c).cards.hasJoinedStores ? [STORE_PROGRAM] : []),
);

cardRoutes.post('/v1/cpm/signup', async (c) => {
  const shopper = member(c);
  // Upper case first, so the code is accepted however the shopper types it.
  const code = textOf((await readBody(c)).cpm_code).toUpperCase();
  if (code !== 'VORPLA') throw new Refusal(404, { error: 'store_code_not_found' });
  shopper.cards.hasJoinedStores = true;
  const step = (picture: PromoName, title: string, subtitle: string) => ({
    image: promoPath(picture, 'square'),
    title,
    subtitle,
  });
  return send(c, {
    ...STORE_PROGRAM,
    welcome: { image: promoPath('card', 'square') },
    cpm_steps: [
      step('style', 'Pick your things', 'Anything in the store counts.'),
      step('card', 'Show your card', 'Hold your phone to the reader.'),
      step('payInFour', 'Pay in 4', 'The first payment is due today.'),
    ],
  });
});

cardRoutes.post('/v1/cpm/nearby-stores', async (c) => {
  member(c);
  const { distance_in_miles, lat, lng, postalCode } = await readBody(c);
  const distance = Number(distance_in_miles);
  // Checks the type and not whether the value is truthy, because 0 is a valid latitude or
  // longitude.
  const isPoint = typeof lat === 'number' && typeof lng === 'number';
  // The range is written as a negated condition to catch NaN: an unreadable distance fails both
  // comparisons and is refused, whereas "below 1 or above 51" would let it through.
  if (!(distance >= 1 && distance <= 51) || (!isPoint && !textOf(postalCode)))
    throw new Refusal(400, { error: 'distance_and_place_required' });
  // A point wins over a postal code if both are sent. A postal code without a known place gives an
  // empty list, not an error.
  const center = isPoint ? { lat, lng } : placeOfPostalCode(textOf(postalCode));
  return send(c, center ? branchesAround(center, distance) : []);
});
