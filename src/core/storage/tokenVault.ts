import { captureException } from '@/platform/crashReporting';
import { encryptedDel, encryptedGet, encryptedStore } from '@/platform/secureStorage';
import { getItem, setItem } from '@/platform/storage';

/**
 * Session tokens on phones: the text lies in the phone's secure storage, and the plain entry of the same name only
 * says that there is one. So removing the plain entry ends the session, and a keychain that outlives the app's
 * removal doesn't bring an old session back.
 */
const MARK = 'in-secure-storage';
const newest = new Map<string, string>();

export async function readToken(key: string): Promise<string | null> {
  const entry = await getItem(key);
  if (entry !== MARK) return entry;
  return newest.get(key) ?? encryptedGet(key, '');
}

export async function writeToken(key: string, token: string): Promise<void> {
  newest.set(key, token);
  await Promise.all([setItem(key, token ? MARK : ''), keep(key, token)]);
}

/** A session that can't be stored lasts as long as the app runs: the next start mustn't find an older one in its place. */
async function keep(key: string, token: string): Promise<void> {
  try {
    await encryptedStore(key, token);
  } catch (error) {
    captureException(error);
    await encryptedDel(key).catch(captureException);
  }
}

export async function forgetTokens(keys: string[]): Promise<void> {
  keys.forEach((key) => newest.delete(key));
  await Promise.all(keys.map(encryptedDel));
}
