/*
 * Hands out card tickets, turns card forms into wallet accounts and renews expiry dates. A ticket
 * has to be fetched first; `readCardForm` or the onboarding route then takes it out of
 * `wallet.cardTickets`, so it serves one submission. New cards start from `seedCard`, get a token
 * of their own and are pushed to the wallet, where the first one also fills an empty
 * `downDefault`.
 */
import { Hono } from 'hono';

import { seedCard } from '../data/wallet';
import { member, readBody, Refusal, say, send, textOf, type Body, type Call, type ServerEnv } from '../http';
import { newToken, newUuid } from '../ids';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Shopper } from '../state';
import { timeText } from '../time';
import type { TextKey } from '../texts';
import { readAddress } from '../validation';
import { findAccount } from '../wallet';

/** Adding a card and renewing its expiry. */
export const addCardRoutes = new Hono<ServerEnv>();

/** A first card opens a first, small limit. */
const FIRST_LIMIT = 30000;
/** Of every card: real ones are told apart by the beginning of their number. */
const ISSUER = 'Lakeside Bank';

addCardRoutes.get('/v2/users/me/account-creation-token', (c) => {
  // Tickets gather in a set, so fetching a second one leaves the first usable.
  const ticket = newUuid();
  member(c).wallet.cardTickets.add(ticket);
  return send(c, { account_creation_token: ticket });
});

/**
 * The beginnings do not overlap, so their order is free; a new entry that overlaps another would
 * lose to the one above it. The length is left to the caller, which lets the `bin-info` route name
 * a scheme from a few digits.
 */
const schemes: [start: RegExp, scheme: 'visa' | 'mastercard' | 'amex' | 'discover', length: number][] = [
  [/^4/, 'visa', 16],
  [/^(5[1-5]|2[2-7])/, 'mastercard', 16],
  [/^3[47]/, 'amex', 15],
  [/^6(011|5)/, 'discover', 16],
];
/**
 * With fewer digits than this, a number without a known scheme counts as mistyped and not as a
 * card of another network.
 */
const SHORTEST_NUMBER = 13;
const schemeOf = (pan: string) => schemes.find(([start]) => start.test(pan));

/** Check digit of a card number. */
function hasValidCheckDigit(pan: string): boolean {
  // Reversed, so that the check digit has index 0 and the doubled digits have odd indexes whatever
  // the length. For `59` this gives 9, then 5 doubled to 10 and reduced to 1: the total of 10 is
  // valid. An empty text adds up to 0 and passes, so callers must test the length too.
  const digits = [...pan].reverse().map(Number);
  const total = digits.reduce((sum, digit, i) => {
    const doubled = i % 2 === 1 ? digit * 2 : digit;
    return sum + (doubled > 9 ? doubled - 9 : doubled);
  }, 0);
  return total % 10 === 0;
}

const cardError = (c: Call, code: string, text: TextKey) =>
  new Refusal(400, { api_error_v1: [{ code, frontend_message: say(c, text) }] });

/** What both card forms send: expiry, security code, ticket and billing address. */
function readCardForm(c: Call, body: Body, shopper: Shopper) {
  const month = Number(textOf(body.month));
  // Two and four digits both work: `27` and `2027` give 2027.
  const year = 2000 + Number(textOf(body.year).slice(-2));
  const now = new Date();
  // Counts months on one scale, and a card stays good through its last month. 5/2027 is 24329; May
  // 2027 gives 24329 as well and passes, June gives 24330 and the card is expired.
  const isExpired = year * 12 + month < now.getUTCFullYear() * 12 + now.getUTCMonth() + 1;
  // The range is written as a negation because both comparisons are false for NaN, so a month that
  // is no number is refused too.
  if (!(month >= 1 && month <= 12) || !year || !/^\d{3,4}$/.test(textOf(body.cvc)))
    throw cardError(c, 'invalid_card', 'cardInvalid');
  if (isExpired) throw cardError(c, 'invalid_card', 'cardExpired');
  // Called for its refusals only: the address is not stored with the card.
  readAddress(
    c,
    {
      street: body.address_street,
      city: body.address_city,
      state: body.address_state,
      postal_code: body.postal_code,
      country_code: body.address_country,
    },
    shopper.country,
  );
  // `delete` tells whether the ticket was there, so checking and using it are one step. It stands
  // after the form checks, which lets a mistyped form be sent again with the same ticket. The two
  // security codes below come later, so their refusals cost the ticket.
  if (!shopper.wallet.cardTickets.delete(textOf(body.account_creation_token_uuid)))
    throw cardError(c, 'invalid_account_creation_token', 'cardTicket');
  if (body.cvc === '998') throw new Refusal(500, { error: 'card_network_unavailable' });
  if (body.cvc === '999') throw cardError(c, 'card_refused', 'cardRefused');
  return { month, year };
}

const cardAnswer = (card: PaymentMethodAccount, scheme: string) => ({
  account_token: card.token,
  is_prepaid_card: card.is_card_prepaid,
  card_scheme: scheme,
  short_id: card.account_short_id,
});

addCardRoutes.post('/card/v1/card/', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const pan = textOf(body.pan).replace(/\D/g, '');
  const [, scheme, length] = schemeOf(pan) ?? [];
  // Must stand before the general check, which would catch the same number through `!scheme` and
  // answer with the less exact text.
  if (!scheme && pan.length >= SHORTEST_NUMBER && hasValidCheckDigit(pan))
    throw cardError(c, 'invalid_card', 'cardNetwork');
  if (!scheme || pan.length !== length || !hasValidCheckDigit(pan))
    throw cardError(c, 'invalid_card', 'cardInvalid');
  const { month, year } = readCardForm(c, body, shopper);
  const { wallet } = shopper;
  // The new token, the typed expiry and the creation time follow the spread so that they replace
  // the seeded values. Of the number itself, only the last four digits are handed on.
  const card: PaymentMethodAccount = {
    ...seedCard(shopper.id, {
      name: `${scheme[0].toUpperCase()}${scheme.slice(1)}`,
      digits: pan.slice(-4),
      type: scheme === 'visa' ? 'debitCard' : 'creditCard',
      institution: ISSUER,
      scheme,
    }),
    token: newUuid(),
    expiration_month: month,
    expiration_year: year,
    created_at: timeText(Date.now()),
  };
  wallet.accounts.push(card);
  wallet.downDefault ??= card.token;
  // Raised from exactly 0 only, so a further card does not reset a limit that was already granted.
  // In collections it stays at 0.
  if (shopper.creditLimitInCents === 0 && !shopper.inCollections) shopper.creditLimitInCents = FIRST_LIMIT;
  return send(c, cardAnswer(card, scheme), 201);
});

addCardRoutes.post('/card/v1/card/verification/new-expiration', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const card = findAccount(shopper, textOf(body.account_token));
  const { month, year } = readCardForm(c, body, shopper);
  card.expiration_month = month;
  card.expiration_year = year;
  // The scheme is read back from the file name of the logo: a path like `/img/visa.svg` becomes
  // `visa`. Renaming the logo files would change this answer.
  return send(c, cardAnswer(card, card.card_logo_url?.replace(/^.*\/|\.svg$/g, '') ?? ''), 201);
});

addCardRoutes.post('/card/v1/card/bin-info', async (c) => {
  member(c);
  const pan = textOf((await readBody(c)).pan).replace(/\D/g, '');
  const [, scheme] = schemeOf(pan) ?? [];
  // Six digits are enough, and neither the full length nor the check digit is tested, so a number
  // that is still being typed gets an answer.
  if (!scheme || pan.length < 6) throw cardError(c, 'invalid_card', 'cardInvalid');
  return send(c, {
    card_scheme: scheme,
    card_type: scheme === 'visa' ? 'debit' : 'credit',
    issuer_name: ISSUER,
  });
});

addCardRoutes.post('/method-gateway/v1/opal-token', (c) => {
  member(c);
  return send(c, { token: `opal-local-${newToken()}` }, 201);
});

addCardRoutes.post('/method-gateway/v1/onboard-card', async (c) => {
  const { id, wallet } = member(c);
  const body = await readBody(c);
  const accountId = textOf(body.account_id);
  // The account id is tested first, so a request without one does not use up its ticket.
  if (!accountId || !wallet.cardTickets.delete(textOf(body.account_creation_token)))
    throw cardError(c, 'invalid_account_creation_token', 'cardTicket');
  // The last digits come from the account id, filled up with sevens from the left: `acc-12` gives
  // `7712`, an id without digits `7777`.
  const card = seedCard(id, {
    name: 'Linked card',
    digits: accountId.replace(/\D/g, '').slice(-4).padStart(4, '7'),
    type: 'creditCard',
    institution: ISSUER,
    scheme: 'mastercard',
  });
  wallet.accounts.push({ ...card, token: newUuid(), created_at: timeText(Date.now()) });
  // Takes the token from the pushed record: the copy got a new one, so `card.token` is not the
  // token to look for in the wallet.
  wallet.downDefault ??= wallet.accounts[wallet.accounts.length - 1].token;
  return send(c, {}, 201);
});
