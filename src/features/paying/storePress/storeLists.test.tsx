/*
 * Plays presses on stores, hearts and offer badges through the rendered lists and checks where
 * they lead. Each test gets its own app with a signed-in shopper, and stores come from the test
 * back end through `fetchStores`. Sites don't open: `openSite` is mocked and `opened` reads the
 * addresses it was given, while roads inside the app are checked on the navigation's current
 * route. Tests of failure break the line with `loseRequests` and mend it before they end.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import {
  getRemoteConfigSuccess,
  getStoresSuccess,
  getUnderwriting,
  loadFirstHomeData,
  loadInitialDataRequestSuccess,
  updateMerchantNavigation,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { httpClient } from '@/core/http/client';
import { vorplaCardDetailsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { fetchStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import { setDeeplinkStoreRedirect } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { HorizontalStoreBadgeList } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { openSite } from '@/navigation/routes/openSite';
import { useLinkedStore, useMerchantNavigation } from './model/useLinkedStore';
import { useStoreNavigation } from './useStoreNavigation';

jest.mock('@/navigation/routes/openSite');

let app: TestStore;
beforeEach(async () => {
  // `opened` lists each call since the last clearing, so calls left from an earlier test would
  // break the exact comparisons below.
  jest.mocked(openSite).mockClear();
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getRemoteConfigSuccess({ mobile_1308_seamless_login_rollout: true }));
});
afterEach(() => app.stop());

const find = async (name: string) => (await fetchStores(name, 0, 1, 1, false))[0];
/** One that offers the service at its own checkout. */
const findOnline = async (name: string): Promise<Store> => ({ ...(await find(name)), store_type: 'online' });
/**
 * Addresses in the order they were opened. Comparing the whole array also shows that nothing else
 * was opened up to then.
 */
const opened = () => jest.mocked(openSite).mock.calls.map(([, params]) => params.website);

/**
 * Each row calls `useStoreNavigation` for itself and draws its own sheets, so two rows stand for
 * two separate lists on one screen.
 */
function Row({ store, isRound }: { store: Store; isRound?: boolean }) {
  const { handleStoreNavigation, handleOnPressBadge, storeSheets } = useStoreNavigation();
  return (
    <>
      <HorizontalStoreBadgeList
        stores={[store]}
        disableScaleAnimation
        showCircularStoreBadge={isRound}
        onPress={(pressed) => handleStoreNavigation(pressed)}
        onPressBadge={(pressed) => handleOnPressBadge(pressed)}
      />
      {storeSheets}
    </>
  );
}

/** The same store in two lists, neither of which the directory knows. */
async function showTwice(name: string) {
  const store = await findOnline(name);
  const lists = (
    <>
      <Row store={store} />
      <Row store={store} />
    </>
  );
  const hearts = () => screen.getAllByRole('button', { name: `Favorite: ${store.name}` });
  // Uses `queryAll`, which gives an empty array when no heart is filled, where `getAll` would
  // throw.
  const filled = () => screen.queryAllByRole('button', { name: /^Favorite/, selected: true });
  return { ...renderWithWrappers(lists, app), hearts, filled };
}

// The presses go on, off and on again, so the value to be saved is true. The lists are unmounted
// right after the last press, so the saving can't depend on them, and `find` asks the back end
// afresh.
test('a heart shows in every list at once, and its last press is saved after the lists are gone', async () => {
  const { hearts, filled, unmount } = await showTwice('pixel');
  fireEvent.press(hearts()[0]);
  expect(filled()).toHaveLength(2);
  fireEvent.press(hearts()[1]);
  expect(filled()).toHaveLength(0);
  fireEvent.press(hearts()[1]);
  unmount();
  await waitFor(async () => expect((await find('pixel')).is_favorite).toBe(true));
});

test('a heart that is taken back while it is being saved is taken back at the back end too', async () => {
  const { hearts } = await showTwice('pixel');
  const answered: string[] = [];
  // Notes the body of each answered save, in the order of the answers, and passes the answer on
  // unchanged. It is ejected at the end because the client is shared.
  const spy = httpClient.interceptors.response.use((answer) => {
    if (answer.config.method === 'put') answered.push(answer.config.data);
    return answer;
  });
  // Four presses go on, off, on, off and end where they began. The first save is under way by
  // then, so a second must undo it, but the presses in between send nothing: two saves, not four.
  for (let i = 0; i < 4; i++) fireEvent.press(hearts()[0]);
  await waitFor(() => expect(answered).toEqual(['{"is_favorite":true}', '{"is_favorite":false}']));
  httpClient.interceptors.response.eject(spy);
});

// One press asks for a filled heart and two ask for the empty one it began with. Both cases must
// end empty in both lists.
test.each([1, 2])(
  'after %i presses that the back end refuses, the heart is as it was, with a word',
  async (presses) => {
    const { hearts, filled } = await showTwice('pixel');
    const mend = loseRequests(/favorite/, 500);
    for (let i = 0; i < presses; i++) fireEvent.press(hearts()[0]);
    // Looks for the message anywhere in the state, so the test doesn't depend on which slice holds
    // it.
    await waitFor(() =>
      expect(JSON.stringify(app.store.getState())).toContain('couldn’t save that favorite'),
    );
    mend();
    expect(filled()).toHaveLength(0);
  },
);

test('only the list that was pressed opens the signed-in site, and once', async () => {
  await showTwice('pixel');
  // Presses the second of two equal rows. Both see the same Redux state, so a signed-in address
  // kept there could be taken up by the wrong list, or by both.
  fireEvent.press(screen.getAllByRole('button', { name: 'Pixel & Pine' })[1]);
  await waitFor(() =>
    expect(opened()).toEqual([expect.stringMatching(/client-token\?.*stores\/pixel-pine/)]),
  );
  // The address must be gone from the state once used, or it would be there for a list to open
  // again.
  expect(app.store.getState().storeDirectory.authorizedStoreUrl).toBeNull();
});

test('a site that can’t be opened signed in opens plainly', async () => {
  const store = await findOnline('pixel');
  renderWithWrappers(<Row store={store} />, app);
  // The pattern matches any request, so the store has to be fetched before this line. The press
  // then gets no signed-in address and falls back on the store's own website.
  const mend = loseRequests(/./, 500);
  fireEvent.press(screen.getByRole('button', { name: store.name }));
  await waitFor(() => expect(opened()).toEqual([store.website]));
  mend();
});

test('a logo’s badge shows the offers, ours first and one at a time, and leads on to the store', async () => {
  renderWithWrappers(<Row store={await findOnline('curl')} isRound />, app);
  fireEvent.press(screen.getByRole('button', { name: 'Offers at Curl Theory' }));
  // Finds the offers that are unfolded by their accessibility state. It throws when there are
  // none.
  const open = () => screen.getAllByRole('button', { expanded: true });
  await screen.findByText('VORPLA5');
  expect(screen.queryByText('$10 off $60')).toBeNull();

  fireEvent.press(screen.getByText('Show 2 more'));
  fireEvent.press(screen.getByText('$10 off $60'));
  // Unfolding this offer must fold the one that was open before, so exactly one is left.
  expect(open()).toHaveLength(1);
  expect(open()[0]).toHaveTextContent(/\$10 off \$60/);

  fireEvent.press(screen.getByText('Shop Curl Theory'));
  await waitFor(() => expect(opened()).toEqual([expect.stringContaining('curl-theory')]));
});

test('a gift card asks whom it is for, and a present goes to its form', async () => {
  const { navigation } = renderWithWrappers(<Row store={await find('juniper')} />, app, {
    routes: ['CheckoutGiftCardStack'],
  });
  // The press carries no `productUrl`, so the road is the choice sheet and not the browser.
  fireEvent.press(screen.getByRole('button', { name: 'Juniper Skin' }));
  fireEvent.press(await screen.findByText(/someone else/i));
  // A press on a disabled button does nothing in this library, so the test waits until the choice
  // has enabled it.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Continue' })).toBeEnabled());
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'CheckoutGiftCardStack',
    params: {
      screen: 'SendNewGiftCard',
      params: { merchant: { name: 'Juniper Skin', currency_code: 'USD' } },
    },
  });
});

test('a link opens its store once, whether the shop knows it or not', async () => {
  const [known, unknown] = [await find('saltmarsh'), await find('fern')];
  // Only the first store is put in the shop. The second has to be fetched by `useLinkedStore`, so
  // the two links cover both of its ways.
  app.store.dispatch(getStoresSuccess([known]));
  function Shop() {
    useLinkedStore(useStoreNavigation().handleStoreNavigation);
    return null;
  }
  renderWithWrappers(<Shop />, app);
  // The first link names its store by a readable name, the second by its `merchant_uuid`. Each is
  // dispatched in an `act` of its own so that effects run in between; in a single one the second
  // name would replace the first before it was followed.
  for (const store of ['saltmarsh-surf', unknown.merchant_uuid]) {
    act(() => void app.store.dispatch(setDeeplinkStoreRedirect({ store, isGCFlow: false })));
  }
  await waitFor(() => expect(opened()).toEqual([known.affiliate_link, unknown.affiliate_link]));
});

test('the store that another screen names opens once, when the shop is in front and has loaded', async () => {
  const store = await find('saltmarsh');
  app.store.dispatch(getStoresSuccess([store]));
  // The same function at each render, so the focus effect doesn't run again on its account.
  const open = jest.fn();
  function Shop() {
    useMerchantNavigation(open);
    return null;
  }
  const { navigation } = renderWithWrappers(<Shop />, app, { routes: ['WishlistStack'] });
  // Runs `meanwhile` with the shop out of sight and checks that nothing opens there, then comes
  // back.
  const leaveAndReturn = (meanwhile?: () => void) => {
    act(() => navigation.navigate('WishlistStack'));
    act(() => meanwhile?.());
    expect(open).not.toHaveBeenCalled();
    act(() => navigation.goBack());
  };
  // The name arrives while the shop is away. Coming back isn't enough either, since the stores
  // still count as loading.
  leaveAndReturn(() => app.store.dispatch(updateMerchantNavigation(store.name)));
  expect(open).not.toHaveBeenCalled();
  // The end of loading opens the store without another change of focus.
  act(() => void app.store.dispatch(loadInitialDataRequestSuccess()));
  expect(open.mock.calls).toEqual([[expect.objectContaining({ id: store.id }), {}]]);
  open.mockClear();
  // Another return finds the name cleared and opens nothing.
  leaveAndReturn();
  expect(open).not.toHaveBeenCalled();
});

describe('a press before the start knows the cohorts', () => {
  async function pressEarly(...names: string[]) {
    await app.signIn(phones.ben);
    const stores = await Promise.all(names.map(find));
    // Nothing is painted here, so the start's second step never comes.
    app.store.dispatch(loadFirstHomeData({ isGuestUser: false, isSimpleSignupUser: false }, []));
    // Once the home data is through, `useHeldPress` expects a card only for a shopper with a
    // profile, so the presses wait for that profile.
    await waitForState(app, (state) => !!selectProfile(state)?.id);
    function Shop() {
      const { handleStoreNavigation } = useStoreNavigation();
      return <HorizontalStoreBadgeList stores={stores} onPress={(store) => handleStoreNavigation(store)} />;
    }
    const { navigation } = renderWithWrappers(<Shop />, app, { routes: ['OpenStoreAppStack'] });
    // The presses follow one another with no wait between them, so a later one finds the earlier
    // still held and takes its place.
    for (const { name } of stores) fireEvent.press(screen.getByRole('button', { name }));
    return navigation;
  }

  test('takes a member’s road once they have come, and only the last press does', async () => {
    const navigation = await pressEarly('saltmarsh', 'amazon');
    await waitFor(() => expect(app.store.getState().storeDirectorySlice.fetchedUserCohortsOnce).toBe(true));
    // This store takes the card, which the tabs ask about later still.
    expect(navigation.getCurrentRoute()?.name).not.toBe('OpenStoreAppStack');
    // The cohorts alone don't release this press: it stays held until both the underwriting and
    // the card are known. These two requests bring them, and the road then leads to the store's
    // app.
    act(() => [getUnderwriting(), vorplaCardDetailsRequest()].forEach((ask) => app.store.dispatch(ask)));
    await waitFor(() => expect(navigation.getCurrentRoute()?.params).toMatchObject({ screen: 'AppToApp' }));
    // Shows that the first store's press was dropped, not merely delayed: no site was opened for
    // it.
    expect(opened()).toEqual([]);
  });

  test('still opens the store when they can’t be had', async () => {
    // Broken before the press, because a press that comes ahead of the cohorts asks for them
    // itself.
    const mend = loseRequests(/cohorts/, 500);
    await pressEarly('pixel');
    // Nothing has opened yet, which shows that the press was held and that the failure, not the
    // press itself, lets it go.
    expect(opened()).toEqual([]);
    await waitFor(() => expect(opened()).toEqual([expect.stringContaining('pixel-pine')]));
    mend();
  });
});
