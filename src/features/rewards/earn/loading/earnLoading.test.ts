/*
 * Runs whole loads against a real store and the test service, with only the permission and the
 * phone's position mocked. By default both are unavailable, so the position comes from the
 * network's address unless a test says otherwise. `load` resolves once the steps have run, but
 * requests may still be open; `isQuiet` waits for those.
 */
import { getCurrentPosition } from '@/platform/location';
import { checkPermission } from '@/platform/permissions';
import { shopperLeft } from '@/core/store/shopperLeft';
import { setIsGuestUser } from '@/features/shopper/splash/model/splashSlice';
import { loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { isKnownPosition } from '../model/earnConstants';
import * as earn from '../model/earnSlice';
import type { EarnOfferMap } from '../model/types';
import { EarnLoadingOrchestrator, type ShopperKind } from './EarnLoadingOrchestrator';

jest.mock('@/platform/permissions', () => ({ checkPermission: jest.fn() }));
jest.mock('@/platform/location', () => ({ getCurrentPosition: jest.fn() }));

const member: ShopperKind = { isStandardUser: true, isGuest: false, isCanadian: false };
const oakland = { latitude: 37.8044, longitude: -122.2712 };

let app: TestStore;
/**
 * Undoes the broken line of the current test. `afterEach` calls it even if the test fails, then
 * puts back a function that does nothing.
 */
let mend: () => void = () => undefined;
const state = () => app.store.getState().earnSlice;
/**
 * A new orchestrator for each load, since the run number belongs to the instance.
 */
const load = (kind = member) =>
  new EarnLoadingOrchestrator(app.store.dispatch, app.store.getState).loadEarnData(kind);
/**
 * Covers the load itself and the landing, map and claim requests. The categories aren't among
 * them, so a test that needs them waits separately.
 */
const isQuiet = () =>
  waitForState(
    app,
    ({ earnSlice: now }) =>
      !now.runningLoad &&
      !now.isLandingOffersLoading &&
      !now.isFetchingMapOffers &&
      !now.isClaimedOffersLoading,
  );

beforeEach(async () => {
  jest.mocked(checkPermission).mockResolvedValue('denied');
  jest.mocked(getCurrentPosition).mockRejectedValue(new Error('No position in time'));
  app = await startTestStore();
  await app.chooseCountry('US');
});
afterEach(async () => {
  mend();
  mend = () => undefined;
  await app.stop();
});

test('a member is enrolled, and gets the offers around the place of their network', async () => {
  await app.signIn(phones.ava);
  await load();
  await isQuiet();

  expect(state().upsideOnboardSuccess).toBe(true);
  // The permission is denied, so this place can only come from the network's address.
  expect(state().region).toEqual({ latitude: 37.7793, longitude: -122.4193 });
  const { GasOffers, TopOffers } = state().landingOffers;
  expect(GasOffers.every(({ offer_category }) => offer_category === 'GAS')).toBe(true);
  expect(TopOffers[0].discounts[0].percent_off).toBe(0.2);
  expect(state().claimedOffers.map(({ location }) => location.name)).toEqual([
    'Copper Pot Kitchen',
    'Night Owl Corner',
  ]);
  expect(state().mapOffers).toHaveLength(34);
  // The categories are requested last and `isQuiet` doesn't watch them, hence a wait of their own.
  await waitForState(app, ({ earnSlice }) => earnSlice.offerCategoryList.length === 4);
});

test('the phone’s own position comes first', async () => {
  jest.mocked(checkPermission).mockResolvedValue('granted');
  jest.mocked(getCurrentPosition).mockResolvedValue(oakland);
  await app.signIn(phones.dan);
  await load();
  // Read before `isQuiet`, as the position must be in the store by the time the load resolves.
  expect(state().region).toEqual(oakland);
  await isQuiet();
});

test('a guest has offers, but neither an enrolment nor claims', async () => {
  app.store.dispatch(setIsGuestUser(true));
  await load({ isStandardUser: false, isGuest: true, isCanadian: false });
  await isQuiet();
  // Guests skip the enrolment, and the categories depend on it, so that list stays empty as well.
  expect(state()).toMatchObject({ upsideOnboardSuccess: false, claimedOffers: [], offerCategoryList: [] });
  expect(state().mapOffers.length).toBeGreaterThan(0);
});

test('a load leaves the open map where the shopper has moved it', async () => {
  await app.signIn(phones.ava);
  // Set before the load, which must then use this area for the map instead of the shopper's own
  // region.
  app.store.dispatch(earn.setMapArea({ centre: oakland, radius: 2000 }));
  await load();
  await isQuiet();
  // Compares latitudes only. The network's place at 37.7793 is 0.0251 degrees from Oakland's
  // 37.8044, so offers from there would exceed the 0.02 allowed below.
  const near = ({ location }: EarnOfferMap) => Math.abs(location.coordinates!.latitude - oakland.latitude);
  expect(state().mapOffers.length).toBeGreaterThan(0);
  expect(state().mapOffers.filter((offer) => near(offer) > 0.02)).toEqual([]);
});

test('a Canadian load changes nothing', async () => {
  const before = state();
  await load({ ...member, isCanadian: true });
  // The very same object, not just an equal one: no action has changed the slice.
  expect(state()).toBe(before);
});

test('who is nowhere gets their claims, and nothing that is near', async () => {
  // With the address lookup lost and the permission denied, no source of a position is left.
  mend = loseRequests(/ipdetails/);
  await app.signIn(phones.ava);
  await load();
  await isQuiet();
  expect(isKnownPosition(state().region)).toBe(false);
  expect(state()).toMatchObject({ mapOffers: [], landingOffers: { TopOffers: [], GasOffers: [] } });
  // Claims are requested regardless of the position, unlike the landing and map offers.
  expect(state().claimedOffers).toHaveLength(2);
});

// An undefined status stands for no answer at all, which leaves an empty error code; a status from
// the service ends up in the code.
test.each([
  ['no line', undefined, ''],
  ['a fault of the service', 500, 'Status 500'],
])('%s is a failure, not an empty list, and is forgotten with the next try', async (_, status, code) => {
  await app.signIn(phones.ava);
  mend = loseRequests(/upside\/offers/, status);
  await load();
  await isQuiet();
  expect(state()).toMatchObject({
    landingPageError: true,
    haveMapOffersFailed: true,
    mapOffersErrorCode: code,
  });
  // The line is repaired within the test so that the second load can succeed and show that the
  // error flags are cleared.
  mend();
  await load();
  await isQuiet();
  expect(state()).toMatchObject({ landingPageError: false, haveMapOffersFailed: false });
  expect(state().mapOffers).toHaveLength(34);
});

test('a failed enrolment asks for no offers', async () => {
  await app.signIn(phones.ava);
  mend = loseRequests(/onboard/);
  await load();
  // Needs no `isQuiet`: the load itself waits for the enrolment to fail, and then requests no
  // offers.
  expect(state()).toMatchObject({ landingPageError: true, isLandingOffersLoading: false, runningLoad: 0 });
});

// The interruptions are functions because `app` is set only in `beforeEach`, after this table has
// been built.
test.each([
  ['the shopper signs out', () => app.store.dispatch(shopperLeft())],
  ['a newer one begins', () => app.store.dispatch(earn.earnLoadBegan(1_000_000))],
])('a load stops when %s', async (_, interrupt) => {
  await app.signIn(phones.ava);
  let answer: (position: typeof oakland) => void = () => undefined;
  jest.mocked(checkPermission).mockResolvedValue('granted');
  // Stays pending until `answer` is called, which holds the load inside `getLocation`.
  jest.mocked(getCurrentPosition).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const loading = load();
  // The permission is written just before the position is requested, so the interruption falls in
  // that wait.
  await waitForState(app, ({ earnSlice }) => earnSlice.statusPermission === 'granted');
  interrupt();
  answer(oakland);
  await loading;
  // The position arrived after the load had lost its turn, so it must not be stored, and the later
  // steps must not start.
  expect(isKnownPosition(state().region)).toBe(false);
  expect(state()).toMatchObject({ isOnboarding: false, isLandingOffersLoading: false });
});
