/*
 * Checks the games screens against campaigns that lack an id and contain nulls, and against a
 * profile that fails to load. Each test starts with a fresh store, a signed-in shopper and a
 * loaded profile, while `playtime.getCampaigns` is replaced by a fixed list. The first test
 * follows the shopper from row to page to details by handing the params of one navigation to the
 * next render.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { playtime } from '@/platform/playtime';
import { clearProfileDataOnLogout, getProfile } from '@/features/shopper/profile/model/profileActions';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { AdjoeDetails } from './details/AdjoeDetails';
import { AppOfferExplorePage } from './explore/AppOfferExplorePage';
import { GamesRow } from './GamesRow';

/** As the partner may write them: known by their app only, and null for what is empty. */
const games = ['Orchard Tales', 'Night Harbour', 'Tiny Rails'].map((appName) => ({
  appName,
  appID: `example.${appName}`,
  campaignUUID: null,
  event: { sequentialActions: [{ name: 'Level 1', amount: 100 }, null], bonusActions: null },
}));

let app: TestStore;
// The order counts: the profile is requested after signing in and awaited, because the games query
// of a signed-in shopper waits for a profile id. Cloning gives each call its own list, so a change
// made by one screen can't leak into the next.
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getProfile());
  await waitForState(app, (state) => !!state.profileManagement.profile);
  jest.spyOn(playtime, 'getCampaigns').mockImplementation(async () => structuredClone(games) as never);
});
// Returning the result lets Jest wait for the store to stop before the next test starts one.
afterEach(() => {
  jest.restoreAllMocks();
  return app.stop();
});

test('games without an id of their own stay apart, and each opens', async () => {
  const row = renderWithWrappers(<GamesRow />, app, { routes: ['AppOfferExplorePage', 'AdjoeDetails'] });
  fireEvent.press(await screen.findByText('See all'));
  // Taken from the real navigation rather than from `games`, so the next screen gets exactly what
  // the row passed on.
  const { campaigns } = row.navigation.getCurrentRoute()?.params as { campaigns: object[] };
  row.unmount();

  const page = renderWithWrappers(<AppOfferExplorePage />, app, {
    params: { campaigns },
    routes: ['AdjoeDetails'],
  });
  // All three names must appear; games merged over their shared null `campaignUUID` would fail
  // here.
  for (const { appName } of games) expect(await screen.findByText(appName)).toBeTruthy();
  fireEvent.press(screen.getByText('Tiny Rails'));
  const params = page.navigation.getCurrentRoute()?.params as object;
  page.unmount();

  renderWithWrappers(<AdjoeDetails />, app, { params });
  expect(await screen.findByText('Tiny Rails')).toBeTruthy();
  expect(screen.getByText('Level 1')).toBeTruthy();
});

test('while nobody knows whose games to ask for, the shopper can try again', async () => {
  // Undoes the profile loaded in `beforeEach`, so that the failing request leaves no id to ask
  // with.
  app.store.dispatch(clearProfileDataOnLogout());
  const mend = loseRequests(/GET .*shopper\/profile/, 500);
  app.store.dispatch(getProfile());
  renderWithWrappers(<AppOfferExplorePage />, app);
  // `mend` runs as soon as the search for the button settles, and so before the press; the retry
  // then no longer meets the forced failure.
  fireEvent.press(await screen.findByText('Try again').finally(mend));
  expect(await screen.findByText('Tiny Rails')).toBeTruthy();
});
