/*
 * Checks that a service which writes null for empty things still gives callers plain values: an
 * empty list, an empty name, a merchant that can be paid, a failed checkout. One app is started
 * for all tests, so they share its store and session, and their order matters.
 */
import { canSpendAtMerchant } from '@/features/paying/spendingPower/model/merchantPowerHelpers';
import { getMerchantSpendingPowerLimit } from '@/features/paying/spendingPower/model/spendingPowerApi';
import { answerWith } from '@/testing/brokenLine';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { stores } from '../../../../../server/data/stores';
import { ProgramToken } from './cardConstants';
import { createPurchaseRequestCheckoutRequest } from './inStoreSlice';
import * as api from './virtualCardApi';

/** A service that writes null for whatever is empty. */
let app: TestStore;
beforeAll(async () => {
  app = await startTestStore({ isMean: true });
  await app.signIn(phones.dan);
});
afterAll(() => app.stop());

// Each row pairs the words for the title with a call that must resolve to `[]`, not to null.
test.each<[string, () => Promise<unknown[]>]>([
  ['cards', api.getVorplaCard],
  ['amounts', api.getPurchaseRequests],
  ['single-use cards', api.getPurchaseRequestsOnDemand],
  ['programmes', api.getUserCPMs],
  ['stores nearby', () => api.getStoreLocations({ postalCode: '00000', distance: 1 })],
])('no %s are an empty list', async (_, ask) => {
  expect(await ask()).toEqual([]);
});

test('a wallet that doesn’t hold the card has no name for it', async () => {
  const query = { program_token: ProgramToken.Visa, wallet_type: 'APPLE_PAY' } as const;
  expect(await api.getWalletToken(query)).toBe('');
});

test('an empty decline code declines nobody', async () => {
  // Signs in another shopper and doesn't switch back, so the checkout test below runs in this
  // session too.
  await app.signIn(phones.ben);
  const power = await getMerchantSpendingPowerLimit(stores[0].merchant_uuid);
  expect(canSpendAtMerchant(power)).toBe(true);
});

test('a checkout without a page couldn’t be started', async () => {
  // The answer has a uuid but no address to open. That must count as a failure although the
  // request itself was answered.
  const mend = answerWith(/create-vc/, { uuid: 'c1' });
  app.store.dispatch(createPurchaseRequestCheckoutRequest({ amountInCents: 6000, currencyCode: 'USD' }));
  await waitForState(app, (state) => state.inStoreSlice.purchaseRequestCheckoutUrlStatus === 'failure');
  mend();
});
