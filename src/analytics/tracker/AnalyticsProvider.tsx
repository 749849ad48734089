import { type ReactNode, useEffect, useState } from 'react';
import { prepareProductEvents } from '../events/productEvents';

/** Shows the app once its first events can be posted, or after a moment in any case. */
export function AnalyticsProvider({ children }: { children: ReactNode }) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    let isMounted = true;
    void prepareProductEvents().then(() => isMounted && setIsReady(true));
    return () => {
      isMounted = false;
    };
  }, []);

  return isReady ? children : null;
}
