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
  const { setItemAsync } = await load();
  await setItemAsync(key, value);
}

export async function encryptedDel(key: string): Promise<void> {
  const { deleteItemAsync } = await load();
  await deleteItemAsync(key);
}
