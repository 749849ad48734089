/*
 * Runs the category page against one signed-in app with loaded stores, and checks where the tiles
 * lead, what the gift card mode leaves out and how a failed request for categories is repeated.
 * The tests share that app, and the last one empties and reloads its store data, so a test placed
 * after it starts from what that one leaves behind.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import {
  clearAllStoreData,
  loadInitialDataRequest,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseRequests } from '@/testing/brokenLine';
import { ShopByCategoryScreen } from './ShopByCategoryScreen';

let app: TestStore;
beforeAll(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(loadInitialDataRequest(false, false));
  // The tiles are drawn from loaded state, so no test may start before it is there.
  await waitForState(app, (state) => state.storeDirectory.firstDataRequestComplete);
});
afterAll(() => app.stop());

const show = (params?: object) =>
  renderWithWrappers(<ShopByCategoryScreen />, app, { params, routes: ['StoresSearch'] }).navigation;

// The shop's own lists share code '0' and differ by storeType; a real category is told by its
// code. Since toMatchObject passes over extra params, only those named here are checked.
test.each([
  ['Favorites', { code: '0', storeType: 'favorite', favoritesOnly: true }],
  ['Featured', { code: '0', storeType: 'featured', featuredOnly: true }],
  ['Pay monthly', { code: '0', storeType: 'long_term_lending' }],
  ['Beauty', { code: '3', name: 'Beauty' }],
])('the tile "%s" opens its list, with the brands that the page was given', (tile, list) => {
  const navigation = show({ isShowLumivo: false });
  fireEvent.press(screen.getByText(tile));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'StoresSearch',
    params: { ...list, isViewAll: true, isSearching: false, isShowLumivo: false },
  });
});

test('for gift cards there are only the categories', () => {
  const navigation = show({ giftCardsOnly: true });
  expect(screen.queryByText('Favorites')).toBeNull();
  expect(screen.queryByLabelText('Search')).toBeNull();
  fireEvent.press(screen.getByText('Beauty'));
  expect(navigation.getCurrentRoute()?.params).toMatchObject({ code: '3', storeType: 'giftcard' });
});

test('categories that failed to load are asked for again', async () => {
  // This has to be in place before the reload is dispatched, and mended before the press, or the
  // retry would run into the same failure.
  const mend = loseRequests(/GET .*\/v4\/categories/, 500);
  app.store.dispatch(clearAllStoreData());
  app.store.dispatch(loadInitialDataRequest(false, false));
  await waitForState(app, (state) => state.storeDirectory.initialDataStatus === 'done');
  mend();
  show();
  await screen.findByText('Featured');
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByText('Beauty');
  expect(screen.queryByText('Try again')).toBeNull();
});
