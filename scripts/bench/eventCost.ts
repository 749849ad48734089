import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { injectStoreToAnalytics } from '@/analytics/events/consentGate';
import { injectStoreForEvents } from '@/analytics/events/MobileProductEvent';
import { initMobileProductEvent } from '@/analytics/events/productEvents';
import { EventClientBase } from '@/platform/eventClient';

const CALLS = 1000;

/** An American shopper in the middle of a visit: each event goes to the analytics partner and to the service. */
const state = {
  appState: { didSetUserCountryOnce: true, userCountry: 'US' },
  appStateSlice: { shortTermSessionId: 'visit' },
  storeDirectorySlice: { remoteConfigsV2FetchingStatus: { mobile_3786_di_ev_ca: 'done' } },
};

/** Logs an event a thousand times and leaves the mean, in milliseconds, for the benchmark to read. */
export async function measureEventCost(): Promise<void> {
  let posts = 0;
  // All but the network itself.
  globalThis.fetch = async () => {
    posts += 1;
    return { ok: true } as Response;
  };
  const store = { getState: () => state, dispatch: () => undefined };
  injectStoreForEvents(store);
  injectStoreToAnalytics(store);
  EventClientBase.setAddress(() => '/event-service');
  initMobileProductEvent('installation');

  GAEventCatalog.Login.CountrySelect('first');
  const startedAt = performance.now();
  for (let call = 0; call < CALLS; call += 1) GAEventCatalog.Login.CountrySelect('again');
  // The posts leave a moment later, and count.
  await new Promise((resolve) => setTimeout(resolve));
  const eventCost = (performance.now() - startedAt) / CALLS;
  if (posts < CALLS) throw new Error(`Only ${posts} events were posted`);
  Object.assign(globalThis, { eventCost });
}
