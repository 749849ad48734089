import { getItem, setItem } from './storage';

// What the app shares with its extension in the phone's browser. There is no extension yet, so it stays in the app.

const stored = (key: string) => `extension.${key}`;

export function setPreference(key: string, value: string): Promise<void> {
  return setItem(stored(key), value);
}

export async function getPreference(key: string): Promise<string> {
  return (await getItem(stored(key))) ?? '';
}
