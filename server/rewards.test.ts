/*
 * Runs three reward journeys against the test server as a signed-in shopper: entering a giveaway,
 * adding up pending earnings and turning lesson points into a spend. In the giveaway and lesson
 * tests the order of requests matters, because later answers depend on what earlier requests
 * changed.
 */
import { UPSIDE_SPEND_SOURCE } from '@/features/rewards/spends/model/spendConstants';
import type { RewardEarning } from '@/features/rewards/spends/model/types';
import { phones } from './data/phones';
import { serverForTests } from './testClient';

const { signIn } = serverForTests();

const giveaways = '/v3/tracking/marketing-giveaways';

test('a giveaway is entered once its steps are done', async () => {
  const ava = await signIn(phones.ava);
  const { data: profile } = await ava.get('/v2/shopper/profile');
  const statusNow = async () =>
    (await ava.get(`${giveaways}/subscriptions?giveaway_id=1`)).data.overall_status;
  const enter = (id: number) => ava.post(`${giveaways}/${id}/opt-ins`, { user_uuid: profile.id });
  const subscribe = (to: object) => ava.post(`${giveaways}/subscriptions`, to);

  // The entries are awaited from left to right, so the status is read before the entry is tried.
  // The refused entry must not count, as the same giveaway is entered below.
  expect([await statusNow(), (await enter(1)).status]).toEqual(['incomplete', 400]);
  await subscribe({ email: profile.email, subscribe_email: true });
  await subscribe({ country_code: '1', number: phones.ava, subscribe_sms: true });
  expect(await statusNow()).toBe('ready');
  // Being ready for giveaway 1 opens neither 3 nor 4, and the two are refused with different
  // statuses.
  expect([(await enter(3)).status, (await enter(4)).status]).toEqual([400, 403]);
  expect((await enter(1)).status).toBe(201);
  expect(await statusNow()).toBe('complete');
});

test('what is on its way adds up to the amounts that are shown', async () => {
  const ava = await signIn(phones.ava);
  const { data } = await ava.get('/rewards/v1/earnings?only_pending=true');
  const shown = (data.rows as RewardEarning[]).filter(({ source }) => source !== UPSIDE_SPEND_SOURCE);
  // Makes sure that the filter above really left a row out; without one, the sum below would prove
  // nothing about it.
  expect(shown.length).toBeLessThan(data.rows.length);
  const total_pending_in_cents = shown.reduce((sum, one) => sum + one.commission_amount_in_cents, 0);
  expect((await ava.get('/rewards/v1/total-pending-spends')).data).toEqual({ total_pending_in_cents });
});

test('points of lessons become a spend once, and their token signs nobody in', async () => {
  const ava = await signIn(phones.ava);
  const own = ava.token;
  const lessonToken: string = (await ava.get('/v3/tracking/zogo/auth-token')).data.access_token;
  ava.token = lessonToken;
  expect((await ava.get('/v3/tracking/zogo/points')).status).toBe(401);
  ava.token = own;

  const finish = () => ava.post(`/pages/lessons/998197/finish?token=${lessonToken}`);
  await finish();
  await finish();
  expect((await ava.get('/v3/tracking/zogo/points')).data).toEqual({ points: 750 });

  const redeem = () => ava.post('/v3/tracking/zogo/points/redeem');
  // One point is worth one cent: 750 points become 750 cents and leave 0, which is why the next
  // call is refused.
  expect((await redeem()).data).toEqual({ points: 0, redeemed_amount_in_cents: 750 });
  expect((await redeem()).status).toBe(400);
});
