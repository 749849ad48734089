import type { LocalAuthenticationError } from 'expo-local-authentication';
import type { SecureStoreOptions } from 'expo-secure-store';
import { Platform } from 'react-native';
import { whenInFront } from './app';

export type BiometryType = 'TouchID' | 'FaceID' | 'Fingerprint' | 'Face' | 'Iris';

export type Credentials = { username: string; password: string };

const loadPrompt = () => import('expo-local-authentication');
const loadKeychain = () => import('expo-secure-store');

const KEY = 'credentials';

// A protected and an open entry can't share a service, so each has its own and only one of them is ever filled.
const openEntry: SecureStoreOptions = { keychainService: 'credentials-open' };
const protectedEntry = (promptTitle: string): SecureStoreOptions => ({
  keychainService: 'credentials-protected',
  requireAuthentication: true,
  authenticationPrompt: promptTitle,
});

/** Null: there is none, nobody has enrolled, or it is too weak to protect the keychain entry. */
export async function getBiometryType(): Promise<BiometryType | null> {
  const [prompt, keychain] = await Promise.all([loadPrompt(), loadKeychain()]);
  if (!(await prompt.isEnrolledAsync()) || !keychain.canUseBiometricAuthentication()) return null;
  const { AuthenticationType } = prompt;
  const types = await prompt.supportedAuthenticationTypesAsync();
  const isApple = Platform.OS === 'ios';
  if (types.includes(AuthenticationType.FINGERPRINT)) return isApple ? 'TouchID' : 'Fingerprint';
  if (types.includes(AuthenticationType.FACIAL_RECOGNITION)) return isApple ? 'FaceID' : 'Face';
  return types.includes(AuthenticationType.IRIS) ? 'Iris' : null;
}

/**
 * Whether the phone knows a finger or a face that could open the lock, also while too many tries have shut them out. On
 * Android weak faces count as enrolled, so there the keychain is asked.
 */
export async function hasEnrolledBiometrics(): Promise<boolean> {
  if (Platform.OS === 'ios') return (await loadPrompt()).isEnrolledAsync();
  return (await loadKeychain()).canUseBiometricAuthentication();
}

const dismissals: LocalAuthenticationError[] = [
  'user_cancel',
  'app_cancel',
  'system_cancel',
  'user_fallback',
];

/** False: the shopper dismissed it. A lockout and anything else that keeps it from working rejects. */
export async function showBiometricPrompt(message: string): Promise<boolean> {
  const { authenticateAsync } = await loadPrompt();
  // The system refuses a prompt that nobody can see, which would count as the shopper's failure.
  await whenInFront();
  const result = await authenticateAsync({
    promptMessage: message,
    disableDeviceFallback: true,
    // Android's weak class includes face unlocks that a photo passes.
    biometricsSecurityLevel: 'strong',
  });
  if (result.success) return true;
  if (dismissals.includes(result.error)) return false;
  throw new Error(result.error);
}

/** Android shows the prompt when a protected entry is saved, too. Dismissed, it leaves the last entry as it was. */
export async function saveCredentials(entry: {
  username: string;
  password: string;
  isProtected: boolean;
  promptTitle: string;
}): Promise<void> {
  const { username, password, isProtected, promptTitle } = entry;
  const { deleteItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } = await loadKeychain();
  const [written, other] = isProtected
    ? [protectedEntry(promptTitle), openEntry]
    : [openEntry, protectedEntry(promptTitle)];
  const options = { ...written, keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY };
  await setItemAsync(KEY, JSON.stringify({ username, password }), options);
  await deleteItemAsync(KEY, other);
}

/** Shows the prompt if the entry is protected. Null as well after a new finger or face was enrolled. */
export async function readCredentials(promptTitle: string): Promise<Credentials | null> {
  const { getItemAsync } = await loadKeychain();
  const entry =
    (await getItemAsync(KEY, openEntry)) ?? (await getItemAsync(KEY, protectedEntry(promptTitle)));
  return entry ? (JSON.parse(entry) as Credentials) : null;
}

export async function deleteCredentials(): Promise<void> {
  const { deleteItemAsync } = await loadKeychain();
  await Promise.all([deleteItemAsync(KEY, openEntry), deleteItemAsync(KEY, protectedEntry(''))]);
}
