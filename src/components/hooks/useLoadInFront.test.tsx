import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { createStore } from '@/core/store/store';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { beAway } from '@/testing/absence';
import { useLoadInFront } from './useLoadInFront';

const load = jest.fn();
function Screen() {
  useLoadInFront(load);
  return null;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a screen loads when it comes to the front, and when the shopper is back after long', () => {
  const { navigation } = renderWithWrappers(<Screen />, { store: createStore() }, { routes: ['Next'] });
  expect(load).toHaveBeenCalledTimes(1);
  beAway(4);
  expect(load).toHaveBeenCalledTimes(1);
  beAway(6);
  expect(load).toHaveBeenCalledTimes(2);
  act(() => navigation.dispatch(StackActions.push('Next')));
  beAway(6);
  expect(load).toHaveBeenCalledTimes(2);
  act(() => navigation.goBack());
  expect(load).toHaveBeenCalledTimes(3);
});
