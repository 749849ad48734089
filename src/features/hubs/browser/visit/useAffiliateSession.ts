import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { getAffiliateSessionRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  selectAffiliateSession,
  selectLoadingSessionID,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { WebBrowserParams } from '../routes';

/** Nobody looks at an empty page for a commission's sake. */
const MOST_WAIT_MS = 3000;

/** For a partner's store: the session by which the visit is credited, and whether it is still to come. */
export function useAffiliateSession({ affiliate, affiliateSession, affiliateCategory }: WebBrowserParams) {
  const store = useStore<RootState>();
  // A push message brings a session and the address that belongs to it: no new session is requested.
  const merchantUUID = affiliateSession ? undefined : affiliate?.affiliate_uuid;
  const [isAwaited, setAwaited] = useState(!!merchantUUID);

  useEffect(() => {
    if (!merchantUUID) return undefined;
    store.dispatch(getAffiliateSessionRequest({ merchantUUID, affiliateCategory }));
    const stop = store.subscribe(() => {
      if (!selectLoadingSessionID(store.getState())) setAwaited(false);
    });
    const timer = setTimeout(() => setAwaited(false), MOST_WAIT_MS);
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [affiliateCategory, merchantUUID, store]);

  const session = useAppSelector(selectAffiliateSession);
  return { session: merchantUUID ? session : null, isAwaited };
}
