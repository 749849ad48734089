/*
 * Holds what the app knows about biometrics while it runs: the kind, the setting, how far a change
 * has got, and the times between which the app was away. The cases only copy payloads or set
 * flags; prompting, the keychain and storage are left to others. A change begins with
 * `setBiometricsEnabled` and ends with its success or failure action.
 */
import { createReducer } from '@reduxjs/toolkit';
import * as actions from './biometricsActions';
import type { BiometricType } from './biometricsTypes';

type BiometricsState = {
  biometricType: BiometricType | null;
  biometricsEnabled: boolean;
  /**
   * 'done' says that a change has ended, not that it succeeded.
   */
  biometricsEnabledPropertyStatus: 'initial' | 'inProgress' | 'done';
  isAppFirstLaunch: boolean;
  /** The last change failed because the phone keeps no PIN that could be protected. */
  biometricEnableFailure: boolean;
  /** Up for a moment after the shopper declined a change. */
  userCanceled: boolean;
  /**
   * Less `lastDateAppWentToBackground`, it gives the milliseconds away.
   */
  lastDateAppOpened: number;
  lastDateAppWentToBackground: number;
  isTriggeringBiometricPromptForAppLaunch: boolean;
  /** The app was away for long, and shows nothing until the phone's owner is recognised. */
  isAppLocked: boolean;
};

/**
 * A function, so that the clock is read when the state is created and not when the module loads.
 * Both times then start practically equal.
 */
const initialState = (): BiometricsState => ({
  biometricType: null,
  biometricsEnabled: false,
  biometricsEnabledPropertyStatus: 'initial',
  isAppFirstLaunch: true,
  biometricEnableFailure: false,
  userCanceled: false,
  lastDateAppOpened: Date.now(),
  lastDateAppWentToBackground: Date.now(),
  isTriggeringBiometricPromptForAppLaunch: false,
  isAppLocked: false,
});

export const biometricsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.setBiometricType, (state, { payload }) => {
      state.biometricType = payload;
    })
    .addCase(actions.setBiometricsEnabled, (state) => {
      // `biometricsEnabled` keeps its old value until the outcome is known.
      state.biometricsEnabledPropertyStatus = 'inProgress';
    })
    .addCase(actions.setBiometricsEnabledSuccess, (state, { payload }) => {
      state.biometricsEnabled = payload;
      state.biometricsEnabledPropertyStatus = 'done';
    })
    .addCase(actions.setBiometricsEnabledFailure, (state, { payload }) => {
      // Unlike in the success case, the payload isn't the setting: a failure turns that off either
      // way, and the payload only decides whether `biometricEnableFailure` is raised.
      state.biometricsEnabled = false;
      state.biometricEnableFailure = payload;
      state.biometricsEnabledPropertyStatus = 'done';
    })
    .addCase(actions.setAppLaunched, (state) => {
      state.isAppFirstLaunch = false;
    })
    .addCase(actions.setUserCancelled, (state, { payload }) => {
      state.userCanceled = payload;
    })
    .addCase(actions.setLastDateAppIsActive, (state, { payload }) => {
      state.lastDateAppOpened = payload;
    })
    .addCase(actions.setLastDateAppWentToBackground, (state, { payload }) => {
      state.lastDateAppWentToBackground = payload;
    })
    .addCase(actions.setAppLocked, (state, { payload }) => {
      state.isAppLocked = payload;
    })
    .addCase(actions.triggerBiometricPromptForAppLaunch, (state) => {
      state.isTriggeringBiometricPromptForAppLaunch = true;
    })
    .addCase(actions.resetTriggerBiometricPromptForAppLaunch, (state) => {
      state.isTriggeringBiometricPromptForAppLaunch = false;
    }),
);
