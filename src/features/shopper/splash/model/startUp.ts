import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { checkForFaceIDPermission } from '@/platform/permissions';
import { buildSettings } from '@/core/config/buildSettings';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { appInitialized, authAndNavigate } from '@/core/store/splashReducer';
import {
  getBiometricsEnabled,
  getSupportedBiometrics,
} from '@/features/shopper/auth/model/biometrics/biometrics';
import {
  setBiometricsEnabled,
  setBiometricsEnabledSuccess,
  setBiometricType,
} from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { isFrontDoorOpen } from '@/features/shopper/auth/model/frontDoor';
import { endSessionAnyway } from '@/features/shopper/auth/model/session/endSessionAnyway';
import { getDeviceInfo, setLottieFinished } from './splashSlice';

/** Nobody would see it behind the front door. */
const isAnimationSkipped = () =>
  isFrontDoorOpen() || (!!buildSettings.SKIP_LOTTIE && buildSettings.STAGE?.toLowerCase() !== 'production');

/** Where the phone can't tell, the prompt will: the lock stays. */
const isFaceIDAllowed = () =>
  checkForFaceIDPermission().catch((error: unknown) => {
    captureException(error);
    return true;
  });

async function setUpBiometrics(dispatch: Dispatch): Promise<void> {
  const type = await getSupportedBiometrics();
  dispatch(setBiometricType(type));
  const isEnabled = await getBiometricsEnabled().catch(getBiometricsEnabled);
  if (type !== 'FaceID' || (await isFaceIDAllowed())) {
    dispatch(setBiometricsEnabled({ isEnabled }));
    return;
  }
  // The permission was taken back in the phone's settings: what it guarded must not stay open.
  if (isEnabled) await endSessionAnyway(dispatch, LOGOUT_REASON.BIOMETRIC_DISABLED_BY_USER_FROM_SETTINGS);
  dispatch(setBiometricsEnabled({ isEnabled: false }));
  if (isEnabled) dispatch(appInitialized());
}

/** Asks the back end who is here, and the phone whether it locks the app. The splash goes by the answers. */
export function findOutWhoIsHere(dispatch: Dispatch): void {
  dispatch(getDeviceInfo());
  dispatch(authAndNavigate());
  if (isAnimationSkipped()) dispatch(setLottieFinished());
  setUpBiometrics(dispatch).catch((error) => {
    captureException(error);
    // The lock may be on: the prompt decides, and nothing is written over the setting.
    dispatch(setBiometricsEnabledSuccess(true));
  });
}
