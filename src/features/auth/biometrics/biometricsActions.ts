import { createAction } from '@reduxjs/toolkit';
import type { BiometricType } from './biometricsTypes';

export type BiometricsChange = {
  isEnabled: boolean;
  /** Also protects the kept PIN accordingly. Without it only the setting changes, as when it is loaded at start-up. */
  updateCredentials?: boolean;
  /** The shopper has just proved who they are. */
  skipPromptForBiometrics?: boolean;
};

export const setBiometricType = createAction<BiometricType | null>('biometric/setBiometricType');
export const setBiometricsEnabled = createAction<BiometricsChange>('biometric/setBiometricsEnabled');
export const setBiometricsEnabledSuccess = createAction<boolean>('biometric/setBiometricsEnabledSuccess');
export const setBiometricsEnabledFailure = createAction<boolean>('biometric/setBiometricsEnabledFailure');
export const setAppLaunched = createAction('biometric/setAppLaunched');
export const setUserCancelled = createAction<boolean>('biometric/setUserCancelled');
/** Times are milliseconds since 1970. */
export const setLastDateAppIsActive = createAction<number>('biometric/setLastDateAppIsActive');
export const setLastDateAppWentToBackground = createAction<number>(
  'biometric/setLastDateAppWentToBackground',
);
export const setAppLocked = createAction<boolean>('biometric/setAppLocked');
export const triggerBiometricPromptForAppLaunch = createAction(
  'biometric/triggerBiometricPromptForAppLaunch',
);
export const resetTriggerBiometricPromptForAppLaunch = createAction(
  'biometric/resetTriggerBiometricPromptForAppLaunch',
);
