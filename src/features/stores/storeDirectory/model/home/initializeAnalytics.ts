import { captureException, setCrashUser } from '@/platform/crashReporting';
import { setMobileProductEventUserID } from '@/analytics/events/productEvents';
import { identifyFullStoryUser } from '@/analytics/sessionReplay';

/** From now on events, recordings and crash reports carry this shopper's or guest's id. */
export function initializeAnalytics(userId: string): void {
  setMobileProductEventUserID(userId);
  setCrashUser(userId);
  identifyFullStoryUser(userId).catch(captureException);
}
