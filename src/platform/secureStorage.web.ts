import { captureException } from './crashReporting';

// A browser has no place that only this app can read: what is secret goes with its tab.

const stored = (key: string) => `secure.${key}`;

export async function encryptedGet(key: string, fallback: string): Promise<string> {
  try {
    return window.sessionStorage.getItem(stored(key)) ?? fallback;
  } catch (error) {
    captureException(error);
    return fallback;
  }
}

export async function encryptedStore(key: string, value: string): Promise<void> {
  window.sessionStorage.setItem(stored(key), value);
}

export async function encryptedDel(key: string): Promise<void> {
  window.sessionStorage.removeItem(stored(key));
}
