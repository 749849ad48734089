import { captureException } from './crashReporting';

const load = () => import('expo-secure-store');

/** Keys consist of letters, digits, ".", "-" and "_". A text that can't be decrypted any more counts as missing. */
export async function encryptedGet(key: string, fallback: string): Promise<string> {
  try {
    const { getItemAsync } = await load();
    return (await getItemAsync(key)) ?? fallback;
  } catch (error) {
    captureException(error);
    return fallback;
  }
}

export async function encryptedStore(key: string, value: string): Promise<void> {
  const { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, setItemAsync } = await load();
  // A push can start the app on a locked phone: that start must find its session, too.
  await setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY });
}

export async function encryptedDel(key: string): Promise<void> {
  const { deleteItemAsync } = await load();
  await deleteItemAsync(key);
}
