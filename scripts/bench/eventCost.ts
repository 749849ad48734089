import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { injectStoreToAnalytics } from '@/analytics/events/consentGate';
import { injectStoreForEvents } from '@/analytics/events/MobileProductEvent';
import { initMobileProductEvent } from '@/analytics/events/productEvents';
import { EventClientBase } from '@/platform/eventClient';

const CALLS = 1000;
/** Long enough for all posts, which wait until a press would have been answered. */
const POSTED_AFTER_MS = 2000;

/** An American shopper in the middle of a visit: each event goes to the analytics partner and to the service. */
const state = {
  appState: { didSetUserCountryOnce: true, userCountry: 'US' },
  appStateSlice: { shortTermSessionId: 'visit' },
  storeDirectorySlice: { remoteConfigsV2FetchingStatus: { mobile_3786_di_ev_ca: 'done' } },
};

/** Logs an event a thousand times and leaves the mean, in milliseconds, for the benchmark to read. */
export async function measureEventCost(): Promise<void> {
  const posts: number[] = [];
  // All but the network itself.
  globalThis.fetch = async () => {
    posts.push(performance.now());
    return { ok: true } as Response;
  };
  const store = { getState: () => state, dispatch: () => undefined };
  injectStoreForEvents(store);
  injectStoreToAnalytics(store);
  EventClientBase.setAddress(() => '/event-service');
  initMobileProductEvent('installation');

  GAEventCatalog.Login.CountrySelect('first');
  await new Promise((resolve) => setTimeout(resolve, POSTED_AFTER_MS));
  posts.length = 0;
  const startedAt = performance.now();
  for (let call = 0; call < CALLS; call += 1) GAEventCatalog.Login.CountrySelect('again');
  const logging = performance.now() - startedAt;
  // The posts leave a moment later, one after the other, and count.
  await new Promise((resolve) => setTimeout(resolve, POSTED_AFTER_MS));
  if (posts.length < CALLS) throw new Error(`Only ${posts.length} events were posted`);
  const eventCost = (logging + posts[posts.length - 1] - posts[0]) / CALLS;
  Object.assign(globalThis, { eventCost });
}
