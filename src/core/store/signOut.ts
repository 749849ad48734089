import type { Dispatch } from '@reduxjs/toolkit';
import { getContext } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { forgetShopper } from '@/platform/identities';
import { clearSensitiveUserData } from '@/core/storage/appStorage';
import { setLoggedOut } from '@/features/splash/splashReducer';
import type { LOGOUT_REASON } from '@/features/auth/logoutReason';
import { Cookie } from '@/core/http/cookie';
import { queryClient } from './queryClient';
import { shopperLeft } from './shopperLeft';

type Ending = {
  reason: LOGOUT_REASON;
  /** After a 401 the back end may ask for one more step of signing in, which goes on with the same tokens. */
  keepTokens?: boolean;
};

/**
 * The one way a session ends, whoever ends it: nothing that belonged to the shopper is left in the state, the query
 * cache, the partners' identities or (but for `keepTokens`) the storage.
 */
export function endSession(dispatch: Dispatch, { reason, keepTokens = false }: Ending): void {
  dispatch(shopperLeft());
  dispatch(setLoggedOut(reason));
  queryClient.clear();
  forgetShopper();
  if (!keepTokens) Promise.all([clearSensitiveUserData(), Cookie.clearAll()]).catch(captureException);
}

/** The same for watchers. */
export function* endSessionInWatcher(ending: Ending) {
  endSession(yield* getContext<Dispatch>('dispatch'), ending);
}
