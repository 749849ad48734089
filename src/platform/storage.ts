import AsyncStorage from '@react-native-async-storage/async-storage';

// Each function hands its operation over before it returns, so that operations act in the order they were begun.

export function getItem(key: string): Promise<string | null> {
  return AsyncStorage.getItem(key);
}

export function setItem(key: string, value: string): Promise<void> {
  return AsyncStorage.setItem(key, value);
}

export function removeItem(key: string): Promise<void> {
  return AsyncStorage.removeItem(key);
}

/** Reads key by key: the package's own `multiGet` waits a turn first, and a later write would overtake it. */
export function multiGet(keys: string[]): Promise<[key: string, value: string | null][]> {
  return Promise.all(
    keys.map(async (key): Promise<[string, string | null]> => [key, await AsyncStorage.getItem(key)]),
  );
}

export function multiRemove(keys: string[]): Promise<void> {
  return AsyncStorage.multiRemove(keys);
}

export function getAllKeys(): Promise<readonly string[]> {
  return AsyncStorage.getAllKeys();
}
