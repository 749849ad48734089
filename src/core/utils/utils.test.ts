/*
 * Pins down the rules of the shared helpers: how typed numbers are normalised, how the address for
 * a signed-in web page is built, how legal links and deep sets behave, and above all how an answer
 * of the back end becomes words on a form or in an alert. The error tests feed made-up axios
 * rejections to the helpers and compare the complete call lists of mocked form setters, so a
 * second or misplaced message fails as well as a wrong one. The expected texts are English, so the
 * locale has to be `en` while they run.
 */
import { AxiosError, AxiosHeaders } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper, type AlertContent } from './alertHelper';
import { DeepSet } from './deepSet';
import { parseError, setFormErrorAlert, setFormErrors, setFormErrorStatus, showRefusal } from './errors';
import { getUrl, getUrlWithSectionId } from './links';
import {
  formatPhoneNumber,
  formatPhoneNumberForOTPVerification,
  isNumberValidAndNotFixedLine,
} from './phone';
import { generateCodeVerifier, getClientTokenUrl, getCodeChallenge } from './pkce';

/**
 * A rejection as axios makes it for a status of 400, with `data` as the answer's body. Without an
 * argument the body is `undefined`, which stands for an answer that explains nothing.
 */
function refused(data?: unknown): AxiosError {
  const config = { headers: new AxiosHeaders() };
  return new AxiosError(
    'refused',
    'ERR_BAD_REQUEST',
    config,
    {},
    { data, status: 400, statusText: '', headers: {}, config },
  );
}

describe('phone numbers', () => {
  // A leading 1 is read as the dial code and not doubled: "1787 234 5678" of PR gives
  // "+17872345678", the same as without it. A number that brings its own "+" overrules the
  // country, so "+44 7400 123456" stays British although the country is US.
  test.each([
    ['(415) 555-0123', 'US', '+14155550123'],
    ['1 (415) 555-0123', 'US', '+14155550123'],
    ['+1 415 555 0123', 'CA', '+14155550123'],
    ['787 234 5678', 'PR', '+17872345678'],
    ['1787 234 5678', 'PR', '+17872345678'],
    ['+44 7400 123456', 'US', '+447400123456'],
  ])('%s of %s signs in as %s', (typed, country, sent) => {
    expect(formatPhoneNumberForOTPVerification(typed, country)).toBe(sent);
  });

  test('are shown the international or the national way', () => {
    expect(formatPhoneNumber('4155550123')).toBe('+1 415 555 0123');
    expect(formatPhoneNumber('+14155550123', 'US', true)).toBe('(415) 555-0123');
    expect(formatPhoneNumber('call me')).toBe('');
  });

  // "2079460000" is a valid British number, but its type is `FIXED_LINE`, so the answer is false.
  // "415555" and the empty text fail earlier, because they don't parse to a valid number.
  test.each([
    ['4155550123', 'US', true],
    ['7400123456', 'GB', true],
    ['2079460000', 'GB', false],
    ['415555', 'US', false],
    ['', 'US', false],
  ])('%s of %s can get a text message: %s', (number, country, answer) => {
    expect(isNumberValidAndNotFixedLine(number, country)).toBe(answer);
  });
});

describe('the hand-off to a web page', () => {
  test('answers the published sample challenge', async () => {
    // The pair comes from RFC 7636 itself, so it catches a hash in another encoding, such as hex
    // or base64 with padding, which a comparison with our own output would miss.
    expect(await getCodeChallenge('dBjftJeZ4CVP-mB92K27uhbUJU1p1r_wW1gFWFOEjXk')).toBe(
      'E9Melhoa2OwvFrEMTJguCHaoeK1t8URWbuGJSstw-cM',
    );
    // A verifier belongs to one sign-in, so two calls must not give the same one.
    expect(generateCodeVerifier()).not.toBe(generateCodeVerifier());
  });

  test('leaves the page to land on as it is', () => {
    const url = getClientTokenUrl({
      authorizationCode: 'a&b',
      verifier: 'v',
      redirectUrl: 'https://shop/pay?order=1&step=2',
      isWebView: true,
    });
    // The `&` inside the code turns into `%26`, while the one in the landing page's own query
    // stays, so `step=2` and then `isWebView` follow it unescaped.
    const query =
      'authorization_code=a%26b&code_verifier=v&redirect_uri=https://shop/pay?order=1&step=2&isWebView=true';
    expect(url).toBe(`${ConfigMap.getCurrent().urls.vorplaPayAPI}/v4/users/client-token?${query}`);
  });
});

test('legal links end in the locale, and in the section if there is one', () => {
  // The locale is shared by the whole file. It goes back to `en` at the end of this test, because
  // the error tests further down compare English words.
  i18n.locale = 'fr-CA';
  const link = { domain: 'https://legal', path: '/terms' };
  expect(getUrl(link)).toBe('https://legal/terms/fr-ca');
  expect(getUrlWithSectionId(link, 'fees')).toBe('https://legal/terms/fr-ca#fees');
  // An empty section counts as none: no bare "#" is left at the end.
  expect(getUrlWithSectionId(link, '')).toBe('https://legal/terms/fr-ca');
  i18n.locale = 'en';
});

test('a deep set keeps equal records once, and tells another order of fields apart', () => {
  const set = new DeepSet([{ a: 1, b: 2 }]);
  // The first `add` meets an equal record and changes nothing; the second has the same fields in
  // another order and counts as new, so one record becomes two. `add` returns the set, which
  // allows the chain.
  set.add({ a: 1, b: 2 }).add({ b: 2, a: 1 });
  expect(set.size).toBe(2);
});

describe('errors of the back end', () => {
  // A lone text is matched to a known code in either case, but in a list the rows expect a match
  // only for the lower-case form: `['INVALID_PHONE']` comes back as it is. An unknown text is
  // shown as written, whereas an unknown code inside `api_error_v1` gives an empty message.
  // "constructor" guards the lookup against names that every plain object inherits.
  test.each([
    ['INVALID_PHONE', 'Enter a valid mobile number.'],
    [['invalid_phone', 'x'], 'Enter a valid mobile number.'],
    [['INVALID_PHONE'], 'INVALID_PHONE'],
    ['Try tomorrow', 'Try tomorrow'],
    [{ api_error_v1: [{ code: 'invalid_email' }] }, 'Enter a valid email address.'],
    [{ api_error_v1: [{ code: 'never_heard' }] }, ''],
    [{ api_error_v1: [] }, ''],
    [{ code: 'invalid_phone' }, ''],
    ['constructor', 'constructor'],
    [undefined, ''],
  ])('%j is told as "%s"', (body, message) => {
    expect(parseError(body)).toBe(message);
  });

  // Each row expects either one status or one set of errors. A single message becomes the status,
  // two go to `setErrors` as a list, and of several messages for one field the first is kept. An
  // error that is no answer at all gets a general text rather than the fallback.
  test.each<[string, unknown, { status?: string; errors?: unknown }]>([
    ['no answer', new Error('offline'), { status: 'An error occured' }],
    ['one message', refused({ messages: ['A'] }), { status: 'A' }],
    ['two messages', refused({ messages: ['A', 'B'] }), { errors: ['A', 'B'] }],
    [
      'one code of a list',
      refused({ errors: [{ code: 'invalid_email' }] }),
      { status: 'Enter a valid email address.' },
    ],
    ['a code', refused({ code: 'invalid_email' }), { status: 'Enter a valid email address.' }],
    ['a text', refused({ error: 'Closed' }), { status: 'Closed' }],
    [
      'fields',
      refused({ street: ['Too long', 'Odd'], city: 'Missing' }),
      { errors: { street: 'Too long', city: 'Missing' } },
    ],
    ['an empty record', refused({}), { status: 'fallback' }],
    ['no body', refused(), { status: 'fallback' }],
  ])('%s is shown on the form', (_, error, shown) => {
    const form = { setStatus: jest.fn(), setErrors: jest.fn() };
    setFormErrors(error, form, 'fallback');
    // An outcome that the row doesn't name must not have been set at all, hence the empty list.
    expect(form.setStatus.mock.calls).toEqual(shown.status ? [[shown.status]] : []);
    expect(form.setErrors.mock.calls).toEqual(shown.errors ? [[shown.errors]] : []);
  });

  // Only `email` is on this form. A refusal that names it goes to the fields whole, `token`
  // included; one that names just `number` would be invisible there, so its text becomes the
  // status. Entries without any text, such as `[{}]`, lead to the fallback.
  test.each<[unknown, { status?: string; errors?: unknown }]>([
    [{ email: ['Taken'], token: ['Odd'] }, { errors: { email: 'Taken', token: 'Odd' } }],
    [{ message: 'Not today' }, { status: 'Not today' }],
    [{ number: ['Required'] }, { status: 'Required' }],
    [{ email: [{}] }, { status: 'otherwise' }],
    [{ messages: [] }, { status: 'otherwise' }],
    [{ errors: [{}] }, { status: 'otherwise' }],
    [{}, { status: 'otherwise' }],
  ])('a form that shows an e-mail field has words for the refusal %j', (body, shown) => {
    const form = { setStatus: jest.fn(), setErrors: jest.fn() };
    showRefusal(refused(body), form, ['email'], 'otherwise');
    expect(form.setStatus.mock.calls).toEqual(shown.status ? [[shown.status]] : []);
    expect(form.setErrors.mock.calls).toEqual(shown.errors ? [[shown.errors]] : []);
  });

  test('a form without fields always gets one message', () => {
    const setStatus = jest.fn();
    // A message for a field is flattened into the status here, as there is no field to put it
    // under.
    [refused({ pin: ['Too weak'] }), refused({ messages: [] }), new Error('offline')].forEach((error) =>
      setFormErrorStatus(error, { setStatus }, 'fallback'),
    );
    expect(setStatus.mock.calls).toEqual([['Too weak'], ['fallback'], ['fallback']]);
  });

  test('the alert shows the words of the back end, a known error with its title, or the fallback', () => {
    const shown: AlertContent[] = [];
    // Raised on purpose before a host is set: the alert has to wait, and comes first in the list
    // once the host is there.
    setFormErrorAlert(refused({ error: 'invalid_phone' }), 'fallback');
    const remove = AlertHelper.setHost((alert) => shown.push(alert));
    setFormErrorAlert(refused(['too_many_attempts']), 'fallback');
    setFormErrorAlert(refused('Closed today'), 'fallback');
    setFormErrorAlert(refused(), 'fallback');
    remove();
    // The code in `error` is shown raw under the general title, while the same kind of code in a
    // list is translated and brings a title of its own.
    expect(shown.map(({ title, message }) => [title, message])).toEqual([
      ['Error', 'invalid_phone'],
      ['Too many attempts', 'Too many attempts. Please wait a minute and try again.'],
      ['Error', 'Closed today'],
      ['Error', 'fallback'],
    ]);
  });
});
