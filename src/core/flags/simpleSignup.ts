import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';

/** Whether new shoppers get the short sign-up, given the remote flags. */
export function isSimpleSignupFlowEnabled(flags: Record<string, unknown> | null | undefined): boolean {
  if (buildSettings.IS_E2E === 'true') return false;
  return ConfigMap.getCurrent().toggles.simpleSignupFlowEnabled && !!flags?.mobile_4723_sim_sig_g_v3;
}
