/*
 * Checks which entries survive a sign-out and a change of shopper, through the same functions that
 * the app calls. Entries are written first, one removal runs, and what is left is read back.
 */
import { getItem, setItem } from '@/platform/storage';
import * as storage from './appStorage';
import { storedFlag, storedText } from './storedText';

test('a sign-out removes every entry that is not declared the phone’s', async () => {
  const [getDraft, setDraft] = storedText('draft');
  const [wasTipShown, setTipShown] = storedFlag('tip_shown', 'phone');
  // The last one is written without a declaration, as if its module weren't loaded: it has to go
  // by default.
  await Promise.all([setDraft('Dear Ada'), setTipShown(true), setItem('of_an_unloaded_feature', 'x')]);
  // Kept for two different reasons, the prefix "platform." and the list of exceptions.
  await Promise.all([setItem('platform.browserId', 'b'), storage.setGuestAccessToken('guest')]);
  await Promise.all([storage.setAccessToken('token'), storage.setUserID('7'), storage.setUsername('+1555')]);

  await storage.clearSensitiveUserData();

  const gone = [getDraft(), getItem('of_an_unloaded_feature'), storage.getAccessToken(), storage.getUserID()];
  expect(await Promise.all(gone)).toEqual([null, null, null, null]);
  const kept = [
    wasTipShown(),
    getItem('platform.browserId'),
    storage.getGuestAccessToken(),
    storage.getUsername(),
  ];
  expect(await Promise.all(kept)).toEqual([true, 'b', 'guest', '+1555']);
});

test('an entry of the phone stays also where its feature has not been loaded since the start', async () => {
  // Both copies of `storedText` have to share one storage, or the second part would look into an
  // empty one.
  const phoneStorage = jest.requireActual('@/platform/storage');
  let earlierStart = storedText;
  // The isolated copy has its own set of registered keys, so the outer one can know 'intro_seen'
  // only by its stored mark.
  jest.isolateModules(() => {
    jest.doMock('@/platform/storage', () => phoneStorage);
    earlierStart = jest.requireActual('./storedText').storedText;
  });
  const [, setSeen] = earlierStart('intro_seen', 'phone');
  await setSeen('yes');
  await storage.clearSensitiveUserData();
  expect(await getItem('intro_seen')).toBe('yes');
});

test('another number finds nothing of the shopper before, and keeps the tokens of its own sign-in', async () => {
  await Promise.all([
    storage.setUserID('7'),
    storage.setFullUsername('Ada L'),
    storage.setAccessToken('new'),
  ]);
  await storage.forgetShopperBefore();
  const left = [storage.getUserID(), storage.getFullUsername(), storage.getAccessToken()];
  expect(await Promise.all(left)).toEqual([null, null, 'new']);
});
