/**
 * Keeps entries in memory, unencrypted; a stored empty string is returned, not replaced by the
 * fallback.
 */
const entries = new Map<string, string>();

export const encryptedGet = async (key: string, fallback: string) => entries.get(key) ?? fallback;
export const encryptedStore = async (key: string, value: string) => void entries.set(key, value);
export const encryptedDel = async (key: string) => void entries.delete(key);
