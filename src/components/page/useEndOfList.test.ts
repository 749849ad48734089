/*
 * Drives the hook by hand with layout, size and scroll events in place of a real list.
 * `onEndReached` is called from a timeout, so timers must run before each count is checked.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useEndOfList } from './useEndOfList';

type Event = never;

jest.useFakeTimers();

it('asks for the next page once for each number of rows, also where they don’t fill the window', () => {
  const onEndReached = jest.fn();
  const { result, rerender } = renderHook(
    (given: { count: number; isReady: boolean }) => useEndOfList({ ...given, onEndReached }),
    { initialProps: { count: 2, isReady: false } },
  );
  const resize = (content: number) => act(() => result.current.onContentSizeChange(390, content));
  const scroll = (y: number) =>
    act(() => result.current.onScroll({ nativeEvent: { contentOffset: { y } } } as Event));
  act(() => result.current.onLayout({ nativeEvent: { layout: { height: 600 } } } as Event));
  // 200 of content in a window of 600 is near its end already, but `isReady` is false, so nothing
  // is asked.
  resize(200);
  jest.runAllTimers();
  expect(onEndReached).toHaveBeenCalledTimes(0);

  rerender({ count: 2, isReady: true });
  rerender({ count: 2, isReady: false });
  rerender({ count: 2, isReady: true });
  jest.runAllTimers();
  expect(onEndReached).toHaveBeenCalledTimes(1);

  // The content grows before the count does: the other way round, 20 rows would be measured
  // against the old 200 and asked for at once.
  resize(2000);
  rerender({ count: 20, isReady: true });
  // 700 + 2 × 600 = 1900 falls short of 2000; 850 gives 2050 and asks. At 900 the count is still
  // 20, so it stays silent.
  scroll(700);
  jest.runAllTimers();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  scroll(850);
  scroll(900);
  jest.runAllTimers();
  expect(onEndReached).toHaveBeenCalledTimes(2);
});
