import {
  deleteCredentials,
  getBiometryType,
  readCredentials,
  saveCredentials,
  showBiometricPrompt,
} from '@/platform/biometrics';
import { captureException } from '@/platform/crashReporting';
import { i18n } from '@/core/i18n/i18n';
import { storedText } from '@/core/storage/storedText';
import { BiometricError, BiometricErrorCode, type BiometricType } from './biometricsTypes';

/**
 * The PIN that a finger or a face stands in for lies in the phone's keychain. The setting, and whose PIN it is, lie in
 * the app's storage.
 */

const [getKnownType, setKnownType] = storedText('supportedBiometricType', 'phone');
const [getSetting, setSetting] = storedText('biometricsEnabled', 'phone');
const [getOwner, setOwner, removeOwner] = storedText('biometricsOwner', 'phone');

/** A phone that reports no kind for the moment, or fails to, keeps the one that it had. */
export async function getSupportedBiometrics(): Promise<BiometricType | null> {
  const type = await getBiometryType().catch(captureException);
  if (!type) return ((await getKnownType()) as BiometricType | null) || null;
  // A full disk must not take the lock away.
  await setKnownType(type).catch(captureException);
  return type;
}

export async function getBiometricsEnabled(): Promise<boolean> {
  return (await getSetting()) === 'true';
}

export const setBiometricsEnabledStorage = (enabled: boolean) => setSetting(String(enabled));

type KeychainEntry = { phone: string; pin: string; useBiometrics: boolean; promptMessage?: string };

export async function saveCredentialsToKeychain(entry: KeychainEntry): Promise<void> {
  const { phone, pin, useBiometrics, promptMessage = i18n.t('biometricPrompt.confirm') } = entry;
  if (useBiometrics && !(await getSupportedBiometrics())) {
    throw new BiometricError('Does not support biometrics!', BiometricErrorCode.notSupported);
  }
  await saveCredentials({
    username: phone,
    password: pin,
    isProtected: useBiometrics,
    promptTitle: promptMessage,
  });
  await setOwner(phone);
}

export async function getCredentialsFromKeychain(title?: string): Promise<{ phone: string; pin: string }> {
  if (!(await getSupportedBiometrics())) {
    throw new BiometricError('Could not find supported biometrics!', BiometricErrorCode.notSupported);
  }
  const credentials = await readCredentials(title ?? i18n.t('biometricPrompt.access'));
  if (!credentials) {
    throw new BiometricError('Could not get credentials!', BiometricErrorCode.errorGettingCredentials);
  }
  return { phone: credentials.username, pin: credentials.password };
}

/** False: the shopper dismissed the prompt. */
export async function simpleBiometricPrompt(message?: string): Promise<boolean> {
  try {
    if (await getSupportedBiometrics()) {
      return await showBiometricPrompt(message ?? i18n.t('biometricPrompt.access'));
    }
  } catch (cause) {
    throw Object.assign(new BiometricError('Too many attempts', BiometricErrorCode.tooManyAttempts), {
      cause,
    });
  }
  throw new BiometricError('Too many attempts', BiometricErrorCode.tooManyAttempts);
}

/**
 * After the PIN was changed: the old one must not stay behind, not even where the new one can't be kept. Answers whether
 * the setting still holds.
 */
export async function replaceKeptPin(pin: string): Promise<boolean> {
  try {
    const [phone, useBiometrics] = await Promise.all([getOwner(), getBiometricsEnabled()]);
    if (phone) await saveCredentialsToKeychain({ phone, pin, useBiometrics });
    else await deleteCredentials();
    return useBiometrics;
  } catch (error) {
    captureException(error);
    await forgetBiometrics().catch(captureException);
    return false;
  }
}

/**
 * The setting and the PIN outlast a sign-out, so that their owner comes back quickly, and go as soon as somebody else
 * has signed in. Answers whether they went.
 */
export async function forgetBiometricsOfOthers(phone: string): Promise<boolean> {
  const owner = await getOwner();
  if (!owner || owner === phone) return false;
  await forgetBiometrics();
  return true;
}

export async function forgetBiometrics(): Promise<void> {
  await Promise.all([deleteCredentials(), removeOwner(), setBiometricsEnabledStorage(false)]);
}
