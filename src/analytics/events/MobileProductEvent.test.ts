import { configureStore } from '@reduxjs/toolkit';
import {
  appStateSliceReducer,
  setAppBackgroundTimeForSessionSpecific,
  setLastTimeAppOpened,
} from '@/core/store/appStateSlice';
import { NavigationService } from '@/navigation/routes/service';
import { EventClientBase } from '@/platform/eventClient';
import { getItem } from '@/platform/storage';
import { type EventState, MobileProductEvent, injectStoreForEvents } from './MobileProductEvent';

jest.mock('@/platform/device', () => {
  const text = async () => 'x';
  // Stands for a device value that can't be read; the first test expects the carrier to become ''
  // while the rest of the record survives.
  const refuse = async () => {
    throw new Error('not told');
  };
  return {
    getLocales: () => [{ languageTag: 'fr-CA' }],
    getManufacturer: () => 'maker',
    ...Object.fromEntries(
      'getDeviceName getModel getDeviceType getBrand getFontScale getFreeDiskStorage getSystemVersion getUniqueId getSystemName getBuildNumber getVersion getFirstInstallTime getLastUpdateTime getReadableVersion'
        .split(' ')
        .map((name) => [name, text]),
    ),
    getCarrier: refuse,
  };
});

const HALF_HOUR = 30 * 60 * 1000;

let appStateSlice: { shortTermSessionId: string | null; appBackgroundTimeSessionSpecific: number | null };
const open = jest.spyOn(EventClientBase.prototype, 'initializeSession');
const post = jest.spyOn(EventClientBase.prototype, 'postEvents');

/**
 * The constructor returns no promise for the opening, so a short real delay lets the storage and
 * device reads finish.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));

// getState reads the variable on each call, so a test can change appStateSlice after the store was
// injected.
beforeEach(() => {
  appStateSlice = { shortTermSessionId: null, appBackgroundTimeSessionSpecific: null };
  injectStoreForEvents({
    getState: (): EventState => ({ appStateSlice, splashSlice: { currentFocusedTab: 'Shop' } }),
    dispatch: ({ type, payload }) => {
      if (type.endsWith('setShortTermSessionIDCookie')) appStateSlice.shortTermSessionId = payload as string;
      else appStateSlice.appBackgroundTimeSessionSpecific = payload as number | null;
    },
  });
  // Without this, the flag left true by an earlier test would break the check that a failed
  // opening leaves it false.
  MobileProductEvent.isSessionInitialized = false;
  open.mockReset().mockResolvedValue(undefined);
  post.mockReset().mockReturnValue(undefined);
});

// The second client joins the opening of the first, and the early event is posted without starting
// another.
test('several clients and early events open one session, under the ids that are kept', async () => {
  const client = new MobileProductEvent('LOCAL');
  new MobileProductEvent('LOCAL');
  client.postEvent({ name: 'early' });
  await settled();

  expect(open).toHaveBeenCalledTimes(1);
  const [shortTermId, longTermId, device] = open.mock.calls[0];
  expect(shortTermId).toBe(appStateSlice.shortTermSessionId);
  expect(longTermId).toBe(await getItem('vpl_wpe_sid_lt'));
  expect(device).toMatchObject({ brand: 'x', manufacturer: 'maker', carrier: '' });
  expect(post).toHaveBeenCalledTimes(1);
});

// The limit itself still counts as the same visit: 1,800,000 ms away keeps one session, and
// 1,800,001 ms makes two.
test.each([
  [HALF_HOUR, 1],
  [HALF_HOUR + 1, 2],
])('after %i ms in the background there have been %i sessions', async (away, sessions) => {
  const now = jest.spyOn(Date, 'now').mockReturnValue(10 * HALF_HOUR);
  const client = new MobileProductEvent('LOCAL');
  await settled();
  appStateSlice.appBackgroundTimeSessionSpecific = 10 * HALF_HOUR - away;
  client.postEvent({ name: 'back' });
  // Sent while the new opening is under way, so it mustn't start a third session.
  client.postEvent({ name: 'again' });
  await settled();
  expect(open).toHaveBeenCalledTimes(sessions);
  now.mockRestore();
});

// The event comes an hour after the return. With a break of one minute that is 61 minutes after
// the app left, so a single session is right only if the hour of use doesn't count as absence.
test.each([
  [60_000, 1],
  [HALF_HOUR + 1, 2],
])('a break of %i ms and an hour of use make %i sessions', async (away, sessions) => {
  // The real reducer is needed, since the result depends on how it handles the return to the app.
  const store = configureStore({ reducer: { appStateSlice: appStateSliceReducer } });
  injectStoreForEvents(store);
  const now = jest.spyOn(Date, 'now').mockReturnValue(HALF_HOUR);
  const client = new MobileProductEvent('LOCAL');
  await settled();
  store.dispatch(setAppBackgroundTimeForSessionSpecific(HALF_HOUR));
  store.dispatch(setLastTimeAppOpened(HALF_HOUR + away));
  now.mockReturnValue(3 * HALF_HOUR + away);
  client.postEvent({ name: 'still here' });
  await settled();
  expect(open).toHaveBeenCalledTimes(sessions);
  now.mockRestore();
});

test('a session that could not be opened is tried again with the next event', async () => {
  open.mockRejectedValueOnce(new Error('offline'));
  const client = new MobileProductEvent('LOCAL');
  await settled();
  expect(MobileProductEvent.isSessionInitialized).toBe(false);
  client.postEvent({ name: 'later' });
  await settled();
  expect(MobileProductEvent.isSessionInitialized).toBe(true);
  // The session is confirmed by now, so this event opens nothing, and the two expected calls are
  // the failure and its retry, both under the same id.
  client.postEvent({ name: 'last' });
  await settled();
  expect(open.mock.calls.map(([id]) => id)).toEqual(Array(2).fill(appStateSlice.shortTermSessionId));
});

// The shared fields are spread last, so they replace the event's own page and user. The page comes
// from the nested route, the tab from the store.
test('the client says where, when and by whom, whatever the event claims', async () => {
  NavigationService.setCurrentState({
    index: 1,
    routes: [{ name: 'Shop' }, { name: 'Tabs', state: { routes: [{ name: 'OrderDetails' }] } }],
  });
  MobileProductEvent.setUserID('shopper-1');
  new MobileProductEvent('LOCAL').postEvent({
    name: 'seen',
    current_page: 'Elsewhere',
    user_id: 'other',
    item: 'a',
  });
  expect(post.mock.calls[0][0]).toEqual([
    {
      name: 'seen',
      item: 'a',
      id: expect.stringMatching(/^[\da-f-]{36}$/),
      created_at: expect.any(Date),
      current_page: 'OrderDetails',
      current_tab: 'Shop',
      user_id: 'shopper-1',
      locale: 'fr-CA',
    },
  ]);
  // Lets the opening that the constructor started finish inside this test.
  await settled();
});
