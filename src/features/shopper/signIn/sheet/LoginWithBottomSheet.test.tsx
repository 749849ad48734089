/*
 * Drives the sign-in sheet through a small Guest component, on a test store with a mocked network.
 * Before each test a country is chosen, a flag is loaded and a guest token is fetched, in that
 * order; the tests then mostly press, type and wait for texts as a shopper would. They cover
 * signing in, signing up, leaving half way, closing during a request and the detour to the home
 * address page.
 */
import { Text } from 'react-native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { getGuestAccessToken } from '@/core/storage/appStorage';
import { setNeedsResidencyAddress } from '@/features/shopper/auth/model/steps/oneTimePasswordSlice';
import { selectSignInSheetPlace } from '@/features/shopper/auth/model/steps/stepSelectors';
import { setCurrentBottomsheetLoginView } from '@/features/shopper/auth/model/steps/loginWithBottomsheetSlice';
import { LoginWithBottomSheetFrom, LoginWithBottomSheetViews } from '@/features/shopper/auth/model/steps';
import { getGuestTokenFromBackend } from '@/features/shopper/splash/model/splashSlice';
import { getRemoteConfigV2Request } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { useSignInSheet } from '../signInFirst/useSignInSheet';

// Jest's Babel plugin hoists this above the imports, so the modules under test get the mock too.
jest.mock('@/platform/network');

const GUEST_FLAG = 'mobile_4723_sim_sig_g_v3';
let app: TestStore;

beforeEach(async () => {
  app = await startTestStore();
  await app.chooseCountry('US');
  const { dispatch } = app.store;
  // The request is only dispatched here; the wait below holds the test back until the flag's entry
  // is in the store.
  dispatch(getRemoteConfigV2Request({ featureFlags: [{ type: 'general', name: GUEST_FLAG }] }));
  await waitForState(app, (state) => !!state.storeDirectorySlice.remoteConfigsV2?.[GUEST_FLAG]);
  // The tests tell a finished sign-in by isGuestUser turning false, so it has to be true at the
  // start.
  dispatch(getGuestTokenFromBackend());
  await waitForState(app, (state) => state.splashSlice.isGuestUser);
});
afterEach(() => app.stop());

/**
 * Plays the screen that asks for a sign-in: the hook gives it a function to open the sheet and the
 * element to draw.
 */
function Guest() {
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.EARN_TAB });
  return (
    <>
      <Text onPress={signIn.open}>Sign in</Text>
      {signIn.sheet}
    </>
  );
}

function open() {
  // The page has to be registered, or the home address test would have nowhere to navigate to.
  const drawn = renderWithWrappers(<Guest />, app, { routes: ['HomeAddress'] });
  fireEvent.press(screen.getByText('Sign in'));
  return drawn;
}
/**
 * Goes by the store and not by what is drawn, so it stays true while the home address page has
 * taken the sheet's place.
 */
const isOpen = () => selectSignInSheetPlace(app.store.getState()) !== null;
const hasClosed = () => waitFor(() => expect(isOpen()).toBe(false));
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const typeCode = async (code: string) => fireEvent.changeText(await screen.findByLabelText(/^Code/), code);

/**
 * Expects the first view to be showing; from there 'Continue' leads a guest to the phone form.
 */
async function sendPhone(phone: string) {
  await press('Continue');
  fireEvent.changeText(await screen.findByTestId('phoneInput'), phone);
  fireEvent.press(screen.getByTestId('verifyPhoneSubmit'));
}

it('signs a guest in with an account, and the guest is gone', async () => {
  open();
  await screen.findByText('Start earning rewards');
  await sendPhone('4155550132');
  await typeCode('123456');
  // The last digit sends the PIN; no button is pressed.
  fireEvent.changeText(await screen.findByTestId('pinInput'), '2580');
  await hasClosed();
  const { splashSlice, loginWithBottomsheetSlice } = app.store.getState();
  expect(splashSlice).toMatchObject({ isGuestUser: false, isSimpleSignupUser: false });
  expect(await getGuestAccessToken()).toBeNull();
  // The view is back at the start, so the next opening doesn't begin at a finished step.
  expect(loginWithBottomsheetSlice.currentBottomsheetLoginView).toBe('loginInfo');
});

it('signs a guest up with a number and an email address', async () => {
  open();
  await sendPhone('9085550166');
  await typeCode('123456');
  const email = await screen.findByLabelText('Email address');
  const send = () => fireEvent.press(screen.getByText('Continue'));
  // Typing clears the message, so the second round shows that the same address is refused again
  // and not just once.
  for (let attempt = 0; attempt < 2; attempt += 1) {
    fireEvent.changeText(email, 'taken@example.com');
    send();
    await screen.findByText(/belongs to another account/);
  }
  fireEvent.changeText(email, 'guest@example.com');
  expect(screen.queryByText(/belongs to another account/)).toBeNull();
  send();
  await screen.findByText('guest@example.com');
  await typeCode('123456');
  await hasClosed();
  // A number and an email address make a simple account, which can be completed later.
  expect(app.store.getState().splashSlice).toMatchObject({ isGuestUser: false, isSimpleSignupUser: true });
});

it('asks before it throws a begun sign-in away', async () => {
  open();
  await sendPhone('4155550132');
  await screen.findByText('Check your texts');
  // A code has been sent, so close only asks. After 'No' the same step is back, and the next close
  // asks afresh.
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await press('No, keep going');
  await screen.findByText('Check your texts');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await press('Yes, leave');
  await hasClosed();
  expect(app.store.getState().splashSlice.isGuestUser).toBe(true);
});

it('stays while a step is being sent, and then goes on', async () => {
  open();
  let answer = () => {};
  const held = new Promise<void>((resolve) => (answer = resolve));
  // Holds back each request made through the client until answer() is called, which keeps the form
  // in its sending state for as long as the test needs.
  const id = httpClient.interceptors.request.use(async (config) => {
    await held;
    return config;
  });
  await sendPhone('4155550132');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  // The press during sending neither asks nor closes: once the answer is in, the sheet goes on to
  // the code.
  expect(screen.queryByText('Yes, leave')).toBeNull();
  answer();
  await screen.findByText('Check your texts');
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await screen.findByText('Yes, leave');
  // The client is shared within this file, so the interceptor is taken off again.
  httpClient.interceptors.request.eject(id);
});

it('hands over to the page for the home address, and ends when the shopper leaves it', async () => {
  const { navigation } = open();
  await screen.findByText('Start earning rewards');
  const { dispatch } = app.store;
  // Sets the state directly instead of going through a code. void keeps the result of dispatch
  // from being returned to act.
  act(() => void dispatch(setCurrentBottomsheetLoginView(LoginWithBottomSheetViews.PHONE_OTP_VIEW)));
  act(() => void dispatch(setNeedsResidencyAddress(true)));
  await waitFor(() => expect(navigation.getCurrentRoute()).toMatchObject({ name: 'HomeAddress' }));
  expect(isOpen()).toBe(true);
  // Going back without saving counts as giving up, so the sheet ends instead of reappearing.
  act(() => navigation.goBack());
  await hasClosed();
  expect(app.store.getState().oneTimePasswordSlice.needsResidencyAddress).toBe(false);
  // The code has been used, and a guest's calls go by the view.
  fireEvent.press(screen.getByText('Sign in'));
  await screen.findByText('Start earning rewards');
});
