import { readSwitches } from '@/core/config/switches';
import { flagNames, type FlagName } from '@/core/flags/flagNames';
import { flags } from './data/flags';
import { phones } from './data/phones';
import { serverForTests } from './testClient';

/** The service doesn't know these, so they count as off. */
const offOnPurpose: FlagName[] = ['google_banner_for_every_product'];

test('the table answers every flag that the app reads, and no other', () => {
  expect([...Object.keys(flags), ...offOnPurpose].sort()).toEqual([...flagNames].sort());
});

describe('with switched flags and cohorts', () => {
  const { device, signIn } = serverForTests({
    flags: readSwitches('-shopx_2813_pn, prodmarket_1961_p_t'),
    cohorts: readSwitches('on_demand_vc,-web_bank'),
  });

  test('both maps of flags hold the switches and the rest of the table', async () => {
    const older = await device().get('/store-directory/v1/remote-config');
    const newer = await device().post('/store-directory/v1/feature-flags', { feature_flags: [] });
    const expected = { ...flags, shopx_2813_pn: false, prodmarket_1961_p_t: true };
    expect([older.data, newer.data.feature_flag_list]).toEqual([expected, expected]);
  });

  test('a demo shopper has the switched cohorts beside her own, and her own exceptions', async () => {
    const ava = await signIn(phones.ava);
    const { data: cohorts } = await ava.get('/store-directory/v1/cohorts');
    expect(cohorts).toEqual(expect.arrayContaining(['on_demand_vc', 'pr_upsell']));
    expect(cohorts).not.toContain('web_bank');
    expect((await ava.get('/store-directory/v1/remote-config')).data.mobile_5697_asf).toBe(false);
  });
});

describe('a careless service', () => {
  const { signIn } = serverForTests({ isMean: true, failing: ['GET /v2/users/me/order-totals'] });

  test('answers null for what is empty, leaves fields out, and breaks down where it is told to', async () => {
    const dan = await signIn(phones.dan);
    expect((await dan.get('/v2/users/me/orders?page=1&per_page=5&status=all')).data).toEqual({
      orders: null,
    });
    const ava = await signIn(phones.ava);
    const { orders } = (await ava.get('/v2/users/me/orders?page=1&per_page=5&status=all')).data;
    expect(orders[0]).toMatchObject({ refund_details: null });
    expect(orders[0]).not.toHaveProperty('one_time_virtual_card_tokens');
    expect(orders[0].payment_details[0].due_date).toMatch(/T00:00:00Z$/);
    expect((await ava.get('/v2/users/me/order-totals')).status).toBe(500);
  });
});
