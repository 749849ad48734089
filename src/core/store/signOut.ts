import type { Dispatch } from '@reduxjs/toolkit';
import { call, getContext } from 'typed-redux-saga';
import { clearCookies } from '@/platform/cookieJar';
import { captureException } from '@/platform/crashReporting';
import { forgetShopper } from '@/platform/identities';
import { tellOtherTabs } from '@/platform/otherTabs';
import { clearSensitiveUserData } from '@/core/storage/appStorage';
import { setLoggedOut } from '@/core/store/splashReducer';
import type { LOGOUT_REASON } from '@/core/store/logoutReason';
import { ConfigMap } from '@/core/config/configMap';
import { Cookie } from '@/core/http/cookie';
import { beginSession } from '@/core/http/session';
import { forgetServerData } from './queryClient';
import { shopperLeft } from './shopperLeft';

type Ending = {
  reason: LOGOUT_REASON;
  /** After a 401 the back end may ask for one more step of signing in, which goes on with the same tokens. */
  keepTokens?: boolean;
};

/**
 * The one way a session ends, whoever ends it: nothing that belonged to the shopper is left in the state, the query
 * cache, the partners' identities or (but for `keepTokens`) the storage, the cookies and other tabs.
 * The session is over at once; the answer resolves when the storage has been cleared, too.
 */
export async function endSession(dispatch: Dispatch, { reason, keepTokens = false }: Ending): Promise<void> {
  dispatch(shopperLeft());
  dispatch(setLoggedOut(reason));
  forgetServerData();
  forgetShopper();
  if (keepTokens) return;
  beginSession();
  tellOtherTabs();
  await Promise.all([
    clearSensitiveUserData(),
    Cookie.clearAll(),
    clearCookies(),
    ConfigMap.setTestStage(),
  ]).catch(captureException);
}

/** The same for watchers. */
export function* endSessionInWatcher(ending: Ending) {
  const dispatch = yield* getContext<Dispatch>('dispatch');
  yield* call(endSession, dispatch, ending);
}
