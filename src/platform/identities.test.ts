/*
 * Signs the shopper out through `forgetShopper` and looks at what reached the partners. The first
 * test makes the chat throw and expects the others to be called all the same; the second varies
 * the recording's address and counts restarts.
 */
import { forgetShopper } from './identities';
import * as sessionReplay from './sessionReplay';
import { type PartnerCall, setUpStandIns } from './standIn';
import { messaging } from './support';

test('every partner forgets the shopper, whichever of them fails', () => {
  jest.spyOn(console, 'warn').mockImplementation(() => undefined);
  jest.spyOn(messaging, 'logout').mockImplementation(() => {
    throw new Error('no chat');
  });
  setUpStandIns({ isDemo: true, localBackEnd: '' });

  forgetShopper();

  const { partnerCalls } = globalThis as unknown as { partnerCalls: PartnerCall[] };
  const forgetful = partnerCalls.map(({ partner, call }) => `${partner}.${call}`);
  // Order and further calls don't matter here. The last entry is the report of the chat's error.
  expect(forgetful).toEqual(
    expect.arrayContaining([
      'analytics.setUserId',
      'crashReporting.setCrashUser',
      'attribution.setCustomerUserId',
      'engagement.changeUser',
      'sessionReplay.identifyReplayUser',
      'crashReporting.captureException',
    ]),
  );
  expect(messaging.logout).toHaveBeenCalled();
});

test.each([
  ['goes on with another recording', 'https://replay.example.com/1', 1],
  ['begins none where nobody is recorded', '', 0],
])('the end of a session %s', async (_name, recording, restarts) => {
  jest.spyOn(sessionReplay, 'getCurrentSessionURL').mockResolvedValue(recording);
  const restart = jest.spyOn(sessionReplay, 'restartReplay');
  // The spy may still hold the call of the previous row, which would spoil the expected 0.
  restart.mockClear();
  forgetShopper();
  // The restart follows a promise, so its callbacks must run before the count.
  await new Promise((resolve) => setTimeout(resolve));
  expect(restart).toHaveBeenCalledTimes(restarts);
});
