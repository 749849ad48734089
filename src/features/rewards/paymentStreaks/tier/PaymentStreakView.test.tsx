/*
 * Renders the streak page against a back end with broken answers, to see that it shows an error
 * rather than a made-up tier, and that a retry recovers.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { loseRequests, answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { PaymentStreakCompareView } from '../compare/PaymentStreakCompareView';
import { PaymentStreakView } from './PaymentStreakView';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

test('a tier is never guessed: without the cohorts it is the summary’s, without both none is shown', async () => {
  // The order matters below: the first entry restores the cohorts, the second the summary.
  const mends = [loseRequests(/cohorts/, 500), answerWith(/user.summary/, null)];
  app.store.dispatch(getCohortGroupsRequest());
  renderWithWrappers(<PaymentStreakView />, app);
  await screen.findByText(/couldn’t load your streak/);
  expect(screen.queryByText('Bronze')).toBeNull();

  // Only the summary is restored. The cohorts still fail, so Gold can come from nowhere but the
  // summary.
  mends[1]();
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText('Gold')).toBeTruthy();
  // Uses the same store, so the comparison must find the tier without a cohort answer as well.
  renderWithWrappers(<PaymentStreakCompareView />, app);
  expect(screen.getByText('Your tier')).toBeTruthy();
  mends[0]();
});
