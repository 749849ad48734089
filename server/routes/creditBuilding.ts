/*
 * Enrols shoppers in credit building, takes them out again, checks their identity and shows a
 * payment history. Most of the state lies on the shopper: the level, the time of joining, the
 * credit limit and the standing of the number check. Joining raises the limit by a fixed boost and
 * leaving lowers it by the same amount, so both go by the level to keep the sum right.
 */
import { Hono } from 'hono';

import {
  done,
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
import { CREDIT_BUILDING_BOOST, creditBuildingStatus } from '../profile';
import type { Shopper } from '../state';
import { checkSsn, isAdultDob, ssnProblem } from '../validation';

/** The programme that tells the credit bureaus what was paid in time. */
export const creditBuildingRoutes = new Hono<ServerEnv>();

const path = '/v1/shopper/vorpla-up';

creditBuildingRoutes.get(path, (c) => send(c, creditBuildingStatus(member(c))));

/** A number that isn't taken changes nothing but the standing of the check, which the answer tells. */
function takeSsn(shopper: Shopper, ssn: unknown): boolean {
  shopper.ssnProblem = ssnProblem(ssn);
  // Verification is not withdrawn here: a refused number after an accepted one sets ssnProblem but
  // leaves ssnVerified true.
  if (!shopper.ssnProblem) shopper.ssnVerified = true;
  return !shopper.ssnProblem;
}

creditBuildingRoutes.post(path, async (c) => {
  const shopper = member(c);
  const { ssn, address_id } = await readBody(c);
  const standing = creditBuildingStatus(shopper).vorpla_up_status;
  if (!standing.available || !standing.has_completed_order || !standing.ach_primary_payment_method)
    throw new Refusal(422, { error: 'not_available' });
  if (address_id && !shopper.billingAddresses.some(({ id }) => id === address_id)) throw notFound('address');
  // An address takes the number's place, also of one that was refused.
  if (!textOf(ssn)) shopper.ssnProblem = undefined;
  // True without a number as well, since the address then stands in for it. A refused number skips
  // the enrolment, yet the answer is still a normal status that tells the problem.
  const isTaken = !textOf(ssn) || takeSsn(shopper, ssn);
  // The level guards the boost: a second post by an enrolled shopper must not raise the limit
  // again.
  if (isTaken && shopper.vorplaUpLevel === 0) {
    shopper.vorplaUpLevel = 1;
    shopper.vorplaUpSince = Date.now();
    shopper.creditLimitInCents += CREDIT_BUILDING_BOOST;
  }
  return send(c, creditBuildingStatus(shopper));
});

creditBuildingRoutes.delete(path, (c) => {
  const shopper = member(c);
  // The boost comes off only if the shopper is enrolled, so deleting twice lowers the limit once.
  // This has to run before the level is reset.
  if (shopper.vorplaUpLevel > 0) shopper.creditLimitInCents -= CREDIT_BUILDING_BOOST;
  shopper.vorplaUpLevel = 0;
  return send(c, creditBuildingStatus(shopper));
});

function checkName(c: Call, body: Body) {
  const shopper = member(c);
  // Base sensitivity ignores case and accents, so "jose" matches "José", while a different letter
  // does not.
  const isSame = (name: unknown, known: string) =>
    textOf(name).localeCompare(known, 'en', { sensitivity: 'base' }) === 0;
  if (!isAdultDob(textOf(body.dob))) throw new Refusal(400, { dob: ['invalid_dob'] });
  if (!isSame(body.first_name, shopper.firstName) || !isSame(body.last_name, shopper.lastName))
    throw new Refusal(400, { first_name: ['unable_to_verify'] });
  return shopper;
}

creditBuildingRoutes.post(`${path}/verify`, async (c) => {
  checkName(c, await readBody(c));
  return done(c);
});

creditBuildingRoutes.post(`${path}/verify-ssn`, async (c) => {
  const shopper = member(c);
  takeSsn(shopper, (await readBody(c)).ssn);
  return send(c, creditBuildingStatus(shopper));
});

creditBuildingRoutes.post('/v2/shopper/vorpla-up/verify-ssn', async (c) => {
  const body = await readBody(c);
  const shopper = checkName(c, body);
  // Runs after the name check and before anything is written, so a number that makes checkSsn
  // throw leaves the shopper as before.
  checkSsn(body.ssn);
  shopper.ssnVerified = true;
  shopper.ssnProblem = undefined;
  return c.body(null, 200);
});

/** Nothing is reported of a new member. The others have paid in time since the January of last year, but for one month. */
creditBuildingRoutes.get('/v2/shopper/vorpla-up/history', (c) => {
  const { vorplaUpLevel, vorplaUpSince } = member(c);
  // Joining through the post route sets vorplaUpSince, so those members get an empty list. A
  // history goes to shoppers with a level but no such time.
  if (vorplaUpLevel === 0 || vorplaUpSince) return send(c, { payment_history: [] });
  const now = new Date();
  const thisYear = now.getUTCFullYear();
  // The current year ends with the current month: in March getUTCMonth() is 2, which gives months
  // 1 to 3. The year before has all twelve, and i === 4 makes May the one with "false". The
  // statuses are strings, not booleans.
  const monthsOf = (year: number) =>
    Array.from({ length: year === thisYear ? now.getUTCMonth() + 1 : 12 }, (_, i) => ({
      month: i + 1,
      paymentStatus: String(year === thisYear || i !== 4),
    }));
  return send(c, {
    payment_history: [thisYear, thisYear - 1].map((year) => ({ year, months: monthsOf(year) })),
  });
});
