/*
 * Checks how a credit limit turns into an amount and a percentage, which of the two spending power
 * displays a shopper gets, and how the slice treats answers that fail or come too late. The first
 * parts call plain functions with made-up values. The last part runs against a started test store
 * with a signed-in shopper, and each of its steps builds on the state that the step before it
 * left.
 */
import { ConfigMap } from '@/core/config/configMap';
import { CountryCode } from '@/core/config/countryCode';
import { Stage } from '@/core/config/stage';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { fetchStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import * as helpers from './model/spendingPowerHelpers';
import { spendingPowerFeature } from './model/spendingPowerRules';
import * as slice from './model/spendingPowerSlice';

// More available than the total, such as 12000 of 10000, counts as nothing to spend and is not
// capped at the total.
test.each([
  ['a quarter left', 2500, 10000, 2500, 25],
  ['nothing spent', 10000, 10000, 10000, 100],
  ['nothing left', 0, 10000, 0, 0],
  ['no limit', 0, 0, 0, 0],
  ['more left than there is', 12000, 10000, 0, 0],
])('%s', (_, available, total, cents, percent) => {
  const limit = { available_credit_limit_in_cents: available, total_credit_limit_in_cents: total };
  expect(helpers.getSpendingAmountFromCreditLimit(limit)).toBe(cents);
  expect(helpers.getAvailableSpendingPercentageFromCreditLimit(limit)).toBe(percent);
  // Both checks compare the raw amounts for equality, so a limit of 0 out of 0 is at its maximum
  // and at its minimum at once.
  expect(helpers.checkMaxSpendingPowerLimitAvailableByTotal(limit)).toBe(available === total);
  expect(helpers.checkMinSpendingPowerLimitAvailableByTotal(limit)).toBe(available === 0);
});

test('an unknown limit leaves nothing to spend', () => {
  expect(helpers.getSpendingAmountFromCreditLimit(null)).toBe(0);
  expect(helpers.getAvailableSpendingPercentageFromCreditLimit(undefined)).toBe(0);
});

test('what is spent at a store', () => {
  const power = { merchant_spending_power: 8000, available_merchant_spending_power: 2000 };
  expect(helpers.caculateSpentSpendingPowerLimitAmountByMerchant(power)).toBe(6000);
  // 2000 left of 8000 is 25 percent: the share still available, not the share spent.
  expect(helpers.caculateAvailableSpendingPowerLimitPercentageByMerchant(power)).toBe(25);
});

const account = (code: number) => ({ account_type: { code, name: '' } }) as PaymentMethodAccount;
const [bank, card] = [account(2), account(12)];
const all = { isVorplaUp: true, vorplaUpEnabled: true, merchant: true, total: true };

test.each([
  ['US, card first and bank later', CountryCode.US, card, bank, { total: true }, [true, false]],
  ['US, bank first', CountryCode.US, bank, bank, { total: true }, [false, false]],
  ['US, a member with any method', CountryCode.US, bank, null, all, [true, true]],
  [
    'US, a member where the programme is off',
    CountryCode.US,
    null,
    null,
    { isVorplaUp: true },
    [false, false],
  ],
  ['Canada, a member', CountryCode.CA, null, null, { ...all, merchant: false }, [true, true]],
  ['Canada, the total alone', CountryCode.CA, card, bank, { total: true }, [false, false]],
] as const)('what is shown in the %s', (_, country, first, later, flags, shown) => {
  // Flags that a row leaves out are off, because the row is spread last. The expected pair gives
  // the total display first and the store's display second.
  const on = { isVorplaUp: false, vorplaUpEnabled: false, merchant: false, total: false, ...flags };
  const { currentConfig } = ConfigMap;
  // The configuration is shared, so it is put back before the expectation; a failed expectation
  // would otherwise leave this country set for the rows that follow.
  ConfigMap.currentConfig = ConfigMap.getFor(country, Stage.LOCAL);
  const feature = spendingPowerFeature({
    ...on,
    downPaymentAccount: first,
    scheduledPaymentAccount: later,
    merchantSpendingPowerFeatureEnable: on.merchant,
    spendingPowerFeatureEnable: on.total,
  });
  ConfigMap.currentConfig = currentConfig;
  expect([feature.showSpendingPowerFeature, feature.showMerchantSpendingPowerFeature]).toEqual(shown);
});

describe('at a store', () => {
  let app: TestStore;
  beforeEach(async () => {
    app = await startTestStore();
    await app.signIn(phones.ava);
  });
  afterEach(() => app.stop());

  // Looks up the app at each call, since beforeEach puts a new one in place for every test.
  const dispatch: TestStore['store']['dispatch'] = (action) => app.store.dispatch(action);
  const held = () => app.store.getState().spendingPowerSlice;
  const isStatus = (status: string) =>
    waitForState(app, (now) => now.spendingPowerSlice.merchantSpendingPowerLimitStatus === status);

  test('the answer for a store that was left is dropped', async () => {
    const [{ merchant_uuid }] = await fetchStores('', '0', 1, 1, false);
    dispatch(slice.getMerchantSpendingPowerLimitRequest(merchant_uuid));
    await isStatus('success');
    expect(held().merchantSpendingPowerLimit?.decline_code).toBe('');

    // The failure also has to wipe the limit that the success before it stored.
    dispatch(slice.getMerchantSpendingPowerLimitRequest('../unknown'));
    await isStatus('failure');
    expect([held().merchantSpendingPowerLimit, held().error]).toEqual([null, true]);

    dispatch(slice.getMerchantSpendingPowerLimitRequest(merchant_uuid));
    dispatch(slice.clearMerchantSpendingPowerLimit());
    // The limit was cleared before its answer could arrive. Waiting for this second request gives
    // that answer time to come in; if it were still applied, the status would no longer be
    // 'initial'.
    dispatch(slice.getCounterOfferRequest());
    await waitForState(app, (now) => now.spendingPowerSlice.counterOfferStatus === 'success');
    expect(held().merchantSpendingPowerLimitStatus).toBe('initial');
  });
});
