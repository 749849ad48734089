/*
 * Pins down the rules of the sign-in forms by calling their helpers directly, without drawing a
 * screen or starting a store. Most checks spread a valid fixture and break one thing in it, so a
 * failure points to a single rule. Many expected messages are written out in English and have to
 * change together with the translations.
 */
import {
  isPOBoxAddress,
  postalCodeValid,
  validateAddress,
} from '@/features/shopper/address/model/addressHelpers';
import { describeGenericError, formatTypedPhone } from './phone/phoneHelpers';
import { isPinCreated, validatePin } from './model/pinHelpers';
import { hiddenFields, type SignupValues, toSignupRequest, validateSignup } from './model/signupHelpers';
import { showFailure } from './stepMessagesHelpers';

/**
 * The two disallowed entries are what lastFourCharacters makes of "+14155550132" and what dobYear
 * makes of "05/21/1990".
 */
const newPin = { isCreated: true, isConfirmed: false, disallowed: ['0132', '1990'] };
/**
 * With isCreated off, "1111" passes in the table below: an existing PIN is judged by presence and
 * length alone, or shoppers with a weak one couldn't enter it.
 */
const knownPin = { ...newPin, isCreated: false };

it.each([
  ['', knownPin, 'PIN is required'],
  ['123', knownPin, 'Your PIN must be 4 numbers in length'],
  ['1111', knownPin, undefined],
  ['1111', newPin, 'For added security, we do not allow that PIN.'],
  ['6789', newPin, 'For added security, we do not allow that PIN.'],
  ['0132', newPin, 'For added security, we do not allow that PIN.'],
  ['1990', newPin, 'For added security, we do not allow that PIN.'],
  ['4321', newPin, undefined],
  ['1122', newPin, undefined],
])('judges the PIN "%s"', (pin, rules, message) => {
  // The empty confirmPin does no harm here, since isConfirmed is false in both rule sets.
  expect(validatePin({ pin, confirmPin: '' }, rules).pin).toBe(message);
});

it('wants a new PIN twice only where it is confirmed', () => {
  const rules = { ...newPin, isConfirmed: true };
  expect(validatePin({ pin: '2580', confirmPin: '' }, rules).confirmPin).toBe('Please re-enter your PIN');
  expect(validatePin({ pin: '2580', confirmPin: '2581' }, rules).confirmPin).toBe('PIN does not match');
  // The same empty confirmation that failed above passes once isConfirmed is off.
  expect(validatePin({ pin: '2580', confirmPin: '' }, newPin).confirmPin).toBeUndefined();
  // A login creates a PIN only for a simple sign-up user, as the third case shows; the sign-up
  // flow does so for everybody.
  expect([isPinCreated('login', false), isPinCreated('signup', false), isPinCreated('login', true)]).toEqual([
    false,
    true,
    true,
  ]);
});

// At most ten digits are shown. The leading 1 of "1 415 555 0132" is dropped as the country code,
// while "415-555-01329" loses its eleventh digit. "4155" shows that a number is already formatted
// while it is being typed.
it.each([
  ['+14155550132', '(415) 555-0132'],
  ['1 415 555 0132', '(415) 555-0132'],
  ['415-555-01329', '(415) 555-0132'],
  ['4155', '(415) 5'],
  ['', ''],
])('shows the number "%s" as "%s"', (typed, shown) => {
  expect(formatTypedPhone(typed, 'US')).toBe(shown);
});

it('words the codes that belong to no field', () => {
  // Two codes go in and one text comes out. The next check passes a plain string, so both shapes
  // have to be accepted.
  expect(describeGenericError(['invalid_recaptcha', 'missing_recaptcha'])).toBe(
    'Incorrect CAPTCHA. Please, try again.',
  );
  expect(describeGenericError('anything')).toBe('Unknown error occured');
});

// "12 Boxwood Street" and "4 Post Road" contain "box" and "post", so looking for either word alone
// would refuse real streets.
it.each([
  ['PO Box 12', true],
  ['P.O. Box 12', true],
  ['Post Office Box 9', true],
  ['Case postale 40', true],
  ['12 Boxwood Street', false],
  ['4 Post Road', false],
])('knows whether "%s" is a post-office box', (street, isBox) => {
  expect(isPOBoxAddress(street)).toBe(isBox);
});

const address = {
  country_code: 'US',
  street: '12 Main Street',
  street2: '',
  city: 'Denver',
  state: 'CO',
  postal_code: '80202',
};

it('checks an address as its country writes it', () => {
  const rules = { isPOBoxRefused: true, length: [3, 40] as const };
  expect(validateAddress(address, rules)).toEqual({});
  // With the country code "PR" an empty state is no error, whereas the same gap under "US" is
  // reported below.
  expect(validateAddress({ ...address, country_code: 'PR', state: '', postal_code: '00901' }, rules)).toEqual(
    {},
  );
  // "ab" is one character short of the lower bound of 3. Object.keys would also list a key whose
  // value is undefined, so validateAddress has to leave out the fields that pass.
  expect(Object.keys(validateAddress({ ...address, state: '', street: 'ab' }, rules))).toEqual([
    'street',
    'state',
  ]);
  // The Canadian code is accepted in lower case, and five digits that suit the US are refused for
  // Canada.
  expect([postalCodeValid('m5v 2t6', 'CA'), postalCodeValid('80202', 'CA')]).toEqual([true, false]);
});

const person: SignupValues = {
  ...address,
  first_name: 'Anne-Marie',
  last_name: "O'Neil",
  dob: '05/21/1990',
  email: 'anne@example.com',
  tos: true,
  mkt_sms: false,
  ssn: '123-45-6789',
  province: '',
};
/**
 * The needs of the form on its own page: no address, so the address values that person carries
 * aren't checked.
 */
const page = { address: false, email: true, ssn: true, province: false };

it('asks each shopper only for what their form shows', () => {
  // validateSignup returns a key for passing fields as well, with undefined as its value, so the
  // values are looked at and not the keys.
  expect(Object.values(validateSignup(person, page)).some(Boolean)).toBe(false);
  const empty = { ...person, email: '', ssn: '' };
  expect(validateSignup(empty, page)).toMatchObject({
    email: 'Please enter your email',
    ssn: 'Social Security Number is required',
  });
  // Without its dash "123-45" is five digits, and nine are wanted.
  expect(validateSignup({ ...person, ssn: '123-45' }, page).ssn).toMatch(/isn’t a valid/);
  expect(validateSignup(empty, { ...page, isEmailOptional: true }).email).toBeUndefined();
  // The same empty values now fail on the province alone: a field that isn't needed gets no
  // message, however empty it is.
  const inCanada = { ...page, email: false, ssn: false, province: true };
  expect(validateSignup(empty, inCanada)).toMatchObject({
    email: undefined,
    ssn: undefined,
    province: 'Please select your province of residency',
  });
});

it('sends the apostrophe that a phone typed as the plain one', () => {
  // Both names hold the curly apostrophe here, and the expected ones hold the straight one.
  const typed = { ...person, first_name: 'D’Arcy', last_name: 'O’Neil' };
  expect(toSignupRequest(typed, page).payload).toMatchObject({ first_name: "D'Arcy", last_name: "O'Neil" });
});

it('sends a Social Security number only when it was asked for, and without dashes', () => {
  expect(toSignupRequest(person, page).payload).toMatchObject({
    ssn: '123456789',
    is_in_bottom_sheet: false,
  });
  // The number is still among the values, so it is the need that keeps it out of the body.
  expect(toSignupRequest(person, { ...page, ssn: false }).payload).not.toHaveProperty('ssn');
  const sheet = { address: true, email: false, ssn: false, province: false };
  // With the city emptied the state stands in for it, which is why "CO" is expected twice.
  expect(toSignupRequest({ ...person, city: '' }, sheet).payload).toMatchObject({
    user: { first_name: 'Anne-Marie', tos: true },
    address: { city: 'CO', state: 'CO' },
    is_in_bottom_sheet: true,
  });
});

// Each row pairs a failure with the one place where it should show. A message for a field that the
// page draws goes to that field, be it a known code or a ready text such as "Taken.". The rest
// becomes the form's status: a code without a field, an address error on a page without an
// address, an unknown code or a timeout.
it.each([
  [
    { fieldErrors: { ssn: ['contact_support'] } },
    { errors: { ssn: expect.stringMatching(/contact support/) } },
  ],
  [{ fieldErrors: { email: ['Taken.'], code: ['x'] } }, { errors: { email: 'Taken.' } }],
  [
    { status: 'phone_already_in_use', fieldErrors: { code: ['phone_already_in_use'] } },
    { status: expect.stringMatching(/already has an account/) },
  ],
  // The page has no address of its own.
  [{ fieldErrors: { street: ['invalid_address'] } }, { status: expect.stringMatching(/address/) }],
  [{ fieldErrors: { error: ['something_new'] } }, { status: expect.stringMatching(/try again/) }],
  [{ status: 'timeout_error' }, { status: expect.stringMatching(/too long/) }],
])('says where it belongs why %j', (failure, shown) => {
  // Starts empty and is compared as a whole, so a row also fails when a message turns up in the
  // other place as well.
  const seen: { errors?: object; status?: string } = {};
  const form = {
    values: person,
    setErrors: (errors: object) => (seen.errors = errors),
    setStatus: (status: string) => (seen.status = status),
  };
  showFailure(failure, form, hiddenFields(page));
  expect(seen).toEqual(shown);
});
