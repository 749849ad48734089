/*
 * Renders a page that uses useEventTracker inside a store and a navigator, with sending and the
 * feature flag mocked. From its effect the page reports one impression and two presses; the tests
 * then move the clock, leave the screen or switch the flag, and look at what reached
 * sendTrackingEvent.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useEventTrackerHookV2 } from '@/core/flags/featureFlags';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import type { TestStore } from '@/testing/testStore';
import type { Fields } from '../events/fields';
import { sendTrackingEvent } from './sendTrackingEvent';
import { useEventTracker } from './useEventTracker';

jest.mock('./sendTrackingEvent');
jest.mock('@/core/flags/featureFlags', () => ({ useEventTrackerHookV2: jest.fn() }));

/**
 * Presses appear as single events and flushed queues as arrays, which is why sent()[2] is matched
 * with an array.
 */
const sent = () => jest.mocked(sendTrackingEvent).mock.calls.map(([events]) => events);

/** A page that is seen, and on which a banner and a store are pressed at once. */
function Shop({ getEventFields }: { getEventFields?: () => Fields }) {
  const { useImpressionTracker, useClickTracker, useListTracker } = useEventTracker({ currentPage: 'Shop' });
  const page = useImpressionTracker({ event_name: 'page_impression', getEventFields });
  const banner = useClickTracker({ event_name: 'banner_pressed', getEventFields });
  const { getItemProps } = useListTracker<{ id: number }>({ event_name: 'store', getEventFields });
  // Runs once as long as the trackers keep their identity; a new object per render would send the
  // presses again.
  useEffect(() => {
    page.trackImpression();
    banner.trackClick(3, 'banner');
    getItemProps({ id: 5 }, 0).onItemPress();
  }, [page, banner, getItemProps]);
  return null;
}

function renderShop(getEventFields?: () => Fields) {
  // Profile id 7 is expected as the user_uuid '7', since the page passes no userId.
  const store = configureStore({ reducer: { profileManagement: () => ({ profile: { id: 7 } }) } });
  const app = { store } as unknown as TestStore;
  return renderWithWrappers(<Shop getEventFields={getEventFields} />, app, { routes: ['Orders'] });
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(sendTrackingEvent).mockClear();
  jest.mocked(useEventTrackerHookV2).mockReturnValue(true);
});
afterEach(() => jest.useRealTimers());

test('presses go out at once, and what is seen every half minute', () => {
  renderShop();
  // Exactly two entries: the impression that has started is still pending.
  expect(sent()).toMatchObject([
    { event_name: 'banner_pressed', identifier_id: 3, current_page: 'Shop', user_uuid: '7' },
    { event_name: 'store_click', identifier_id: 5 },
  ]);
  act(() => jest.advanceTimersByTime(30_000));
  expect(sent()[2]).toMatchObject([{ event_data: { ended_by: 'time_interval', duration_in_seconds: 30 } }]);
});

test('leaving the screen ends what was seen there', () => {
  const { navigation } = renderShop();
  // No time passes here, so it is leaving the screen that flushes the queue.
  act(() => navigation.navigate('Orders' as never));
  expect(sent()[2]).toMatchObject([
    { event_name: 'page_impression', event_data: { ended_by: 'screen_exit' } },
  ]);
});

test('nothing is sent while tracking is off', () => {
  jest.mocked(useEventTrackerHookV2).mockReturnValue(false);
  renderShop();
  act(() => jest.advanceTimersByTime(30_000));
  expect(sent()).toEqual([]);
});

test('fields that cannot be read cost the events, not the screen', () => {
  const unreadable = jest.fn(() => {
    throw new Error('no store yet');
  });
  expect(() => renderShop(unreadable)).not.toThrow();
  // Once each for the impression, the banner and the store: a failure in one does not keep the
  // others from being tried.
  expect(unreadable).toHaveBeenCalledTimes(3);
});
