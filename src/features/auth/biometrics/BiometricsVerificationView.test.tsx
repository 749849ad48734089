/*
 * Runs the lock screen in a real navigator and store, with only the biometric prompt replaced.
 * Each test calls `lock`, does what may happen while the prompt is open, and then answers it. The
 * outcome is read from the list of routes and from `splash.isLoggedIn`.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpClient } from '@/core/http/client';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { simpleBiometricPrompt } from './biometrics';
import { BiometricsVerificationView } from './BiometricsVerificationView';

// The rest of the module stays real.
jest.mock('./biometrics', () => ({
  ...jest.requireActual('./biometrics'),
  simpleBiometricPrompt: jest.fn(),
}));

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Empty = () => null;
const routes = () => navigation.getRootState()?.routes.map(({ name }) => name);

let app: TestStore;
/**
 * Kept because one test swaps the adapter of the shared client, and later tests need the original
 * back.
 */
const { adapter } = httpClient.defaults;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(async () => {
  httpClient.defaults.adapter = adapter;
  await app.stop();
});

/** Locks the app and answers the way to answer the prompt. */
function lock(): (isOwner: boolean) => void {
  // The promise's executor runs at once, so `answer` is already its `resolve` when it is returned.
  // Until it is called, the prompt stays open.
  let answer = (_isOwner: boolean) => {};
  jest.mocked(simpleBiometricPrompt).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Orders" component={Empty} />
          <Stack.Screen name="BiometricVerificationView" component={BiometricsVerificationView} />
          <Stack.Screen name="FromLink" component={Empty} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  act(() => navigation.dispatch(StackActions.push('BiometricVerificationView')));
  return answer;
}

it('uncovers the app for its owner, with a screen that a link opened meanwhile', async () => {
  const answer = lock();
  act(() => navigation.dispatch(StackActions.push('FromLink')));
  // The lock screen is now in the middle, so a plain pop from the top would take away the wrong
  // one.
  expect(routes()).toEqual(['Orders', 'BiometricVerificationView', 'FromLink']);
  await act(async () => answer(true));
  await waitFor(() => expect(routes()).toEqual(['Orders', 'FromLink']));
  expect(app.store.getState().splash.isLoggedIn).toBe(true);
});

it('ends the session of whoever isn’t recognised, without a line too', async () => {
  // No request gets through, so the session has to end without the server's help.
  httpClient.defaults.adapter = () => Promise.reject(new Error('Network Error'));
  const answer = lock();
  await act(async () => answer(false));
  await waitFor(() => expect(app.store.getState().splash.isLoggedIn).toBe(false));
  // After a refusal the lock screen doesn't remove itself; it keeps covering what is beneath.
  expect(routes()).toContain('BiometricVerificationView');
});
