import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import type { RootState } from '@/core/store/rootReducer';
import type { RemoteFlags } from './flagTypes';
import { selectRemoteConfigsV2 } from './questions';

const FLAG = 'mobile_4723_sim_sig_g_v3';

/** Whether this build has the short sign-up. The service may still switch it off. */
export const hasSimpleSignup = (): boolean =>
  buildSettings.IS_E2E !== 'true' && ConfigMap.getCurrent().toggles.simpleSignupFlowEnabled;

/** Whether new shoppers get the short sign-up, given the remote flags. */
export const isSimpleSignupFlowEnabled = (flags: RemoteFlags | null | undefined): boolean =>
  hasSimpleSignup() && !!flags?.[FLAG];

export const selectIsSimpleSignupOn = (state: RootState): boolean =>
  isSimpleSignupFlowEnabled(selectRemoteConfigsV2(state));

export const selectIsSimpleSignupAsked = (state: RootState): boolean =>
  state.storeDirectorySlice.remoteConfigsV2FetchingStatus[FLAG] === 'inProgress';

/** What the service says of it; undefined while it is asked. */
export function selectSimpleSignupAnswer(state: RootState): boolean | undefined {
  const answer = selectRemoteConfigsV2(state)?.[FLAG];
  return answer === undefined || selectIsSimpleSignupAsked(state) ? undefined : !!answer;
}
