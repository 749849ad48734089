/*
 * Checks `useIsWebViewReady` on a screen that refuses to be left: the page appears after a delay
 * and is still there after an attempt to replace the screen.
 */
import { Platform, Text } from 'react-native';
import { StackActions, usePreventRemove } from '@react-navigation/native';
import { act, screen } from '@testing-library/react-native';
import { createStore } from '@/core/store/store';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { useIsWebViewReady } from './useIsWebViewReady';

function Page() {
  const isReady = useIsWebViewReady();
  usePreventRemove(true, () => undefined);
  return isReady && <Text>The page</Text>;
}

test('on Android a web page comes late, and stays where its screen may not be left', async () => {
  jest.useFakeTimers();
  // Set before rendering, because the hook's first state already depends on the platform.
  jest.replaceProperty(Platform, 'OS', 'android');
  const { navigation } = renderWithWrappers(<Page />, { store: createStore() }, { routes: ['Next'] });
  expect(screen.queryByText('The page')).toBeNull();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  act(() => navigation.dispatch(StackActions.replace('Next')));
  // Outlasts the 500 ms after which the hook looks whether the removal was prevented; checked
  // sooner, the page would be there anyway.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(navigation.getCurrentRoute()?.name).toBe('Tested');
  expect(screen.getByText('The page')).toBeOnTheScreen();
});
