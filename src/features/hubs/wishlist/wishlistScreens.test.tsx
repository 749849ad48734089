/*
 * Plays through the wishlist screens as a shopper does, in a real navigator over a test back end.
 * A page with one product card lies underneath, so a test can begin at a heart or go straight to a
 * screen of the wishlist stack. Most of the cases are about failures: a refused request, one that
 * gets no answer, and one that is carried out although its answer is lost. What the screen says is
 * then compared with the back end's own lists.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ProductCard } from '@/features/stores/products/cards/ProductCard';
import * as api from '@/features/stores/products/model/productsApi';
import { RouteStack } from '@/navigation/routes/RouteStack';
import type { Inside } from '@/navigation/routes/types';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';

const Stack = createNativeStackNavigator();

let app: TestStore;
const held = () => app.store.getState().storeDirectorySlice;
const until = (isReached: () => boolean) => act(() => waitForState(app, isReached));
const toast = () => app.store.getState().snackBarGlobalSlice.props.text ?? '';
const press = async (text: string | RegExp) => fireEvent.press(await screen.findByText(text));
/**
 * A limit of 50 puts all the lists of these tests on one page; the longest case makes ten besides
 * the two that are there.
 */
const lists = async () => (await api.getPaginatedWishlists({ limit: 50 })).wishlist_groups;
const listNamed = async (name: string) => (await lists()).find((list) => list.name === name)!;
/**
 * Reads the list's data, not the drawn rows, so products that are off screen count too.
 */
const shownIds = () =>
  (screen.getByTestId('products-list').props.data as { id: number }[]).map(({ id }) => id);

/**
 * Replaces the shared `app`. A test that wants another shopper has to stop the running one first,
 * because `afterEach` stops only the latest.
 */
async function start(phone = phones.ava, options = {}) {
  app = await startTestStore(options);
  await app.signIn(phone);
}
beforeEach(() => start());
afterEach(() => app.stop());

/** The wishlist screens, over a page with one product's card. */
async function show(inside?: Inside) {
  const product = await api.getProduct(3);
  const { navigation } = renderWithWrappers(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Card">
        {() => <ProductCard product={product} containerWidth={170} containerHeight={260} />}
      </Stack.Screen>
      <Stack.Screen name="WishlistStack">{() => <RouteStack name="WishlistStack" />}</Stack.Screen>
    </Stack.Navigator>,
    app,
  );
  // Without a target the product's card stays in front, and the test opens the sheet from its
  // heart.
  if (inside) act(() => navigation.navigate('WishlistStack', inside));
  return { navigation, product };
}

test('a used name is refused; one with blanks around it makes its list, which opens with the product', async () => {
  const { product, navigation } = await show();
  fireEvent.press(screen.getByLabelText(new RegExp(product.title)));
  await press('New list');
  // The shopper has “Camping trip”: blanks and capitals make no difference when names are
  // compared.
  fireEvent.changeText(await screen.findByTestId('list-name'), ' camping trip ');
  await press('Create list');
  await screen.findByText('You already have a list with this name.');

  fireEvent.changeText(screen.getByTestId('list-name'), '  Birthday ');
  // Typing alone takes the complaint away, before anything is sent again.
  await waitFor(() =>
    expect(screen.queryByText('You already have a list with this name.')).not.toBeOnTheScreen(),
  );
  await press('Create list');
  await screen.findByText('1 product');
  expect(toast()).toBe('Saved to “Birthday”');
  expect(navigation.getCurrentRoute()?.name).toBe('WishlistScreen');
  // Looked up as “Birthday” without the blanks, so the name was trimmed before it was stored.
  expect((await listNamed('Birthday')).product_ids).toEqual([product.id]);
});

test('a list whose answer got lost opens at the next press, and is not called a duplicate', async () => {
  const { navigation } = await show({ screen: 'AllWishlists' });
  await press('New list');
  fireEvent.changeText(await screen.findByTestId('list-name'), 'Birthday');
  // The pattern names no method, so reading the lists is affected as well as creating one, and the
  // app can't find out at once what happened.
  const mend = loseAnswers(/wishlists\/groups/);
  await press('Create list');
  await screen.findByText(/^We’re not sure yet if the list was created\./);
  mend();
  await press('Create list');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('WishlistScreen'));
  // The first press had already made the list. The second leads to that one: a second “Birthday”
  // would make this 2.
  expect((await lists()).filter(({ name }) => name === 'Birthday')).toHaveLength(1);
});

test('a list that is not deleted stays, with a word; one that is takes its screen along', async () => {
  const wishlist = await listNamed('Camping trip');
  const { navigation } = await show({ screen: 'WishlistScreen', params: { wishlist } });
  fireEvent.press(await screen.findByLabelText('Manage “Camping trip”'));
  await press('Delete list');
  // Set just before the confirmation, and limited to DELETE, so that the screen itself loads
  // undisturbed.
  const mend = loseRequests(/DELETE .*wishlists\/group/, 400);
  await press('Delete');
  await until(() => toast().includes('couldn’t delete “Camping trip”'));
  mend();
  expect(navigation.getCurrentRoute()?.name).toBe('WishlistScreen');

  // This time only the answer is lost.
  const mendAnswers = loseAnswers(/DELETE/);
  // The confirmation is still open after the refusal and can be pressed again.
  await press('Delete');
  // The stack was entered at this list, so with the list gone the way back leads to the card's
  // page.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('Card'));
  mendAnswers();
  expect(toast()).not.toContain('couldn’t delete');
  expect((await lists()).map(({ name }) => name)).toEqual(['New apartment']);
});

test('a deleted list leaves the screen, also where its deletion can’t be confirmed', async () => {
  const wishlist = await listNamed('Camping trip');
  await show({ screen: 'AllWishlists' });
  const menu = await screen.findByLabelText('Manage “Camping trip”');
  // Deleted behind the app's back: the lists it holds still include this one when the menu is
  // pressed.
  await api.deleteWishlist(wishlist.uuid);
  // No status is given, so reading the single list ends without an answer. The app can then
  // neither confirm the deletion nor rule it out.
  const mend = loseRequests(/GET .*wishlists\/group\//);
  fireEvent.press(menu);
  await press('Delete list');
  await press('Delete');
  // Of two lists one remains: the doubtful one is taken off the screen, and the message says that
  // it is not certain.
  await until(() => held().wishlists.wishlist_groups.length === 1);
  mend();
  expect(toast()).toMatch(/^We’re not sure yet if “Camping trip” was deleted\./);
});

test('a long list comes page by page, and a failed page keeps the rows and is asked for again', async () => {
  const wishlist = await api.createWishlist('Many');
  // Ids 1 to 14 are more than the ten rows of a page, so a second page is needed.
  const productIds = Array.from({ length: 14 }, (_, index) => index + 1);
  await api.addProductsToWishlist({ wishlistId: wishlist.id, productIds });
  await show({ screen: 'WishlistScreen', params: { wishlist } });
  await screen.findByText('14 products');
  // It isn't among the held lists, and was opened without its products: the hearts know them all the same.
  expect(screen.getAllByLabelText(/^Favorite: /)[0]).toBeSelected();

  // The first page is already shown; from here on loading this list is refused, which hits the
  // second page only.
  const mend = loseRequests(/GET .*wishlists\/group\//, 400);
  fireEvent(screen.getByTestId('products-list'), 'endReached');
  await screen.findByText(/couldn’t load this list/);
  mend();
  // The ten rows of the first page, ids 1 to 10, survive the failure.
  expect(shownIds()).toEqual(productIds.slice(0, 10));
  await press('Try again');
  // Ids 11 to 14 are added once and in order; a page loaded twice would show up as repeated ids.
  await waitFor(() => expect(shownIds()).toEqual(productIds));
});

test('after a list is deleted, the next page skips none', async () => {
  // Twelve lists with the two that exist. Deleting one shifts those behind it up by a place, so a
  // page counted from the old positions would miss one.
  for (let number = 1; number <= 10; number += 1) await api.createWishlist(`List ${number}`);
  await show({ screen: 'AllWishlists' });
  fireEvent.press(await screen.findByLabelText('Manage “List 10”'));
  await press('Delete list');
  await press('Delete');
  // Page 2 is asked for only after “Camping trip” is held, when the gap has been filled.
  await until(() => held().wishlists.wishlist_groups.some(({ name }) => name === 'Camping trip'));
  // The event is fired on a row's text and climbs to the nearest parent that handles it, the list.
  fireEvent(screen.getByText('List 9'), 'endReached');
  await until(() => held().wishlists.page === 2);
  // Comparing whole arrays catches a skipped list, a doubled one and a wrong order alike.
  expect(held().wishlists.wishlist_groups).toEqual(await lists());
});

test('what could not be loaded is not called empty', async () => {
  // Covers the saved products and the lists, but only the paged reads, which have a query.
  const mend = loseRequests(/GET .*wishlists\/(items|groups)\?/, 400);
  await show({ screen: 'WishlistOverview' });
  await screen.findByText('We couldn’t load your saved products.');
  expect(screen.queryByText('No saved products yet')).toBeNull();
  mend();

  // Products and lists recover separately: this press brings the products, and the lists then show
  // an error and a retry of their own.
  await press('Try again');
  await screen.findByText('We couldn’t load your lists.');
  expect(screen.queryByText('Create your first list')).toBeNull();
  await press('Try again');
  await screen.findByText('Camping trip');
});

test('the lists are shown also when only the saved products failed', async () => {
  // Only the products fail. The overview must show its lists on the strength of the lists alone.
  const mend = loseRequests(/GET .*wishlists\/items\?/, 400);
  await show({ screen: 'WishlistOverview' });
  await screen.findByText('Camping trip');
  await screen.findByText('We couldn’t load your saved products.');
  mend();
  expect(screen.queryByText('No saved products yet')).toBeNull();
});

test('saved stores that failed to load are not called none, and come with another try', async () => {
  const mend = loseRequests(/GET .*stores\/favorites/, 400);
  // The favorite stores come with the initial data, so the failure has to be in place before this
  // is dispatched. The load still ends as 'done'.
  app.store.dispatch(loadInitialDataRequest());
  await waitForState(app, (state) => state.storeDirectory.initialDataStatus === 'done');
  // Mended before the screen opens, so its message stems from the earlier failure and the retry
  // can succeed.
  mend();
  await show({ screen: 'WishlistOverview' });
  await screen.findByText('We couldn’t load your favorite stores.');
  expect(screen.queryByText('No favorite stores yet')).toBeNull();
  await press('Try again');
  await screen.findByTestId('saved-stores');
});

test('a first list whose answer got lost is made by the next press, where no lists are answered with null', async () => {
  // Ends the store that `beforeEach` started, since `start` is about to overwrite the only
  // reference to it.
  await app.stop();
  await start(phones.ben, { isMean: true });
  const { navigation } = await show({ screen: 'AllWishlists' });
  await press('New list');
  fireEvent.changeText(await screen.findByTestId('list-name'), 'Birthday');
  // The request itself is lost, so no list exists afterwards. The message is the same as for a
  // lost answer, but here the next press has to create the list.
  const mend = loseRequests(/POST .*wishlists\/groups/);
  await press('Create list');
  await screen.findByText(/^We’re not sure yet if the list was created\./);
  mend();
  await press('Create list');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('WishlistScreen'));
});
