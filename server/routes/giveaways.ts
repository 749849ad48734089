/*
 * Serves marketing giveaways: what one is, how a shopper subscribes, and how they enter.
 * Subscribing sets flags on the shopper's participation record, and entering adds the giveaway id
 * to the `entered` set of that same record. Subscribing therefore comes first, because entry is
 * refused while the subscriptions for that giveaway are incomplete. Both entry routes, by id and
 * by slug, end in the same function.
 */
import { Hono } from 'hono';

import {
  closedGiveaway,
  entriesOf,
  giveawayNamed,
  participationOf,
  slugOf,
  subscriptionsOf,
  winners,
} from '../data/giveaways';
import {
  member,
  memberNamed,
  notFound,
  readBody,
  Refusal,
  send,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';

export const giveawayRoutes = new Hono<ServerEnv>();

const base = '/v3/tracking/marketing-giveaways';

function giveawayOf(c: Call) {
  const id = c.req.param('id') ?? '';
  // The closed giveaway is refused before the lookup, so it answers 403 and not 404.
  if (id === closedGiveaway) throw new Refusal(403, { error: 'not_for_this_shopper' });
  const giveaway = giveawayNamed(id, c.req.header('ab-variant') ?? '');
  if (!giveaway) throw notFound('giveaway');
  return { id, giveaway };
}

giveawayRoutes.get(`${base}/subscriptions`, (c) =>
  send(c, subscriptionsOf(member(c), c.req.query('giveaway_id') ?? '')),
);

giveawayRoutes.post(`${base}/subscriptions`, async (c) => {
  const shopper = member(c);
  const { email, subscribe_email, country_code, number, subscribe_sms } = await readBody(c);
  const participation = participationOf(shopper);
  // Only the shopper's own email address counts. The branches exclude each other, so a request
  // that asks for both with a matching email sets `hasEmails` alone.
  if (subscribe_email === true && textOf(email) === shopper.email) participation.hasEmails = true;
  else if (subscribe_sms === true && textOf(country_code) && textOf(number)) participation.hasTexts = true;
  else throw new Refusal(400, { error: 'nothing_to_subscribe' });
  return send(c, {});
});

giveawayRoutes.get(`${base}/:id`, (c) => send(c, giveawayOf(c).giveaway));
giveawayRoutes.get(`${base}/:id/winners`, (c) => send(c, giveawayOf(c).id === '3' ? winners : []));
giveawayRoutes.get(`${base}/:id/users/entries`, (c) => {
  const { shopper } = c.get('caller');
  // Signed-out callers get 0 before the giveaway is looked up, so for them an unknown id is not a
  // 404.
  return send(c, shopper ? entriesOf(shopper, giveawayOf(c).id) : 0);
});

async function enter(c: Call, id: string) {
  const shopper = memberNamed(c, textOf((await readBody(c)).user_uuid));
  const now = Date.now();
  const giveaway = giveawayNamed(id, '');
  // Both ends of the period are inclusive. An unknown giveaway or a date that does not parse
  // counts as not open.
  const isOpen =
    giveaway && Date.parse(giveaway.start_time_utc) <= now && now <= Date.parse(giveaway.end_time_utc);
  if (!isOpen || subscriptionsOf(shopper, id).overall_status === 'incomplete')
    throw new Refusal(400, { error: 'not_ready' });
  // `entered` is a set, so entering twice succeeds twice but leaves one id.
  participationOf(shopper).entered.add(id);
  return send(c, {}, 201);
}

giveawayRoutes.post(`${base}/:id/opt-ins`, (c) => enter(c, giveawayOf(c).id));

/**
 * Turns a slug back into an id by trying the three known ids; an unmatched slug becomes an empty
 * id.
 */
const idOfSlug = (slug: string) => ['1', '2', '3'].find((id) => slugOf(id) === slug) ?? '';
const ofUser = `${base}/slugs/:slug/opt-ins/:user`;
giveawayRoutes.post(ofUser, (c) => enter(c, idOfSlug(c.req.param('slug'))));
giveawayRoutes.get(`${ofUser}/exists`, (c) => {
  const shopper = memberNamed(c, c.req.param('user'));
  return send(c, { exists: participationOf(shopper).entered.has(idOfSlug(c.req.param('slug'))) });
});
