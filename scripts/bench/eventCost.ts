import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

const CALLS = 1000;

/** Logs an event a thousand times and leaves the mean, in milliseconds, for the benchmark to read. */
export function measureEventCost(): void {
  GAEventCatalog.Login.CountrySelect('first');
  const startedAt = performance.now();
  for (let call = 0; call < CALLS; call += 1) GAEventCatalog.Login.CountrySelect('again');
  Object.assign(globalThis, { eventCost: (performance.now() - startedAt) / CALLS });
}
