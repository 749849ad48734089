import { type ReactNode, useEffect, useState } from 'react';
import { getDefaultCountry, getOrSetTrackingID, getUserID } from '@/core/storage/appStorage';
import { captureException } from '@/platform/crashReporting';
import {
  initMobileProductEvent,
  setMobileProductEventCountryCode,
  setMobileProductEventUserID,
} from '../events/productEvents';

const LONGEST_WAIT_MS = 200;

async function setUp() {
  // All three are asked at once: the app waits for the answers.
  const shopper = Promise.allSettled([getUserID(), getDefaultCountry()]);
  initMobileProductEvent((await getOrSetTrackingID()) ?? '');
  const [userId, country] = await shopper;
  if (userId.status === 'fulfilled') setMobileProductEventUserID(userId.value);
  if (country.status === 'fulfilled') setMobileProductEventCountryCode(country.value);
}

/** Shows the app once its first events can be posted, or after a moment in any case. */
export function AnalyticsProvider({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    const showApp = () => setIsReady(true);
    const timer = setTimeout(showApp, LONGEST_WAIT_MS);
    setUp()
      .then(() => {
        clearTimeout(timer);
        showApp();
      })
      .catch((error) => captureException(error));
    return () => clearTimeout(timer);
  }, []);

  return isReady ? children : null;
}
