/*
 * Takes the consent question through its stages in a single test, because the module remembers its
 * progress between calls. The stages that must stay silent come first: once pushes count as
 * settled, that is never checked again.
 */
import { getPushAuthorization } from '@/platform/notifications';
import { iOSFBGetUserPermissionToTrack } from '@/platform/tracking';
import { setNotificationModalShown } from '@/core/storage/appStorage';
import { checkAndRequestATT } from './trackingConsent';

jest.mock('@/platform/notifications');
jest.mock('@/platform/tracking');

const push = jest.mocked(getPushAuthorization);
const question = jest.mocked(iOSFBGetUserPermissionToTrack);

test('tracking is asked about after the question about pushes, until there is an answer', async () => {
  push.mockResolvedValue('notDetermined');
  question.mockResolvedValueOnce('not-determined').mockResolvedValue('denied');

  await checkAndRequestATT(true, 'active');
  await setNotificationModalShown('yes');
  await checkAndRequestATT(true, 'active');
  push.mockResolvedValue('denied');
  // Pushes are settled by now, but a signed-out call returns before it looks.
  await checkAndRequestATT(false, 'active');
  expect(question).not.toHaveBeenCalled();

  // The first call gets 'not-determined' and the second 'denied', which ends the matter: calls
  // three and four ask nothing.
  for (let time = 1; time <= 4; time++) await checkAndRequestATT(true, 'active');
  expect(question).toHaveBeenCalledTimes(2);
});
