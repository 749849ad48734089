/*
 * Leads a visitor through sign-in or sign-up, one request per step. A handler fetches the running
 * `SignIn` by naming the steps it serves, checks the body and passes a copy with the next `step`
 * to `moveOn`; `signedIn` ends the walk. The phone number decides between login, full and simple
 * sign-up. A full sign-up goes through code, form, email code, PIN and two addresses, and its
 * account is opened at the last of them. A simple account is opened right after the email code and
 * can be completed later with identity, address and PIN.
 */
import { Hono } from 'hono';

import { DEMO_CODE } from '../data/shoppers';
import {
  done,
  fieldError,
  readBody,
  Refusal,
  say,
  send,
  textOf,
  type Body,
  type Call,
  type ServerEnv,
} from '../http';
import { newToken } from '../ids';
import type { Locale } from '../locales';
import type { SignIn } from '../sessions';
import {
  checkPin,
  moveOn,
  openAccount,
  readNewPin,
  saveSignUpAddresses,
  signedIn,
  signInAt,
  signUpAt,
} from '../signIn';
import { findShopper, type Shopper } from '../state';
import { checkSecret } from '../tries';
import {
  checkSsn,
  countryOfPhone,
  isAdultDob,
  isEmailTaken,
  isPhone,
  readAddress,
  readEmail,
} from '../validation';

export const authRoutes = new Hono<ServerEnv>();

/**
 * Numbers with a fixed answer, whoever calls. The same `Refusal` object is thrown for each
 * request, so code that catches one must not change it.
 */
const refusedPhones: Record<string, Refusal> = {
  '+12125550190': new Refusal(400, { phone: ['invalid_phone_voip'] }),
  '+12125550191': new Refusal(423, { error: 'user_blocked' }),
  '+12125550192': new Refusal(429, { error: 'too_many_attempts' }),
};
const FIRST_CALL_REFUSED = '+12125550193';

async function phoneStep(c: Call) {
  const state = c.get('state');
  const body = await readBody(c);
  const phone = textOf(body.phone);
  if (!isPhone(phone)) throw new Refusal(400, { phone: ['invalid_phone'] });
  if (refusedPhones[phone]) throw refusedPhones[phone];
  // Refuses every other call: the first is noted and gets 403, the second finds the note, passes
  // and clears it below, and a third would be refused again.
  if (phone === FIRST_CALL_REFUSED && !state.attestationRefused.has(phone)) {
    state.attestationRefused.add(phone);
    throw new Refusal(403, { error: 'attestation_refused' });
  }
  state.attestationRefused.delete(phone);

  const known = findShopper(state, (shopper) => shopper.phone === phone);
  const isGuest = c.get('caller').session?.kind === 'guest';
  // A known number goes by the level of its account, whatever the session is. An unknown one
  // becomes a simple sign-up in a guest session or when it ends in 99.
  const isSimple = known ? known.level === 'simple' : isGuest || phone.endsWith('99');
  // A known simple account gets the flow `simple_signup` too, so the flow alone does not mean that
  // the account is new. `phoneCodeStep` tells the two apart by looking for the shopper.
  return moveOn(c, {
    step: isSimple ? 'simple_otp' : 'otp',
    flow: isSimple ? 'simple_signup' : known ? 'login' : 'signup',
    phone,
    country: countryOfPhone(phone),
    locale: known?.locale,
    usesLayer: body.enable_plaid_layer_v3 === true,
  });
}

async function phoneCodeStep(c: Call) {
  const signIn = signInAt(c, 'otp', 'simple_otp', 'web_simple_otp');
  await checkCode(c, signIn);
  const shopper = findShopper(c.get('state'), (one) => one.phone === signIn.phone);
  // An existing simple account is signed in by the code alone; a new one still has to give an
  // email. A login goes on to the PIN instead.
  if (signIn.flow === 'simple_signup')
    return shopper ? signedIn(c, shopper, signIn.flow) : moveOn(c, { ...signIn, step: 'simple_email' });
  if (signIn.flow === 'login') return moveOn(c, { ...signIn, step: 'pin' });
  return moveOn(c, { ...signIn, step: signIn.usesLayer ? 'layer' : 'signup_form' });
}

/**
 * Ends a simple sign-up: the account is opened here without a PIN or identity. Other flows go on
 * to the PIN, and nothing is opened yet.
 */
async function emailCodeStep(c: Call) {
  const signIn = signInAt(c, 'email_otp', 'simple_email_otp', 'web_simple_email_otp');
  await checkCode(c, signIn);
  if (signIn.flow !== 'simple_signup') return moveOn(c, { ...signIn, step: 'pin' });
  const shopper = openAccount(c, signIn, { level: 'simple', hasKyc: false, pin: null });
  return signedIn(c, shopper, signIn.flow);
}

async function checkCode(c: Call, signIn: SignIn) {
  const { code } = await readBody(c);
  // Text and email codes use the same key for a phone number, so `checkSecret` does not tell them
  // apart. The error is built beforehand and handed over for the case of a wrong code.
  checkSecret(c, `code ${signIn.phone}`, textOf(code) === DEMO_CODE, fieldError(c, 'code', 'wrongCode'));
}

authRoutes.post('/v5/shopper/auth/phone', phoneStep);
authRoutes.post('/v5/shopper/auth/simple/phone', phoneStep);
/** No carrier answers here, so the text code is asked for in every case. */
authRoutes.post('/v5/shopper/auth/sna/verify', (c) => moveOn(c, signInAt(c, 'otp', 'simple_otp')));

// The three path variants share their handlers. What counts is the step that the sign-in has
// reached, not the variant in the path.
for (const kind of ['', 'simple/', 'web-simple/']) {
  authRoutes.post(`/v5/shopper/auth/${kind}otp`, phoneCodeStep);
  authRoutes.post(`/v5/shopper/auth/${kind}email-otp`, emailCodeStep);
  authRoutes.post(`/v5/shopper/auth/${kind}otp/resend`, (c) => {
    // The result is not needed: the call only makes sure that a code is awaited. No new code is
    // made, as `checkCode` compares with the fixed `DEMO_CODE`.
    signInAt(c, 'otp', 'simple_otp', 'web_simple_otp');
    return done(c);
  });
  authRoutes.post(`/v5/shopper/auth/${kind}email-otp/resend`, (c) => {
    signInAt(c, 'email_otp', 'simple_email_otp', 'web_simple_email_otp');
    return done(c);
  });
}
authRoutes.post('/v5/shopper/auth/otp/voice', (c) => {
  signInAt(c, 'otp', 'simple_otp', 'web_simple_otp');
  return done(c);
});

async function readFreeEmail(c: Call): Promise<{ email: string; body: Body }> {
  const body = await readBody(c);
  const email = readEmail(c, body.email);
  if (isEmailTaken(c.get('state'), email)) throw new Refusal(409, { email: [say(c, 'emailTaken')] });
  return { email, body };
}

async function changeEmail(c: Call) {
  // Unlike the steps that pass a copy to `moveOn`, this one writes to the sign-in itself, so it
  // relies on `signInAt` returning the stored object. The step stays the same.
  const signIn = signInAt(c, 'email_otp', 'simple_email_otp', 'web_simple_email_otp');
  const { email } = await readFreeEmail(c);
  // The tokens stay as they are: only the address behind them changes.
  signIn.email = email;
  return send(c, { email });
}
authRoutes.put('/v5/shopper/auth/email', changeEmail);
authRoutes.put('/v5/shopper/auth/simple/email', changeEmail);

authRoutes.post('/v5/shopper/auth/simple/email', async (c) => {
  // Also accepted while the email code is awaited, so a visitor can go back and give another
  // address.
  const signIn = signInAt(c, 'simple_email', 'simple_email_otp');
  const { email } = await readFreeEmail(c);
  return moveOn(c, { ...signIn, email, step: 'simple_email_otp' });
});

/** Answers of the sign-up form that belong to a number. */
const refusedSignups: Record<string, Refusal> = {
  '+12125550195': new Refusal(400, { code: 'country_is_unavailable' }),
  '+12125550196': new Refusal(400, { code: 'phone_already_in_use' }),
  '+12125550197': new Refusal(409, {
    is_duplicate_account: true,
    phone_last_two_digits: '32',
    duplicate_account_reasons: ['same_name_and_dob'],
  }),
};

/**
 * Gathers the errors of all four fields before refusing, so that one answer can mark them
 * together. Callers spread or assign the result as it is, so a key added here would also land in
 * the sign-in and on the shopper.
 */
function readIdentity(c: Call, body: Body) {
  const errors: Record<string, string[]> = {};
  const firstName = textOf(body.first_name);
  const lastName = textOf(body.last_name);
  const dob = textOf(body.dob);
  if (!firstName) errors.first_name = [say(c, 'required')];
  if (!lastName) errors.last_name = [say(c, 'required')];
  if (!isAdultDob(dob)) errors.dob = [say(c, 'invalidDob')];
  if (body.tos !== true) errors.tos = [say(c, 'required')];
  if (Object.keys(errors).length > 0) throw new Refusal(400, errors);
  return { firstName, lastName, dob };
}

/**
 * An unknown locale gives undefined and no refusal; callers then keep the locale they already
 * have.
 */
const readLocale = (value: unknown): Locale | undefined =>
  (['en-US', 'es-US', 'en-CA', 'fr-CA'] as const).find((locale) => locale === value);

authRoutes.post('/v5/shopper/auth/signup', async (c) => {
  // `layer` is accepted as well, so the form can be sent without asking the provider for prefilled
  // data.
  const signIn = signUpAt(c, 'signup_form', 'web_simple_signup_form', 'layer');
  const body = await readBody(c);
  if (refusedSignups[signIn.phone]) throw refusedSignups[signIn.phone];
  const identity = readIdentity(c, body);
  const email = readEmail(c, body.email);
  if (isEmailTaken(c.get('state'), email)) throw fieldError(c, 'email', 'emailTaken');
  // The number may be left out, but one that is sent must pass. Only `ssnGiven` goes on to the
  // next step, not the number.
  if (body.ssn !== undefined) checkSsn(body.ssn);
  return moveOn(c, {
    ...signIn,
    ...identity,
    email,
    locale: readLocale(body.locale) ?? signIn.locale,
    ssnGiven: body.ssn !== undefined,
    step: 'email_otp',
  });
});

/** A simple account that goes on to complete itself. */
function simpleMember(c: Call): Shopper {
  // The order decides the answer: a dead token gives 401 before the missing shopper would give
  // 403, and only then does the level count.
  const { shopper, hasDeadToken } = c.get('caller');
  if (hasDeadToken) throw new Refusal(401, {});
  if (!shopper) throw new Refusal(403, { error: 'sign_in_required' });
  if (shopper.level !== 'simple') throw new Refusal(400, { error: 'account_is_complete' });
  return shopper;
}

authRoutes.post('/v5/shopper/auth/simple/signup', async (c) => {
  const shopper = simpleMember(c);
  const body = await readBody(c);
  if (refusedSignups[shopper.phone]) throw refusedSignups[shopper.phone];
  const user = (body.user ?? {}) as Body;
  const identity = readIdentity(c, user);
  const address = readAddress(c, (body.address ?? {}) as Body, shopper.country);
  // Stands after all reads, so a wrong field or address leaves the account unchanged. `hasKyc` is
  // what `pinStep` asks for before a first PIN may be chosen; the level stays `simple` until then.
  Object.assign(shopper, identity, { hasKyc: true, locale: readLocale(user.locale) ?? shopper.locale });
  // Only one address is asked for here, so it serves as both billing and home address.
  saveSignUpAddresses(shopper, address, address);
  return signedIn(c, shopper, 'simple_signup');
});

authRoutes.post('/v5/shopper/auth/signup/provider', async (c) => {
  const signIn = signInAt(c, 'layer', 'signup_form');
  const { public_token } = await readBody(c);
  // A missing token or one that ends in `-refused` does not stop the sign-up: the form follows in
  // both cases, only without prefilled fields.
  const isKnown = textOf(public_token) !== '' && !textOf(public_token).endsWith('-refused');
  const user_prefill = {
    first_name: 'Jordan',
    last_name: 'Avery',
    dob: '05/21/1990',
    // One address belongs to one account, and a second number may sign up too.
    email: `jordan.avery.${signIn.phone.slice(-4)}@example.com`,
  };
  return moveOn(c, { ...signIn, step: 'signup_form' }, isKnown ? { user_prefill } : {});
});

authRoutes.post('/v5/shopper/auth/oauth', async (c) => {
  const { client_id, credential } = await readBody(c);
  if (!textOf(client_id) || !textOf(credential)) throw new Refusal(400, { error: 'invalid_credential' });
  // The phone number decides who signs in; this answer only leads there.
  return moveOn(c, { step: 'phone', flow: 'login', phone: '', country: 'US' });
});

/**
 * Serves three cases. A member with a PIN confirms it, a member without one chooses it and becomes
 * a full account, and a visitor without a member session either logs in with the PIN or picks one
 * for the account to come.
 */
async function pinStep(c: Call) {
  const state = c.get('state');
  const { session, shopper } = c.get('caller');
  const body = await readBody(c);
  const pin = textOf(body.pin);
  if (session?.kind === 'member' && shopper) {
    if (shopper.pin !== null) {
      checkPin(c, shopper, pin);
      return signedIn(c, shopper);
    }
    // The identity has to be stored first, which the `simple/signup` route does.
    if (!shopper.hasKyc) throw new Refusal(400, { error: 'not_the_pending_step' });
    // Throws on a PIN that is not accepted, before the level is raised, so the account then stays
    // simple.
    shopper.pin = readNewPin(c, pin, body.confirmPin);
    shopper.level = 'full';
    return signedIn(c, shopper, 'simple_signup');
  }
  const signIn = signUpAt(c, 'pin');
  if (signIn.flow === 'login') {
    const known = findShopper(state, (one) => one.phone === signIn.phone);
    // The account can be closed between the text code and the PIN, so it is looked up again and
    // may be gone.
    if (!known) throw new Refusal(401, {});
    checkPin(c, known, pin);
    return signedIn(c, known);
  }
  // No account exists yet, so the PIN waits in the sign-in until the home address step opens one.
  return moveOn(c, { ...signIn, pin: readNewPin(c, pin, body.confirmPin), step: 'billing_address_form' });
}
authRoutes.post('/v5/shopper/auth/pin', pinStep);
authRoutes.post('/v5/shopper/auth/simple/pin', pinStep);

authRoutes.post('/v5/shopper/auth/billing-address', async (c) => {
  const body = await readBody(c);
  const { shopper } = c.get('caller');
  if (shopper) {
    const address = readAddress(c, body, shopper.country);
    // A signed-in shopper keeps the home address that is on file; without one, the billing address
    // is used for both.
    saveSignUpAddresses(shopper, address, shopper.homeAddress ?? address);
    return signedIn(c, shopper);
  }
  const signIn = signUpAt(c, 'billing_address_form');
  const billingAddress = readAddress(c, body, signIn.country);
  return moveOn(c, { ...signIn, billingAddress, step: 'residency_address_form' });
});

authRoutes.post('/v5/shopper/auth/home-address', async (c) => {
  const body = await readBody(c);
  const { shopper } = c.get('caller');
  if (shopper) {
    const home = readAddress(c, body, shopper.country);
    shopper.homeAddress = home;
    // Without the flag only the home address changes, and the billing addresses stay as they are.
    if (body.set_as_billing_address === true) saveSignUpAddresses(shopper, home, home);
    return signedIn(c, shopper);
  }
  const signIn = signInAt(c, 'residency_address_form');
  const home = readAddress(c, body, signIn.country);
  // The address has been read by now, so an invalid one leaves no half-made account and the step
  // can be repeated.
  const account = openAccount(c, signIn, { level: 'full', hasKyc: true, pin: signIn.pin ?? null });
  const { billingAddress } = signIn;
  if (billingAddress) saveSignUpAddresses(account, billingAddress, home);
  // Runs in addition to the line above when the flag is set, and in its place when the sign-in has
  // no billing address. In both cases the home address is saved as billing address too.
  if (!billingAddress || body.set_as_billing_address === true) saveSignUpAddresses(account, home, home);
  return signedIn(c, account, signIn.flow);
});

authRoutes.get('/v5/shopper/auth/link-token', (c) =>
  send(c, { plaid_link_token: `link-local-${newToken()}` }),
);
