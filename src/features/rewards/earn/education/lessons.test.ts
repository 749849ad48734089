/*
 * Drives the redemption of lesson points through a real test store and reads the outcome from the
 * menu slice. Before each test a store is started, signed in and filled with a known balance; the
 * tests then dispatch slice requests, some of them with the line broken for the redeem call, and
 * wait for the state rather than for a promise. Where the shopper is at that moment decides
 * whether the outcome is told by an alert or left to the view.
 */
import { createElement } from 'react';
import { screen } from '@testing-library/react-native';
import { getAccessToken } from '@/core/storage/appStorage';
import { AlertHelper } from '@/core/utils/alertHelper';
import {
  getAuthTokenForZogoRequest,
  getZogoXPRequest,
  redeemZogoXPRequest,
} from '@/features/shopper/profile/model/menuSlice';
import { redeemZogoXP } from '@/features/shopper/profile/model/usersApi';
import { NavigationService } from '@/navigation/routes/service';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { EducationView } from './EducationView';

const redemption = /POST .*points\/redeem/;

let app: TestStore;
const menu = () => app.store.getState().menu;
/**
 * The flag is also down before a redemption, so this means something only after the dispatch.
 */
const settled = () => waitForState(app, (state) => !state.menu.isRedeemingZogoXP);

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  app.store.dispatch(getZogoXPRequest());
  // Starting from 700 known points, a later 0 or undefined can only come from what the test did.
  await waitForState(app, (state) => state.menu.zogoXP?.points === 700);
});
afterEach(() => app.stop());

test('two presses redeem once, and a lost answer is looked up', async () => {
  const mend = loseAnswers(redemption);
  app.store.dispatch(redeemZogoXPRequest());
  // Sent while the first is still under way.
  app.store.dispatch(redeemZogoXPRequest());
  await settled();
  mend();
  expect([menu().lessonRedemptionFailure, menu().zogoXP]).toEqual([undefined, { points: 0 }]);
});

test('points that may be gone can’t be redeemed until they are known again', async () => {
  const mend = loseRequests(redemption);
  app.store.dispatch(redeemZogoXPRequest());
  await settled();
  mend();
  // The balance is dropped, not left at 700, as nobody knows whether the request got through.
  expect([menu().lessonRedemptionFailure, menu().zogoXP]).toEqual(['unconfirmed', undefined]);
});

// Columns after the name: the current route, the status of a refusal if there is one, and the
// alert titles expected.
test.each([
  ['who is still there reads it there', 'EducationView', undefined, []],
  ['who has left hears of it', 'Menu', undefined, ['Your points are redeemed']],
  ['who has left hears of a refusal', 'Menu', 400, ['Your points weren’t redeemed']],
])('%s', async (_, name, refusal, told) => {
  const show = jest.spyOn(AlertHelper, 'show').mockImplementation(() => undefined);
  NavigationService.setCurrentState({ routes: [{ name }] });
  const mend = refusal ? loseRequests(redemption, refusal) : undefined;
  app.store.dispatch(redeemZogoXPRequest());
  await settled();
  mend?.();
  // The route is shared outside the store, so it is cleared before the expectation, which may
  // throw.
  NavigationService.setCurrentState(undefined);
  expect(show.mock.calls.map(([, title]) => title)).toEqual(told);
  show.mockRestore();
});

test('who comes back while points are redeemed reads there what became of them', async () => {
  // Dispatched before the view is rendered, so the view mounts in the middle of the redemption.
  app.store.dispatch(redeemZogoXPRequest());
  renderWithWrappers(createElement(EducationView), app);
  expect(await screen.findByText('See my Vorpla Spend')).toBeVisible();
});

test('points that another tab has redeemed are gone here too', async () => {
  // Goes straight to the API, so the store still holds 700 points when it asks.
  await redeemZogoXP();
  app.store.dispatch(redeemZogoXPRequest());
  await waitForState(app, (state) => state.menu.zogoXP?.points === 0);
  expect(menu().lessonRedemptionFailure).toBe('refused');
});

test('the lessons’ token stays theirs', async () => {
  const own = await getAccessToken();
  app.store.dispatch(getAuthTokenForZogoRequest());
  await waitForState(app, (state) => !!state.menu.zogoAuthToken);
  // Without this, two missing tokens would pass as equal below.
  expect(own).toBeTruthy();
  expect(await getAccessToken()).toBe(own);
  expect(menu().zogoAuthToken).not.toBe(own);
});
