import { act, waitFor } from '@testing-library/react-native';
import { appInitialized, firstContentPainted } from '@/core/store/splashReducer';
import { markPlanAsJoined } from '@/features/paying/checkout/model/checkoutActions';
import * as products from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { selectFeaturedStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { useSignedInSteps } from './useSignedInSteps';

jest.mock('@/platform/network');

function Steps() {
  useSignedInSteps(false);
  return null;
}

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

test('a shop that is loaded anew gets back all that it was emptied of, each time', async () => {
  await app.signIn(phones.ava);
  [appInitialized(), firstContentPainted()].forEach(app.store.dispatch);
  renderWithWrappers(<Steps />, app);
  const lists = () =>
    [
      selectFeaturedStores,
      products.selectCollectionProducts,
      products.selectMiddleCollectionProducts,
      products.selectProductCollections,
      products.selectRecentlyViewedProducts,
    ].map((select) => !!select(app.store.getState())?.length);

  for (let i = 0; i < 2; i += 1) {
    act(() => void app.store.dispatch(markPlanAsJoined('premium')));
    expect(lists()).toEqual(Array(5).fill(false));
    await waitFor(() => expect(lists()).toEqual(Array(5).fill(true)), { timeout: 10_000 });
  }
});
