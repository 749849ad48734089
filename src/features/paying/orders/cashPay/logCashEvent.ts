import { captureException } from '@/platform/crashReporting';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

type CashEvent = keyof (typeof GAEventCatalog)['InStore']['PayWithCash'];

/** Nobody is kept from paying because an event couldn't be logged. */
export function logCashEvent(name: CashEvent): void {
  try {
    GAEventCatalog.InStore.PayWithCash[name]();
  } catch (error) {
    captureException(error);
  }
}
