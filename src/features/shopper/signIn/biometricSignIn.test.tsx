/*
 * Drives the sign-in stack through its screens with the biometric platform calls mocked, and
 * checks when a kept PIN is used, refused or saved. Every test gets a fresh store from
 * `beforeEach`, and most begin with `signInWith`, which stops once the code has been typed. What
 * happens next depends on the kept PIN: in these tests '2580' signs in and '1470' leads to the PIN
 * page.
 */
import { AxiosError } from 'axios';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { setDefaultCountry, setUsername } from '@/core/storage/appStorage';
import { AuthV5Stack } from '@/features/shopper/auth/AuthV5Stack';
import {
  setBiometricsEnabledSuccess,
  setBiometricType,
} from '@/features/shopper/auth/model/biometrics/biometricsActions';
import {
  deleteCredentials,
  readCredentials,
  saveCredentials,
  showBiometricPrompt,
} from '@/platform/biometrics';
import { showToast } from '@/platform/dialogs';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { startTestStore, type TestStore } from '@/testing/testStore';

// Replaces the module outright, without `requireActual`: the phone always reports enrolled Touch
// ID, and the four `jest.fn()` calls answer undefined until a test gives them a result.
jest.mock('@/platform/biometrics', () => ({
  getBiometryType: async () => 'TouchID',
  hasEnrolledBiometrics: async () => true,
  readCredentials: jest.fn(),
  showBiometricPrompt: jest.fn(),
  saveCredentials: jest.fn(),
  deleteCredentials: jest.fn(),
}));
// Fixes the platform to Android and keeps the rest of the module real.
jest.mock('@/platform/device', () => ({
  ...jest.requireActual('@/platform/device'),
  phonePlatform: 'android',
}));
jest.mock('@/platform/network');
jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showToast: jest.fn(),
}));

let app: TestStore;
beforeEach(async () => {
  // Clears recorded calls but not implementations, so a `mockResolvedValue` from one test outlives
  // it. Tests that depend on the kept credentials therefore set them themselves.
  jest.clearAllMocks();
  // The stored country and username are settled before the store starts, so nothing from an
  // earlier test is still there.
  await Promise.all([setDefaultCountry('US'), setUsername('')]);
  app = await startTestStore();
  await app.chooseCountry('US');
  app.store.dispatch(setBiometricType('TouchID'));
});
afterEach(() => app.stop());

/**
 * `password` is the PIN the phone has kept. Credentials must be mocked before the button is
 * pressed, and the code is typed only after the number has appeared on the next page.
 */
async function signInWith(password: string) {
  jest.mocked(readCredentials).mockResolvedValue({ username: '+14155550132', password });
  app.store.dispatch(setBiometricsEnabledSuccess(true));
  renderWithWrappers(<AuthV5Stack initialPage="VerifyPhone" />, app);
  fireEvent.press(await screen.findByText('Sign in with Touch ID'));
  // Each dot matches any one character, so '+1 415-555-0132' fits as well as '+1 415 555 0132'.
  await screen.findByText(/\+1.415.555.0132/);
  fireEvent.changeText(await screen.findByLabelText(/^Code/), '123456');
}

it('needs neither number nor PIN from a known finger', async () => {
  await signInWith('2580');
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(true));
  expect(screen.queryByTestId('pinInput')).toBeNull();
  // Saving the PIN again would be a second prompt.
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(saveCredentials).not.toHaveBeenCalled();
});

it('still has the kept PIN when the prompt for saving a typed one is dismissed', async () => {
  // Rejects just the first save, as when the shopper dismisses the prompt.
  jest.mocked(saveCredentials).mockRejectedValueOnce(new Error('Dismissed'));
  await signInWith('1470');
  fireEvent.changeText(await screen.findByTestId('pinInput'), '2580');
  await waitFor(() => expect(saveCredentials).toHaveBeenCalled());
  // The failed save must not cost the shopper the credentials kept before.
  expect(deleteCredentials).not.toHaveBeenCalled();
});

it('asks for the PIN when the kept one has been changed', async () => {
  await signInWith('1470');
  fireEvent.changeText(await screen.findByTestId('pinInput'), '2580');
  expect(showToast).toHaveBeenLastCalledWith(expect.stringContaining('no longer works'), 'center');
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(true));
});

it('doesn’t blame the kept PIN for a lost line', async () => {
  // Cuts off only requests whose URL ends in '/pin', so the earlier steps still succeed. An
  // `AxiosError` without a response is how axios reports a lost connection.
  const cut = httpClient.interceptors.request.use((request) =>
    request.url?.endsWith('/pin') ? Promise.reject(new AxiosError('Network Error')) : request,
  );
  await signInWith('2580');
  await screen.findByTestId('pinInput');
  // The client is shared between tests, so the interceptor has to come off; the PIN page has
  // appeared by then, which means the cut has done its work.
  httpClient.interceptors.request.eject(cut);
  expect(showToast).toHaveBeenLastCalledWith(expect.stringContaining('Check your connection'), 'center');
});

it('doesn’t send the kept PIN for a number that was typed after turning back', async () => {
  // Repeats the start of `signInWith` instead of calling it, because that helper would type the
  // code for the first number before the test could turn back.
  jest.mocked(readCredentials).mockResolvedValue({ username: '+14155550132', password: '2580' });
  app.store.dispatch(setBiometricsEnabledSuccess(true));
  const { navigation } = renderWithWrappers(<AuthV5Stack initialPage="VerifyPhone" />, app);
  fireEvent.press(await screen.findByText('Sign in with Touch ID'));
  await screen.findByText(/\+1.415.555.0132/);
  act(() => navigation.goBack());
  fireEvent.changeText(await screen.findByTestId('phoneInput'), '6465550158');
  fireEvent.press(screen.getByTestId('verifyPhoneSubmit'));
  await screen.findByText(/\+1.646.555.0158/);
  fireEvent.changeText(await screen.findByLabelText(/^Code/), '123456');
  // The PIN page is the sign that the kept PIN, which would have worked for the first number, was
  // not used for this one.
  await screen.findByTestId('pinInput');
  expect(app.store.getState().splash.isLoggedIn).toBe(false);
});

it('keeps the switch off for whoever isn’t recognised', async () => {
  renderWithWrappers(<AuthV5Stack initialPage="VerifyPhone" />, app);
  const toggle = await screen.findByTestId('biometric-toggle');
  // Two answers in order: the first press is not recognised, the second is. The same switch must
  // stay off, then turn on.
  jest.mocked(showBiometricPrompt).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  await act(async () => fireEvent.press(toggle));
  await waitFor(() => expect(toggle.props.accessibilityState.checked).toBe(false));
  await act(async () => fireEvent.press(toggle));
  await waitFor(() => expect(toggle.props.accessibilityState.checked).toBe(true));
});
