/*
 * Checks what a shopper reads on the card screens when a card has ended, can't be issued or a
 * store code is wrong. Each test calls `start` for a fresh test store with a signed-in shopper,
 * renders one screen and waits for its text. The store is shared through `app`, so that
 * `afterEach` can reset and stop it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { shopperLeft } from '@/core/store/shopperLeft';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getRemoteConfigV2Request } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { AddStoreCodeView } from './enrolment/AddStoreCodeView';
import { OnboardConfirmView } from './enrolment/OnboardConfirmView';
import { CardRoot } from './tab/CardRoot';

let app: TestStore;
async function start(phone: string, options: Parameters<typeof startTestStore>[0] = {}) {
  app = await startTestStore(options);
  await app.signIn(phone);
}
afterEach(() => {
  // What a change reloads would outlast the test.
  app.store.dispatch(shopperLeft());
  // Returned so that the runner waits for the stop if it is asynchronous.
  return app.stop();
});

test('an ended card leads to a new one, and to a word if none comes', async () => {
  await start(phones.ben, { isMean: true, cohorts: { on_demand_vc: false } });
  app.store.dispatch(loadInitialDataRequest());
  // `useCardFacts` holds the mode as unknown until this flag has been answered and the first data
  // request is complete.
  app.store.dispatch(
    getRemoteConfigV2Request({ featureFlags: [{ type: 'general', name: 'mobile_5697_asf' }] }),
  );
  // The service names the card in its decision, but not in its list.
  renderWithWrappers(<CardRoot />, app);
  fireEvent.press(await screen.findByText('Activate my card'));
  expect(await screen.findByText(/^We couldn’t activate your card\./)).toBeVisible();
});

test('a card that couldn’t be issued can be asked for again', async () => {
  await start(phones.ava);
  // Set before rendering, since the first request goes out without a press.
  const mend = loseRequests(/virtualcard\/onboard/, 500);
  renderWithWrappers(<OnboardConfirmView />, app, { params: { confirmedImageUrl: '', cpm_tag: '' } });
  expect(await screen.findByText(/^We couldn’t set up your card\./)).toBeVisible();
  // The line must work again before the retry, or the second request would fail like the first.
  mend();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Congratulations')).toBeVisible();
});

test('a wrong store code is named in words', async () => {
  await start(phones.ava);
  renderWithWrappers(<AddStoreCodeView />, app);
  fireEvent.changeText(screen.getByLabelText(/code/i), 'WRONG1');
  fireEvent.press(screen.getByText('Continue'));
  expect(await screen.findByText(/^We don’t know this store code/)).toBeVisible();
});
