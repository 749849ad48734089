/*
 * Renders the whole page against a test store and checks what is on it while requests fail or lag
 * behind. Each test gets its own store, signs in first and only then loads the initial data.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { VorplaSpendingPower } from './VorplaSpendingPower';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
// The shopper is signed out of the store before the app stops, and the returned value lets Jest
// wait for the stopping.
afterEach(() => {
  app.store.dispatch(shopperLeft());
  return app.stop();
});

// Each row breaks one request, after the sign-in so that this isn't hit. No dollar sign may be on
// the page while it is broken. Once mended, one press on "Try again" must be enough to reach the
// text that suits the phone's shopper.
test.each([
  ['missed payments', /missed-payments/, phones.ava, 'Your spending power is on hold'],
  ['credit limit', /v1\/shopper\/vorpla-up/, phones.ben, 'Available to pay in 4'],
  ['payment methods', /payment-methods/, phones.ben, 'Available to pay in 4'],
])('without the %s there is no amount, but another try', async (_, call, phone, text) => {
  await app.signIn(phone);
  const mend = loseRequests(call, 500);
  app.store.dispatch(loadInitialDataRequest());
  renderWithWrappers(<VorplaSpendingPower />, app);
  const tryAgain = await screen.findByText('Try again');
  expect(screen.getByText(/^We couldn’t load your spending power\./)).toBeVisible();
  expect(screen.queryByText(/\$/)).toBeNull();
  mend();
  fireEvent.press(tryAgain);
  expect(await screen.findByText(text)).toBeVisible();
});

// Holds back the order totals by two seconds. When the available amount appears, the total must be
// there already, so it is looked up with `getByText`, which doesn't wait as `findByText` does.
test('what is owed, which stands above the rest, doesn’t come after it', async () => {
  const slowDown = httpClient.interceptors.request.use(async (config) => {
    if (config.url?.endsWith('order-totals')) await new Promise((resolve) => setTimeout(resolve, 2000));
    return config;
  });
  await app.signIn(phones.ben);
  app.store.dispatch(loadInitialDataRequest());
  renderWithWrappers(<VorplaSpendingPower />, app);
  expect(await screen.findByText('Available to pay in 4', {}, { timeout: 10_000 })).toBeVisible();
  httpClient.interceptors.request.eject(slowDown);
  expect(screen.getByText('Total you owe')).toBeVisible();
});
