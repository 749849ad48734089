/*
 * Runs the sign-in stack against a test store and checks which screen is in front after presses,
 * dispatched steps and links. Each test begins with a fresh store and a new rendering in
 * `beforeEach`, which also sets the `navigation` that `route` reads. Attestation is mocked to
 * succeed unless a test says otherwise.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { requestAppCheckToken } from '@/platform/appCheck';
import { removeItem } from '@/platform/storage';
import { getDefaultCountry, setDefaultCountry } from '@/core/storage/appStorage';
import { setDeepLinkUrl } from '@/navigation/routes/deepLinkSlice';
import { getRemoteConfigV2Success } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { answerWith } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';
import { AuthV5Stack } from './AuthV5Stack';
import { navActivate } from './model/steps/authNavSlice';

jest.mock('@/platform/appCheck', () => ({ requestAppCheckToken: jest.fn(async () => 'attested') }));

jest.mock('@/platform/network');

let navigation: ReturnType<typeof renderWithWrappers>['navigation'];
/**
 * The name of the screen in front, or undefined while there is no current route.
 */
const route = () => (navigation.getCurrentRoute() as { name: string } | undefined)?.name;

let app: TestStore;
beforeEach(async () => {
  // Storage is put in order before the store starts: one test below leaves Canada as the default
  // country.
  await Promise.all([removeItem('app_check_token'), setDefaultCountry('US')]);
  app = await startTestStore();
  await app.chooseCountry('US');
  ({ navigation } = renderWithWrappers(<AuthV5Stack />, app));
});
afterEach(() => app.stop());

it('begins with the welcome, and the phone number comes next', async () => {
  expect(route()).toBe('Landing');
  fireEvent.press(screen.getByText('Get started'));
  await waitFor(() => expect(route()).toBe('VerifyPhone'));
});

it('lets guests in, and says when it can’t', async () => {
  // Fails just once. The second press gets the mock's usual 'attested', which shows that a guest
  // can try again after the alert.
  jest.mocked(requestAppCheckToken).mockRejectedValueOnce(new Error('no service'));
  fireEvent.press(screen.getByText('Continue as guest'));
  expect(await screen.findByRole('alert')).toBeTruthy();
  expect(app.store.getState().splash.isLoggedIn).toBe(false);

  fireEvent.press(screen.getByText('Continue as guest'));
  await waitFor(() => expect(app.store.getState().splashSlice.isGuestUser).toBe(true));
});

it('offers no visit where the service has none for guests', () => {
  const name = 'mobile_4723_sim_sig_g_v3' as const;
  const answer = { response: { [name]: false }, reqfeatureFlags: [{ type: 'general' as const, name }] };
  // `void` keeps the dispatch's result from being returned to `act`, which would treat a promise
  // as something to await.
  act(() => void app.store.dispatch(getRemoteConfigV2Success(answer)));
  expect(screen.queryByText('Continue as guest')).toBeNull();
});

it('changes the country for good', async () => {
  fireEvent.press(screen.getByTestId('country-selector'));
  fireEvent.press(await screen.findByText('Canada'));
  await waitFor(() => expect(app.store.getState().appState.userCountry).toBe('CA'));
  // The store and the storage are checked apart: the choice has to outlast the running app as
  // well.
  await waitFor(async () => expect(await getDefaultCountry()).toBe('CA'));
  // Choosing a country does not close the picker by itself.
  expect(route()).toBe('CountryPicker');
});

it('follows the steps that the back end names, and stays where one has no screen', async () => {
  act(() => void app.store.dispatch(navActivate({ goto: 'otp', flow: 'login' })));
  await waitFor(() => expect(route()).toBe('PhoneOTP'));
  // The step 'sna' has no screen, so the one before it stays in front.
  act(() => void app.store.dispatch(navActivate({ goto: 'sna' })));
  expect(route()).toBe('PhoneOTP');
  // The step is marked as dealt with before the stack tries to navigate, so even one that leads
  // nowhere is used up and can't fire again later.
  expect(app.store.getState().authNavSlice.navIsActive).toBe(false);
});

it('goes on without the bank-link partner when a restart has lost the number to ask about', async () => {
  // The provider request is answered with `signup_form`, and that answer is what leads on to the
  // Signup screen.
  const mend = answerWith(/signup\/provider/, { go_to: 'signup_form', flow: 'signup' });
  act(() => void app.store.dispatch(navActivate({ goto: 'layer', flow: 'signup' })));
  await waitFor(() => expect(route()).toBe('Signup'));
  mend();
});

it('opens the phone form for a link to signing in, once', async () => {
  act(() => void app.store.dispatch(setDeepLinkUrl('https://www.vorpla.example/customer/login')));
  await waitFor(() => expect(route()).toBe('VerifyPhone'));
  // Clearing the link is what makes it work once; left in the store, it could open the form again.
  expect(app.store.getState().deepLinkSlice.deepLinkUrl).toBeUndefined();
});
