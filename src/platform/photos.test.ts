/*
 * Checks how photos are sized, picked and cleaned up, with the Expo modules replaced by mocks. The
 * file system is reduced to a set of addresses, so a deletion shows as a missing entry. The
 * permission cases cover how the library's answer is read.
 */
import { launchImageLibraryAsync, requestMediaLibraryPermissionsAsync } from 'expo-image-picker';
import { requestPermission } from './permissions';
import { deletePhotoCopy, pickPhoto } from './photos';
import { fitPhoto } from './photoSize';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  requestMediaLibraryPermissionsAsync: jest.fn(),
}));

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockFiles = new Set<string>();

jest.mock('expo-file-system', () => ({
  Paths: { cache: { uri: 'file:///var/app/Caches/' } },
  // Called with `new`, which an arrow function would refuse.
  File: function (uri: string) {
    return { exists: mockFiles.has(uri), delete: () => mockFiles.delete(uri) };
  },
}));

const limits = { maxWidth: 1000, maxHeight: 2000, quality: 0.8 };

// For 1000 by 8000 the height decides: 2000 / 8000 is 0.25, hence 250 by 2000. For 1 by 9000 the
// width would round to 0 and is held at 1.
it.each([
  [4000, 3000, 1000, 750],
  [1000, 8000, 250, 2000],
  [600, 800, 600, 800],
  [1, 9000, 1, 2000],
])('fits a photo of %i by %i into %i by %i', (width, height, fittedWidth, fittedHeight) => {
  expect(fitPhoto({ width, height }, limits)).toEqual({ width: fittedWidth, height: fittedHeight });
});

it('answers null when the shopper chose no photo', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await pickPhoto(limits)).toBeNull();
});

it.each([
  [{ granted: true, accessPrivileges: 'all' }, 'granted'],
  [{ granted: true, accessPrivileges: 'limited' }, 'limited'],
  [{ granted: false, accessPrivileges: 'none', canAskAgain: true }, 'denied'],
  [{ granted: false, accessPrivileges: 'none', canAskAgain: false }, 'blocked'],
])('reads the library’s answer %j as %s', async (answer, status) => {
  (requestMediaLibraryPermissionsAsync as jest.Mock).mockResolvedValue(answer);
  expect(await requestPermission('photoLibrary')).toBe(status);
});

it('deletes its own copies of photos, and nothing of the library', async () => {
  // The second address names the same cache folder in its "/private" form.
  const own = ['file:///var/app/Caches/one.jpg', 'file:///private/var/app/Caches/two.jpg'];
  const others = ['file:///var/app/Documents/one.jpg', 'content://media/1', 'file:///var/mobile/DCIM/1.jpg'];
  for (const uri of [...own, ...others]) {
    mockFiles.add(uri);
    await deletePhotoCopy(uri);
  }
  expect([...mockFiles]).toEqual(others);
});
