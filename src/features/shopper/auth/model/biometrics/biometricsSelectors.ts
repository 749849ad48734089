/*
 * Reads the biometrics part of the store for the screens, so that they needn't know how that state
 * is laid out.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectIsAppLocked = (state: RootState) => state.biometrics.isAppLocked;
export const selectBiometricType = (state: RootState) => state.biometrics.biometricType;
export const selectIsBiometricsOn = (state: RootState) => state.biometrics.biometricsEnabled;
export const selectHasBiometricsChangeFailed = (state: RootState) => state.biometrics.biometricEnableFailure;
export const selectIsLaunchPromptOpen = (state: RootState) =>
  state.biometrics.isTriggeringBiometricPromptForAppLaunch;
/**
 * Any status but 'inProgress' gives false, whether a change has ended or none was begun.
 */
export const selectIsBiometricsChanging = (state: RootState): boolean =>
  state.biometrics.biometricsEnabledPropertyStatus === 'inProgress';
