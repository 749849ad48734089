import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { BiometricType } from './biometricsTypes';

type Texts = Record<BiometricType, TextKey>;

const inPrompts: Texts = {
  TouchID: 'biometricTypes.touchID',
  FaceID: 'biometricTypes.faceID',
  Fingerprint: 'biometricTypes.fingerprint',
  Face: 'biometricTypes.face',
  Iris: 'biometricTypes.face',
};

const onPermissionSheet: Texts = {
  ...inPrompts,
  Face: 'biometricTypes.faceID',
  Iris: 'biometricTypes.faceID',
};

const besideToggle: Texts = {
  TouchID: 'securityView.enableTouchIDTitle',
  FaceID: 'securityView.enableFaceIDTitle',
  Fingerprint: 'securityView.enableFingerprintTitle',
  Face: 'securityView.enableFaceUnlockTitle',
  Iris: 'securityView.enableIrisTitle',
};

/** The kind's name within prompts and messages. */
export const getBiometricText = (type: BiometricType | null): string => (type ? i18n.t(inPrompts[type]) : '');

/** Its name on the sheet that asks for the permission. */
export const biometricTypeText = (type: BiometricType | null): string =>
  type ? i18n.t(onPermissionSheet[type]) : '';

/** Beside the switch that turns it on. */
export const localizedBiometricTitle = (type: BiometricType | null): string =>
  i18n.t(type ? besideToggle[type] : 'securityView.problem');
