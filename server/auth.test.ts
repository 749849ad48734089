import { createHash } from 'crypto';

import { phones } from './data/phones';
import { serverForTests, type TestDevice } from './testClient';

const { device, signIn } = serverForTests();

const person = {
  first_name: 'Iris',
  last_name: 'Vale',
  dob: '02/28/1990',
  locale: 'en-US',
  tos: true,
  mkt_sms: false,
};
const address = {
  street: '1 Test Lane',
  city: 'Denver',
  state: 'CO',
  postal_code: '80202',
  country_code: 'US',
};

type Step = [path: string, body: unknown, next: string];

async function walk(shopper: TestDevice, steps: Step[]) {
  const reached: string[] = [];
  for (const [path, body] of steps) {
    const { status, data, headers } = await shopper.post(`/v5/shopper/auth/${path}`, body);
    expect({ path, status }).toEqual({ path, status: 200 });
    expect(headers['x-set-cookie']).toMatch(
      /^access_token=[\w-]+;Path=\/;SameSite=Lax;Max-Age=3600,refresh_token=[\w-]+;/,
    );
    expect(headers['set-cookie']).toEqual([headers['x-set-cookie']]);
    reached.push(data.go_to);
  }
  expect(reached).toEqual(steps.map(([, , next]) => next));
}

const code = { code: '123456' };
const fullSignUp = (phone: string): Step[] => [
  ['phone', { phone }, 'otp'],
  ['otp', code, 'signup_form'],
  ['signup', { ...person, email: 'iris@example.com' }, 'email_otp'],
  ['email-otp', code, 'pin'],
  ['pin', { pin: '7302', confirmPin: '7302', flow: 'signup' }, 'billing_address_form'],
  ['billing-address', address, 'residency_address_form'],
  ['home-address', { ...address, street: '9 Elm Road', set_as_billing_address: true }, 'continue'],
];

test('a new shopper signs up step by step, and signs in again with the new PIN', async () => {
  const phone = '+13035550111';
  const shopper = device();
  await walk(shopper, fullSignUp(phone));
  const profile = await shopper.get('/v2/shopper/profile');
  expect(profile.data).toMatchObject({
    first_name: 'Iris',
    email: 'iris@example.com',
    has_residency_address: true,
  });
  const { data: billing } = await shopper.get('/v3/customer/dashboard/billing-address');
  expect(billing).toMatchObject([
    { street: '9 Elm Road', is_default: true },
    { street: '1 Test Lane', is_default: false },
  ]);

  const again = device();
  await walk(again, [
    ['phone', { phone }, 'otp'],
    ['otp', code, 'pin'],
    ['pin', { pin: '7302', flow: 'login' }, 'continue'],
  ]);
});

test('the last step of a sign-up can come again, but no other sign-up opens the same account', async () => {
  const shopper = device();
  const rival = device();
  const steps = fullSignUp('+13035550114');
  for (const one of [shopper, rival]) await walk(one, steps.slice(0, -1));
  const lastForm = shopper.token;
  await walk(shopper, steps.slice(-1));
  shopper.token = lastForm;
  await walk(shopper, steps.slice(-1));
  const refused = await rival.post('/v5/shopper/auth/home-address', address);
  expect(refused).toMatchObject({ status: 400, data: { code: 'phone_already_in_use' } });
});

test('a guest becomes a simple account, and then completes it', async () => {
  const shopper = device();
  const guest = await shopper.post('/v5/shopper/auth/authenticate-guest');
  expect(guest.headers['set-cookie']).toBeUndefined();
  expect((await shopper.post('/v5/shopper/auth/status')).data.authorization_level).toBe(
    'shopper:authz:guest',
  );
  await walk(shopper, [
    ['simple/phone', { phone: '+13035550112' }, 'simple_otp'],
    ['simple/otp', code, 'simple_email'],
    ['simple/email', { email: 'iris@example.com', mkt_sms: true }, 'simple_email_otp'],
    ['simple/email-otp', code, 'continue'],
  ]);
  const before = await shopper.post('/v5/shopper/auth/status');
  expect(before.data).toMatchObject({
    authorization_level: 'shopper:authz:simple_signup',
    has_pin: false,
    has_kyc: false,
  });

  const otherPhone = device();
  otherPhone.token = before.data.access_token;
  await walk(shopper, [
    ['simple/signup', { user: person, address, is_in_bottom_sheet: true }, 'continue'],
    ['simple/pin', { pin: '7302', flow: 'simple_signup' }, 'continue'],
  ]);
  expect((await shopper.post('/v5/shopper/auth/status')).data.authorization_level).toBe('shopper:authz:full');
  expect((await otherPhone.post('/v5/shopper/auth/status')).data.require_logout).toBe(true);
});

test('known accounts take the road of their kind', async () => {
  await walk(device(), [
    ['phone', { phone: phones.finn }, 'simple_otp'],
    ['simple/otp', code, 'continue'],
  ]);
  await walk(device(), [
    ['phone', { phone: '+13035550199' }, 'simple_otp'],
    ['simple/otp', code, 'simple_email'],
  ]);
  const layer = device();
  await walk(layer, [
    ['phone', { phone: '+13035550113', enable_plaid_layer_v3: true }, 'otp'],
    ['otp', code, 'layer'],
  ]);
  const provider = await layer.post('/v5/shopper/auth/signup/provider', { public_token: 'public-local' });
  expect(provider.data).toMatchObject({
    go_to: 'signup_form',
    user_prefill: { first_name: expect.any(String) },
  });
});

test.each([
  ['+12125550190', 400, { phone: ['invalid_phone_voip'] }],
  ['+12125550191', 423, expect.anything()],
  ['+12125550192', 429, expect.anything()],
  ['555', 400, { phone: ['invalid_phone'] }],
])('the phone step refuses %s with %i', async (phone, status, body) => {
  const answer = await device().post('/v5/shopper/auth/phone', { phone });
  expect(answer.status).toBe(status);
  expect(answer.data).toEqual(body);
});

test('a refused attestation passes on the second call', async () => {
  const phone = '+12125550193';
  expect((await device().post('/v5/shopper/auth/phone', { phone })).status).toBe(403);
  expect((await device().post('/v5/shopper/auth/phone', { phone })).status).toBe(200);
});

test.each([
  ['+12125550195', {}, 400, { code: 'country_is_unavailable' }],
  ['+12125550196', {}, 400, { code: 'phone_already_in_use' }],
  ['+12125550197', {}, 409, { is_duplicate_account: true }],
  [
    '+13035550114',
    { dob: '02/30/1990', last_name: ' ' },
    400,
    { dob: [expect.any(String)], last_name: [expect.any(String)] },
  ],
  ['+13035550114', { email: 'ava.reed@example.com' }, 400, { email: [expect.any(String)] }],
  ['+13035550114', { ssn: '123450000' }, 400, { ssn: ['invalid_ssn'] }],
])('the sign-up form of %s with %j answers %i', async (phone, change, status, body) => {
  const shopper = device();
  await walk(shopper, fullSignUp(phone).slice(0, 2));
  const form = { ...person, email: 'iris@example.com', ...change };
  const answer = await shopper.post('/v5/shopper/auth/signup', form);
  expect(answer.status).toBe(status);
  expect(answer.data).toMatchObject(body);
});

test('the fifth wrong PIN in a row closes the account for a minute, for the right PIN too', async () => {
  const shopper = device();
  await shopper.post('/v5/shopper/auth/phone', { phone: phones.ava });
  await shopper.post('/v5/shopper/auth/otp', code);
  const statuses: number[] = [];
  for (const pin of ['1111', '1111', '1111', '1111', '1111', '2580'])
    statuses.push((await shopper.post('/v5/shopper/auth/pin', { pin, flow: 'login' })).status);
  expect(statuses).toEqual([400, 400, 400, 400, 429, 429]);
});

test('an unfinished sign-in is no session, and names the step to take up again', async () => {
  const shopper = device();
  await shopper.post('/v5/shopper/auth/phone', { phone: phones.ava });
  expect((await shopper.get('/v2/shopper/profile')).status).toBe(403);
  const status = await shopper.post('/v5/shopper/auth/status');
  expect([status.status, status.data]).toEqual([401, { go_to: 'otp' }]);
  // A step can't be skipped.
  expect((await shopper.post('/v5/shopper/auth/pin', { pin: '2580', flow: 'login' })).status).toBe(400);
});

test('signing out ends both tokens; another device stays signed in', async () => {
  const shopper = await signIn(phones.ava);
  const other = await signIn(phones.ava);
  expect((await shopper.post('/v4/users/logout')).status).toBe(204);
  expect((await shopper.get('/v2/shopper/profile')).status).toBe(401);
  expect((await shopper.post('/v5/shopper/auth/status')).status).toBe(401);
  expect((await other.post('/v4/users/logout', { logout_all_other: true })).status).toBe(204);
  expect((await other.get('/v2/shopper/profile')).status).toBe(200);
});

describe('with access tokens that last 600 ms', () => {
  const shortLived = serverForTests({ sessionMinutes: 0.01 });

  test('an expired one ends the session, until the status call renews it', async () => {
    const shopper = await shortLived.signIn(phones.ava);
    await new Promise((resolve) => setTimeout(resolve, 700));
    expect((await shopper.get('/v2/shopper/profile')).status).toBe(401);
    expect((await shopper.post('/v5/shopper/auth/status')).data.go_to).toBe('continue');
    expect((await shopper.get('/v2/shopper/profile')).status).toBe(200);
  });
});

test('a cookie opens pages, but never signs a signed-out app in again', async () => {
  const shopper = await signIn(phones.ava);
  const cookie = { Cookie: `access_token=${shopper.token}` };
  expect((await device().call('GET', '/customer/help', undefined, cookie)).data).toContain('Ava Reed');
  const signedOut = { ...cookie, Authorization: '', 'X-VorplaInc-Auth-Resource': 'mobile' };
  expect((await device().call('POST', '/v5/shopper/auth/status', {}, signedOut)).status).toBe(401);
});

test('a page opens signed in once, for who knows the verifier, and only on this server', async () => {
  const shopper = await signIn(phones.ava);
  const verifier = '0b2d1f0e-6a55-4c8e-9a43-5f1f7c2b9d10';
  const code_challenge = createHash('sha256').update(verifier).digest('base64url');
  const open = async (with_verifier: string, target: string) => {
    const { data } = await shopper.post('/v4/users/authorization-code', { code_challenge });
    const path = `/v4/users/client-token?authorization_code=${data.authorization_code}&code_verifier=${with_verifier}&redirect_uri=${target}&isWebView=true&locale=fr-CA`;
    return [await device().get(path), await device().get(path)] as const;
  };
  const [first, second] = await open(verifier, '/pages/checkout/split-order?checkout=1&x=2');
  expect(first.status).toBe(302);
  expect(first.headers.location).toMatch(
    /^http:\/\/localhost:\d+\/pages\/checkout\/split-order\?checkout=1&x=2&locale=fr-CA$/,
  );
  expect(second.status).toBe(400);
  expect((await open('another', '/customer/help'))[0].status).toBe(400);
  expect((await open(verifier, 'https://elsewhere.example/'))[0].status).toBe(400);
});

test('an account with a PIN is closed with that PIN only', async () => {
  const dan = await signIn(phones.dan);
  const close = (body: object) => dan.post('/v1/customer/customer-dashboard/profiles/terminate', body);
  const refused = { status: 400, data: { error: expect.stringMatching(/PIN isn’t right/) } };
  expect(await close({})).toMatchObject(refused);
  expect(await close({ pin: '0000' })).toMatchObject(refused);
  expect((await close({ pin: '2580' })).status).toBe(204);
});
