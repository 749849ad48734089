import { encryptedStore } from '@/platform/secureStorage';
import { readToken, writeToken } from './tokenVault';

jest.mock('@/platform/secureStorage', () => ({ encryptedStore: jest.fn(), encryptedGet: jest.fn() }));

test('a phone whose secure storage takes nothing keeps the session while the app runs', async () => {
  jest.mocked(encryptedStore).mockRejectedValue(new Error('Nothing can be stored'));
  await writeToken('access', 'token');
  expect(await readToken('access')).toBe('token');
});
