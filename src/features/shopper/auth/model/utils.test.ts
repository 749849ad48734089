/*
 * Checks the helpers of sign-in and of the welcome slides with tables of inputs and expected
 * results. The form rules answer with a message, or with undefined for a good value, so the tables
 * compare against that.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as api from './authApi';
import { captionsOf, slideAfterDrag, slidesFor } from '../landing/slidesHelpers';
import { regionCodeIsCAN, stripPhoneNumberDialCode } from './countryHelpers';
import { isDobValid, isValidName } from './formRules';
import { getEmailOTPConfiguration, getPhoneOTPConfiguration } from './otpConfiguration';

// Straight and curly apostrophes both pass, but an accented letter doesn't. One letter is too
// short, and 25 are already too many.
it.each([
  ['Mary-Ann O’', undefined],
  ["O'Neil-Smith", undefined],
  ['A', 'errors.tooShort'],
  ['a'.repeat(25), 'errors.tooLong'],
  ['Zoë', 'errors.nameInvalid'],
  ['', 'errors.lastNameRequired'],
])('the last name "%s": %s', (name, message) => {
  expect(isValidName(false)(name)).toBe(message);
});

// 1900 divides by 100 but not by 400, so it had no February 29, while 2000 did. Dashes pass as
// separators; a year of two digits doesn't.
it.each([
  ['12/31/1990', true],
  ['02-29-2000', true],
  ['02/29/1900', false],
  ['04/31/1985', false],
  ['12/01/90', false],
  ['13/01/1990', false],
  ['00/10/1990', false],
])('the birthday %s: %s', (dob, isValid) => {
  expect(isDobValid()(dob) === undefined).toBe(isValid);
});

// The area code decides: 416 is enough alone, with or without +1.
it.each([
  ['(416) 555-0145', true],
  ['416', true],
  ['+1 416 555 0145', true],
  ['(415) 555-0132', false],
  ['x', false],
])('the number %s is Canadian: %s', (phone, isCanadian) => {
  expect(regionCodeIsCAN(phone)).toBe(isCanadian);
});

// Dial codes differ in length: +1 loses one digit and +44 two, and a number without a plus stays
// whole.
it.each([
  ['+14155550132', '4155550132'],
  ['4155550132', '4155550132'],
  ['+447911123456', '7911123456'],
])('%s without its dial code is %s', (phone, national) => {
  expect(stripPhoneNumberDialCode(phone)).toBe(national);
});

it('the call that checks a code depends on the step, and for e-mail on the flow first', () => {
  const { Auth } = GAEventCatalog;
  expect(getEmailOTPConfiguration('simple_email_otp', 'login', false, false)[0]).toBe(api.validateEmailOTP);
  expect(getEmailOTPConfiguration('simple_email_otp', 'simple_signup', false, true)[0]).toBe(
    api.validateSimpleSignupEmailOTP,
  );
  // Only the first two entries are compared, the call and its success event.
  expect(getPhoneOTPConfiguration('web_simple_otp', false, false).slice(0, 2)).toEqual([
    api.validateWebSimpleOTP,
    Auth.ShopperPhoneV5.PhoneOTPVerified,
  ]);
});

describe('the welcome', () => {
  it('has other slides in Canada, and one more for the campaign', () => {
    expect(slidesFor('US', undefined)).toHaveLength(4);
    expect(slidesFor('CA', 'other')).not.toContain('virtual-card');
    expect(slidesFor('US', 'skyharbor')[0]).toBe('skyharbor');
  });

  it('gives the campaign its own caption, and none where none came', () => {
    const remote = JSON.stringify({ 'en-US': [{ text: 'first' }] });
    expect(captionsOf(remote, 'campaign').map(({ text }) => text)).toEqual(['campaign', 'first']);
    expect(captionsOf('', 'campaign')).toEqual([]);
  });

  // Offsets count in slides here. Without a velocity the side of the start decides, so 2.1 from
  // slide 2 goes on to 3; with one its sign decides, and the last slide stays put.
  it.each([
    [{ offset: 1.2 }, 0, 1],
    [{ offset: 0.3 }, 1, 0],
    [{ offset: 0.6 }, 0, 1],
    [{ offset: 2.1 }, 2, 3],
    [{ velocity: 1, offset: 3 }, 3, 3],
    [{ velocity: 1, offset: 1 }, 1, 2],
    [{ velocity: -1, offset: 1 }, 1, 0],
  ])('after the drag %j from slide %i shows slide %i', (drag, from, to) => {
    expect(slideAfterDrag({ ...drag, contentWidth: 4 }, from, 4, true)).toBe(to);
  });
});
