/*
 * Drives useRoktEvents on a bare page and checks when a gift takes the place of an offer. The
 * placement emitter, the widget and one flag are mocked, while the shopper's data comes from a
 * test store. Events go through the mocked emitter to the hook, and the assertions read the calls
 * that reach the widget.
 */
import { act } from '@testing-library/react-native';
import type { PlacementEvent } from '@/platform/postPurchaseOffers';
import { clearSensitiveUserData, setThanksShownAt } from '@/core/storage/appStorage';
import { getDataSharingConsentRequest } from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getRemoteConfigRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { ThanksViewID } from './thanksViews';
import { RoktViewName } from './placementViews';
import { useRoktEvents } from './useRoktEvents';

/**
 * Holds the live subscriptions, so a test can both send events to them and count them.
 */
const mockListeners = new Set<(event: PlacementEvent) => void>();
const mockOpenThanksWidget = jest.fn();
const mockIsHeldBack = jest.fn(() => false);
jest.mock('@/platform/postPurchaseOffers', () => ({
  roktEventEmitter: {
    addListener: (_channel: string, listener: (event: PlacementEvent) => void) => {
      mockListeners.add(listener);
      return { remove: () => mockListeners.delete(listener) };
    },
  },
  // The arrow reads the mock when the widget is opened, not when Jest runs this hoisted factory,
  // at which point the constant may not be set yet.
  openThanksWidget: (options: object) => mockOpenThanksWidget(options),
}));
jest.mock('@/core/flags/featureFlags', () => ({
  ...jest.requireActual('@/core/flags/featureFlags'),
  useDisableEventsForCA: () => mockIsHeldBack(),
}));

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await setThanksShownAt('');
  await app.signIn(phones.ava);
  app.store.dispatch(getDataSharingConsentRequest());
  app.store.dispatch(getRemoteConfigRequest());
  app.store.dispatch(getProfile());
  // The dispatches don't wait for their answers. Consent, remote config and profile must all be in
  // the store before a page is drawn.
  await waitForState(
    app,
    ({ menu, storeDirectory, profileManagement }) =>
      menu.isFetchingConsentData === 'done' && !!storeDirectory.remoteConfig && !!profileManagement.profile,
  );
  // Calls recorded in one test would otherwise count in the next.
  mockOpenThanksWidget.mockClear();
});
afterEach(async () => {
  await clearSensitiveUserData();
  await app.stop();
});

function OfferPage() {
  useRoktEvents();
  return null;
}
const viewName = RoktViewName.RoktRescheduleExperienceAndroid;
/**
 * Sends the events in order without a pause between them, then waits 1.2 seconds of real time
 * inside act, so delayed work settles before the assertions.
 */
const happen = (...events: string[]) =>
  act(async () => {
    events.forEach((event) =>
      mockListeners.forEach((listener) => listener({ event, placementId: 'p', viewName })),
    );
    await new Promise((resolve) => setTimeout(resolve, 1200));
  });

test('a thank-you gift takes the place of an offer that failed, once a day', async () => {
  const { unmount } = renderWithWrappers(<OfferPage />, app);
  await happen('PlacementFailure');
  expect(mockOpenThanksWidget).toHaveBeenCalledWith(
    expect.objectContaining({ partnerId: ThanksViewID.ThanksReschedule }),
  );
  // The second page is a fresh mount, so what holds the count at 1 has to live outside the
  // component.
  unmount();
  renderWithWrappers(<OfferPage />, app);
  await happen('PlacementFailure');
  expect(mockOpenThanksWidget).toHaveBeenCalledTimes(1);
});

test('who has seen an offer gets no gift', async () => {
  renderWithWrappers(<OfferPage />, app);
  await happen('PlacementInteractive', 'PlacementFailure');
  expect(mockOpenThanksWidget).not.toHaveBeenCalled();
});

test('nobody listens while events are held back, nor after the page has gone', () => {
  mockIsHeldBack.mockReturnValue(true);
  renderWithWrappers(<OfferPage />, app).unmount();
  expect(mockListeners.size).toBe(0);
  // mockReturnValue holds until it is replaced, so the second half has to lift the hold itself.
  mockIsHeldBack.mockReturnValue(false);
  const { unmount } = renderWithWrappers(<OfferPage />, app);
  expect(mockListeners.size).toBe(1);
  unmount();
  expect(mockListeners.size).toBe(0);
});
