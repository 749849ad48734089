/*
 * Renders the rewards screen against a test store with a signed-in shopper, and checks what it
 * shows when chosen requests fail or come back empty. Each test breaks its requests before
 * rendering and later calls the function it got back to mend them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { loseRequests, answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { RewardsScreen } from './RewardsScreen';

const MEMBER = /GET .*loyalty\/v1\/users/;

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  // Without the profile the screen would start in the state that the last test sets up on purpose.
  await waitForState(app, (state) => !!state.profileManagement.profile);
});
afterEach(() => app.stop());

test.each([
  ['nothing', () => answerWith(MEMBER, null)],
  ['a 404', () => loseRequests(MEMBER, 404)],
])('whoever never joined can, whether the service answers %s', async (_, answer) => {
  const mend = answer();
  renderWithWrappers(<RewardsScreen />, app);
  expect(await screen.findByText('Join for free')).toBeTruthy();
  mend();
});

test('a failure says nothing of the membership, nor of the amount to spend', async () => {
  const mends = [loseRequests(MEMBER, 500), loseRequests(/spends.available/, 500)];
  renderWithWrappers(<RewardsScreen />, app);
  await screen.findByText(/couldn’t load your rewards/);
  expect(screen.queryByText('Join for free')).toBeNull();
  // Only the membership is mended before the retry, so the page comes up with the spend amount
  // still missing.
  mends[0]();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Vorpla Spend')).toBeTruthy();
  expect(screen.queryByText('$0.00')).toBeNull();
  mends[1]();
});

test('who isn’t known yet can try again', async () => {
  // The store from `beforeEach` already holds the profile, so a fresh one is started without
  // asking for it.
  await app.stop();
  app = await startTestStore();
  await app.signIn(phones.ava);
  const mend = loseRequests(/GET .*shopper\/profile/, 500);
  renderWithWrappers(<RewardsScreen />, app);
  // Mended whether or not the button turns up, and before it is pressed, so that the retry gets
  // through.
  const retry = await screen.findByText('Try again').finally(mend);
  fireEvent.press(retry);
  expect(await screen.findByText('Vorpla Spend')).toBeTruthy();
});
