/*
 * Makes the secure storage refuse a token, and checks that `writeToken` still succeeds and
 * `readToken` answers from memory.
 */
import { encryptedDel, encryptedStore } from '@/platform/secureStorage';
import { readToken, writeToken } from './tokenVault';

jest.mock('@/platform/secureStorage', () => ({
  encryptedStore: jest.fn(),
  encryptedDel: jest.fn(async () => undefined),
}));

test('a phone whose secure storage takes nothing keeps the session while the app runs, and no older one', async () => {
  jest.mocked(encryptedStore).mockRejectedValue(new Error('Nothing can be stored'));
  await writeToken('access', 'token');
  expect(await readToken('access')).toBe('token');
  // The marker is set all the same, so the next start would read an older token left there.
  expect(encryptedDel).toHaveBeenCalledWith('access');
});
