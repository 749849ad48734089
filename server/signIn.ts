import { makeShopper } from './data/shoppers';
import { fieldError, Refusal, sendWithTokens, type Body, type Call } from './http';
import { newUuid } from './ids';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { SignIn } from './sessions';
import { findShopper, type Shopper } from './state';
import { checkSecret } from './tries';

const levels = { simple: 'shopper:authz:simple_signup', full: 'shopper:authz:full' } as const;

export const accountStatus = (shopper: Shopper) => ({
  authorization_level: levels[shopper.level],
  email: shopper.email,
  has_kyc: shopper.hasKyc,
  has_pin: shopper.pin !== null,
  need_ssn: false,
});

/** Answers a step of an unfinished sign-in: the tokens stand for what was reached so far. */
export function moveOn(c: Call, signIn: SignIn, extra: Body = {}) {
  const { session } = c.get('caller');
  const family = session?.kind === 'signing-in' ? session.family : newUuid();
  return sendWithTokens(
    c,
    { family, kind: 'signing-in', signIn },
    { flow: signIn.flow, go_to: signIn.step, ...extra },
  );
}

export function signedIn(c: Call, shopper: Shopper, flow: SignIn['flow'] = 'login') {
  return sendWithTokens(
    c,
    { family: newUuid(), kind: 'member', shopperId: shopper.id, level: shopper.level },
    { flow, go_to: 'continue', ...accountStatus(shopper) },
  );
}

/** The sign-in that the caller's tokens stand for, if it has reached one of these steps. */
export function signInAt(c: Call, ...steps: string[]): SignIn {
  const { session, hasDeadToken } = c.get('caller');
  if (hasDeadToken) throw new Refusal(401, {});
  if (session?.kind !== 'signing-in' || !session.signIn)
    throw new Refusal(403, { error: 'start_with_the_phone' });
  if (!steps.includes(session.signIn.step)) throw new Refusal(400, { error: 'not_the_pending_step' });
  return session.signIn;
}

const signUpSteps = ['signup_form', 'email_otp', 'pin', 'billing_address_form', 'residency_address_form'];

/** The same for a form of the full sign-up, which a shopper may come back to: the steps after it then follow anew. */
export function signUpAt(c: Call, step: string, ...others: string[]): SignIn {
  const isSigningUp = c.get('caller').session?.signIn?.flow === 'signup';
  const later = isSigningUp ? signUpSteps.slice(signUpSteps.indexOf(step) + 1) : [];
  return signInAt(c, step, ...others, ...later);
}

/** Makes the account that a sign-up has led to. Where the answer got lost, the last step comes again and finds it. */
export function openAccount(
  c: Call,
  signIn: SignIn,
  more: Pick<Shopper, 'level' | 'hasKyc' | 'pin'> & Partial<Shopper>,
) {
  const state = c.get('state');
  const known = findShopper(state, (one) => one.phone === signIn.phone);
  if (known && known.id === signIn.openedId) return known;
  if (known) throw new Refusal(400, { code: 'phone_already_in_use' });
  const shopper = makeShopper({
    phone: signIn.phone,
    email: signIn.email ?? '',
    firstName: signIn.firstName ?? '',
    lastName: signIn.lastName ?? '',
    dob: signIn.dob ?? '',
    country: signIn.country,
    locale: signIn.locale ?? (signIn.country === 'CA' ? 'en-CA' : 'en-US'),
    ssnVerified: signIn.ssnGiven === true,
    ...more,
  });
  state.shoppers.set(shopper.id, shopper);
  signIn.openedId = shopper.id;
  return shopper;
}

export const checkPin = (c: Call, shopper: Shopper, pin: string, field = 'pin') =>
  checkSecret(c, `pin ${shopper.id}`, pin === shopper.pin, fieldError(c, field, 'wrongPin'));

export function readNewPin(c: Call, pin: string, confirmation: unknown, field = 'pin'): string {
  if (!/^\d{4}$/.test(pin)) throw fieldError(c, field, 'pinForm');
  if (confirmation !== undefined && confirmation !== pin) throw fieldError(c, field, 'pinMismatch');
  return pin;
}

export function saveSignUpAddresses(shopper: Shopper, billing: AddressRecord, home: AddressRecord) {
  shopper.billingAddresses = [
    { ...billing, is_default: true },
    ...shopper.billingAddresses
      .filter((address) => address.formatted_address !== billing.formatted_address)
      .map((address) => ({ ...address, is_default: false })),
  ];
  shopper.homeAddress = home;
}
