/*
 * Runs the list and impression trackers against a real EventAggregator, with a mock in place of
 * sending and a fake clock that makes durations exact. The tests drive the trackers as a list or
 * page would, flush by a press, an interval or a screen exit, and read the batches that reached
 * the mock. The last two feed the aggregator directly, to check its full queue and its retries.
 */
import { act, renderHook } from '@testing-library/react-native';
import { EventAggregator } from './EventAggregator';
import { createImpressionTracker } from './impressionTracker';
import { createListTracker } from './listTracker';
import type { ListTracker } from './trackerTypes';
import type { TrackerEvent } from './types';

type Store = { id: number };

const send = jest.fn<void, [TrackerEvent | TrackerEvent[]]>();
let aggregator: EventAggregator;

const context = () => ({
  aggregateEvent: aggregator.aggregateEvent,
  createBaseEvent: (event_name: string) => ({ event_name, timestamp: new Date().toISOString() }),
});

/**
 * An event sent alone becomes a batch of one, so presses and flushed queues can be read alike.
 */
const batches = () => send.mock.calls.map(([sent]) => (Array.isArray(sent) ? sent : [sent]));

/** The list shows these stores, after it showed those. */
function scroll(list: ListTracker<Store>, shown: number[], before: number[] = []) {
  const token = (id: number, isViewable: boolean) => ({
    item: { id },
    key: String(id),
    index: id,
    isViewable,
  });
  // changed names only the items that came or went: from [3, 4] to [4, 5] it holds 5 as viewable
  // and 3 as not, while 4 is left out.
  list.onViewableItemsChanged({
    viewableItems: shown.map((id) => token(id, true)),
    changed: [
      ...shown.filter((id) => !before.includes(id)).map((id) => token(id, true)),
      ...before.filter((id) => !shown.includes(id)).map((id) => token(id, false)),
    ],
  });
}

const renderList = () =>
  renderHook(() => createListTracker(context())<Store>({ event_name: 'store_impression' })).result.current;

beforeEach(() => {
  // The fake clock makes Date.now() move only with advanceTimersByTime.
  jest.useFakeTimers({ now: 1_700_000_000_000 });
  send.mockReset();
  aggregator = new EventAggregator(send, 50);
});
afterEach(() => jest.useRealTimers());

test('a store that came and went is told once, with the time it was seen', () => {
  const list = renderList();
  scroll(list, [3, 4]);
  jest.advanceTimersByTime(2500);
  scroll(list, [4, 5], [3, 4]);
  jest.advanceTimersByTime(500);
  aggregator.onScreenExit();

  expect(batches()).toHaveLength(1);
  const told = batches()[0].map(({ identifier_id, event_data }) => [
    identifier_id,
    event_data.visible_index,
    event_data.duration_in_seconds,
    event_data.ended_by,
  ]);
  // Store 3 was first on the screen for 2.5 s. Store 4 was not among the changed items of the
  // second scroll, so it keeps place 2, and its time is 2.5 + 0.5 = 3 s. Store 5 came second and
  // had the last 0.5 s.
  expect(told).toEqual([
    [3, 1, 2.5, 'visibility_change'],
    [4, 2, 3, 'screen_exit'],
    [5, 2, 0.5, 'screen_exit'],
  ]);
  expect(batches()[0][0].event_data).not.toHaveProperty('impression_state');
});

test('a press goes out at once, with the place in the list and on the screen', () => {
  const list = renderList();
  scroll(list, [3, 4]);
  list.getItemProps({ id: 4 }, 4).onItemPress();
  // List index 4 is told as 5 and screen index 1 as 2, while position keeps counting from 0.
  expect(batches()).toEqual([
    [
      expect.objectContaining({
        event_name: 'store_impression_click',
        identifier_id: 4,
        event_data: { original_index: 5, visible_index: 2, position: { index: 1 } },
      }),
    ],
  ]);
});

test('a press on a store that was barely seen tells its place in the list', () => {
  renderList().getItemProps({ id: 9 }, 9).onItemPress();
  // The store was not reported as viewable, so it has no screen index: visible_index falls back to
  // 1, and position to the list index 9.
  expect(batches()[0][0].event_data).toEqual({
    original_index: 10,
    visible_index: 1,
    position: { index: 9 },
  });
});

test('a page that is taken away ends its impression', () => {
  const page = renderHook(() => createImpressionTracker(context())({ event_name: 'page_impression' }));
  act(() => {
    page.result.current.trackImpression();
    // Ignored, because the page impression is already running; a single end comes out below.
    page.result.current.trackImpression();
  });
  jest.advanceTimersByTime(1000);
  page.unmount();
  aggregator.onInterval();
  expect(batches()[0].map(({ event_data }) => event_data)).toEqual([
    { duration_in_seconds: 1, ended_by: 'component_unmounted' },
  ]);
  expect(batches()[0][0]).not.toHaveProperty('identifier_id');
});

const ended = (timestamp: string) =>
  ({ event_name: 'seen', timestamp, event_data: { impression_state: 'end' } }) as unknown as TrackerEvent;

test('the fiftieth event sends them all, oldest first', () => {
  // Queued newest first, so that t00 at the head shows the sorting. The zero padding makes text
  // order agree with number order.
  for (let i = 49; i > 0; i--) aggregator.aggregateEvent(ended(`t${String(i).padStart(2, '0')}`));
  expect(send).not.toHaveBeenCalled();
  aggregator.aggregateEvent(ended('t00'));
  expect(batches().map((batch) => batch.length)).toEqual([50]);
  expect(batches()[0][0].timestamp).toBe('t00');
});

test('events that cannot be sent are tried again, but not kept for ever', () => {
  send.mockImplementation(() => {
    throw new Error('down');
  });
  aggregator.aggregateEvent(ended('t1'));
  for (let i = 0; i < 10; i++) aggregator.onInterval();
  // Ten intervals make only three attempts. That t2 later goes out alone shows that t1 was
  // dropped.
  expect(send).toHaveBeenCalledTimes(3);

  send.mockReset();
  aggregator.aggregateEvent(ended('t2'));
  aggregator.onInterval();
  expect(batches()[0].map(({ timestamp }) => timestamp)).toEqual(['t2']);
});
