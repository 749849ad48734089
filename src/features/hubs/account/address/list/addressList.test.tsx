/*
 * Renders the address page on a started test store and checks what it says while addresses load,
 * when loading fails and when there are none. The helper starts the store, signs a shopper in and
 * then renders, so requests have to be held back or broken before it is called. What undoes that
 * is kept in a shared variable and run after the test, before the store stops.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { answerWith, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { AddressManagementView } from './AddressManagementView';

const NOT_LOADED = 'We couldn’t load your addresses.';
const NO_HOME = 'No address yet';

let app: TestStore;
let mend = () => {};
async function show(phone: string) {
  app = await startTestStore();
  await app.signIn(phone);
  renderWithWrappers(<AddressManagementView />, app);
}
afterEach(async () => {
  mend();
  await app.stop();
});

test('while billing addresses are on their way, the page doesn’t say that there are none', async () => {
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  const id = httpClient.interceptors.request.use(async (config) => {
    // Holding back one of the two calls lets the home address arrive first, and that half-loaded
    // moment is what the test looks at.
    if (config.url?.includes('billing-address')) await isReleased;
    return config;
  });
  mend = () => httpClient.interceptors.request.eject(id);
  await show(phones.ava);
  await waitFor(() => expect(app.store.getState().profileManagement.homeAddress).not.toBeNull());
  expect(screen.queryByTestId('addAddress')).toBeNull();
  expect(screen.getByRole('progressbar')).toBeTruthy();
  await act(async () => release());
  expect(await screen.findByTestId('addAddress')).toBeTruthy();
});

test.each([
  ['billing', /GET .*billing-address/],
  ['home', /GET .*residency-address/],
])('a %s address that could not be loaded isn’t one that there isn’t', async (_, call) => {
  mend = loseRequests(call, 500);
  await show(phones.ava);
  await screen.findByText(NOT_LOADED);
  expect(screen.queryByText(NO_HOME)).toBeNull();
  // The line has to work again before the press, or the retry would fail as well. It is mended a
  // second time in afterEach.
  mend();
  fireEvent.press(screen.getByText('Try again'));
  await waitFor(() => expect(screen.getAllByText('United States').length).toBe(3));
  expect(screen.queryByText(NOT_LOADED)).toBeNull();
});

test('whoever has no address is told so, and can add one', async () => {
  mend = answerWith(/GET .*address/, null);
  await show(phones.ava);
  await screen.findByText(NO_HOME);
  expect(screen.getByTestId('addAddress')).toBeTruthy();
  expect(screen.queryByText(NOT_LOADED)).toBeNull();
});
