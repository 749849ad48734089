/*
 * Opens an account in three posts: the form, the code sent to the phone, then the billing address.
 * The form's values travel in the sign-in record, which moveOn receives with the name of the next
 * step and signInAt hands back to the handler of that step. The account itself is opened only in
 * the last post.
 */
import { Hono } from 'hono';

import { DEMO_CODE } from '../data/shoppers';
import { done, fieldError, readBody, Refusal, say, textOf, type ServerEnv } from '../http';
import { moveOn, openAccount, readNewPin, saveSignUpAddresses, signedIn, signInAt } from '../signIn';
import { findShopper } from '../state';
import { checkSecret } from '../tries';
import { countryOfPhone, isAdultDob, isEmailTaken, isPhone, readAddress, readEmail } from '../validation';

/** The sign-up whose one form asks for everything, the PIN included. */
export const olderSignUpRoutes = new Hono<ServerEnv>();

olderSignUpRoutes.post('/v4/users/signup', async (c) => {
  const state = c.get('state');
  const body = await readBody(c);
  const phone = textOf(body.phone_number);
  if (!isPhone(phone)) throw new Refusal(400, { phone_number: ['invalid_phone'] });
  // The phone is looked up before the rest of the form is checked, so a known number answers 409
  // even when other fields are bad. A number ending in 47 sends back '47'.
  const known = findShopper(state, (shopper) => shopper.phone === phone);
  if (known) throw new Refusal(409, { is_duplicate_account: true, phone_last_two_digits: phone.slice(-2) });
  const email = readEmail(c, body.email);
  if (isEmailTaken(state, email)) throw fieldError(c, 'email', 'emailTaken');
  for (const field of ['first_name', 'last_name'])
    if (!textOf(body[field])) throw fieldError(c, field, 'required');
  if (!isAdultDob(textOf(body.dob))) throw fieldError(c, 'dob', 'invalidDob');
  // Only the boolean true counts as consent; the text 'true' is refused.
  if (body.tos !== true) throw fieldError(c, 'tos', 'required');
  return moveOn(c, {
    step: 'otp',
    flow: 'signup',
    phone,
    country: countryOfPhone(phone),
    email,
    firstName: textOf(body.first_name),
    lastName: textOf(body.last_name),
    dob: textOf(body.dob),
    pin: readNewPin(c, textOf(body.pin), undefined),
  });
});

olderSignUpRoutes.post('/v4/users/otp', async (c) => {
  const signIn = signInAt(c, 'otp');
  const { otp_password } = await readBody(c);
  const refusal = new Refusal(400, { error: say(c, 'wrongCode') });
  checkSecret(c, `code ${signIn.phone}`, textOf(otp_password) === DEMO_CODE, refusal);
  const known = findShopper(c.get('state'), (shopper) => shopper.phone === signIn.phone);
  // Spreading signIn keeps the values gathered so far and replaces only the step. A login whose
  // phone belongs to no shopper goes on to the billing address, like a sign-up.
  if (known && signIn.flow === 'login') return moveOn(c, { ...signIn, step: 'pin' });
  return moveOn(c, { ...signIn, step: 'billing_address' });
});

for (const path of ['/v4/users/otp/resend', '/v4/users/otp/voice'])
  olderSignUpRoutes.post(path, (c) => {
    signInAt(c, 'otp');
    return done(c);
  });

olderSignUpRoutes.post('/v4/users/billing-address', async (c) => {
  const signIn = signInAt(c, 'billing_address');
  // The address is read before the account is opened, so a refused address leaves no half-made
  // shopper behind.
  const address = readAddress(c, await readBody(c), signIn.country);
  const shopper = openAccount(c, signIn, { level: 'full', hasKyc: true, pin: signIn.pin ?? null });
  saveSignUpAddresses(shopper, address, address);
  return signedIn(c, shopper, 'signup');
});
