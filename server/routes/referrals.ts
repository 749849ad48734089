/*
 * Gives a member a link for inviting friends, along with the amounts in cents; the v2 answer adds
 * the friend's share to what v1 tells.
 */
import { Hono } from 'hono';

import type { ReferralLinkResponse, ReferralLinkResponseV2 } from '@/features/rewards/referrals/model/types';
import { member, originOf, send, type Call, type ServerEnv } from '../http';

export const referralRoutes = new Hono<ServerEnv>();

const FOR_THE_SHOPPER = 2000;
const FOR_THE_FRIEND = 1000;
const LEAST_PURCHASE = 4000;

/** Opens the app, as the service's own link would on a phone. */
const linkOf = (c: Call) => {
  const { id, firstName } = member(c);
  // NFD splits an accented letter into letter and mark, so it has to come before the replace,
  // which then drops just the mark: "Zoë Ann" becomes "zoeann". A name without Latin letters
  // leaves the part before the hyphen empty.
  const name = firstName
    .normalize('NFD')
    .replace(/[^a-z]/gi, '')
    .toLowerCase();
  return `${originOf(c)}/?invited_by=${name}-${id.slice(0, 6)}`;
};

referralRoutes.get('/v1/shopper/referral-link', (c) =>
  send(c, {
    referral_link: linkOf(c),
    award_amount_cents: FOR_THE_SHOPPER,
    minimum_purchase_requirement_amount_in_cents: LEAST_PURCHASE,
  } satisfies ReferralLinkResponse),
);

referralRoutes.get('/v2/shopper/referral-link', (c) =>
  send(c, {
    referral_link: linkOf(c),
    referrer_amount_in_cents: FOR_THE_SHOPPER,
    referree_amount_in_cents: FOR_THE_FRIEND,
    minimum_purchase_requirement_amount_in_cents: LEAST_PURCHASE,
  } satisfies ReferralLinkResponseV2),
);
