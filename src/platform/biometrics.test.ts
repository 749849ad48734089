/*
 * Tests the storing of credentials against a keychain replaced by a map, and the options passed to
 * the biometric prompt. The map's keys join service and key, so an open and a protected entry
 * would show up as two. The first test is one sequence in which each step builds on what the last
 * one stored.
 */
import { authenticateAsync } from 'expo-local-authentication';
import { deleteCredentials, readCredentials, saveCredentials, showBiometricPrompt } from './biometrics';

type Options = { keychainService?: string; requireAuthentication?: boolean };

const mockEntries = new Map<string, string>();
const mockPrompt = jest.fn();
let mockRefusesWriting = false;

jest.mock('expo-local-authentication', () => ({
  authenticateAsync: jest.fn(async () => ({ success: true })),
}));
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string, { keychainService, requireAuthentication }: Options) => {
    const entry = mockEntries.get(`${keychainService}/${key}`) ?? null;
    // Counts a prompt only when a protected entry is found, so looking in the empty protected
    // service costs none.
    if (entry && requireAuthentication) mockPrompt();
    return entry;
  },
  setItemAsync: async (key: string, value: string, { keychainService }: Options) => {
    if (mockRefusesWriting) throw new Error('cancelled');
    mockEntries.set(`${keychainService}/${key}`, value);
  },
  deleteItemAsync: async (key: string, { keychainService }: Options) => {
    mockEntries.delete(`${keychainService}/${key}`);
  },
}));

const entry = (password: string, isProtected: boolean) => ({
  username: '+12125550100',
  password,
  isProtected,
  promptTitle: 'Sign in',
});

test('the keychain holds one entry, whose protection changes with the last saving', async () => {
  await saveCredentials(entry('1111', false));
  expect(await readCredentials('Sign in')).toEqual({ username: '+12125550100', password: '1111' });
  expect(mockPrompt).not.toHaveBeenCalled();

  await saveCredentials(entry('2222', true));
  // The open entry from the first saving is gone: saving writes one service and then deletes the
  // other.
  expect(mockEntries.size).toBe(1);
  expect((await readCredentials('Sign in'))?.password).toBe('2222');
  expect(mockPrompt).toHaveBeenCalledTimes(1);

  // The new entry is written before the old one is deleted, so a refused writing must leave "2222"
  // readable. In the opposite order both would be lost.
  mockRefusesWriting = true;
  await expect(saveCredentials(entry('3333', false))).rejects.toThrow('cancelled');
  expect((await readCredentials('Sign in'))?.password).toBe('2222');

  await deleteCredentials();
  expect(await readCredentials('Sign in')).toBeNull();
});

test('neither a weak face unlock nor the phone’s own code opens the lock', async () => {
  expect(await showBiometricPrompt('Unlock')).toBe(true);
  expect(authenticateAsync).toHaveBeenCalledWith(
    expect.objectContaining({ biometricsSecurityLevel: 'strong', disableDeviceFallback: true }),
  );
});
