/*
 * Presses through the options sheet for stores that sell in different ways, and checks which
 * callback `Continue` ends in. Each row changes the flags of one test store, and `chosen` records
 * the callbacks in the order they come.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { getGiftCardStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { isProviderOutagesStatusDown } from '../model/giftCardHelpers';
import { ShoppingGiftCardModal } from './ShoppingGiftCardModal';

let app: TestStore;
afterEach(() => app.stop());

const neither = { supported_online: false, supported_in_store: false };

// The columns are the case's name, the changed flags, the texts to press before `Continue`, and
// the callbacks expected. The second row also opens `How it works`, which shows that the choice
// survives the explanation. The last expects nothing, because `Continue` is disabled.
test.each<[string, Partial<Store>, string[], string[]]>([
  ['sells every way', {}, [], ['online']],
  ['sells every way, for the store', {}, ['In store', 'How it works'], ['inStore']],
  ['sells every way, as a present', {}, ['Someone else'], ['present']],
  ['sells in its stores only', { supported_online: false }, [], ['inStore']],
  ['sells presents only', neither, [], ['present']],
  ['sells nothing', { ...neither, supported_sharing: false }, [], []],
])('a store that %s', async (_, change, presses, expected) => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  // The rows without changes rely on this store selling online, in its stores and as presents.
  const store = (await getGiftCardStores(false)).find(({ name }) => name === 'Brightside Coffee')!;
  const chosen: string[] = [];
  renderWithWrappers(
    <ShoppingGiftCardModal
      merchantGC={{ ...store, ...change }}
      currentPage="StoreDirectory"
      onOnlineSelected={() => chosen.push('online')}
      onInStoreSelected={() => chosen.push('inStore')}
      onSomeoneElseSelected={() => chosen.push('present')}
      onClose={() => chosen.push('close')}
    />,
    app,
  );
  // `findByText` waits for each text, so a press can depend on what the one before it brought up.
  for (const text of [...presses, 'Continue']) fireEvent.press(await screen.findByText(text));
  // Comparing the whole list also proves that `onClose` wasn't called.
  expect(chosen).toEqual(expected);
  // The sheet requests the provider status when it mounts. Waiting for the result keeps that
  // update from arriving after the store has been stopped.
  await act(() =>
    waitForState(app, (state) => isProviderOutagesStatusDown(state.giftCardSlice.providerGiftCardStatues)),
  );
});
