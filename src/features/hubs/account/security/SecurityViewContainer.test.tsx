/*
 * Tests the security screen in a real navigator with a test store, while the phone's biometrics,
 * its secure storage and the CAPTCHA are mocked. `mockKept` plays the keychain and
 * `mockChallenges` counts the CAPTCHAs opened. Before each test a shopper is signed in and the
 * screen is drawn; `changePin` then fills in the sheet, and `press` types on the keypad of
 * `EnterPIN`. The tests look at the text on screen, at the keychain and at the store.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import * as phone from '@/platform/biometrics';
import { encryptedStore } from '@/platform/secureStorage';
import { httpClient } from '@/core/http/client';
import { setDefaultCountry, setUsername } from '@/core/storage/appStorage';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import {
  forgetBiometrics,
  saveCredentialsToKeychain,
} from '@/features/shopper/auth/model/biometrics/biometrics';
import {
  setBiometricsEnabledSuccess,
  setBiometricType,
} from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { EnterPINView } from '@/features/shopper/auth/enterPin/EnterPINView';
import { SecurityViewContainer } from './SecurityViewContainer';

/**
 * The one entry of the pretend keychain, with null for nothing kept. Jest moves `jest.mock` above
 * the imports and lets its factory use outside variables only if their names start with `mock`.
 */
let mockKept: { username: string; password: string } | null = null;
jest.mock('@/platform/biometrics', () => ({
  getBiometryType: async () => 'Fingerprint',
  showBiometricPrompt: async () => true,
  saveCredentials: jest.fn(async ({ username, password }) => {
    mockKept = { username, password };
  }),
  readCredentials: async () => mockKept,
  deleteCredentials: async () => {
    mockKept = null;
  },
}));
jest.mock('@/platform/secureStorage');
let mockChallenges = 0;
jest.mock('@/platform/recaptcha', () => {
  // Fetched inside the factory, since a hoisted factory can't use the file's own imports.
  const { useImperativeHandle } = jest.requireActual('react');
  return {
    RecaptchaChallenge: ({ ref, onVerify }: { ref: unknown; onVerify: (token: string) => void }) => {
      useImperativeHandle(ref, () => ({
        open: () => {
          mockChallenges += 1;
          // The answer comes after 20 ms and not within `open`, so the screen has to wait for it.
          // Each opening gives another token, 'solved 1' and then 'solved 2', which makes a reused
          // one visible.
          setTimeout(() => onVerify(`solved ${mockChallenges}`), 20);
        },
      }));
      return null;
    },
  };
});

/**
 * `EnterPIN` is in the stack as well, because the switch navigates there when the keychain gives
 * no PIN.
 */
const Stack = createNativeStackNavigator();

let app: TestStore;
beforeEach(async () => {
  mockChallenges = 0;
  // What modules and mocks hold outlives a test, so this comes before the new store is started.
  await forgetBiometrics();
  app = await startTestStore();
  await app.signIn(phones.ava);
  await Promise.all([setUsername(phones.ava), setDefaultCountry('US')]);
  // Without a biometric type `BiometricsRow` draws nothing, and there would be no switch to press.
  app.store.dispatch(setBiometricType('Fingerprint'));
  renderWithWrappers(
    <Stack.Navigator>
      <Stack.Screen name="Security" component={SecurityViewContainer} />
      <Stack.Screen name="EnterPIN" component={EnterPINView} />
    </Stack.Navigator>,
    app,
  );
});
afterEach(() => app.stop());

/**
 * Reads the store anew at each call, so `waitFor` can poll it.
 */
const isOn = () => app.store.getState().biometrics.biometricsEnabled;

/**
 * Only the first field is awaited, as the other two are drawn together with it. `next` goes into
 * both new fields, so they match.
 */
async function changePin(current: string, next: string) {
  fireEvent.press(screen.getByTestId('changePinRow'));
  fireEvent.changeText(await screen.findByTestId('current_pin'), current);
  fireEvent.changeText(screen.getByTestId('new_pin'), next);
  fireEvent.changeText(screen.getByTestId('confirm_new_pin'), next);
  fireEvent.press(screen.getByTestId('changePin'));
}

/**
 * Waiting for each key also covers the time in which `EnterPIN` is still opening.
 */
async function press(digits: string) {
  for (const digit of digits) fireEvent.press(await screen.findByTestId(`key-${digit}`));
}

it('a changed PIN takes the old one’s place in the keychain', async () => {
  await saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics: false });
  await changePin('2580', '8642');
  expect(await screen.findByText('Your PIN was changed')).toBeTruthy();
  expect(mockKept).toEqual({ username: phones.ava, password: '8642' });
});

it('where the new PIN can’t be kept, none is, and the switch goes off', async () => {
  await saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics: false });
  // The switch has to be on beforehand, or finding it off at the end would prove nothing.
  act(() => void app.store.dispatch(setBiometricsEnabledSuccess(true)));
  // Set after the first save and for one call only, so it is the saving of '8642' that fails.
  jest.mocked(phone.saveCredentials).mockRejectedValueOnce(new Error('dismissed'));
  await changePin('2580', '8642');
  expect(await screen.findByText('Your PIN was changed')).toBeTruthy();
  // Null and not '2580': the old PIN is no longer the shopper's, so keeping it would be of no use.
  expect(mockKept).toBeNull();
  expect(isOn()).toBe(false);
});

it('a wrong current PIN changes nothing and signs nobody out', async () => {
  await saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics: false });
  await changePin('1357', '8642');
  expect(await screen.findByText('That PIN isn’t right. Please try again.')).toBeTruthy();
  expect(mockKept?.password).toBe('2580');
  expect(app.store.getState().splash.isLoggedIn).toBe(true);
});

it('turning the switch on without a kept PIN asks for it first; a mistyped one can be typed again', async () => {
  // Nothing was saved to the keychain in this test, so turning biometrics on fails and leads to
  // `EnterPIN`.
  fireEvent.press(screen.getByTestId('biometric-toggle'));
  await press('1357');
  expect(await screen.findByText('We couldn’t confirm this PIN. Please try again.')).toBeTruthy();
  expect(app.store.getState().splash.isLoggedIn).toBe(true);
  // With no dot filled, the mistyped digits are gone and '2580' starts from the first place.
  expect(screen.queryByTestId('dot-0-active')).toBeNull();

  await press('2580');
  fireEvent.press(await screen.findByText('Done'));
  // The success of `EnterPIN` dispatches the change a second time, and its result comes later,
  // hence the wait.
  await waitFor(() => expect(isOn()).toBe(true));
  expect(mockKept).toEqual({ username: phones.ava, password: '2580' });
  expect(screen.getByTestId('biometric-toggle').props.accessibilityState.checked).toBe(true);
});

it('each solved CAPTCHA is sent once', async () => {
  await encryptedStore('logindesc', '2');
  const sent: string[] = [];
  // Notes the token of each login request on its way out. The config has to be returned, or the
  // request couldn't go on.
  const watch = httpClient.interceptors.request.use((config) => {
    if (config.url === '/v4/users/login') sent.push(config.data.recaptcha_token);
    return config;
  });
  fireEvent.press(screen.getByTestId('biometric-toggle'));
  await press('1357');
  await waitFor(() => expect(sent).toEqual(['solved 1']));
  await screen.findByText('We couldn’t confirm this PIN. Please try again.');
  await encryptedStore('logindesc', '2');
  await press('2580');
  await screen.findByText('That’s right!');
  // Two attempts with a challenge each. Had the first token been used again, the list would show
  // 'solved 1' twice.
  expect(sent).toEqual(['solved 1', 'solved 2']);
  // The client is shared, so an interceptor left in place would go on running after this test.
  httpClient.interceptors.request.eject(watch);
});
