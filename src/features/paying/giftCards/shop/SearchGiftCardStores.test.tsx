/*
 * Runs the store search page against a test store with a signed-in shopper, changing the state
 * behind the page once it has drawn its stores. One test empties the store data, the other changes
 * the shopper's cohorts before a press.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { clearAllStoreData } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getCohortGroupsSuccess } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { SearchGiftCardStores } from './SearchGiftCardStores';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

test('the stores come back after a new plan has emptied the shop', async () => {
  await app.signIn(phones.ava);
  renderWithWrappers(<SearchGiftCardStores />, app);
  const soon = { timeout: 4000 };
  await screen.findByText('Updraft Tours', {}, soon);
  // act flushes the redraw, so the second find looks at the page after the clearing.
  act(() => void app.store.dispatch(clearAllStoreData()));
  await screen.findByText('Updraft Tours', {}, soon);
});

test('who has joined since the stores were looked up isn’t asked to join again', async () => {
  await app.signIn(phones.ava);
  renderWithWrappers(<SearchGiftCardStores />, app);
  const store = await screen.findByText('Updraft Tours', {}, { timeout: 4000 });
  // Dispatched between finding the store and pressing it, so the press has to go by the new
  // cohorts.
  act(() => void app.store.dispatch(getCohortGroupsSuccess(['vorpla_premium_member'])));
  fireEvent.press(store);
  expect(await screen.findByText('Continue')).toBeVisible();
});
