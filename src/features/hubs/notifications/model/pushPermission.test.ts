/*
 * Tests how the phone's permission and the shopper's own switch settle on one value, at a start
 * and after a question. The platform modules are mocks, while the store is real, so the result is
 * read through the same selector as in the app. Each case first sets the switch, then what the
 * phone allows, and then runs the function under test.
 */
import * as dialogs from '@/platform/dialogs';
import { setPushNotificationSubscriptionType } from '@/platform/engagement';
import { getPushAuthorization } from '@/platform/notifications';
import { checkPermission, requestPermission, type PermissionStatus } from '@/platform/permissions';
import { removeItem } from '@/platform/storage';
import { createStore } from '@/core/store/store';
import { selectArePushesOn } from '@/features/shopper/profile/model/menuSelectors';
import { followMissingPushPermission, switchChangeHandler } from './pushPermission';
import { askForPushes } from './pushPermissionPrompt';

// Jest moves these calls above the imports, so the modules under test get the mocks too.
jest.mock('@/platform/notifications');
jest.mock('@/platform/permissions');
jest.mock('@/platform/engagement');
jest.mock('@/platform/dialogs');

const phoneAllows = (isAllowed: boolean) =>
  jest.mocked(getPushAuthorization).mockResolvedValue(isAllowed ? 'authorized' : 'denied');

/**
 * Uses a new store each time, so no switch position carries over from the row before.
 */
function subscribed(isOn: boolean) {
  const { dispatch, getState } = createStore();
  switchChangeHandler(isOn, dispatch);
  return { dispatch, isOn: () => selectArePushesOn(getState()) };
}

// Pushes stay on only if both were on. A start can switch them off but never on, as the third
// column shows for a shopper who had them off.
test.each([
  [true, true, true],
  [true, false, false],
  [false, true, false],
  [false, false, false],
])('switched on: %s, allowed by the phone: %s, a start leaves pushes on: %s', async (wasOn, allows, isOn) => {
  const shopper = subscribed(wasOn);
  phoneAllows(allows);
  await followMissingPushPermission(shopper.dispatch);
  expect(shopper.isOn()).toBe(isOn);
  expect(setPushNotificationSubscriptionType).toHaveBeenLastCalledWith(isOn ? 'subscribed' : 'unsubscribed');
});

test.each<[PermissionStatus, boolean]>([
  ['denied', true],
  ['denied', false],
  // Another page has used up the phone's only question: its settings are offered at the first press.
  ['blocked', true],
])('asked while the phone’s permission is %s, the answer %s holds', async (status, answer) => {
  // `askForPushes` notes that it has asked. Without clearing that note, the second row would be
  // offered the settings instead of the question.
  await removeItem('push_permission_prompt_shown');
  const shopper = subscribed(false);
  phoneAllows(false);
  jest.mocked(checkPermission).mockResolvedValue(status);
  // The answer also changes what the phone reports afterwards, because the code reads the
  // permission anew instead of trusting the request.
  jest.mocked(requestPermission).mockImplementation(async () => {
    phoneAllows(answer);
    return answer ? 'granted' : 'blocked';
  });
  // Presses the last button at once, which is the one that opens the settings. In the `blocked`
  // row the phone still allows nothing, yet the switch is on, since that button sets it.
  jest.mocked(dialogs.showAlert).mockImplementation((_title, _text, buttons) => buttons?.at(-1)?.onPress?.());
  await askForPushes(shopper.dispatch);
  expect(shopper.isOn()).toBe(answer);
});
