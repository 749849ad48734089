/*
 * Renders the offer details screen against a test store and breaks the line at chosen requests, to
 * see what the shopper is told and what the service ends up holding. A test usually finds or
 * claims an offer through the API, shows it, breaks the line, presses a button and then compares
 * the screen with the list of claimed offers. The running store and the function that mends the
 * line are shared variables: the store is started and signed in anew before each test, and both
 * are cleaned up after it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as location from '@/platform/location';
import { loseAnswers, loseRequests, answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { mapOpenCloseStatus } from '../earnUtils';
import * as api from '../model/earnApi';
import { LatLngSource } from '../model/earnConstants';
import { earnOfferViewMapping } from '../model/earnHelpers';
import { setStatusPermission, setUpdateRegion } from '../model/earnSlice';
import type { EarnOffer } from '../model/types';
import { OfferDetailsScreen } from './OfferDetailsScreen';

const here = { latitude: 37.7793, longitude: -122.4193, source: LatLngSource.GEO_IP };
/**
 * These patterns pick the requests to break by the end or middle of their address, so a claim can
 * fail while the look-up in the claimed offers still works.
 */
const CLAIM = /offers\/claim$/;
const CHECK_IN = /offers\/check-in$/;
const CLAIMED = /offers\/claimed/;

let app: TestStore;
/**
 * Undoes the break now in force. Tests overwrite it and often call it themselves, and afterEach
 * calls it once more, so it has to bear a second call.
 */
let mend = () => {};

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => {
  mend();
  return app.stop();
});

const query = { location: here, user_location: here, radius: 8000, offerCategories: [] };

/**
 * The name has to be among the offers that the store lists around `here`: the `!` only quiets the
 * compiler and checks nothing.
 */
async function findOffer(name: string): Promise<EarnOffer> {
  return earnOfferViewMapping((await api.getOffers(query)).find(({ location }) => location.name === name)!);
}

const claimedNames = async () =>
  (await api.getClaimedOffers({ coordinates: here })).map(({ location }) => location.name);

const show = (offer: EarnOffer) =>
  renderWithWrappers(<OfferDetailsScreen />, app, {
    params: { offer },
    routes: ['EarnPage', 'MapOffers', 'ReceiptScanner', 'VorplaSpend'],
  });

/**
 * Nothing is awaited between the presses, so the second comes before the first has its answer. The
 * text is looked up again for it, so the button has to keep its wording while the step is under
 * way.
 */
const pressTwice = (text: string) => {
  fireEvent.press(screen.getByText(text));
  fireEvent.press(screen.getByText(text));
};

// In both cases the claim reaches the service and only its answer goes missing, once as silence
// and once as a 502. The look-up in the claimed offers then has to find it.
test.each([
  ['its answer is lost', () => loseAnswers(CLAIM)],
  ['a gateway answers in its place', () => loseAnswers(CLAIM, 502)],
])('a claim of which %s counts, once', async (_what, breakLine) => {
  show(await findOffer('Juniper Fuel'));
  mend = breakLine();
  pressTwice('Claim this offer');
  expect(await screen.findByText('Offer claimed')).toBeTruthy();
  // A length of 1 catches a claim that was lost as well as one that was made twice.
  expect((await claimedNames()).filter((name) => name === 'Juniper Fuel')).toHaveLength(1);
});

test('a claim that never arrived can be made again, on the same screen', async () => {
  const { navigation } = show(await findOffer('Juniper Fuel'));
  // Here the request itself is lost, so the look-up doesn't find the offer and the claim counts as
  // failed without an answer.
  mend = loseRequests(CLAIM);
  pressTwice('Claim this offer');
  fireEvent.press(await screen.findByText('OK'));
  mend();
  // "Tested" is the route of the screen under test. Closing the message after an unanswered claim
  // must not lead away from it, or there would be no button for the second try.
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
  fireEvent.press(await screen.findByText('Claim this offer'));
  expect(await screen.findByText('Offer claimed')).toBeTruthy();
});

/**
 * Claims past the screen, so that a test can start with an offer already held. The end is put
 * 3,600,000 ms, one hour, ahead: the look-up after a check-in takes a missing offer as checked in
 * only while its time hasn't run out.
 */
async function claim(name: string): Promise<EarnOffer> {
  const offer = await findOffer(name);
  await api.claimOffer({ offer_uuid: offer.uuid, location_uuid: offer.locationUuid });
  return { ...offer, offerExpiresAt: new Date(Date.now() + 3_600_000).toISOString() };
}

test('whoever hears nothing of an offer that they gave up isn’t told that it is still theirs', async () => {
  show(await claim('Juniper Fuel'));
  // Both the answer to giving up and the look-up that would settle it are lost, which leaves the
  // outcome unknown. Each break has its own undo, so `mend` has to run both.
  const mends = [loseAnswers(/^(DELETE|POST) .*upside/), loseRequests(CLAIMED)];
  mend = () => mends.forEach((one) => one());
  pressTwice('Give up this offer');
  expect(await screen.findByText(/^We don’t know yet whether the offer was given up/)).toBeTruthy();
  mend();
  // The service did carry out the first request, although the screen couldn't know.
  expect(await claimedNames()).not.toContain('Juniper Fuel');
  // The offer is already given up at this press. A 404 counts as a possible repeat in
  // `useUnclaimOffer`, and the claimed offers, readable again, then show the step as done.
  await waitFor(() => fireEvent.press(screen.getByText('Give up this offer')));
  expect(await screen.findByText('Claim this offer')).toBeTruthy();
});

test('a check-in is told as done only if it is, and no way back leads to it', async () => {
  const { navigation } = show(await claim('Juniper Fuel'));
  // The check-in never arrives, so the offer is still among the claimed ones and the step can't be
  // told as done.
  mend = loseRequests(CHECK_IN);
  pressTwice('I’ve paid');
  expect(await screen.findByText(/We don’t know yet whether your check-in went through/)).toBeTruthy();
  // The first break has to be undone before `mend` is overwritten, as its undo would be lost
  // otherwise. The second one lets the check-in through: the offer leaves the claimed ones before
  // its time is up, which counts as done.
  mend();
  mend = loseAnswers(CHECK_IN);
  await waitFor(() => fireEvent.press(screen.getByText('I’ve paid')));
  expect(await screen.findByText('You’re all set')).toBeTruthy();
  expect(await claimedNames()).not.toContain('Juniper Fuel');
  fireEvent.press(screen.getByText('See pending rewards'));
  expect(navigation.getCurrentRoute()?.name).toBe('VorplaSpend');
  // Going back from the rewards lands on the earn page, so the details screen must have left the
  // history by then.
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('EarnPage');
});

test.each([
  ['granted', { latitude: 37.8, longitude: -122.3, source: LatLngSource.GEO_LOCATION }],
  ['denied', here],
] as const)(
  'a check-in tells where the shopper is, as far as the phone may: %s',
  async (permission, place) => {
    // The phone would give a position in both cases. In the denied one the region in the store has
    // to be sent all the same, which shows that the permission decides.
    jest.spyOn(location, 'getCurrentPosition').mockResolvedValue({ latitude: 37.8, longitude: -122.3 });
    app.store.dispatch(setUpdateRegion({ latitude: here.latitude, longitude: here.longitude }));
    app.store.dispatch(setStatusPermission(permission));
    // The spy only records: the call still goes through, so the check-in can finish and the screen
    // can say so.
    const sent = jest.spyOn(api, 'offerCheckIn');
    show(await claim('Juniper Fuel'));
    fireEvent.press(screen.getByText('I’ve paid'));
    await waitFor(() => expect(sent.mock.lastCall?.[0].user_coordinates).toEqual(place));
    expect(await screen.findByText('You’re all set')).toBeTruthy();
    jest.restoreAllMocks();
  },
);

test('who was too late to check in can claim the offer again', async () => {
  show(await claim('Juniper Fuel'));
  // With a status the request gets an answer instead of silence, so the screen can say that the
  // time is up and needn't speak of an unknown outcome.
  mend = loseRequests(CHECK_IN, 404);
  pressTwice('I’ve paid');
  const note = 'Your time for this offer is up. You can claim it again.';
  expect(await screen.findByText(note)).toBeTruthy();
  expect(screen.queryByText('I’ve paid')).toBeNull();
  mend();
  fireEvent.press(screen.getByText('Claim this offer'));
  expect(await screen.findByText('Offer claimed')).toBeTruthy();
  expect(screen.getByText('I’ve paid')).toBeTruthy();
  // The note belongs to the claim that ran out and has to go once a new one is held.
  expect(screen.queryByText(note)).toBeNull();
});

test('an offer needs its ids only, and is neither open nor closed where nobody says so', async () => {
  const bare = { location: { uuid: 'y', operation_status: null }, discounts: null, redemption_methods: null };
  // Only the first entry has both its own id and that of its location. The others lack the first,
  // the second or everything, and are left out without failing the whole list.
  mend = answerWith(/upside.offers/, [{ ...bare, uuid: 'x' }, bare, { uuid: 'x', location: null }, null]);
  const offers = (await api.getOffers(query)).map(earnOfferViewMapping);
  expect(offers.map(({ uuid, openClosedStatus }) => [uuid, mapOpenCloseStatus(openClosedStatus)])).toEqual([
    ['x', undefined],
  ]);
  mend();
  // A body of null counts as an empty list.
  mend = answerWith(/upside.offers/, null);
  expect(await api.getOffers(query)).toEqual([]);
});

test('an offer of which hardly anything is known is shown without gaps in words', async () => {
  const bare = { uuid: 'x', locationUuid: 'y', offerCategory: 'RESTAURANT' } as EarnOffer;
  show(bare);
  expect(await screen.findByText('Your restaurant offer')).toBeTruthy();
  // Looks for failed sums, missing values, placeholders that weren't filled in and a closing
  // status that nobody gave.
  expect(screen.queryAllByText(/NaN|undefined|\{\{|Closed/)).toEqual([]);
});
