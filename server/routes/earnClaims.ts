/*
 * Lets a member claim an offer, withdraw the claim, or use it up by a check-in with a card or a
 * receipt. A claim goes into the shopper's open claims and raises the day's count. Both check-ins
 * first look for the claim with findClaim and then call checkIn, which books a pending reward,
 * closes the claim and remembers the offer. That memory refuses a second check-in until the offer
 * is claimed anew.
 */
import { Hono } from 'hono';
import {
  DAILY_GLOBAL_LIMIT_REACHED,
  DAILY_SITE_LIMIT_REACHED,
  OFFER_CATEGORY_ALREADY_ACCEPTED,
  OfferCategories,
  OfferRedemptionMethod,
} from '@/features/rewards/earn/model/earnConstants';
import { claimsOf, findOffer, newClaim, offerAsSent, openClaims, type Claim } from '../data/earnOffers';
import { addPendingReward } from '../data/spends';
import { isCard } from '../data/wallet';
import { member, notFound, readBody, recordsOf, Refusal, send, textOf, type ServerEnv } from '../http';
import { perShopper } from '../perShopper';
import type { Shopper } from '../state';

export const earnClaimRoutes = new Hono<ServerEnv>();

const PARTNER = '/rewards/v1/upside';
/**
 * Compared with claims.made, which grows with each new claim and is not lowered when one ends. The
 * fifth claim passes with made at 4; the sixth is refused.
 */
const CLAIMS_A_DAY = 5;

const refuse = (error_code: string, status: 400 | 409 = 400) => new Refusal(status, { error_code });

/** What was checked in and not claimed again since. */
const checkedInOf = perShopper(() => new Set<string>());

earnClaimRoutes.post(`${PARTNER}/offers/claim`, async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const offer = findOffer(textOf(body.offer_uuid));
  // The location must belong to the offer, and a mismatch answers just like an unknown offer. The
  // brand named here is the one that is always gone, so that this answer can be provoked.
  if (!offer || offer.locationUuid !== body.location_uuid || offer.brand.name === 'Gone Gas')
    throw notFound('offer');

  const claims = claimsOf(shopper);
  const open = openClaims(shopper);
  // Comes before all the limits: repeating a claim returns the old expiry, even when the day's
  // count is used up, and changes nothing. Further down, the category check would refuse the offer
  // because of its own claim.
  const earlier = open.find((claim) => claim.offer === offer);
  if (earlier) return send(c, { offer_accepted_expires_at: earlier.expiresAt });
  if (offer.brand.name === 'Busy Diner') throw refuse(DAILY_SITE_LIMIT_REACHED);
  if (claims.made >= CLAIMS_A_DAY) throw refuse(DAILY_GLOBAL_LIMIT_REACHED);
  // One open claim for each category. Withdrawing or using it frees the category again.
  if (open.some((claim) => claim.offer.offer_category === offer.offer_category))
    throw refuse(OFFER_CATEGORY_ALREADY_ACCEPTED);

  const claim = newClaim(offer);
  claims.open.push(claim);
  claims.made += 1;
  // A new claim allows a new check-in; without this, findClaim would go on refusing the offer.
  checkedInOf(shopper).delete(offer.uuid);
  return send(c, { offer_accepted_expires_at: claim.expiresAt });
});

function endClaim(shopper: Shopper, claim: Claim) {
  const claims = claimsOf(shopper);
  // Compares the object itself, so the claim must come from the shopper's own list. The list is
  // replaced, not changed in place, and the day's count stays.
  claims.open = claims.open.filter((one) => one !== claim);
}

earnClaimRoutes.delete(`${PARTNER}/offers/:uuid`, (c) => {
  const shopper = member(c);
  const claim = openClaims(shopper).find(({ offer }) => offer.uuid === c.req.param('uuid'));
  if (!claim) throw notFound('claim');
  endClaim(shopper, claim);
  return send(c, {});
});

/** The claim that a check-in may use up. */
function findClaim(shopper: Shopper, offerUuid: string, method: string): Claim {
  // Has to come first: a check-in closes the claim, so a repeat would otherwise be told that there
  // is no claim.
  if (checkedInOf(shopper).has(offerUuid)) throw refuse('ALREADY_CHECKED_IN', 409);
  const claim = openClaims(shopper).find(({ offer }) => offer.uuid === offerUuid);
  if (!claim) throw notFound('claim');
  if (!claim.offer.redemption_methods.includes(method)) throw refuse('METHOD_NOT_OFFERED');
  return claim;
}

/** What the demo shopper has bought: a tank, or a bag of things. */
const GALLONS = 10;
const BAG_CENTS = 2400;

function checkIn(shopper: Shopper, claim: Claim) {
  const { brand, discounts, offer_category } = claim.offer;
  // The offer's own position stands in for the shopper's, since only the name and the logo are
  // taken from the result.
  const { name, brand: logoUrl } = offerAsSent(claim.offer, claim.offer.position).location;
  const [{ discount_per_gallon, fuel_sign_price, percent_off = 0 }] = discounts;
  const isGas = offer_category === OfferCategories.GAS;
  // The cap is turned into cents. Without one it stays Infinity, and Math.min below leaves the
  // amount alone.
  const cap = Math.round((brand.cap ?? Infinity) * 100);
  // Gas pays by the gallon: 0.25 off gives 0.25 × 10 × 100 = 250 cents. Elsewhere a share of the
  // bag counts: 0.1 of 2400 is 240 cents, or 200 if the cap is 2. The rate is sent for the latter
  // only, as a whole percentage.
  addPendingReward(shopper, {
    title: name ?? brand.name,
    kind: 'gasAndDining',
    logoUrl,
    cents: isGas
      ? Math.round((discount_per_gallon?.amount ?? 0) * GALLONS * 100)
      : Math.min(cap, Math.round(BAG_CENTS * percent_off)),
    orderCents: isGas ? Math.round((fuel_sign_price?.amount ?? 0) * GALLONS * 100) : BAG_CENTS,
    ...(!isGas && { rate: Math.round(percent_off * 100) }),
  });
  // Closing the claim and remembering the offer belong together. Closing alone would turn a
  // repeated check-in into a missing claim instead of a conflict.
  endClaim(shopper, claim);
  checkedInOf(shopper).add(claim.offer.uuid);
}

earnClaimRoutes.post(`${PARTNER}/offers/check-in`, async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const [place] = recordsOf([body.user_coordinates]);
  // The source of the position is required as well as the two numbers. All this is tested before
  // the claim is looked up, so a bad request leaves it open.
  if (typeof place?.latitude !== 'number' || typeof place.longitude !== 'number' || !textOf(place.source))
    throw new Refusal(400, { error: 'position_needed' });
  checkIn(shopper, findClaim(shopper, textOf(body.offer_uuid), OfferRedemptionMethod.CARD));
  return send(c, {});
});

/**
 * The first bytes that a picture of each format must have.
 */
const beginnings: Record<string, number[]> = {
  jpeg: [0xff, 0xd8, 0xff],
  png: [0x89, 0x50, 0x4e, 0x47],
};

/** The partner takes the parts in this order only, and looks into the picture. */
earnClaimRoutes.post(`${PARTNER}/offers/check-in/receipt`, async (c) => {
  const shopper = member(c);
  const form = await c.req.formData().catch(() => {
    throw refuse('NOT_A_FORM');
  });
  // Object.fromEntries keeps the order in which the names first came, so the joined keys test
  // presence, order and the lack of extra parts in one comparison.
  const parts = Object.fromEntries(form as unknown as Iterable<[string, string | File]>);
  const { image_format: format, image } = parts;
  if (Object.keys(parts).join() !== 'offer_uuid,image_format,image' || !(image instanceof File))
    throw refuse('FORM_INCOMPLETE');
  // Type, file name and format field must agree: for "png" that means image/png and receipt.png.
  if (image.type !== `image/${format}` || image.name !== `receipt.${format}`) throw refuse('FORMAT_UNCLEAR');
  const bytes = new Uint8Array(await image.arrayBuffer());
  // Object.hasOwn keeps words such as "constructor" from finding something inherited. A format
  // without an entry gets an empty list, so its picture only has to be non-empty.
  const beginning = Object.hasOwn(beginnings, String(format)) ? beginnings[String(format)] : [];
  if (!bytes.length || beginning.some((byte, i) => bytes[i] !== byte)) throw refuse('RECEIPT_UNREADABLE');

  checkIn(shopper, findClaim(shopper, textOf(parts.offer_uuid), OfferRedemptionMethod.RECEIPT));
  return send(c, {});
});

// Shows the cards among the shopper's accounts, leaving out accounts of other kinds and passing on
// just the short id and the logo.
earnClaimRoutes.get(`${PARTNER}/cards`, (c) =>
  send(
    c,
    member(c)
      .wallet.accounts.filter(isCard)
      .map(({ account_short_id, card_logo_url }) => ({
        last_four: account_short_id,
        network_logo_url: card_logo_url,
      })),
  ),
);
