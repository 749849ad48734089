/*
 * Serves the settings of a shopper's account: profile, email, PIN, locale, consents, alerts,
 * payment fees and closing it. Most handlers take the shopper from `member(c)` and change that
 * object in place; there is no separate save step. Their checks stand before the writes, so a
 * refused request leaves these settings as they were. Two routes find their target in another way:
 * email verification goes by the token in its path, and cookie consent can fall back to the
 * session.
 */
import { Hono } from 'hono';

import { convenienceFee, isCard } from '../data/wallet';
import {
  done,
  fieldError,
  member,
  notFound,
  readBody,
  Refusal,
  say,
  send,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import { isOwed } from '../orderBook';
import { profileOf, underwritingOf } from '../profile';
import type { Locale } from '../locales';
import { endOtherSessions } from '../sessions';
import { checkPin, readNewPin } from '../signIn';
import type { Shopper } from '../state';
import { checkSsn, isEmailTaken, readEmail } from '../validation';

export const accountRoutes = new Hono<ServerEnv>();

const settings = '/v1/customer/customer-dashboard/profiles';

accountRoutes.get('/v2/shopper/profile', (c) => send(c, profileOf(member(c))));

accountRoutes.post(`${settings}/emails`, async (c) => {
  const shopper = member(c);
  const email = readEmail(c, (await readBody(c)).email);
  if (isEmailTaken(c.get('state'), email, shopper.id))
    throw new Refusal(400, { errors: [{ code: 'email_already_in_use' }] });
  // Has to run before the new address is stored. Saving the same address again keeps its verified
  // mark; a different one loses it.
  if (email !== shopper.email) shopper.emailVerified = false;
  shopper.email = email;
  return done(c);
});

accountRoutes.post('/v1/customer/email/:token/verify', (c) => {
  const { emailTokens, shoppers } = c.get('state');
  // The token leads to a shopper id and the id to the shopper, so a link also ends in the 400 when
  // its account has been closed. The token is not used up here: opening the link twice gives the
  // same answer.
  const shopper = shoppers.get(emailTokens.get(c.req.param('token')) ?? '');
  if (!shopper) throw new Refusal(400, { error: 'link_is_not_valid' });
  shopper.emailVerified = true;
  return done(c);
});

/** Whoever has a PIN must give it. The app shows this call's `error` as it comes. */
function checkPinToClose(c: Call, shopper: Shopper, pin: string) {
  // Simple accounts are opened with a null PIN and can be closed without one.
  if (shopper.pin === null) return;
  try {
    checkPin(c, shopper, pin);
  } catch (error) {
    // Only refusals get the shopper's wording; any other error is a real failure and passes
    // through unchanged.
    if (!(error instanceof Refusal)) throw error;
    const text = say(c, error.status === 429 ? 'tooManyTries' : 'wrongPin');
    // Keeps the status and the other fields of the refusal. `error` must come after the spread, or
    // the original one would win.
    throw new Refusal(error.status, { ...(error.body as object), error: text });
  }
}

accountRoutes.post(`${settings}/terminate`, async (c) => {
  const state = c.get('state');
  const shopper = member(c);
  // The PIN comes before the debts, so a wrong one is answered without telling anything about open
  // orders.
  checkPinToClose(c, shopper, textOf((await readBody(c)).pin));
  // One order is enough, through an owed payment or a loan balance above 0. Orders without loan
  // details count as 0.
  const owes = shopper.orders.some(
    (order) =>
      order.payment_details.some(isOwed) ||
      (order.long_term_lending_details?.current_balance_in_cents ?? 0) > 0,
  );
  if (owes) throw new Refusal(400, { error: say(c, 'outstandingOrders') });
  state.shoppers.delete(shopper.id);
  return done(c);
});

accountRoutes.get(`${settings}/notification-settings`, (c) =>
  send(c, { push_status: member(c).pushSubscribed }),
);

accountRoutes.post('/v4/users/change-pin', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  checkPin(c, shopper, textOf(body.current_pin));
  // `readNewPin` can still refuse, and then the old PIN stays. Other sessions are ended after this
  // line, so a failed change signs nobody out.
  shopper.pin = readNewPin(c, textOf(body.new_pin), body.confirm_new_pin, 'new_pin');
  const { session } = c.get('caller');
  if (body.logout_all_other === true && session) endOtherSessions(c.get('state'), shopper.id, session);
  return c.body(null, 201);
});

const locales: Locale[] = ['en-US', 'es-US', 'en-CA', 'fr-CA'];
accountRoutes.post('/v3/users/locale', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  // Looking the text up in the list turns it into a `Locale`. The match is exact: `en-us` is
  // refused.
  const locale = locales.find((one) => one === textOf(body.locale));
  if (!locale) throw new Refusal(400, { locale: ['unknown'] });
  shopper.locale = locale;
  // This mark is only set here, never cleared: changing to another locale later keeps the consent.
  if (locale === 'es-US' && body.consented === true) shopper.isClearedForSpanish = true;
  return c.body(null, 200);
});

accountRoutes.get('/v5/shopper/auth/consent/data_sharing_opt_out', (c) =>
  send(c, { is_consented: member(c).dataSharingOptOut }),
);

accountRoutes.post('/v5/shopper/auth/consent', async (c) => {
  const shopper = member(c);
  const { consent_type, is_consented } = await readBody(c);
  if (consent_type !== 'data_sharing_opt_out' || typeof is_consented !== 'boolean')
    throw new Refusal(400, { consent_type: ['unknown'] });
  shopper.dataSharingOptOut = is_consented;
  return send(c, { is_consented });
});

/** Without "acted" the app only asks what holds: a choice that was made stands. */
accountRoutes.post('/v5/shopper/cookie-consent', async (c) => {
  const { acted, all } = await readBody(c);
  if (typeof all !== 'boolean') throw new Refusal(400, { all: ['required'] });
  const { shopper, session } = c.get('caller');
  // A signed-in shopper keeps the choice on the account, another caller on the session. With
  // neither, nothing is stored and the answer repeats `all`.
  const keeper = shopper ?? session;
  if (keeper && acted === true) keeper.trackingConsent = all;
  // A stored `false` wins over a sent `true` when `acted` is missing, because `??` passes over
  // null and undefined but not over false.
  return send(c, { all: keeper?.trackingConsent ?? all });
});

/** What a payment method costs on top; the app stores the answer as it comes. */
accountRoutes.post('/v1/fddr/', async (c) => {
  const shopper = member(c);
  // Without an override the scheduled default is priced. A token that is not in the wallet is
  // refused, while having no token at all gives an empty list of fees.
  const wanted = textOf((await readBody(c)).payment_method_override) || shopper.wallet.scheduledDefault;
  const account = shopper.wallet.accounts.find((one) => one.token === wanted);
  if (wanted && !account) throw notFound('payment_method');
  const fees = account && isCard(account) ? [{ payment_method_token: account.token, ...convenienceFee }] : [];
  return send(c, { fees });
});

accountRoutes.get('/v1/virtualcard/underwriting', (c) => send(c, underwritingOf(member(c))));

accountRoutes.get('/v1/subscription/alerts', (c) => send(c, member(c).unseenAlerts));

accountRoutes.post('/v1/subscription/alerts/seen', async (c) => {
  const shopper = member(c);
  const id = textOf((await readBody(c)).shopper_alert_id);
  if (!id) throw fieldError(c, 'shopper_alert_id', 'required');
  // An unknown or already seen id removes nothing and still gets the same answer, so the call can
  // be repeated.
  shopper.unseenAlerts = shopper.unseenAlerts.filter((alert) => alert.shopper_alert_id !== id);
  return send(c, { seen: true });
});

accountRoutes.post('/v5/shopper/auth/ssn', async (c) => {
  const shopper = member(c);
  // The number is checked but not stored on the shopper; only the fact that it passed is kept.
  checkSsn((await readBody(c)).ssn);
  shopper.ssnVerified = true;
  return c.body(null, 200);
});
