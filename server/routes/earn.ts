/*
 * Finds cash-back offers near a place, lists what the shopper has claimed and adds up what was
 * earned. Searches exist for members and for anonymous callers, and both run through searchOffers,
 * which filters, sorts and cuts the list before offerAsSent shapes it. Claims and spend books are
 * kept per shopper in the data modules. The claims read here are made and ended by the routes in
 * earnClaims.
 */
import { Hono } from 'hono';
import { OfferCategories } from '@/features/rewards/earn/model/earnConstants';
import type { Position } from '@/platform/location';
import {
  allOffers,
  brands,
  claimsOf,
  metersBetween,
  offerAsSent,
  openClaims,
  type Offer,
} from '../data/earnOffers';
import { spendBookOf, spendKinds, wordingIn, type SpendKind } from '../data/spends';
import { member, notFound, readBody, Refusal, send, textsOf, type Call, type ServerEnv } from '../http';
import { storePicture } from '../pages/stores/storePictures';
import { MINUTE } from '../time';

export const earnRoutes = new Hono<ServerEnv>();

const PARTNER = '/rewards/v1/upside';

/**
 * Accepts a missing value as an empty object, so that it ends in the same refusal as a wrong one.
 * Numbers sent as text are refused too, and further fields are dropped.
 */
function positionOf(value: unknown): Position {
  const { latitude, longitude } = (value ?? {}) as Partial<Position>;
  if (typeof latitude !== 'number' || typeof longitude !== 'number')
    throw new Refusal(400, { error: 'position_needed' });
  return { latitude, longitude };
}

/**
 * Offers that have no percent_off count as 0, which keeps them out of the top list.
 */
const percentOf = ({ discounts }: Offer) => discounts[0].percent_off ?? 0;

/** What gives back most comes first, and each store once. */
const bestOf = (offers: Offer[]) =>
  offers
    .filter((offer, i) => percentOf(offer) && offers.findIndex(({ brand }) => brand === offer.brand) === i)
    .sort((a, b) => percentOf(b) - percentOf(a));

/** Nearest first, without what the shopper has claimed. */
async function searchOffers(c: Call, isTop: boolean) {
  const body = await readBody(c);
  // Two places matter: the distance filter and the order go by the centre of the search, while the
  // offers are sent in relation to where the shopper is.
  const centre = positionOf(body.location);
  const shopperAt = positionOf(body.user_location);
  const categories = textsOf(body.offerCategories);
  const { shopper } = c.get('caller');
  const claimed = shopper ? openClaims(shopper).map(({ offer }) => offer) : [];
  // A missing radius becomes NaN, no distance is <= NaN, and so nothing is found. An empty list of
  // categories, on the other hand, means all of them.
  const found = allOffers(c.get('state'))
    .map((offer) => ({ offer, meters: metersBetween(centre, offer.position) }))
    .filter(({ offer, meters }) => meters <= Number(body.radius) && !claimed.includes(offer))
    .filter(({ offer }) => categories.length === 0 || categories.includes(offer.offer_category))
    .sort((a, b) => a.meters - b.meters)
    .map(({ offer }) => offer);
  // The list is sorted by distance already, so bestOf looks at the nearest offer of each brand.
  // Its sort is stable, which leaves equal percentages nearest first.
  const sorted = isTop ? bestOf(found) : found;
  // A count that is missing, zero or not a number falls back to the full length.
  const wanted = Number(body.desiredOfferCount) || sorted.length;
  return send(
    c,
    sorted.slice(0, wanted).map((offer) => offerAsSent(offer, shopperAt)),
  );
}

// Registers both searches twice, once for members and once under /anonymous. Only the member
// routes call member(c), and they do it for the check alone, as its result is not used.
for (const [path, isTop] of [
  ['/offers', false],
  ['/offers/top', true],
] as const) {
  earnRoutes.post(`${PARTNER}${path}`, (c) => {
    member(c);
    return searchOffers(c, isTop);
  });
  earnRoutes.post(`${PARTNER}/anonymous${path}`, (c) => searchOffers(c, isTop));
}

earnRoutes.get(`${PARTNER}/offers/categories`, (c) => {
  const titles = { GAS: 'Gas', RESTAURANT: 'Restaurants', GROCERY: 'Groceries', CONVENIENCE: 'Convenience' };
  return send(
    c,
    Object.values(OfferCategories).map((code) => ({ code, title: titles[code] })),
  );
});

earnRoutes.post(`${PARTNER}/onboard`, (c) => {
  claimsOf(member(c)).isEnrolled = true;
  return send(c, {});
});

earnRoutes.post(`${PARTNER}/offers/claimed`, async (c) => {
  const shopper = member(c);
  const shopperAt = positionOf((await readBody(c)).coordinates);
  return send(
    c,
    openClaims(shopper).map(({ offer, expiresAt }) => ({
      ...offerAsSent(offer, shopperAt),
      offer_accepted_expires_at: expiresAt,
    })),
  );
});

earnRoutes.get('/v5/spends/earnings', (c) => {
  const shopper = member(c);
  // Only entries described as "Created" count as earned; other entries of the history would
  // distort the sums.
  const earned = spendBookOf(shopper).history.filter(({ description }) => description === 'Created');
  const sum = (entries: typeof earned) => entries.reduce((cents, one) => cents + one.amount_in_cents, 0);
  const monthAgo = Date.now() - 30 * 24 * 60 * MINUTE;
  const total = sum(earned);
  // Entries without a kind are counted as promotions. The same fallback is needed in the filter
  // below, or their amount would be missing from the categories.
  const kinds = [...new Set(earned.map(({ kind }) => kind ?? 'promotion'))] as SpendKind[];
  return send(c, {
    total_earnings: total,
    total_earnings_last_30_days: sum(earned.filter((one) => Date.parse(one.created_at) > monthAgo)),
    categories: kinds.map((kind) => {
      // Shares are rounded one by one, so they need not add up to 100: three equal kinds give 33
      // each. With a total of 0 the share is 0, which avoids a division by zero.
      const amount = sum(earned.filter((one) => (one.kind ?? 'promotion') === kind));
      return {
        title: wordingIn(shopper.locale, spendKinds[kind].name),
        amount,
        percentage: total ? Math.round((amount / total) * 100) : 0,
      };
    }),
  });
});

earnRoutes.get('/pages/images/offers/:file', (c) => {
  // The first group is greedy, so a slug may hold hyphens: "a-b-logo.svg" gives "a-b" and "logo".
  // A name of another form leaves slug undefined, finds no brand and ends as not found.
  const [, slug, kind] = /^(.+)-(logo|background)\.svg$/.exec(c.req.param('file')) ?? [];
  const id = brands.findIndex((one) => one.slug === slug);
  const picture = id >= 0 && storePicture({ ...brands[id], id }, kind);
  if (!picture) throw notFound('picture');
  return c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' });
});
