/*
 * Works the biometrics switch: it asks the store for a change and reads back what came of it. A
 * press goes through `toggle`, is logged and, for Face ID, passes a permission check before
 * `change` dispatches. If turning on then fails, the shopper is sent to `EnterPIN`, whose success
 * dispatches the change again. `isWanted` carries the wish to turn on from one step to the next.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { checkForFaceIDPermission } from '@/platform/permissions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setBiometricsEnabled } from '@/features/shopper/auth/model/biometrics/biometricsActions';
import {
  selectBiometricType,
  selectHasBiometricsChangeFailed,
  selectIsBiometricsChanging,
  selectIsBiometricsOn,
} from '@/features/shopper/auth/model/biometrics/biometricsSelectors';

/** The switch shows what was asked for while the phone asks the shopper, and then what came of it. */
export function useBiometricsSwitch() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const biometricType = useAppSelector(selectBiometricType);
  const isEnabledNow = useAppSelector(selectIsBiometricsOn);
  const isChanging = useAppSelector(selectIsBiometricsChanging);
  const hasFailed = useAppSelector(selectHasBiometricsChangeFailed);
  const isWanted = useRef(false);

  const change = (isEnabled: boolean): void => {
    isWanted.current = isEnabled;
    dispatch(setBiometricsEnabled({ isEnabled, updateCredentials: true }));
  };

  const switchChangeHandler = async (status: boolean): Promise<void> => {
    if (status === isEnabledNow) return;
    if (biometricType) GAEventCatalog.Biometrics.ToggleBiometrics({ status, method: biometricType });
    // Without the permission nothing is dispatched, so the switch stays as it was and the shopper
    // lands on the screen that leads to the phone's settings.
    if (biometricType === 'FaceID' && !(await checkForFaceIDPermission())) navigate('TurnOnFaceID');
    else change(status);
  };

  // Turning biometrics on fails if the phone's keychain gives no PIN. The shopper then enters the PIN, and
  // the switch tries again.
  const askForPin = useEffectEvent(() => {
    // A failure to turn off asks for no PIN, and neither does one that was in the store before
    // this screen opened, as the ref starts as false.
    if (!isWanted.current) return;
    // Cleared first, so one wish leads to `EnterPIN` once; `change(true)` sets it again for the
    // next try.
    isWanted.current = false;
    navigate('EnterPIN', { onSuccess: () => change(true) });
  });
  // Runs when `hasFailed` changes, so a second failure is noticed only if the flag was false in
  // between. `askForPin` is an effect event: it sees the latest values without being a dependency.
  useEffect(() => {
    if (hasFailed) askForPin();
  }, [hasFailed]);

  // The store keeps the old value during a change, so `isOn` is its opposite then: off in the
  // store and changing shows as on.
  return {
    biometricType,
    isOn: isChanging ? !isEnabledNow : isEnabledNow,
    isChanging,
    toggle: (status: boolean) => {
      switchChangeHandler(status).catch(captureException);
    },
  };
}
