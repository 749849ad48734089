/*
 * Tests the rules that decide when a prompt is due, and the queue that opens them. The rules run
 * against real storage helpers, with the phone and its push permission replaced by `mockPhone`,
 * which each row of the push table fills in before the check. The queue is driven through a small
 * host component in a rendered navigator, so that focus and the `PromptsHeld` context take part as
 * they do in the app.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { act, screen } from '@testing-library/react-native';
import { setNotificationModalShown, setSeenBackfillSSNModal } from '@/core/storage/appStorage';
import { createStore } from '@/core/store/store';
import { registerDevice } from '@/features/hubs/notifications/model/pushDevice';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { checkNotificationPermission, needsSsn, tierPromptOf, wasSsnNeverAsked } from './promptChecks';
import { PromptsHeld } from '../model/promptsHeld';
import { usePromptQueue } from './usePromptQueue';

/**
 * Jest lets a lifted mock factory refer to an outside variable only if its name begins with
 * `mock`, so the prefix has to stay.
 */
const mockPhone = { platform: 'ios', apiLevel: 0, authorization: 'denied' };
jest.mock('@/platform/device', () =>
  Object.defineProperty(
    { ...jest.requireActual('@/platform/device'), getApiLevel: () => mockPhone.apiLevel },
    'phonePlatform',
    {
      // A getter, so that each read sees the platform of the current row; a plain value would be
      // fixed when the module is first loaded. Mocks are lifted above the imports, so a read can
      // come before `mockPhone` is set, hence the `?.`.
      get: () => mockPhone?.platform,
    },
  ),
);
jest.mock('@/platform/notifications', () => ({
  ...jest.requireActual('@/platform/notifications.web'),
  getPushAuthorization: async () => mockPhone.authorization,
}));
// Without a factory Jest replaces the module's functions with recording stubs, so no device is
// registered and the calls can be counted.
jest.mock('@/features/hubs/notifications/model/pushDevice');

// On Android the version decides: 33 asks even when pushes are authorized, while 32 registers the
// device without asking. On iOS only 'notDetermined' asks. The 'yes' row stops at the stored mark,
// before anything else is tried.
test.each([
  ['android', 33, 'authorized', 'no', { asks: true, registers: false, syncs: false }],
  ['android', 33, 'notDetermined', 'yes', { asks: false, registers: false, syncs: false }],
  ['android', 32, 'authorized', 'no', { asks: false, registers: true, syncs: false }],
  ['android', 32, 'denied', 'no', { asks: false, registers: true, syncs: true }],
  ['ios', 0, 'notDetermined', 'no', { asks: true, registers: false, syncs: false }],
  ['ios', 0, 'denied', 'no', { asks: false, registers: false, syncs: true }],
])('pushes on %s %d, %s, asked before: %s', async (platform, apiLevel, authorization, shown, expected) => {
  // Clears the calls of `registerDevice` from earlier rows, which would otherwise count as
  // registrations in this one.
  jest.clearAllMocks();
  Object.assign(mockPhone, { platform, apiLevel, authorization });
  await setNotificationModalShown(shown);
  const dispatch = jest.fn();
  const asks = await checkNotificationPermission(dispatch);
  const registers = jest.mocked(registerDevice).mock.calls.length > 0;
  expect({ asks, registers, syncs: dispatch.mock.calls.length > 0 }).toEqual(expected);
});

// An unknown mark such as 'maybe' counts as asked: besides an empty mark, only 'no' allows the
// question.
test.each([
  ['no', true],
  ['yes', false],
  ['maybe', false],
])('with the mark "%s" the SSN may be asked for: %s', async (mark, expected) => {
  await setSeenBackfillSSNModal(mark);
  expect(await wasSsnNeverAsked()).toBe(expected);
});

test('a shopper who has used up their tries isn’t asked for the SSN', () => {
  const statuses = [{}, { failed_daily_limit: true }, { failed_life_limit: true }];
  expect(statuses.map((status) => needsSsn({ need_to_verify: true, ...status }))).toEqual([
    true,
    false,
    false,
  ]);
});

// Id 7 gives (7 - 1) % 4 = 2, the reset; id 4 gives 3, the reset with a step down, which opens the
// downgrade dialog. 0 and 25 lie just outside the range, and a missing id is taken as 0.
test.each([
  [[3, 7, 11, 15, 19, 23], 'tierReset'],
  [[2, 6, 10, 14, 18, 22], 'tierUpgrade'],
  [[1, 5, 21, 4, 8, 24], 'tierDowngrade'],
  [[0, 25, undefined], undefined],
])('the alerts %j open %s', (ids, prompt) => {
  expect(ids.map((id) => tierPromptOf(id))).toEqual(ids.map(() => prompt));
});

test('prompts open one at a time, the weightier first, and none over another screen or what the app says first', async () => {
  const seen = jest.fn<void, [ReturnType<typeof usePromptQueue>]>();
  // Read afresh each time, because `close` is made anew when `open` changes; one kept from an
  // earlier render would remove the wrong prompt.
  const queue = () => seen.mock.lastCall![0];
  function Host() {
    const prompts = usePromptQueue();
    seen(prompts);
    return <Text>{prompts.open ?? 'none'}</Text>;
  }
  let setHeld = (_isHeld: boolean) => {};
  function App() {
    const [isHeld, set] = useState(true);
    setHeld = set;
    return (
      <PromptsHeld value={isHeld}>
        <Host />
      </PromptsHeld>
    );
  }
  const { navigation } = renderWithWrappers(<App />, { store: createStore() }, { routes: ['Orders'] });
  // The wait gives the effects and `afterSending` time to open the next prompt before the queue is
  // read.
  const after = async (step: () => void) => {
    act(step);
    await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
    return queue().open;
  };

  // Both wait while prompts are held. On release `tierUpgrade` opens although it was raised
  // second, and `identity`, which ranks higher, doesn't push it aside but follows once it is
  // closed.
  expect(await after(() => (['ssnBackfill', 'tierUpgrade'] as const).forEach(queue().raise))).toBeUndefined();
  expect(await after(() => setHeld(false))).toBe('tierUpgrade');
  expect(await after(() => queue().raise('identity'))).toBe('tierUpgrade');
  expect(await after(() => queue().close())).toBe('identity');
  // With Orders in front, closing `identity` opens nothing; `ssnBackfill` stays in the queue and
  // opens on the way back.
  act(() => navigation.navigate('Orders'));
  expect(await after(() => queue().close())).toBeUndefined();
  expect(await after(() => navigation.goBack())).toBe('ssnBackfill');
  await after(() => queue().close());
  expect(screen.getByText('none')).toBeTruthy();
});
