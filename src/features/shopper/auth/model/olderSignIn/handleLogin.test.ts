/*
 * Runs handleLogin with a test store and checks its answer, the username it keeps and whether the
 * next try needs a CAPTCHA. The table at the end replaces the HTTP adapter to set the refusal and
 * to look at the body that was sent.
 */
import { AxiosError } from 'axios';
import { encryptedDel, encryptedStore } from '@/platform/secureStorage';
import { httpClient } from '@/core/http/client';
import { getUsername } from '@/core/storage/appStorage';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { handleLogin, isCaptchaDue } from './handleLogin';

jest.mock('@/platform/secureStorage');

let app: TestStore;
/**
 * Taken before a test replaces it, so that afterEach can put it back.
 */
const { adapter } = httpClient.defaults;
beforeEach(async () => {
  // A CAPTCHA answer kept by one test would change what the next one sends.
  await encryptedDel('logindesc');
  app = await startTestStore();
});
afterEach(async () => {
  httpClient.defaults.adapter = adapter;
  await app.stop();
});

const enter = (phone: string, pin = '2580') =>
  handleLogin(app.store.dispatch, { phone, pin, recaptcha_token: 'solved' }, 'US', false);

// Both spellings must end as the same stored number, with the dial code and without spaces.
it.each([['415 555 0132'], ['+1 415 555 0132']])('%s and the right PIN sign in', async (phone) => {
  expect(await enter(phone)).toBe(true);
  expect(await getUsername()).toBe(phones.ava);
});

it('a wrong PIN is refused and signs nobody out', async () => {
  await app.signIn(phones.ava);
  expect(await enter(phones.ava, '1111')).toBe(false);
  expect(app.store.getState().splash.isLoggedIn).toBe(true);
  expect(await isCaptchaDue()).toBe(false);
});

// Only a 400 with a known code changes what is kept. The 500 leaves "1", so none is due; the 401
// leaves "2", so the solved token is sent and the next try needs one again.
it.each([
  ['', 400, { code: 'phone_or_pin_incorrect', description: '3' }, '', true],
  ['', 400, { code: 'invalid_recaptcha' }, '', true],
  ['1', 500, {}, '', false],
  ['2', 401, {}, 'solved', true],
])('with "%s" kept, the answer %i %j: sent "%s", due next %s', async (kept, status, data, sent, isDue) => {
  if (kept) await encryptedStore('logindesc', kept);
  let body = '';
  httpClient.defaults.adapter = async (config) => {
    body = config.data as string;
    const response = { status, data, statusText: '', headers: {}, config };
    throw new AxiosError('refused', 'ERR_BAD_REQUEST', config, null, response);
  };
  expect(await enter(phones.ava)).toBe(false);
  expect(JSON.parse(body)).toMatchObject({ phone: phones.ava, recaptcha_token: sent, remember_me: true });
  expect(await isCaptchaDue()).toBe(isDue);
});
