/*
 * Checks the pure helpers behind the card form: recognising, masking and checking numbers, reading
 * expiry dates, validating a card and building its request. Most tests are tables of input and
 * expected result. The last ones start from one valid card and change a field or two, so a failure
 * points at the changed field.
 */
import { hasPassed, formatExpiry } from './cardExpiryHelpers';
import { formatCardNumber, getMaskFromCard, isValidLuhn, recogniseCard } from './cardNumber';
import { buildCardRequest, type CardValues, validateCard } from './cardRules';

const address = {
  uuid: 'a1',
  street: '1 Test Lane',
  street2: '',
  city: 'Denver',
  state: 'CO',
  postal_code: '80202',
  country_code: 'US',
} as CardValues['address'];
/**
 * Valid in every field, as the first row of the validation table confirms; other rows rely on
 * that.
 */
const values: CardValues = {
  name_on_card: 'Dan Fox',
  pan: '4242 4242 4242 4242',
  expiry: '09/99',
  cvc: '123',
  address,
  first_payment: false,
  sched_payment: false,
};

// The rows sit on the edges of the ranges: 2221 to 2720 counts, 2220 and 2721 don't. A lone 3 is
// still open, as 34 or 37 is needed.
test.each([
  ['4', 'visa'],
  ['52', 'mastercard'],
  ['2221', 'mastercard'],
  ['2220', undefined],
  ['2720', 'mastercard'],
  ['2721', undefined],
  ['34', 'amex'],
  ['6011', 'discover'],
  ['3', undefined],
  ['', undefined],
])('a number that begins with "%s" is of %s', (start, network) => {
  expect(recogniseCard(start)?.network).toBe(network);
});

// The longest length sets the mask: 19 digits and 3 blanks make 22 characters, with blanks at
// positions 4, 9 and 14.
test.each([
  [undefined, '9999 9999 9999 9999'],
  [{ gaps: [4, 8, 12], lengths: [16, 19] }, '9999 9999 9999 9999999'],
  [{ gaps: [4, 10], lengths: [15] }, '9999 999999 99999'],
])('the mask of %j is "%s"', (type, mask) => expect(getMaskFromCard(type)).toBe(mask));

test.each([
  ['4242-4242-4242-4242', '4242 4242 4242 4242'],
  [' 4242424242424242\n', '4242 4242 4242 4242'],
  ['378282246310005', '3782 822463 10005'],
  ['42425', '4242 5'],
  ['4242', '4242'],
])('"%s" is shown as "%s"', (typed, shown) => expect(formatCardNumber(typed)).toBe(shown));

// Twelve or twenty zeros add up to 0, which would pass the check digit; the length limits of 13 to
// 19 refuse them.
test.each([
  ['4242 4242 4242 4242', true],
  ['4242 4242 4242 4241', false],
  ['000000000000', false],
  ['00000000000000000000', false],
])('the check digit of "%s": %s', (pan, isValid) => expect(isValidLuhn(pan)).toBe(isValid));

// A lone 1 stays open, since 10 to 12 may follow, while 5 can only be May.
test.each([
  ['1', '1'],
  ['5', '05'],
  ['12', '12'],
  ['122', '12/2'],
  ['1227', '12/27'],
  ['122027', '12/27'],
  ['12/2027', '12/27'],
  ['3/2027', '03/27'],
  ['1/', '01'],
  ['12 / 27', '12/27'],
  ['12/278', '12/27'],
])('the date "%s" becomes "%s"', (typed, shown) => expect(formatExpiry(typed)).toBe(shown));

test.each([
  ['08/27', true],
  ['09/27', false],
  ['13/20', false],
])('in September 2027 the date %s has passed: %s', (expiry, isOver) => {
  // Months count from 0 here, so 8 is September. 09/27 lasts until 1 October, and 13/20 is no
  // date, so it can't have passed.
  expect(hasPassed(expiry, new Date(2027, 8, 30))).toBe(isOver);
});

test.each<[Partial<CardValues>, keyof CardValues | undefined]>([
  [{}, undefined],
  [{ expiry: '0999' }, undefined],
  [{ expiry: '13/25' }, 'expiry'],
  [{ expiry: '00/25' }, 'expiry'],
  [{ expiry: '1/25' }, 'expiry'],
  [{ expiry: '  ' }, 'expiry'],
  [{ cvc: '12' }, 'cvc'],
  [{ cvc: '123456' }, 'cvc'],
  [{ pan: ' ' }, 'pan'],
  [{ name_on_card: '' }, 'name_on_card'],
  [{ address: null }, 'address'],
])('a card with %j is wrong at: %s', (change, field) => {
  // The result has a key for every checked field, so those without a text are dropped before
  // comparing.
  const errors = Object.entries(validateCard({ ...values, ...change }, false)).filter(([, text]) => text);
  expect(errors.map(([name]) => name)).toEqual(field ? [field] : []);
});

test('a prepaid card needs no name', () => {
  expect(validateCard({ ...values, name_on_card: '' }, true).name_on_card).toBeUndefined();
});

test('the request holds digits, month and year, and leaves out what there isn’t', () => {
  const request = buildCardRequest({ ...values, expiry: '0999', address: address! }, 'ticket');
  expect(request).toEqual({
    pan: '4242424242424242',
    month: '09',
    year: '99',
    cvc: '123',
    name_on_card: 'Dan Fox',
    account_creation_token_uuid: 'ticket',
    address_id: 'a1',
    address_street: '1 Test Lane',
    address_city: 'Denver',
    postal_code: '80202',
    address_state: 'CO',
    address_country: 'US',
  });
});
