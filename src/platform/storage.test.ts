/*
 * Checks that overlapping storage calls take effect in the order they were made.
 */
import { multiGet, multiRemove, removeItem, setItem } from './storage';

test('a reading sees what was stored when it began, not what is written later', async () => {
  await Promise.all([setItem('token', 'old'), setItem('name', 'Ada')]);

  // None of these five calls is awaited before the next begins, so each reading must reflect
  // exactly the writes above it.
  const before = multiGet(['token', 'name', 'unknown']);
  const writing = setItem('token', 'new');
  const after = multiGet(['token']);
  const removing = multiRemove(['token', 'name']);
  const end = multiGet(['token', 'name']);

  expect(await before).toEqual([
    ['token', 'old'],
    ['name', 'Ada'],
    ['unknown', null],
  ]);
  expect(await after).toEqual([['token', 'new']]);
  expect(await end).toEqual([
    ['token', null],
    ['name', null],
  ]);
  // Removing a key that is already gone must succeed, too.
  await Promise.all([writing, removing, removeItem('token')]);
});
