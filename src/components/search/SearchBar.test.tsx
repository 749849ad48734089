/*
 * Exercises the search field with fake timers and a small store: how its hints turn and pause,
 * where they come from, and what it reports when it is typed into, cleared, pressed or mounted.
 * `show` renders a bar inside a store that holds just a remote list of hints, and `hint` finds the
 * text drawn over the field. Time is moved by hand inside `act`, so that state changes are
 * rendered before the next check.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { useAnimatedSearchBarPlaceholders } from '@/core/flags/featureFlags';

import { SearchBar } from './SearchBar';

// The flag is on unless a test overrides it for a single call.
jest.mock('@/core/flags/featureFlags', () => ({ useAnimatedSearchBarPlaceholders: jest.fn(() => true) }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The field falls back to `en-US`, so this list is found whatever locale the test runs in.
 */
const remote = { 'en-US': ['Find a store'] };

function show(bar: ReactNode) {
  const store = configureStore({
    reducer: combineReducers({
      storeDirectorySlice: () => ({ adminDashRemoteConfig: { searchBoxPlaceholders: remote } }),
    }),
  });
  render(<Provider store={store}>{bar}</Provider>);
}
/**
 * In a bar that can be typed into the hint is `aria-hidden`, so the query asks for hidden elements
 * too.
 */
const hint = () => screen.queryByTestId('animated-placeholder-text', { includeHiddenElements: true });

it('takes turns with its hints, where that is switched on', () => {
  const bar = <SearchBar isTypeable placeholder={['Stores', 'Sneakers']} />;
  show(bar);
  // A round starts every 2000 ms and swaps the text 400 ms later. The checks fall at 0, 2500 and
  // 4500, just after the swaps at 2400 and 4400; the second swap wraps round to the first hint.
  const hints = [0, 2500, 2000].map((time) => {
    act(() => jest.advanceTimersByTime(time));
    return hint()?.props.children;
  });
  expect(hints).toEqual(['Stores', 'Sneakers', 'Stores']);

  jest.mocked(useAnimatedSearchBarPlaceholders).mockReturnValueOnce(false);
  screen.unmount();
  show(bar);
  expect(hint()).toHaveTextContent('Stores');
});

it('stands still while its screen is behind another one', () => {
  let isFocused = true;
  // Stands in for the navigator's events: every listener is kept, whatever event it asked for, and
  // `turn` calls them all.
  const listeners = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as NavigationProp<ParamListBase>;
  const turn = (isInFront: boolean) =>
    act(() => {
      // The new state has to be in place first, so that a listener that asks `isFocused()` gets
      // it.
      isFocused = isInFront;
      listeners.forEach((listener) => listener());
    });
  const hintAfter = (time: number) => {
    act(() => jest.advanceTimersByTime(time));
    return hint()?.props.children;
  };
  show(
    <NavigationContext value={navigation}>
      <SearchBar isTypeable placeholder={['Stores', 'Sneakers']} />
    </NavigationContext>,
  );
  expect(hintAfter(2500)).toBe('Sneakers');
  turn(false);
  // That makes 4500 ms in all: a bar still running would have swapped at 4400.
  expect(hintAfter(2000)).toBe('Sneakers');
  turn(true);
  // The return starts a full new round, with its swap after 2400 ms. The position was kept through
  // the pause, so "Stores" is next.
  expect(hintAfter(2500)).toBe('Stores');
});

it('takes its hints from the back end, unless it is told that there are none', () => {
  show(<SearchBar isTypeable />);
  expect(hint()).toHaveTextContent('Find a store');
  screen.unmount();
  // An empty list counts as given, so the remote hints are not used.
  show(<SearchBar isTypeable placeholder={[]} />);
  expect(hint()).toHaveTextContent('');
});

it('reports what is typed, and what its clear button does', () => {
  const onChangeText = jest.fn();
  // `value` stays "boots" for the whole test, which shows that the prop doesn't overwrite what was
  // typed or bring back what was cleared.
  show(<SearchBar isTypeable placeholder="Stores" value="boots" onChangeText={onChangeText} />);
  const input = screen.getByDisplayValue('boots');
  fireEvent.changeText(input, 'shoes');
  expect(hint()).toBeNull();
  fireEvent.press(screen.getByLabelText('Clear search'));
  expect(onChangeText.mock.calls).toEqual([['shoes'], ['']]);
  expect(screen.queryByLabelText('Clear search')).toBeNull();
  expect(hint()).toHaveTextContent('Stores');
});

it('only leads to the search where it can’t be typed into', () => {
  const onSearchBarPress = jest.fn();
  show(<SearchBar placeholder="Stores" onSearchBarPress={onSearchBarPress} />);
  // The press lands on the text and is handled by the pressable around it.
  fireEvent.press(screen.getByText('Stores'));
  expect(onSearchBarPress).toHaveBeenCalledTimes(1);
});

it('tells once that it is there, also to a callback that answers something', () => {
  // An async callback answers with a promise. If the effect returned it, React would take it for a
  // clean-up and try to call it on unmount.
  const onSearchBarRendered = jest.fn(async () => undefined);
  show(<SearchBar placeholder="Stores" onSearchBarRendered={onSearchBarRendered} />);
  screen.unmount();
  expect(onSearchBarRendered).toHaveBeenCalledTimes(1);
});
