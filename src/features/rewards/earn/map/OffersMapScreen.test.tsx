/*
 * Checks what happens on the map screen once a claim succeeds, depending on whether the shopper is
 * still there. Offers are fetched and put straight into the store, the screen is rendered, and the
 * claim request is held back until the test has navigated away or not. Both cases expect the snack
 * bar; they differ in the route that is current at the end.
 */
import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore } from '@/testing/testStore';
import { getOffers } from '../model/earnApi';
import { LatLngSource } from '../model/earnConstants';
import { getMapOffersSuccess } from '../model/earnSlice';
import { OffersMapScreen } from './OffersMapScreen';

const here = { latitude: 37.7793, longitude: -122.4193, source: LatLngSource.GEO_IP };

test.each([
  ['who stays is led on to it', false, 'OfferDetails'],
  ['who is elsewhere by then isn’t fetched back', true, 'Next'],
])('an offer that was claimed on the map is told as claimed, and %s', async (_what, goesOn, end) => {
  const app = await startTestStore();
  await app.signIn(phones.ava);
  // The screen counts on the store being filled from elsewhere, so the test does this itself
  // before rendering.
  const data = await getOffers({ location: here, user_location: here, radius: 8000, offerCategories: [] });
  app.store.dispatch(getMapOffersSuccess({ data }));
  const { navigation } = renderWithWrappers(<OffersMapScreen />, app, { routes: ['OfferDetails', 'Next'] });
  let release = () => {};
  // Stays pending until `release` is called, which fixes the order: first the press, then the
  // possible navigation, then the answer.
  const held = new Promise<void>((resolve) => (release = resolve));
  const id = httpClient.interceptors.request.use(async (config) => {
    // Only the claim waits; other requests pass through at once.
    if (config.url?.endsWith('offers/claim')) await held;
    return config;
  });
  fireEvent.press((await screen.findAllByText('Claim'))[0]);
  if (goesOn) act(() => navigation.dispatch(StackActions.push('Next')));
  release();
  // The screen sets this text and decides on the navigation in the same callback, so the route is
  // settled once the text is seen.
  await waitFor(() => expect(app.store.getState().snackBarGlobalSlice.props.text).toBe('Offer claimed'));
  expect(navigation.getCurrentRoute()?.name).toBe(end);
  // The client is shared between the cases, so the interceptor must not outlive its own.
  httpClient.interceptors.request.eject(id);
  // The load that follows a claim would outlast the test.
  screen.unmount();
  app.store.dispatch(shopperLeft());
  await app.stop();
});
