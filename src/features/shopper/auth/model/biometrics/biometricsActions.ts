import { defineAction, withPayload } from '@/core/utils/defineAction';
import type { BiometricType } from './biometricsTypes';

type BiometricsChange = {
  isEnabled: boolean;
  /** Also protects the kept PIN accordingly. Without it only the setting changes, as when it is loaded at start-up. */
  updateCredentials?: boolean;
  /** The shopper has just proved who they are. */
  skipPromptForBiometrics?: boolean;
};

export const setBiometricType = defineAction(
  'biometric/setBiometricType',
  withPayload<BiometricType | null>(),
);
export const setBiometricsEnabled = defineAction(
  'biometric/setBiometricsEnabled',
  withPayload<BiometricsChange>(),
);
export const setBiometricsEnabledSuccess = defineAction(
  'biometric/setBiometricsEnabledSuccess',
  withPayload<boolean>(),
);
export const setBiometricsEnabledFailure = defineAction(
  'biometric/setBiometricsEnabledFailure',
  withPayload<boolean>(),
);
export const setAppLaunched = defineAction('biometric/setAppLaunched');
export const setUserCancelled = defineAction('biometric/setUserCancelled', withPayload<boolean>());
/** Times are milliseconds since 1970. */
export const setLastDateAppIsActive = defineAction('biometric/setLastDateAppIsActive', withPayload<number>());
export const setLastDateAppWentToBackground = defineAction(
  'biometric/setLastDateAppWentToBackground',
  withPayload<number>(),
);
export const setAppLocked = defineAction('biometric/setAppLocked', withPayload<boolean>());
export const triggerBiometricPromptForAppLaunch = defineAction(
  'biometric/triggerBiometricPromptForAppLaunch',
);
export const resetTriggerBiometricPromptForAppLaunch = defineAction(
  'biometric/resetTriggerBiometricPromptForAppLaunch',
);
