import {
  deleteCredentials,
  getBiometryType,
  readCredentials,
  saveCredentials,
  showBiometricPrompt,
} from '@/platform/biometrics';
import { captureException } from '@/platform/crashReporting';
import { phonePlatform } from '@/platform/device';
import { getItem, removeItem, setItem } from '@/platform/storage';
import { i18n } from '@/core/i18n/i18n';
import { BiometricError, BiometricErrorCode, type BiometricType } from './biometricsTypes';

/**
 * The PIN that a finger or a face stands in for lies in the phone's keychain. The setting, and whose PIN it is, lie in
 * the app's storage.
 */

const TYPE_KEY = 'supportedBiometricType';
const ENABLED_KEY = 'biometricsEnabled';
const OWNER_KEY = 'biometricsOwner';

/** A phone that reports no kind for the moment, or fails to, keeps the one that it had. */
export async function getSupportedBiometrics(): Promise<BiometricType | null> {
  const type = await getBiometryType().catch(captureException);
  if (!type) return ((await getItem(TYPE_KEY)) as BiometricType | null) || null;
  // A full disk must not take the lock away.
  await setItem(TYPE_KEY, type).catch(captureException);
  return type;
}

export async function getBiometricsEnabled(): Promise<boolean> {
  return (await getItem(ENABLED_KEY)) === 'true';
}

export const setBiometricsEnabledStorage = (enabled: boolean) => setItem(ENABLED_KEY, String(enabled));

type KeychainEntry = { phone: string; pin: string; useBiometrics: boolean; promptMessage?: string };

export async function saveCredentialsToKeychain(entry: KeychainEntry): Promise<void> {
  const { phone, pin, useBiometrics, promptMessage = i18n.t('biometricPrompt.confirm') } = entry;
  if (useBiometrics && !(await getSupportedBiometrics())) {
    throw new BiometricError('Does not support biometrics!', BiometricErrorCode.notSupported);
  }
  if (phonePlatform === 'android') await deleteCredentials();
  await saveCredentials({
    username: phone,
    password: pin,
    isProtected: useBiometrics,
    promptTitle: promptMessage,
  });
  await setItem(OWNER_KEY, phone);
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
  const [phone, useBiometrics] = await Promise.all([getItem(OWNER_KEY), getBiometricsEnabled()]);
  try {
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
  const owner = await getItem(OWNER_KEY);
  if (!owner || owner === phone) return false;
  await forgetBiometrics();
  return true;
}

export async function forgetBiometrics(): Promise<void> {
  await Promise.all([deleteCredentials(), removeItem(OWNER_KEY), setBiometricsEnabledStorage(false)]);
}
